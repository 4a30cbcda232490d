/*
 * Builds the brick sheds of the railway for a Lot. Two Architecture values call Shed, which makes
 * walls, the roof and perhaps a chimney, then hands its local function Front to lot.EachFront for
 * the details of the faces; Front uses Arch for the openings. All choices come from the lot's
 * random generator in a fixed order, so an extra draw changes everything chosen after it. Width
 * and depth are half sizes.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The railway's buildings: dark brick, round arches and sawtooth roofs.</summary>
static class Sheds
{
    public static readonly Architecture Goods = new("goods shed", lot => Shed(lot, forEngines: false)) { Before = .25f };

    /// <summary>The engine shed has an open bay every four units at the front.</summary>
    public static readonly Architecture Engines = new("engine shed", lot => Shed(lot, forEngines: lot.Fronts.HasFlag(Sides.South))) { Before = .25f };

    const uint Stone = 0x9a8c74;
    static readonly uint[] bricks = [0x8a4a38, 0x7c4434, 0x92563c],
        gates = [0x35584a, 0x3c5064, 0x5c3028];

    static Sculpt Shed(Lot lot, bool forEngines)
    {
        var (w, d, _, lit, random) = lot;
        uint brick = bricks[random.Next(bricks.Length)],
            gate = gates[random.Next(gates.Length)],
            soot = Brush.Mix(brick, 0, .3f);
        float h = 4.3f + random.Next(2) * .5f;
        var s = new Sculpt().Faceted();
        s.Paint(brick).Box(V(0, h / 2, 0), V(w, h / 2, d), 0); // walls
        s.Paint(soot).Box(V(0, .3f, 0), V(w + .06f, .3f, d + .06f), 0); // plinth
        s.Paint(Stone).Box(V(0, h, 0), V(w + .12f, .09f, d + .12f), .02f); // cornice
        // One tooth of the roof per 2 units of depth: d = 4 gives -3, -1, 1 and 3.
        for (float z = -d + 1; z < d; z += 2)
        {
            // A strip of roof glass glows with a third of the chance of a window.
            bool glows = random.NextSingle() < lit / 3;
            s.Paint(glows ? 0x9c7444u : 0x3c505cu, glows ? .4f : 0).Box(V(0, h + .4f, z - .72f), V(w - .12f, .42f, .04f), 0, V(28, 0, 0)); // glass
            for (float x = -w + .15f; x < w; x += .62f)
            {
                s.Paint(0x2c3036).Box(V(x, h + .42f, z - .75f), V(.035f, .43f, .04f), 0, V(28, 0, 0)); // glazing bar
                uint sheet = random.Next(9) == 0 ? 0x6c4a38 : Brush.Mix(0x3e444e, 0x565c66, random.NextSingle());
                // Cuts the last sheet off at the wall. With w = 3 the last x is 2.73, so the sheet
                // is .37 wide and runs from 2.63 to 3.
                float wide = MathF.Min(.6f, w + .1f - x);
                s.Paint(sheet).Box(V(x - .1f + wide / 2, h + .47f, z + .22f), V(wide / 2, .04f, .86f), 0, V(24, 0, 0)); // a sheet of the roof
            }
        }
        if (random.Next(2) == 0)
            s.Paint(soot).Box(V(w * .4f, h + .9f, 0), V(.3f, .9f, .3f), .02f).Paint(0x1c1c20).Box(V(w * .4f, h + 1.8f, 0), V(.2f, .02f, .2f), 0); // chimney
        lot.EachFront(s, Front);
        return s;

        void Front(float half)
        {
            // A bay is about 4 units wide, and there is at least one. Round takes halves to the
            // even number: half = 5 gives 2.5, so 2 bays of 5.
            int bays = Math.Max(1, (int)MathF.Round(half / 2));
            float step = half * 2 / bays;
            // Nine slightly different depths keep overlapping bricks from sharing one surface.
            for (int i = 0; i < half * 9; i++)
                s.Paint(i % 3 == 0 ? Brush.Mix(brick, Stone, .3f) : soot)
                    .Box(V((random.NextSingle() * 2 - 1) * (half - .3f), .8f + random.Next(15) * .22f, 0), V(.2f, .07f, .012f + i % 9 * .002f), 0); // odd bricks
            // One pier more than bays. The clamp keeps the outer two within the wall; it throws if
            // half is below .23.
            for (int i = 0; i <= bays; i++)
                s.Paint(soot).Box(V(Math.Clamp(-half + step * i, .23f - half, half - .23f), h / 2, .05f), V(.22f, h / 2, .1f), 0); // pier
            for (int i = 0; i < bays; i++)
            {
                float x = -half + step * (i + .5f);
                // Drawn for engine bays too, which don't use it.
                bool glows = random.NextSingle() < lit;
                if (forEngines)
                {
                    Arch(x, 0, 2.4f, 1.35f, 0x1a1218, 0);
                    s.Paint(0xff7a2c, 1.2f).Ball(V(x + .5f, .9f, .08f), V(.1f, .07f, .02f)); // a glowing ember inside
                    s.Paint(gate).BothSides((s, side) => s.Box(V(x + 1.6f * side, 1.4f, .2f), V(.25f, 1.4f, .04f), 0, V(0, -20 * side, 0))); // open gate
                    continue;
                }
                // Wide bays get a gate two times out of three. Narrow ones skip the draw and get a
                // window.
                if (step > 3 && random.Next(3) > 0)
                {
                    Arch(x, 0, 2.4f, 1.25f, glows ? 0xc8742c : gate, glows ? .55f : 0);
                    for (int k = -2; k <= 2; k++)
                        s.Paint(Brush.Mix(gate, 0, .45f)).Box(V(x + k * .45f, 1.5f, .1f), V(k == 0 ? .05f : .02f, 1.5f, .02f), 0); // the gate's boards
                    continue;
                }
                Arch(x, 1.3f, 2.8f, .6f, glows ? 0xffc878u : 0x2e3c46u, glows ? 1 : 0);
                s.Paint(0x2c3036)
                    .Box(V(x, 2.35f, .1f), V(.03f, 1.05f, .02f), 0)
                    .Box(V(x, 2.1f, .1f), V(.6f, .03f, .02f), 0)
                    .Box(V(x, 2.8f, .1f), V(.6f, .03f, .02f), 0); // bars
            }
        }

        // A box up to the spring line with a disc on it makes the round arch. For the window, 1.3
        // to 2.8 gives a centre of 2.05 and a half height of .75, with the crown at 3.4.
        void Arch(float x, float sill, float spring, float half, uint filling, float glow)
        {
            var (middle, high) = (V(x, (sill + spring) / 2, 0), (spring - sill) / 2);
            s.Paint(Stone).Box(middle, V(half + .14f, high, .05f), 0).Disc(V(x, spring, 0), half + .14f, .05f, 0); // surround
            // Must be deeper than the surround (.08 against .05), or the stone would cover it.
            s.Paint(filling, glow).Box(middle, V(half, high, .08f), 0).Disc(V(x, spring, 0), half, .08f, 0);
        }
    }
}
