/*
 * Adds finds to a Sculpt that the caller owns, and never creates or returns one. Finds lists the
 * methods, which share one signature so that a caller can run any of them. The variation comes
 * from the caller's random: the same state gives the same object, and another draw changes those
 * that follow.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>Objects in the earth behind the station's walls. Each is about 1.5 units wide and lies on y = 0.</summary>
static class Buried
{
    const uint Bone = 0x8c8470,
        Clay = 0x84543c,
        Hollow = 0x141216;

    /// <summary>
    /// Ribs, Shell and Main take random only to fit this type and draw nothing from it.
    /// </summary>
    public static readonly Action<Sculpt, Random>[] Finds = [Ribs, Shell, Jar, Footings, Roots, Main, Mould];

    static void Ribs(Sculpt s, Random random)
    {
        s.Paint(Bone).Cone(V(0, .04f, -.8f), V(0, .04f, .8f), .04f, .07f); // spine
        for (int i = 0; i < 5; i++)
        {
            float z = .6f - i * .25f,
                reach = .5f - .05f * i;
            s.BothSides((s, x) => s.Cone(V(0, .08f, z), V(reach * x, 0, z - .18f), .05f, .03f)); // a pair of ribs
        }
    }

    static void Shell(Sculpt s, Random random)
    {
        for (int i = 0; i < 14; i++)
        {
            // The step of .62 radians equals the 35.5 degrees by which each chamber is turned
            // below, so change both together.
            var (sin, cos) = MathF.SinCos(i * .62f);
            float size = .06f + i * .011f;
            s.Paint(i % 2 == 0 ? Bone : 0x6c6658).Box(V(sin, 0, cos) * (.06f + i * .032f), new(size), size * .4f, V(0, i * 35.5f, 0)); // a chamber
        }
    }

    static void Jar(Sculpt s, Random random)
    {
        s.Paint(Clay).Ball(V(0, .05f, .2f), V(.32f, .24f, .44f)).Disc(V(0, .08f, -.3f), .15f, .14f, .02f); // belly and neck
        for (int i = 0; i < 4; i++)
            s.Paint(0x84744c).Box(V(random.Next(-3, 4) * .1f, .02f, -.55f - i * .08f), V(.1f, .02f, .06f), 0, V(0, random.Next(90), 0)); // shards
    }

    static void Footings(Sculpt s, Random random)
    {
        // Four bricks and then three, the second row shifted by .21, half the spacing of .42, as
        // in a real bond.
        for (int i = 0; i < 7; i++)
            s.Paint(Brush.Mix(0x64403c, Hollow, .15f * random.Next(3)))
                .Box(V(-.6f + i % 4 * .42f + i / 4 * .21f, 0, i / 4 * .26f), V(.19f, .06f + .05f * random.Next(2), .11f), 0); // a brick
    }

    static void Roots(Sculpt s, Random random)
    {
        s.Paint(0x584434);
        for (int i = 0; i < 4; i++)
        {
            // The random part is below 1 and the step is 1.5, so neighbouring roots stay more than
            // half a radian apart.
            var (sin, cos) = MathF.SinCos(i * 1.5f + random.NextSingle());
            var knee = V(sin, 0, cos) * .5f;
            s.Cone(V(0, .05f, 0), knee, .11f, .06f).Cone(knee, knee * 1.6f + V(cos, 0, -sin) * .3f, .06f, .02f);
        }
    }

    static void Main(Sculpt s, Random random)
    {
        s.Paint(0x5c4438).Disc(V(0, .1f, 0), .42f, .25f, .03f, Upright); // cut off
        // Ends .01 above the cut and leaves a rim of .1, so it looks like a deep opening.
        s.Paint(Hollow).Disc(V(0, .35f, 0), .32f, .01f, 0, Upright); // inside of the pipe
    }

    static void Mould(Sculpt s, Random random)
    {
        for (int i = 0; i < 4; i++)
            s.Paint(Brush.Mix(Fungi.Teal, Hollow, .35f), .4f).Ball(V(random.Next(-4, 5), 0, random.Next(-4, 5)) * .1f, V(1, .6f, 1) * (.2f - i * .035f)); // a cap
    }
}
