/*
 * Builds the refinery's plant for a city lot: a plinth with pipes, handrail and lamps along its
 * fronts, and one machine on top. Works and Tanks hand a lot to Build, which calls Base first and
 * then picks a tank, columns, coolers or a pipe rack by kind and by the room there is. The methods
 * pass one sculpt along and draw from the lot's single random generator. Adding, removing or
 * moving a draw therefore changes what comes after it for the same seed.
 */
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;
using static Vornic.Content.Pipework;

namespace Vornic.Content;

/// <summary>The refinery's buildings: machines on a base, with pipes along each front.</summary>
static class RefineryPlant
{
    const float Plinth = 1.1f;

    /// <summary>
    /// Works draws a kind from 0 to 3, and that draw comes before those in Base. Tanks asks for
    /// kind 0, yet a narrow lot still gets a rack.
    /// </summary>
    public static readonly Architecture Works = new("plant", lot => Build(lot, lot.Random.Next(4))) { Longest = 3 },
        Tanks = new("tanks", lot => Build(lot, 0)) { Longest = 3 };

    static readonly uint[] paints = [Petrol, Oxide, Cream, Zinc, Petrol, Copper];

    static Sculpt Build(Lot lot, int kind)
    {
        var s = Base(lot);
        uint paint = paints[lot.Random.Next(paints.Length)];
        // The shorter half of the lot decides what fits. Below 1.5 a rack replaces the chosen
        // kind; at 2 a tank gets a radius of 1.55 and a height of 2.4, 3 or 3.6.
        float room = MathF.Min(lot.HalfWidth, lot.HalfDepth);
        // Columns and Coolers rely on this frame and count their heights from the plinth's top.
        // Tank and Rack set their own, which is why Tank receives Plinth as its floor.
        s.At(V(0, Plinth, 0));
        return room < 1.5f ? Rack(s, lot)
            : kind == 0 ? s.Tank(room - .45f, 2.4f + lot.Random.Next(3) * .6f, paint, Plinth)
            : kind == 1 ? Columns(s, room, paint, lot.Lit)
            : kind == 2 ? Coolers(s, lot, paint)
            : Rack(s, lot);
    }

    static Sculpt Base(Lot lot)
    {
        var (w, d, _, lit, random) = lot;
        var s = Machine();
        s.Paint(0x585c5c).Box(V(0, Plinth / 2, 0), V(w, Plinth / 2, d), .03f); // plinth
        s.Paint(0x2c3436).Box(V(0, Plinth, 0), V(w - .2f, .02f, d - .2f), 0); // floor of the plinth
        lot.EachFront(
            s,
            half =>
            {
                s.Paint(Petrol).Pipe(.17f, V(-half, .4f, .1f), V(half, .4f, .1f)); // main
                s.Paint(Copper).Pipe(.1f, V(-half, .85f, .08f), V(half, .85f, .08f)); // line
                s.Paint(Ochre).Box(V(0, Plinth + .55f, -.1f), V(half, .03f, .03f), 0); // handrail
                for (float x = -half + .5f; x < half; x += 1)
                    s.Paint(Ochre).Box(V(x, Plinth + .27f, -.1f), V(.03f, .27f, .03f), 0); // posts of the handrail
                // Flanges come at every second unit, and a lamp half a unit further on, where a
                // post stands. For half = 2 the posts are at -1.5, -.5, .5 and 1.5, and the lamps
                // can be at -.5 and 1.5.
                for (float x = -half + 1; x < half; x += 2)
                {
                    s.Paint(Iron).Disc(V(x, .4f, .1f), .24f, .06f, 0, Sideways); // flange
                    // The draw happens whatever lit is, so a change of lit does not shift later
                    // draws. At 0 no lamp appears, at 1 they all do.
                    if (random.NextSingle() < lit)
                        s.Paint(Sodium, 1.8f).Ball(V(x + .5f, Plinth + .68f, -.1f), .1f); // lamp
                }
            }
        );
        return s;
    }

    /// <summary>A tall column and a short one.</summary>
    static Sculpt Columns(Sculpt s, float room, uint paint, float lit)
    {
        foreach (
            var (x, z, radius, high, coat) in (ReadOnlySpan<(float, float, float, float, uint)>)[(-.4f, .25f, .33f, 6.4f, paint), (.5f, -.3f, .24f, 3.6f, Zinc)]
        )
        {
            var foot = V(x, 0, z) * room;
            float r = radius * room;
            s.Paint(coat).Upright(foot.X, foot.Z, r, 0, high, r * .45f); // column
            s.Paint(Copper).Pipe(.12f, foot + V(0, high, 0), foot + V(0, high + .4f, 0), foot + V(0, high + .4f, -r - .6f), foot + V(0, 0, -r - .6f)); // vapour line
            // Galleries stop half a unit below the top: the column of 6.4 gets them at 1.6, 3.5
            // and 5.4, the one of 3.6 only at 1.6.
            for (float y = 1.6f; y < high - .5f; y += 1.9f)
            {
                s.Paint(Iron).Upright(foot.X, foot.Z, r + .4f, y, y + .08f).RoundRail(foot + V(0, y, 0), r + .36f); // gallery
                s.Paint(Sodium, lit * 2.4f).Ball(foot + V(r * .7f, y + .7f, -r * .8f), .1f); // lamp of the gallery
            }
        }
        return s;
    }

    /// <summary>A cooling unit with fans in its roof.</summary>
    static Sculpt Coolers(Sculpt s, Lot lot, uint paint)
    {
        const float high = 2.1f;
        var (w, d) = (lot.HalfWidth - .45f, lot.HalfDepth - .45f);
        s.Paint(paint).Box(V(0, high / 2, 0), V(w, high / 2, d), .05f); // housing
        for (float y = .35f; y < high - .2f; y += .36f)
            s.Paint(Iron).Box(V(0, y, 0), V(w + .02f, .08f, d - .3f), 0).Box(V(0, y, 0), V(w - .3f, .08f, d + .02f), 0); // louvres
        // The hubs are at least min(w, d) apart and a cowl is .88 of that wide, so the four never
        // touch.
        float r = MathF.Min(w, d) * .44f;
        for (int i = 0; i < 4; i++)
        {
            var hub = V((i % 2 - .5f) * w, high + .3f, (i / 2 - .5f) * d);
            s.Paint(Zinc).Upright(hub.X, hub.Z, r, high, hub.Y, .03f); // cowl
            s.Paint(0x181c20).Upright(hub.X, hub.Z, r * .86f, high, hub.Y + .01f); // shaft
            for (int blade = 0; blade < 3; blade++)
                s.Paint(Zinc).Box(hub, V(r * .8f, .03f, r * .12f), 0, V(0, blade * 60 + i * 23, 0)); // blades
            s.Paint(Ochre).Ball(hub, r * .2f); // hub
        }
        return s;
    }

    /// <summary>Two levels of pipes on steel frames, along the longer side of the lot.</summary>
    static Sculpt Rack(Sculpt s, Lot lot)
    {
        bool across = lot.HalfWidth >= lot.HalfDepth;
        // Here half runs along the pipes and wide across them. If the lot is wider than deep, the
        // quarter turn below lays local z along its width.
        var (wide, half) = across ? (lot.HalfDepth - .4f, lot.HalfWidth) : (lot.HalfWidth - .4f, lot.HalfDepth);
        s.At(V(0, Plinth, 0), across ? Sideways : default);
        // The upper pipes come down between the lower ones: at the same place the two would flicker.
        foreach (var (y, aside) in (ReadOnlySpan<(float, float)>)[(.8f, 0), (2.1f, .31f)])
        {
            s.BothSides((s, end) => s.Paint(Oxide).Box(V(0, y, half * .6f * end), V(wide, .08f, .1f), 0)); // beams
            // The .31 is half the spacing of .62. For wide = 1.6 the lower level has five pipes,
            // from -1.25 to 1.23, and the upper has four, from -.94 to .92.
            for (float x = -wide + .35f + aside; x < wide - .2f; x += .62f)
            {
                float r = .12f + .06f * lot.Random.Next(3),
                    end = half - .3f;
                s.Paint(paints[lot.Random.Next(paints.Length)]).Pipe(r, V(x, 0, -end), V(x, y + .08f + r, -end), V(x, y + .08f + r, end), V(x, 0, end)); // pipe
                s.Paint(Iron).Disc(V(x, y + .08f + r, (lot.Random.NextSingle() - .5f) * half), r + .06f, .05f, 0); // flange
            }
        }
        return s.BothSides((s, x) => s.BothSides((s, z) => s.Paint(Oxide).Box(V(wide * x, 1.3f, half * .6f * z), V(.09f, 1.3f, .09f), 0))); // posts
    }
}
