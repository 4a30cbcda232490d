/*
 * Builds one town house as a Sculpt from a Lot. House picks the colours and the number of floors,
 * makes the body, roof and chimney, and then hands lot.EachFront a callback that adds windows and
 * either a shop or an entrance. The local functions share s, random, lit and the measurements by
 * capture. Random choices come from the lot's generator in sequence, so a new or moved draw
 * changes what follows it. Paint and At stay in force until the next call, so the order of shapes
 * matters too.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Houses with two or three floors. Their fronts have doors, shops and windows.</summary>
static class TownHouses
{
    // Keeps people away from the awnings, which would hide them.
    public static readonly Architecture Style = new("town", House) { Before = .7f, Uneven = .025f };

    /// <summary>
    /// Static fields are set in textual order, so these arrays are still null while Style is
    /// constructed, and House can only run after that. Any needs at least one entry in each.
    /// </summary>
    static readonly uint[] walls = [0xcbb89a, 0xb98a70, 0x9fabac, 0xd8cfba, 0xa9b096, 0xc7a08c, 0xb3a6b0, 0xd2bd8c],
        roofs = [0x74463a, 0x684236, 0x4e545e, 0x5c4e46],
        shutters = [0x4f7a6a, 0x5a7ea0, 0xa8503c, 0x7d8a4c, 0x8a6a4a],
        cloths = [0xc8462f, 0x2f8a80, 0xe0a030, 0x3f6fa8, 0x8a4a78];

    static Sculpt House(Lot lot)
    {
        var (w, d, fronts, lit, random) = lot;
        T Any<T>(T[] from) => from[random.Next(from.Length)];
        int floors = random.Next(1, 3);
        const float ground = 2.9f,
            storey = 2.3f;
        float h = ground + floors * storey;
        uint wall = Any(walls),
            roof = Any(roofs),
            shutter = Any(shutters),
            cloth = Any(cloths),
            trim = 0xe6dfcf;
        var s = new Sculpt().Faceted();
        // Box takes a centre and half sizes, so w and d are half the width and depth, and the
        // walls stand on y = 0.
        s.Paint(wall).Box(V(0, h / 2, 0), V(w, h / 2, d), .03f); // walls
        s.Paint(0x77706a).Box(V(0, .25f, 0), V(w + .05f, .25f, d + .05f), .02f); // plinth
        s.Paint(trim).Box(V(0, ground, 0), V(w + .1f, .08f, d + .1f), .02f).Box(V(0, h, 0), V(w + .18f, .12f, d + .18f), .03f); // cornices
        // The ridge of the roof runs along the front.
        bool along = (fronts & (Sides.North | Sides.South)) != 0 || fronts == Sides.None && w > d;
        // run is the half depth across the ridge, reach the half length along it with some
        // overhang. up is half the rise, so the ridge lies at h + up * 2: for run = 2, up is about
        // .73 and the rise 1.45. slope is half the length of the slab along its slant.
        float run = along ? d : w,
            reach = (along ? w : d) + .16f,
            steep = 36,
            slope = (run + .3f) / MathF.Cos(steep * MathF.PI / 180) / 2,
            up = MathF.Tan(steep * MathF.PI / 180) * run / 2;
        RoofSide(along ? 0 : 90);
        RoofSide(along ? 180 : 270);
        // RoofSide leaves its rotation in force, and the ridge relies on it for its direction.
        // At(default) then restores the axes of the house, which the chimney needs.
        s.Paint(Tile()).Cone(V(-reach, h + up * 2 + .22f, 0), V(reach, h + up * 2 + .22f, 0), .17f, .17f).At(default); // ridge
        s.Paint(0x8a6a5c).Box(V(w * .5f, h + up * 1.7f, d * .25f), V(.3f, .7f, .3f), .03f); // chimney
        s.Paint(0x3a3634).Box(V(w * .5f, h + up * 1.7f + .72f, d * .25f), V(.2f, .06f, .2f), .02f); // flue of the chimney

        lot.EachFront(
            s,
            half =>
            {
                // Bays are at least 1.75 wide, unless the whole front is narrower and gets a
                // single one. For half = 3 there are 3 bays with a step of 2. A window with its
                // shutters takes 1.58, so neighbours don't touch.
                int bays = Math.Max(1, (int)(half * 2 / 1.75f));
                float step = half * 2 / bays;
                for (int floor = 0; floor < floors; floor++)
                for (int i = 0; i < bays; i++)
                {
                    float x = -half + step * (i + .5f),
                        y = ground + storey * (floor + .5f) + .1f;
                    s.Paint(trim).Box(V(x, y, 0), V(.44f, .66f, .05f), .01f).Box(V(x, y - .7f, .06f), V(.52f, .05f, .12f), .01f); // window frame with a sill
                    Glass(x, y, .34f, .56f, .07f);
                    s.Paint(trim).Box(V(x, y, .08f), V(.02f, .56f, .02f), 0).Box(V(x, y + .12f, .08f), V(.34f, .02f, .02f), 0); // glazing bars
                    foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                        s.Paint(shutter).Box(V(x + .62f * side, y, .03f), V(.17f, .64f, .04f), .01f); // shutters
                    if (random.Next(4) == 0)
                        for (int k = 0; k < 4; k++)
                            s.Paint(k % 2 == 0 ? 0xd84a5au : 0x5d8f3fu).Ball(V(x - .33f + k * .22f, y - .56f, .16f), .13f); // flower box
                }
                if (random.Next(5) < 3)
                    Shop(half);
                else
                    Entrance(half, bays, step);
            }
        );
        return s;

        uint Tile() => (uint)Brush.Shade(roof, random.Next(-24, 14) / 100f) & 0xffffff;

        // The roof is the largest visible part of a house. In the rotated space its ridge runs along x, and it slopes towards z.
        void RoofSide(float turn)
        {
            // The height of the tiles at a horizontal distance from the ridge: h + .29 + up * 2 at
            // the ridge, h + .29 where down equals run.
            float Height(float down) => h + .29f + (run - down) * up * 2 / run;

            s.At(default, V(0, turn, 0)).Paint(roof).Box(V(0, h + up + .1f, run / 2), V(reach - .01f, .09f, slope), .02f, V(steep, 0, 0)); // roof
            for (float down = .3f; down < run; down += .5f)
            {
                s.Paint(Tile()).Box(V(0, Height(down), down), V(reach, .06f, .27f), 0, V(steep - 9, 0, 0)); // a row of tiles
                for (float x = -reach + .25f + random.NextSingle() * 1.5f; x < reach - .25f; x += 1 + random.NextSingle() * 2)
                    s.Paint(Tile()).Box(V(x, Height(down) + .03f, down + .02f), V(.2f, .06f, .27f), 0, V(steep - 9, 0, 0)); // a new tile
            }
            // The half depths shrink from .8 to .47 and .13 of run, to follow the triangle under
            // the roof. They fill only the +x end; the other call, half a turn round, fills the
            // other gable.
            for (int i = 0; i < 3; i++)
                s.Paint(wall).Box(V(reach - .26f, h + up * 2 * (i + .4f) / 3, 0), V(.08f, up / 3, run * (2.4f - i) / 3), 0); // a step of the gable
            // Small roofs get no dormer. At reach = 1.5 its centre lies up to .75 off the middle
            // and its roof takes about .7 more, which still fits.
            if (run < 1.5f || reach < 1.5f)
                return;
            float at = (random.NextSingle() - .5f) * reach,
                sill = Height(run * .75f),
                front = run * .75f;
            s.Paint(wall).Box(V(at, sill + .3f, front - .55f), V(.52f, .5f, .55f), 0); // dormer
            s.Paint(Tile()).BothSides((s, x) => s.Box(V(at + .33f * x, sill + .92f, front - .65f), V(.42f, .05f, .8f), 0, V(0, 0, -30 * x))); // roof of the dormer
            s.Paint(trim).Box(V(at, sill + .45f, front), V(.38f, .36f, .02f), 0); // window of the dormer
            Glass(at, sill + .45f, .29f, .28f, front + .03f);
        }

        void Glass(float x, float y, float wide, float high, float z)
        {
            // lit is the chance of a bright pane: none at 0, all at 1. A bright pane makes one
            // more draw for its tone, so a change of lit also shifts later choices.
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
            // The door takes one end and the window moves .7 towards the other. For half = 3 and a
            // door at -2.25, the glass runs from -1.35 to 2.75, clear of the door panel's edge at
            // -1.85.
            float door = random.Next(2) == 0 ? -half + .75f : half - .75f,
                window = half - .85f,
                middle = -MathF.Sign(door) * .7f;
            bool open = random.NextSingle() < lit * 1.5f;
            s.Paint(shutter).Box(V(0, 1.25f, .03f), V(half - .12f, 1.25f, .06f), .02f); // shop front
            s.Paint(open ? 0xffcf80u : 0x3d4e5au, open ? 1.3f : 0).Box(V(middle, 1.35f, .09f), V(window - .1f, .75f, .02f), 0); // shop window
            s.Paint(open ? 0xffe0a0u : 0x46586au, open ? 1 : 0).Box(V(door, 1.35f, .09f), V(.36f, .72f, .02f), 0); // door glass
            s.Paint(0x5a4636).Box(V(door, .4f, .1f), V(.4f, .34f, .03f), 0); // door panel
            for (float x = -window + .1f; x < window; x += 1.3f)
                s.Paint(shutter).Box(V(middle + x, 1.35f, .1f), V(.04f, .78f, .03f), 0); // mullions
            // Goods behind the window, the sign, and a striped awning.
            for (float x = -window + .5f; x < window - .2f; x += .5f)
                s.Paint(Any(cloths)).Box(V(middle + x, .82f, .1f), V(.13f, .14f + .1f * random.NextSingle(), .02f), .01f);
            s.Paint(cloth).Box(V(0, 2.62f, .1f), V(half - .3f, .2f, .06f), .02f); // fascia
            s.Paint(0xf2e6c8).Box(V(0, 2.62f, .16f), V(half * .45f, .07f, .02f), .01f); // lettering
            int stripes = (int)(half * 2 / .5f) - 1;
            // For half = 3 this gives 11 stripes of about .51. If stripes is 0, the float division
            // yields infinity instead of throwing, and the loop doesn't run.
            float stripe = (half * 2 - .4f) / stripes;
            for (int i = 0; i < stripes; i++)
            {
                float x = -half + .2f + stripe * (i + .5f);
                s.Paint(i % 2 == 0 ? cloth : 0xb0a894).Box(V(x, 2.13f, .68f), V(stripe / 2, .03f, .66f), 0, V(17, 0, 0)); // awning
                s.Box(V(x, 1.85f, 1.31f), V(stripe / 2, .11f, .02f), 0); // valance
            }
        }

        void Entrance(float half, int bays, float step)
        {
            // bays and step are those of the upper floors, so the openings line up.
            int door = random.Next(bays);
            for (int i = 0; i < bays; i++)
            {
                float x = -half + step * (i + .5f);
                if (i == door)
                {
                    s.Paint(trim).Box(V(x, 1.2f, .02f), V(.62f, 1.2f, .07f), .02f); // door frame
                    s.Paint(shutter).Box(V(x, 1.05f, .08f), V(.46f, 1.05f, .04f), .01f); // door
                    s.Paint(0x8a8378).Box(V(x, .08f, .35f), V(.7f, .08f, .35f), .02f); // step
                    s.Paint(0xffd890, lit > 0 ? 1.6f : 0).Ball(V(x + .78f, 2, .16f), .1f); // lamp
                    continue;
                }
                s.Paint(trim).Box(V(x, 1.6f, 0), V(.5f, .7f, .05f), .01f); // window frame
                Glass(x, 1.6f, .4f, .6f, .07f);
                s.Paint(trim).Box(V(x, 1.6f, .08f), V(.02f, .6f, .02f), 0); // glazing bar
            }
        }
    }
}
