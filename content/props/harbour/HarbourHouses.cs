/*
 * Builds the sculpts for two kinds of harbour building, each wrapped in an Architecture that gets
 * the builder as a delegate. A builder unpacks the Lot it is given, uses w and d as half sizes,
 * and draws its variations from the lot's random source. Because those draws share one sequence,
 * adding, removing or reordering one changes the choices that come after it.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The harbour's buildings.</summary>
static class HarbourHouses
{
    public static readonly Architecture Halls = new("hall", Hall),
        Stacks = new("stack", Stack);

    /// <summary>
    /// Static fields are set in textual order, so this is still null while Halls and Stacks are
    /// created. Hall may only run after that.
    /// </summary>
    static readonly uint[] halls = [0x8a9aa2, 0xa3705a, 0xb0a890, 0x6f8a90];

    /// <summary>A warehouse with ribbed walls, gates, and windows below the roof.</summary>
    static Sculpt Hall(Lot lot)
    {
        var (w, d, _, lit, random) = lot;
        // The var pattern matches here and only gives the array a name, so the 0 is not reached.
        // Next(4) must follow the number of gate colours.
        uint wall = halls[random.Next(halls.Length)],
            gate = (uint[])[0xc8602f, 0x2f6c9a, 0xd9a02c, 0x3f7a64] is var gates ? gates[random.Next(4)] : 0;
        float h = 4.6f + random.Next(3) * .5f;
        var s = new Sculpt().Faceted();
        s.Paint(wall).Box(V(0, h / 2, 0), V(w, h / 2, d), .02f); // walls
        s.Paint(0x7b7f80).Box(V(0, .4f, 0), V(w + .06f, .4f, d + .06f), .02f); // plinth
        s.Paint(0x59636a).Box(V(0, h + .06f, 0), V(w + .15f, .1f, d + .15f), .02f); // roof
        // A skylight is .75 wide to each side, so the limit w - .6 keeps the last one within the
        // roof's edge at w + .15. For w = 6 the centres are -4.8, -2.4, 0, 2.4 and 4.8.
        for (float x = -w + 1.2f; x < w - .6f; x += 2.4f)
        {
            s.Paint(0x6c777e).Box(V(x, h + .25f, 0), V(.75f, .16f, d - .7f), .04f); // skylight
            s.Paint(lit > .2f ? 0x9c8458u : 0x48646eu, lit > .2f ? .3f : 0).Box(V(x, h + .42f, 0), V(.55f, .03f, d - 1), .01f);
            for (float z = -d + 1.6f; z < d - 1.2f; z += .8f)
                s.Paint(0x39424a).Box(V(x, h + .45f, z), V(.58f, .03f, .05f), 0); // bars of the skylight
        }
        lot.EachFront(
            s,
            half =>
            {
                for (float x = -half + .3f; x < half; x += .6f)
                    s.Paint(wall).Box(V(x, h / 2 + .35f, .03f), V(.1f, h / 2 - .4f, .06f), .02f); // ribs
                // One gate per 4.4 units of front, but at least one: half = 6 gives 2 gates, 6
                // apart, at x = -3 and 3.
                int gates = Math.Max(1, (int)(half / 2.2f));
                float step = half * 2 / gates;
                for (int i = 0; i < gates; i++)
                {
                    float x = -half + step * (i + .5f);
                    // lit acts as a probability: at 0 no gate is open, at 1 they are open without
                    // exception, since the draw stays below 1.
                    bool open = random.NextSingle() < lit;
                    s.Paint(0x3b444a).Box(V(x, 1.5f, .08f), V(1.35f, 1.55f, .06f), .02f); // gate frame
                    s.Paint(open ? 0xffc878u : gate, open ? .9f : 0).Box(V(x, 1.45f, .14f), V(1.2f, 1.45f, .03f), .01f); // gate
                    // A closed gate gets six slats from .35 to 2.45. An open one gets only the top
                    // two, made taller, like a shutter rolled up above the glow.
                    for (float y = open ? 2.03f : .35f; y < 2.8f; y += .42f)
                        s.Paint(gate).Box(V(x, y, .18f), V(1.18f, open ? .2f : .14f, .02f), .01f); // slats
                    if (open)
                        foreach (
                            var (at, y, size) in (ReadOnlySpan<(float, float, float)>)
                                [(-.75f, .4f, .38f), (-.68f, 1.06f, .26f), (-.04f, .28f, .27f), (.85f, .34f, .3f)]
                        )
                            s.Paint(0x6c4828).Box(V(x + at, y, .18f), V(size, size, .02f), 0); // crates behind the window
                    s.Paint(0xf0d060).BothSides((s, side) => s.Box(V(x + 1.5f * side, .5f, .3f), V(.09f, .5f, .09f), .02f)); // guard posts
                    s.Paint(0xe8e4d8).Box(V(x, 3.5f, .1f), V(.45f, .3f, .04f), .02f); // sign
                    s.Paint(gate).Box(V(x, 3.5f, .14f), V(.1f, .2f, .03f), 0); // number
                    s.Paint(0x9fc0cc, .1f).BothSides((s, side) => s.Box(V(x + 1.1f * side, 3.55f, .08f), V(.4f, .28f, .04f), .01f)); // windows
                }
            }
        );
        return s;
    }

    /// <summary>Containers side by side, stacked two or three high.</summary>
    static Sculpt Stack(Lot lot)
    {
        var (w, d, _, _, random) = lot;
        uint[] paints = [0xb8452e, 0x2f6c9a, 0xa88230, 0x4a8a6a, 0x94948e, 0x6a7a88];
        var s = new Sculpt().Faceted();
        // Rounding down keeps containers at least 1.25 in half width when w allows it, and half
        // then stretches them to fill the lot: w = 6 gives 4 of 1.5.
        int across = Math.Max(1, (int)(w / 1.25f));
        float half = w / across;
        // high is drawn once per column, and Next(2, 4) yields 2 or 3.
        for (int i = 0; i < across; i++)
        for (int floor = 0, high = random.Next(2, 4); floor < high; floor++)
        {
            uint paint = paints[random.Next(paints.Length)],
                dark = (uint)Brush.Shade(paint, -.25f) & 0xffffff;
            float x = -w + half * (2 * i + 1),
                y = 1.3f + floor * 2.6f,
                z = (random.NextSingle() - .5f) * .25f,
                wide = half - .06f,
                deep = d - .16f;
            s.Paint(paint).Box(V(x, y, z), V(wide - .04f, 1.26f, deep), 0); // container
            s.Paint(dark)
                .BothSides(
                    (s, e) =>
                    {
                        s.BothSides((s, g) => s.Box(V(x + (wide - .06f) * e, y, z + deep * g), V(.08f, 1.28f, .08f), 0)); // corner posts
                        // Here e means bottom or top for the end rail, but left or right for the
                        // side rail, which exists only at the top.
                        s.Box(V(x, y + 1.2f * e, z - deep), V(wide, .08f, .06f), 0).Box(V(x + wide * e, y + 1.2f, z), V(.05f, .08f, deep), 0); // rails
                    }
                );
            s.Paint(paint);
            for (float at = -deep + .3f; at < deep - .1f; at += .52f)
                s.BothSides((s, e) => s.Box(V(x + wide * e, y, z + at), V(.045f, 1.1f, .13f), 0)); // side ribs
            for (float at = -wide + .25f; at < wide - .1f; at += .42f)
                s.Box(V(x + at, y, z - deep), V(.1f, 1.1f, .045f), 0);
            // Roof ribs would be hidden under another container, so just the topmost one goes on
            // to get them.
            if (floor < high - 1)
                continue;
            for (float at = -deep + .4f; at < deep - .2f; at += .52f)
                s.Paint(dark).Box(V(x, y + 1.26f, z + at), V(wide - .2f, .03f, .1f), 0); // ribs of the roof
        }
        return s;
    }
}
