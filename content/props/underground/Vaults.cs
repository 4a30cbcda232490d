using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>
/// The walls of the underground. There is no ceiling, so the camera sees the earth behind the walls. Each lot is one cell, so that no wall continues
/// into the earth.
/// </summary>
static class Vaults
{
    const float High = 2.3f,
        Low = 1;
    const uint Soil = 0x2c282e,
        Crevice = 0x141116; // the earth between stones, too dark to show edges

    public static readonly Architecture GreenTiles = Tiled("green", 0x2f7462),
        RedTiles = Tiled("red", 0x8c3a40),
        YellowTiles = Tiled("yellow", 0xa87c34),
        Concrete = new("concrete", Bunker) { Hides = 0, Longest = 1 },
        Rock =
            new("rock", Crag)
            {
                Hides = 0,
                Longest = 1,
                Before = .3f,
            };

    static readonly uint[] posters = [0xa85848, 0xb09850, 0x6c5c98, 0x58886c];

    static Architecture Tiled(string name, uint glaze) => new($"{name} tiles", lot => Tiling(lot, glaze)) { Hides = 0, Longest = 1 };

    // Walls in front of open ground are lower, so that they don't hide figures behind them.
    static float HeightOf(Lot lot) => lot.Fronts.HasFlag(Sides.North) ? Low : High;

    static Sculpt Tiling(Lot lot, uint glaze)
    {
        var (s, high) = (Backfill(lot), HeightOf(lot));
        float coping = high + .04f;
        lot.EachFront(
            s,
            half =>
            {
                s.Paint(0xa8a490).Box(V(0, high / 2, -.2f), V(half, high / 2, .24f), 0); // cream tiles
                s.Paint(glaze).Box(V(0, .45f, 0), V(half, .45f, .07f), 0).Box(V(0, high - .2f, 0), V(half, .08f, .07f), 0); // dado and frieze
                s.Paint(0x3a3834);
                for (float y = .3f; y < high - .3f; y += .3f)
                    s.Box(V(0, y, 0), V(half, .01f, y < 1 ? .075f : .045f), 0); // joints
                for (float x = -half + .5f; x < half; x += 1)
                    s.Paint(Brush.Mix(glaze, Soil, .3f + .15f * lot.Random.Next(3))).Box(V(x, coping, -.2f), V(.48f, .07f, .32f), .03f); // coping
                coping += .005f; // higher at each side, or they would flicker where two meet in a corner
                if (high == High && lot.Random.Next(2) == 0)
                    Poster(s, lot);
            }
        );
        return s;
    }

    static void Poster(Sculpt s, Lot lot)
    {
        uint paper = lot.Random.Next(3) == 0 ? Upagain.Blue : posters[lot.Random.Next(posters.Length)];
        s.Paint(Metro.Iron).Box(V(0, 1.45f, .06f), V(.85f, .5f, .04f), 0); // frame
        s.Paint(paper, lot.Lit * .5f).Box(V(0, 1.45f, .08f), V(.78f, .43f, .03f), 0);
        s.Paint(Upagain.Cream, lot.Lit * .4f).Disc(V(-.38f, 1.45f, .1f), .26f, .02f, 0); // picture
        for (int i = 0; i < 3; i++)
            s.Box(V(.32f, 1.65f - i * .2f, .1f), V(.32f - i * .07f, .04f, .02f), 0); // words
    }

    static Sculpt Bunker(Lot lot)
    {
        var (s, high) = (Backfill(lot), HeightOf(lot));
        lot.EachFront(
            s,
            half =>
            {
                s.Paint(0x666c78).Box(V(0, high / 2 + .03f, -.2f), V(half, high / 2 + .03f, .24f), .02f); // wall
                s.Paint(0x4a505c).Box(V(0, high / 2 + .08f, -.1f), V(.16f, high / 2 + .08f, .4f), .03f); // rib
                s.Paint(0x88b8ff, lot.Lit * 1.5f).Ball(V(0, high - .4f, .32f), .1f); // pilot lamp
                foreach (var (i, sheath) in ((uint[])[0x1c1e24, 0x8c4030, 0x1c1e24, 0x3c5888]).Index())
                    s.Paint(sheath).Disc(V(0, high * (.26f + i * .11f), .14f), .07f, half, 0, Across); // cables
            }
        );
        return s;
    }

    /// <summary>Earth with stones, and sometimes a buried object.</summary>
    static Sculpt Backfill(Lot lot)
    {
        var (w, d, _, _, random) = lot;
        float high = HeightOf(lot);
        var s = Built().Paint(Soil).Box(V(0, high / 2 - .1f, 0), V(w + .02f, high / 2 - .1f, d + .02f), 0);
        for (int i = random.Next(5); i >= 0; i--)
            s.Stone(V(w * .7f * Either(random), high - .25f, d * .7f * Either(random)), .1f + .24f * random.NextSingle(), 0x443e46, random);
        // Similar seeds give similar first numbers, so the choice uses the remainder of a large one.
        if (lot.Fronts == Sides.None && random.Next(5) < 2)
            Buried.Finds[random.Next(1000) % Buried.Finds.Length](
                s.At(V(.3f * Either(random), high - .18f, .3f * Either(random)), V(0, random.Next(360), 0)),
                random
            );
        return s;
    }

    static Sculpt Crag(Lot lot)
    {
        var (w, d, _, lit, random) = lot;
        const uint rock = 0x544c5c;
        float high = HeightOf(lot) * .55f;
        // The earth lies low and behind the front, so that stones cover all of its edges.
        float west = Inset(Sides.West),
            east = Inset(Sides.East),
            north = Inset(Sides.North),
            south = Inset(Sides.South);
        var s = Built()
            .Paint(Crevice)
            .Box(V((west - east) / 2, high * .25f, (south - north) / 2), V(w - (west + east) / 2, high * .25f, d - (north + south) / 2), 0);
        for (int i = 0; i < 4; i++)
            s.Stone(
                V(w * ((i & 1) - .5f + .2f * Either(random)), high - .25f - .2f * random.NextSingle(), d * ((i >> 1) - .5f + .2f * Either(random))),
                .62f + .25f * random.NextSingle(),
                0x463e4c,
                random
            );
        lot.EachFront(
            s,
            half =>
            {
                for (float x = -half + .4f; x < half; x += .8f)
                {
                    s.Stone(V(x, .2f + .5f * high * random.NextSingle(), -.15f), .4f + .25f * random.NextSingle(), rock, random);
                    if (random.NextSingle() < lit * .5f)
                        s.Paint(Fungi.Teal, .6f).Disc(V(x, .6f + .5f * random.NextSingle(), .35f), .16f + .14f * random.NextSingle(), .04f, .03f, Upright); // bracket fungus
                }
            }
        );
        return s;

        float Inset(Sides side) => lot.Fronts.HasFlag(side) ? .4f : -.02f;
    }

    /// <summary>A rough block at a random angle.</summary>
    public static Sculpt Stone(this Sculpt s, Vector3 at, float size, uint color, Random random) =>
        s.Paint(Brush.Mix(color, Soil, .5f * random.NextSingle()))
            .Box(at, V(1, .75f, .9f) * size, size * .3f, V(random.Next(-30, 30), random.Next(90), random.Next(-30, 30)));

    static float Either(Random random) => random.NextSingle() * 2 - 1;
}
