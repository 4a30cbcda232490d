/*
 * Builds the family of hopping blobs: one body shape at three sizes, with clips made by Hops and
 * prefabs made mostly by Splits. A dying jelly names the id of the next kind, so 2007 leads to
 * 2008 and 2008 to 1006, where the chain ends. Rig, Hops and Splits are public because Culture
 * builds its larger jellies on them, so changes to them reach those as well.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A hopping green blob with a leaf on top. When it dies it splits into smaller ones, and those into the smallest.</summary>
static class Jelly
{
    /// <summary>
    /// Leaf hangs from Blob, so a squash of the blob also moves and scales the leaf. Hops and both
    /// users of the rig rely on these two bone names.
    /// </summary>
    public static readonly Rig Rig = new Rig().Add("Blob", "Root", default).Add("Leaf", "Blob", new(0, .95f, 0));

    [Model("jelly")]
    static Sculpt Model()
    {
        var s = new Sculpt(Rig).Detail(.06f, .02f);
        s.On("Blob").Blend(.12f).Paint(0x63c83c).Ball(V(0, .42f, 0), V(.60f, .42f, .56f)); // body
        s.Ball(V(0, .72f, 0), V(.40f, .30f, .38f));
        s.Paint(0x3f9a34).Ball(V(0, .12f, 0), V(.66f, .12f, .62f)); // foot
        s.BothSides(
            (s, d) =>
            {
                s.Paint(0xffe23a, 1.5f).Ball(V(.17f * d, .80f, .29f), V(.12f, .13f, .09f)); // eye
                s.Paint(0x1d2a14).Ball(V(.155f * d, .82f, .355f), V(.05f, .065f, .05f)); // pupil
            }
        );
        s.Paint(0x1f3a18).Ball(V(0, .56f, .50f), V(.19f, .08f, .07f)); // mouth
        s.On("Leaf").Blend(.01f).Paint(0x4f8a2c).Cone(V(0, .92f, 0), V(0, 1.14f, 0), .035f, .025f); // stalk
        s.BothSides((s, d) => s.Paint(0xf25a8c).Ball(V(.14f * d, 1.2f, 0), V(.15f, .035f, .09f))); // petals
        return s;
    }

    /// <summary>A hop whose length fits the speed.</summary>
    public static ClipSet Hops(float speed, float size)
    {
        // A larger or slower blob takes longer over a hop: size 1.25 at speed 1.8 gives about .76
        // seconds, and .8 at 2.2 gives .4. For the sprout the formula gives about .2, so the lower
        // limit of .34 applies. Speed must be above 0.
        float seconds = MathF.Max(.34f, 1.1f * size / speed);
        return new ClipSet(Rig)
            .Add("run", seconds, (p, t) => Hop(p, t, .45f), loops: true)
            .Add("idle", 1.6f, (p, t) => Squash(p, .06f * MathF.Sin(t * MathF.Tau)), loops: true)
            .Add("wait", 5, (p, t) => Squash(p, .08f * MathF.Sin(t * MathF.Tau * 3)), loops: true)
            .Add(
                "death",
                .35f,
                (p, t) =>
                {
                    // The blob spreads and sinks while t grows, and this factor shrinks it to
                    // nothing between .2 and .4. It is gone well before the clip ends.
                    float gone = 1 - Rise(t, .2f, .4f);
                    p.ScaleBone("Blob", V(1 + t * 1.5f, 1 - t, 1 + t * 1.5f) * gone);
                }
            );
    }

    static void Hop(Pose p, float t, float height)
    {
        // The blob is in the air from t = .25 to .85 and highest at .55. Outside that span the
        // clamp holds it on the ground, so the loop starts and ends there.
        float air = Math.Clamp((t - .25f) / .6f, 0, 1),
            up = MathF.Sin(air * MathF.PI);
        p.BodyOffset = V(0, up * height, 0);
        // In the air it is stretched near take-off and landing and flattest at the top. On the
        // ground, adding .15 and wrapping makes one squash run across the end of the loop: it
        // begins at t = .85, is deepest at .05 and is over at .25.
        Squash(p, air is > 0 and < 1 ? .22f * MathF.Cos(air * MathF.PI * 2 - MathF.PI) * -1 : -.28f * Swell((t + .15f) % 1, 0, .2f, .4f));
        // The leaf tips from .5 at take-off through 0 at the top to -.5 at landing.
        p["Leaf"] = V(.5f * MathF.Cos(air * MathF.PI), 0, 0);
    }

    // Above 0 the blob is taller, below 0 flatter.
    static void Squash(Pose p, float by) => p.ScaleBone("Blob", V(1 - by * .6f, 1 + by, 1 - by * .6f));

    [ClipSet("jelly")]
    static ClipSet Big() => Hops(1.8f, 1.25f);

    [ClipSet("jellet")]
    static ClipSet Middle() => Hops(2.2f, .8f);

    [ClipSet("sprout")]
    static ClipSet Small() => Hops(2.8f, .5f);

    /// <summary>
    /// One of these becomes three jellets and, in the end, nine sprouts. The size must match the
    /// one given to Hops in Big, or the hop no longer fits the body.
    /// </summary>
    [Template("Prefabs/Monster/Enemy2007")]
    static Node Jelly2007() => Splits("jelly", 1.25f, 2008, EffectConfig.Death2007);

    [Template("Prefabs/Monster/Enemy2008")]
    static Node Jelly2008() => Splits("jellet", .8f, 1006, EffectConfig.Death2007_2);

    /// <summary>
    /// A NormalMonster without a fission id, so the splitting stops here.
    /// </summary>
    [Template("Prefabs/Monster/Enemy1006")]
    static Node Sprout() => Enemy<NormalMonster>("jelly", "sprout", .5f, .5f, 1.1f, m => (m.Weight, m.Deadth) = (.6f, EffectConfig.Death2007_3));

    /// <summary>
    /// The id in into is the number at the end of another prefab's path. Weight follows from size,
    /// so 1.25 gives 1.875 and .8 gives 1.2.
    /// </summary>
    public static Node Splits(string clips, float size, int into, string death, string shape = "jelly") =>
        Enemy<Monster2007>(
            shape,
            clips,
            size,
            .5f,
            1.1f,
            m =>
            {
                (m.Weight, m.Deadth) = (size * 1.5f, death);
                (m.m_FissionMonsterId, m.m_FissionCount) = (into, 3);
            }
        );
}
