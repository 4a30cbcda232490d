/*
 * Divides a furniture lot into a grid of sample rooms and furnishes them. Build fixes the number
 * of rooms and their half size, then gives each one a colour scheme, a floor, a back wall and a
 * lower side wall, and calls an entry of furnishings. These methods receive the room's middle
 * because At replaces the frame instead of adding to it, so whatever moves the frame must add the
 * middle again. Low partitions along the fronts come last.
 */
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The furniture store's sample rooms, behind low partitions.</summary>
static class RoomSets
{
    const float High = 1.7f,
        Side = 4;

    public static readonly Architecture Rooms = new("rooms", Build) { Hides = 1 };

    static readonly (uint Paper, uint Floor, uint Cloth)[] schemes =
    [
        (0x6c8488, 0x4c4034, 0xa88440),
        (0x8c7458, 0x3c484c, 0x4c7c88),
        (0x7c6480, 0x484440, 0x4c8468),
        (0x70805c, 0x54443c, 0x9c5850),
    ];

    static readonly Action<Sculpt, Vector3, uint>[] furnishings = [Lounge, Bedroom, Kitchen, Dining];

    static Sculpt Build(Lot lot)
    {
        var (w, d, _, lit, random) = lot;
        var s = Thing();
        // The lot is 2 * w wide, and .1 is added so that a slightly short lot still gets its last
        // room: w = 3.9 gives (int)2.05 = 2. The lower limit of 1 also prevents a division by zero
        // below.
        int across = Math.Max(1, (int)(2 * w / Side + .1f)),
            along = Math.Max(1, (int)(2 * d / Side + .1f)),
            first = random.Next(furnishings.Length);
        var half = V(w / across, 0, d / along);
        for (int i = 0; i < across * along; i++)
        {
            var (paper, floor, cloth) = schemes[random.Next(schemes.Length)];
            // Rooms are numbered row by row along x. With w = 4 there are two across, half.X is 2
            // and the middles lie at x = -2 and 2.
            var middle = V(-w + (i % across * 2 + 1) * half.X, 0, -d + (i / across * 2 + 1) * half.Z);
            s.At(middle).Paint(floor).Box(V(0, .03f, 0), V(half.X - .01f, .03f, half.Z - .01f), 0); // floor
            s.Paint(paper).Box(V(0, High / 2, half.Z - .08f), V(half.X, High / 2, .08f), 0); // back wall
            s.Box(V(half.X - .08f, .5f, 0), V(.08f, .5f, half.Z), 0); // side wall
            s.Paint(Darker(Cream)).Box(V(0, High, half.Z - .08f), V(half.X, .03f, .1f), 0); // cornice
            // Too small for furniture. This takes a lot with w or d below 1.5, as the rounding
            // above keeps other rooms larger.
            if (half.X < 1.5f || half.Z < 1.5f)
                continue;
            s.Paint(Darker(Pine)).Box(V(-.6f, 1.25f, half.Z - .18f), V(.42f, .28f, .02f), 0); // frame
            s.Paint(Any(random)).Box(V(-.6f, 1.25f, half.Z - .2f), V(.35f, .21f, .02f), 0); // picture
            s.Paint(Brass).Cone(V(1.55f, 0, 1.45f), V(1.55f, 1.2f, 1.45f), .04f, .03f); // standard lamp
            s.Paint(0xe0b878, lit * .6f).Drum(1.55f, 1.45f, .24f, 1.15f, 1.5f); // shade of the standard lamp
            s.Paint(0xb09038).Box(V(-1.3f, .3f, -1.4f), V(.26f, .02f, .16f), 0, V(-30, 15, 0)); // price tag
            // Counting on from a random start gives four consecutive rooms four different
            // furnishings.
            furnishings[(first + i) % furnishings.Length](s, middle, cloth);
        }
        lot.EachFront(
            s,
            length =>
            {
                s.Paint(0x34547c).Box(V(0, .35f, -.1f), V(length, .35f, .1f), 0); // partition
                s.Paint(Darker(Pine, .15f)).Box(V(0, .73f, -.1f), V(length, .04f, .15f), 0); // rail of the partition
            }
        );
        return s;
    }

    static void Lounge(Sculpt s, Vector3 middle, uint cloth)
    {
        s.Paint(Darker(cloth, .5f)).Drum(0, -.5f, 1.15f, .06f, .08f); // rug
        s.Paint(Pine).Box(V(0, .36f, -.6f), V(.6f, .04f, .34f), .03f).Tin(V(.2f, .4f, -.6f), .1f); // table
        // A sofa has its back towards -z, so the half turn puts it against the back wall, facing
        // the table. The rug and table come first because this moves the frame.
        StoreThings.Sofa(s.At(middle + V(-.2f, 0, 1.1f), V(0, 180, 0)), cloth);
    }

    static void Bedroom(Sculpt s, Vector3 middle, uint cloth)
    {
        s.Paint(Darker(Pine)).Box(V(1.2f, .28f, .7f), V(.3f, .28f, .3f), .02f).Tin(V(1.2f, .56f, .7f), .1f); // bedside table
        // The half turn brings the bed's head, built at -z, to the back wall.
        StoreThings.Bed(s.At(middle + V(-.3f, 0, .4f), V(0, 180, 0)), cloth);
    }

    static void Kitchen(Sculpt s, Vector3 middle, uint cloth)
    {
        s.Paint(cloth).Box(V(-.3f, .42f, 1.35f), V(1.5f, .42f, .42f), .02f).Box(V(0, .42f, -.4f), V(.9f, .42f, .4f), .02f); // cupboards and island
        s.Paint(Darker(Cream)).Box(V(-.3f, .86f, 1.35f), V(1.54f, .03f, .46f), 0).Box(V(0, .86f, -.4f), V(.96f, .03f, .46f), 0); // worktops
        s.Paint(0x44545c).Box(V(-1, .89f, 1.3f), V(.36f, .01f, .26f), 0); // sink
        s.Paint(Rubber).BothSides((s, x) => s.Drum(.4f + .24f * x, 1.3f, .18f, .88f, .91f)); // hob
        s.Paint(Leaf).Ball(V(.4f, .98f, -.4f), V(.22f, .12f, .22f)); // wax fruit
    }

    static void Dining(Sculpt s, Vector3 middle, uint cloth)
    {
        s.Paint(Darker(Pine, .15f)).Drum(0, 0, .85f, .68f, .75f).Drum(0, 0, .12f, 0, .7f); // table
        foreach (var (i, at) in Around(4, 1))
        {
            // Turning by i * 90 makes +z point away from the table at all four places. The chair's
            // back therefore stands on the outside, and the plate at z = -.48 lands on the table.
            s.At(middle + at, V(0, i * 90, 0));
            s.Paint(cloth).Box(V(0, .22f, .12f), V(.27f, .22f, .27f), .04f).Box(V(0, .65f, .36f), V(.27f, .28f, .04f), .03f); // chair
            s.Paint(Cream).Drum(0, -.48f, .19f, .75f, .78f); // plate
        }
    }
}
