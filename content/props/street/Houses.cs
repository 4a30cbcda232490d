/*
 * Generates houses, warehouses and container stacks from a size, a set of fronts, a share of lit
 * windows and a seed. Name turns these into a key and registers a builder under it; the builder
 * picks Town, Hall or Stack by kind. Town and Hall make the body first and then let EachFront call
 * them back for each side that has a front. Choices come from one Random in the order of the code,
 * so an added, removed or moved draw changes the houses that existing seeds give.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>
/// The values are powers of two so that sides can be combined and tested with &amp;. North and East
/// together are 3, and that number goes into the name of the house.
/// </summary>
[Flags]
enum Sides
{
    None = 0,
    North = 1,
    East = 2,
    South = 4,
    West = 8,
}

/// <summary>Houses of any size, made when a map asks for them. x runs east, z north; fronts have doors, shops and windows.</summary>
static class Houses
{
    public enum Kind
    {
        Town,
        Hall,
        Stack,
    }

    /// <summary>
    /// Colours are picked by index from the length of the array, so adding or reordering entries
    /// repaints houses that already have a seed.
    /// </summary>
    static readonly uint[] walls = [0xcbb89a, 0xb98a70, 0x9fabac, 0xd8cfba, 0xa9b096, 0xc7a08c, 0xb3a6b0, 0xd2bd8c],
        roofs = [0x74463a, 0x684236, 0x4e545e, 0x5c4e46],
        shutters = [0x4f7a6a, 0x5a7ea0, 0xa8503c, 0x7d8a4c, 0x8a6a4a],
        cloths = [0xc8462f, 0x2f8a80, 0xe0a030, 0x3f6fa8, 0x8a4a78],
        halls = [0x8a9aa2, 0xa3705a, 0xb0a890, 0x6f8a90];

    /// <summary>The name of such a house. Lit is the share of windows with light in them.</summary>
    public static string Name(Kind kind, float width, float depth, Sides fronts, float lit, int seed)
    {
        // The name holds every argument, so equal requests share one model and different ones
        // never mix. A Town of 8 by 6 with fronts North and East, lit 1 and seed 7 is "house Town
        // 8 6 3 1 7". A new parameter that affects the shape must be added here as well.
        string name = $"house {kind} {width} {depth} {(int)fronts} {lit} {seed}";
        // The Random is made inside the builder, so building again from the same seed repeats the
        // same house. Width and depth are halved here because the builders measure from the
        // centre.
        if (!Models.Exists(name))
            Models.Add(
                name,
                () =>
                    kind switch
                    {
                        Kind.Hall => Hall(width / 2, depth / 2, fronts, lit, new(seed)),
                        Kind.Stack => Stack(width / 2, depth / 2, new(seed)),
                        _ => Town(width / 2, depth / 2, fronts, lit, new(seed)),
                    }
            );
        return name;
    }

    // Each front is built looking along z, half as wide as asked, in a space turned to its side.
    static void EachFront(Sculpt s, float w, float d, Sides fronts, Action<float> build)
    {
        // Half is the half width of the front and away its distance from the centre, so w and d
        // swap places for east and west. The fixed order of sides also fixes the order in which
        // fronts draw random numbers.
        foreach (
            var (side, turn, half, away) in (ReadOnlySpan<(Sides, float, float, float)>)
                [(Sides.North, 0, w, d), (Sides.East, 90, d, w), (Sides.South, 180, w, d), (Sides.West, 270, d, w)]
        )
        {
            if ((fronts & side) == 0)
                continue;
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            // For turns of 0, 90, 180 and 270 this puts the origin at (0, d), (w, 0), (0, -d) and
            // (-w, 0) in x and z. Within build, z = 0 is the face of the wall and positive z
            // points outwards.
            s.At(V(sin * away, 0, cos * away), V(0, turn, 0));
            build(half);
        }
        // Callers that go on building after the fronts get the space of the whole house back.
        s.At(default);
    }

    static Sculpt Town(float w, float d, Sides fronts, float lit, Random random)
    {
        T Any<T>(T[] from) => from[random.Next(from.Length)];
        // The upper bound is excluded, so there are one or two floors above the ground floor, and
        // the walls are 5.2 or 7.5 high.
        int floors = random.Next(1, 3);
        const float ground = 2.9f,
            storey = 2.3f;
        float h = ground + floors * storey;
        uint wall = Any(walls),
            roof = Any(roofs),
            shutter = Any(shutters),
            cloth = Any(cloths),
            trim = 0xe6dfcf;
        var s = new Sculpt().Plain();
        s.Paint(wall).Box(V(0, h / 2, 0), V(w, h / 2, d), .03f); // walls
        s.Paint(0x77706a).Box(V(0, .25f, 0), V(w + .05f, .25f, d + .05f), .02f); // plinth
        s.Paint(trim).Box(V(0, ground, 0), V(w + .1f, .08f, d + .1f), .02f).Box(V(0, h, 0), V(w + .18f, .12f, d + .18f), .03f); // cornices
        // The ridge runs along the front.
        bool along = (fronts & (Sides.North | Sides.South)) != 0 || fronts == Sides.None && w > d;
        // Run is the distance from ridge to eaves, slope the half length of a roof slab and up
        // half the rise. With a run of 3, slope is about 2.04 and up about 1.09, so the ridge lies
        // about 2.18 above the walls. The extra .3 lets the slabs pass the ridge and the eaves by
        // .15. A north or south front wins the ridge over one to the east or west.
        float run = along ? d : w,
            reach = (along ? w : d) + .16f,
            steep = 36,
            slope = (run + .3f) / MathF.Cos(steep * MathF.PI / 180) / 2,
            up = MathF.Tan(steep * MathF.PI / 180) * run / 2;
        // Side does double duty: it picks the slope for slabs and tiles, and the end of the ridge
        // for the gables.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Paint(roof);
            if (along)
                s.Box(V(0, h + up + .1f, run / 2 * side), V(reach, .09f, slope), .02f, V(steep * side, 0, 0)); // roof
            else
                s.Box(V(run / 2 * side, h + up + .1f, 0), V(slope, .09f, reach), .02f, V(0, 0, -steep * side));
            // Rows of tiles, since the roof is most of what the camera sees of a house.
            for (float down = .3f; down < run; down += .5f)
            {
                // Down is the distance from the ridge. The height falls evenly from the ridge to h
                // + .29 at the eaves: with a run of 3 and down at .3 it is about h + 2.25. The
                // tiles lie 9 degrees flatter than the slab, so their lower edges stand out as
                // steps.
                float y = h + .29f + (run - down) * up * 2 / run;
                // Each row is shaded by -.24 to .08, and the mask keeps only the colour's lower 24
                // bits. One draw is used per row, so the number of draws depends on the depth of
                // the roof.
                s.Paint((uint)Brush.Shade(roof, random.Next(-24, 9) / 100f) & 0xffffff);
                if (along)
                    s.Box(V(0, y, down * side), V(reach, .06f, .27f), 0, V((steep - 9) * side, 0, 0));
                else
                    s.Box(V(down * side, y, 0), V(.27f, .06f, reach), 0, V(0, 0, (9 - steep) * side));
            }
            // Gables, in three steps under the slope.
            for (int i = 0; i < 3; i++)
            {
                // The half widths are .8, .47 and .13 of the run, and the steps are two thirds of
                // up high. The last one ends at 1.93 times up, just under the ridge.
                s.Paint(wall)
                    .Box(
                        along ? V((w - .1f) * side, h + up * 2 * (i + .4f) / 3, 0) : V(0, h + up * 2 * (i + .4f) / 3, (d - .1f) * side),
                        along ? V(.08f, up / 3, run * (2.4f - i) / 3) : V(run * (2.4f - i) / 3, up / 3, .08f),
                        0
                    ); // gable
            }
        }
        s.Paint(0x8a6a5c).Box(V(w * .5f, h + up * 1.7f, d * .25f), V(.3f, .7f, .3f), .03f); // chimney
        s.Paint(0x3a3634).Box(V(w * .5f, h + up * 1.7f + .72f, d * .25f), V(.2f, .06f, .2f), .02f); // its flue

        EachFront(
            s,
            w,
            d,
            fronts,
            half =>
            {
                // A front 8 wide gets 4 bays of 2; a very narrow one still gets 1. With two bays
                // or more a bay is at least 1.75 wide, enough for a window with open shutters,
                // which takes 1.58.
                int bays = Math.Max(1, (int)(half * 2 / 1.75f));
                float step = half * 2 / bays;
                for (int floor = 0; floor < floors; floor++)
                for (int i = 0; i < bays; i++)
                {
                    float x = -half + step * (i + .5f),
                        y = ground + storey * (floor + .5f) + .1f;
                    s.Paint(trim).Box(V(x, y, 0), V(.44f, .66f, .05f), .01f).Box(V(x, y - .7f, .06f), V(.52f, .05f, .12f), .01f); // window frame and sill
                    Glass(x, y, .34f, .56f, .07f);
                    s.Paint(trim).Box(V(x, y, .08f), V(.02f, .56f, .02f), 0).Box(V(x, y + .12f, .08f), V(.34f, .02f, .02f), 0); // glazing bars
                    foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                        s.Paint(shutter).Box(V(x + .62f * side, y, .03f), V(.17f, .64f, .04f), .01f); // shutters
                    if (random.Next(4) == 0)
                        for (int k = 0; k < 4; k++)
                            s.Paint(k % 2 == 0 ? 0xd84a5au : 0x5d8f3fu).Ball(V(x - .33f + k * .22f, y - .56f, .16f), .13f); // flower box
                }
                // Each front chooses for itself: 0, 1 and 2 give a shop, so three in five, and the
                // others an entrance.
                if (random.Next(5) < 3)
                    Shop(half);
                else
                    Entrance(half, bays, step);
            }
        );
        return s;

        void Glass(float x, float y, float wide, float high, float z)
        {
            // The draw is always below 1, so lit = 0 leaves every pane dark and lit = 1 lights
            // them all. A lit pane makes one more draw, for its tint.
            bool on = random.NextSingle() < lit;
            s.Paint(
                    on
                        ? random.Next(3) == 0
                            ? 0xffb860u
                            : 0xffd088u
                        : 0x34434fu,
                    on ? 1.1f : 0
                )
                .Box(V(x, y, z - .01f), V(wide, high, .02f), 0); // pane
        }

        void Shop(float half)
        {
            // The door stands .75 from one end and the window is shifted .7 the other way. For
            // half = 4 with the door at -3.25, the pane covers -2.35 to 3.75 and stays clear of
            // the door glass, which ends at -2.89. Window is positive only while half is above
            // .85.
            float door = random.Next(2) == 0 ? -half + .75f : half - .75f,
                window = half - .85f,
                middle = -MathF.Sign(door) * .7f;
            // Shops are lit more often than homes: from lit = 2/3 upwards they always are.
            bool open = random.NextSingle() < lit * 1.5f;
            s.Paint(shutter).Box(V(0, 1.25f, .03f), V(half - .12f, 1.25f, .06f), .02f); // shop front
            s.Paint(open ? 0xffcf80u : 0x3d4e5au, open ? 1.3f : 0).Box(V(middle, 1.35f, .09f), V(window - .1f, .75f, .02f), 0); // shop window
            s.Paint(open ? 0xffe0a0u : 0x46586au, open ? 1 : 0).Box(V(door, 1.35f, .09f), V(.36f, .72f, .02f), 0); // door glass
            s.Paint(0x5a4636).Box(V(door, .4f, .1f), V(.4f, .34f, .03f), 0); // door panel
            for (float x = -window + .1f; x < window; x += 1.3f)
                s.Paint(shutter).Box(V(middle + x, 1.35f, .1f), V(.04f, .78f, .03f), 0); // mullions
            // Goods behind the glass, the sign, and a striped awning.
            for (float x = -window + .5f; x < window - .2f; x += .5f)
                s.Paint(Any(cloths)).Box(V(middle + x, .82f, .1f), V(.13f, .14f + .1f * random.NextSingle(), .02f), .01f);
            s.Paint(cloth).Box(V(0, 2.62f, .1f), V(half - .3f, .2f, .06f), .02f); // fascia
            s.Paint(0xf2e6c8).Box(V(0, 2.62f, .16f), V(half * .45f, .07f, .02f), .01f); // lettering
            // For half = 4 this gives 15 stripes of about .51. Below half = .5 the count is 0 and
            // the loop draws no awning.
            int stripes = (int)(half * 2 / .5f) - 1;
            float stripe = (half * 2 - .4f) / stripes;
            for (int i = 0; i < stripes; i++)
            {
                float x = -half + .2f + stripe * (i + .5f);
                s.Paint(i % 2 == 0 ? cloth : 0xb0a894).Box(V(x, 2.13f, .68f), V(stripe / 2, .03f, .66f), 0, V(17, 0, 0)); // awning
                // The valance keeps the colour of its stripe and hangs at z = 1.31, where the
                // sloping awning ends.
                s.Box(V(x, 1.85f, 1.31f), V(stripe / 2, .11f, .02f), 0); // valance
            }
        }

        void Entrance(float half, int bays, float step)
        {
            // The bays are those of the floors above, so door and windows line up with the windows
            // over them. The bay with the door skips the window and so makes no draw for glass.
            int door = random.Next(bays);
            for (int i = 0; i < bays; i++)
            {
                float x = -half + step * (i + .5f);
                if (i == door)
                {
                    s.Paint(trim).Box(V(x, 1.2f, .02f), V(.62f, 1.2f, .07f), .02f); // door frame
                    s.Paint(shutter).Box(V(x, 1.05f, .08f), V(.46f, 1.05f, .04f), .01f); // door
                    s.Paint(0x8a8378).Box(V(x, .08f, .35f), V(.7f, .08f, .35f), .02f); // step
                    // The lamp needs no draw: it burns whenever the house may have any light.
                    s.Paint(0xffd890, lit > 0 ? 1.6f : 0).Ball(V(x + .78f, 2, .16f), .1f); // lamp
                    continue;
                }
                s.Paint(trim).Box(V(x, 1.6f, 0), V(.5f, .7f, .05f), .01f); // window frame
                Glass(x, 1.6f, .4f, .6f, .07f);
                s.Paint(trim).Box(V(x, 1.6f, .08f), V(.02f, .6f, .02f), 0); // glazing bar
            }
        }
    }

    /// <summary>A warehouse: ribbed walls, gates, windows under the eaves.</summary>
    static Sculpt Hall(float w, float d, Sides fronts, float lit, Random random)
    {
        // The pattern always matches and only gives the array a name to index, so the 0 is never
        // used. Next(4) is tied to the four colours and must grow with them.
        uint wall = halls[random.Next(halls.Length)],
            gate = (uint[])[0xc8602f, 0x2f6c9a, 0xd9a02c, 0x3f7a64] is var gates ? gates[random.Next(4)] : 0;
        float h = 4.6f + random.Next(3) * .5f;
        var s = new Sculpt().Plain();
        s.Paint(wall).Box(V(0, h / 2, 0), V(w, h / 2, d), .02f); // walls
        s.Paint(0x7b7f80).Box(V(0, .4f, 0), V(w + .06f, .4f, d + .06f), .02f); // plinth
        s.Paint(0x59636a).Box(V(0, h + .06f, 0), V(w + .15f, .1f, d + .15f), .02f); // roof
        // Skylights are 1.5 wide and start every 2.4. For w = 5 they stand at -3.8, -1.4, 1 and
        // 3.4; at w = .9 or less there are none.
        for (float x = -w + 1.2f; x < w - .6f; x += 2.4f)
        {
            s.Paint(0x6c777e).Box(V(x, h + .25f, 0), V(.75f, .16f, d - .7f), .04f); // skylight
            // The skylights of a hall glow together once lit passes .2, without a draw.
            s.Paint(lit > .2f ? 0x9c8458u : 0x48646eu, lit > .2f ? .3f : 0).Box(V(x, h + .42f, 0), V(.55f, .03f, d - 1), .01f);
            for (float z = -d + 1.6f; z < d - 1.2f; z += .8f)
                s.Paint(0x39424a).Box(V(x, h + .45f, z), V(.58f, .03f, .05f), 0); // bars over its glass
        }
        EachFront(
            s,
            w,
            d,
            fronts,
            half =>
            {
                // The ribs run from .75, just inside the plinth, to .05 below the top of the wall,
                // whatever the height of the hall.
                for (float x = -half + .3f; x < half; x += .6f)
                    s.Paint(wall).Box(V(x, h / 2 + .35f, .03f), V(.1f, h / 2 - .4f, .06f), .02f); // ribs
                // A front with half = 5 gets 2 gates, 5 apart. Two or more gates have at least 4.4
                // each, more than the 3.18 between the outer edges of the guard posts.
                int gates = Math.Max(1, (int)(half / 2.2f));
                float step = half * 2 / gates;
                for (int i = 0; i < gates; i++)
                {
                    float x = -half + step * (i + .5f);
                    bool open = random.NextSingle() < lit;
                    s.Paint(0x3b444a).Box(V(x, 1.5f, .08f), V(1.35f, 1.55f, .06f), .02f); // gate frame
                    s.Paint(open ? 0xffc878u : gate, open ? .9f : 0).Box(V(x, 1.45f, .14f), V(1.2f, 1.45f, .03f), .01f); // gate
                    // An open gate is a plain glowing surface. A closed one gets six slats, from y
                    // = .35 to 2.45.
                    if (!open)
                        for (float y = .35f; y < 2.8f; y += .42f)
                            s.Paint(gate).Box(V(x, y, .18f), V(1.18f, .14f, .02f), .01f); // slats
                    s.Paint(0xf0d060).Sides((s, side) => s.Box(V(x + 1.5f * side, .5f, .3f), V(.09f, .5f, .09f), .02f)); // guard posts
                    s.Paint(0xe8e4d8).Box(V(x, 3.5f, .1f), V(.45f, .3f, .04f), .02f); // sign
                    s.Paint(gate).Box(V(x, 3.5f, .14f), V(.1f, .2f, .03f), 0); // number
                    s.Paint(0x9fc0cc, .1f).Sides((s, side) => s.Box(V(x + 1.1f * side, 3.55f, .08f), V(.4f, .28f, .04f), .01f)); // windows
                }
            }
        );
        return s;
    }

    /// <summary>Containers side by side, two or three high.</summary>
    static Sculpt Stack(float w, float d, Random random)
    {
        uint[] paints = [0xb8452e, 0x2f6c9a, 0xa88230, 0x4a8a6a, 0x94948e, 0x6a7a88];
        var s = new Sculpt().Plain();
        // For w = 3 there are 2 columns with a half width of 1.5. Dividing w by the whole number
        // makes the columns fill the width exactly.
        int across = Math.Max(1, (int)(w / 1.25f));
        float half = w / across;
        // High is drawn once per column, when the inner loop starts, so neighbouring columns may
        // be 2 or 3 high.
        for (int i = 0; i < across; i++)
        for (int floor = 0, high = random.Next(2, 4); floor < high; floor++)
        {
            uint paint = paints[random.Next(paints.Length)],
                dark = (uint)Brush.Shade(paint, -.25f) & 0xffffff;
            // With w = 3 the columns stand at -1.5 and 1.5. Levels are 2.6 apart, slightly more
            // than a container's 2.52, which leaves a seam. The shift in z is at most .125, and
            // deep is .16 short of d, so the container's body stays within the depth.
            float x = -w + half * (2 * i + 1),
                y = 1.3f + floor * 2.6f,
                z = (random.NextSingle() - .5f) * .25f,
                wide = half - .06f,
                deep = d - .16f;
            s.Paint(paint).Box(V(x, y, z), V(wide - .04f, 1.26f, deep), 0); // container
            s.Paint(dark)
                .Sides(
                    (s, e) =>
                    {
                        s.Sides((s, g) => s.Box(V(x + (wide - .06f) * e, y, z + deep * g), V(.08f, 1.28f, .08f), 0)); // corner posts
                        // In the first box e means top or bottom, in the second left or right. The
                        // cross rails lie only at the -z end, like the end ribs below.
                        s.Box(V(x, y + 1.2f * e, z - deep), V(wide, .08f, .06f), 0).Box(V(x + wide * e, y + 1.2f, z), V(.05f, .08f, deep), 0); // rails
                    }
                );
            s.Paint(paint);
            for (float at = -deep + .3f; at < deep - .1f; at += .52f)
                s.Sides((s, e) => s.Box(V(x + wide * e, y, z + at), V(.045f, 1.1f, .13f), 0)); // side ribs
            for (float at = -wide + .25f; at < wide - .1f; at += .42f)
                s.Box(V(x + at, y, z - deep), V(.1f, 1.1f, .045f), 0);
            // Only the top container goes on to the roof ribs; on the others they would be hidden
            // by the one above.
            if (floor < high - 1)
                continue;
            for (float at = -deep + .4f; at < deep - .2f; at += .52f)
                s.Paint(dark).Box(V(x, y + 1.26f, z + at), V(wide - .2f, .03f, .1f), 0); // ribs of the roof // end ribs
        }
        return s;
    }
}
