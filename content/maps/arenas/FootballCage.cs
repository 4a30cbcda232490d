/*
 * Defines one arena as a Map: a drawing of letters, the colours of its ground, a theme, the
 * gateways and the callback Dress, which adds ground marks, models and lights once a builder is
 * passed to it. The static fields depend on each other from top to bottom, because C# initializes
 * them in the order they are written: ground before theme, theme before Map. Positions are
 * measured from the centre spot, mostly as offsets from Wide and High.
 */
using SkiaSharp;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>A football cage between houses during a power cut. Only the signs above the doors of the changing rooms are lit.</summary>
static class FootballCage
{
    /// <summary>
    /// Serves the ground's Paint and also Pitch, which as an extension method can't read the
    /// private earth of GroundPaint.
    /// </summary>
    const uint Line = 0x98a098;
    /// <summary>
    /// Half the size of the cage, which spans -7 to 7 along x and -9 to 9 along y.
    /// </summary>
    const float Wide = 7,
        High = 9;

    const string Drawing = """
        ###################  7
        ####,,,,,,,,,,,####  2
        ####,,.......,,####  9
        ####,,,,,,,,,,,####  2
        ###################  7
        """;

    // . turf   , what grows outside it
    static readonly Earth ground = new(Kerb: 0x5c6468, Paint: Line, Yellow: 0x9c8040, new('.', Turf, 0x34503c), new(',', Materials.Slabs, 0x44484c));

    static readonly Theme theme = OldTown.Town with { Earth = ground, Edge = "cage_mesh", InYards = ["rubbish", "bush", "bush_dry"] };

    public static readonly Map Map = new(theme, Seed: 600002, Drawing, Dress)
    {
        Outskirts = (2, 2),
        Gateways = [(-4.6f, High), (4.6f, High), (-Wide, 3), (Wide, 3), (-1, High), (1, High), (-1, -High), (1, -High)],
    };

    /// <summary>The places inside the changing rooms.</summary>
    public static readonly (float X, float Y)[] Exits = [(-4.6f, High + 1.2f), (4.6f, High + 1.2f), (-Wide - 1.2f, 3), (Wide + 1.2f, 3)];

    /// <summary>Grass that was mown in stripes.</summary>
    static SKShader Turf(uint color) =>
        Materials.Material(
            "turf",
            color,
            (c, p, random) =>
            {
                c.Clear(Rgb(color));
                p.Color = Shade(color, -.14f);
                // Two darker bands, 2 high, with 2 of plain colour between them. They continue
                // evenly from tile to tile if Tile is 8.
                c.DrawRect(0, 0, Materials.Tile, 2, p);
                c.DrawRect(0, 4, Materials.Tile, 2, p);
                for (int i = 0; i < 7000; i++)
                {
                    p.Color = Materials.Near(color, random, 18).WithAlpha(120);
                    c.DrawOval(random.NextSingle() * Materials.Tile, random.NextSingle() * Materials.Tile, .02f, .06f, p);
                }
            }
        );

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // Marks are painted in the order they are added. Damp takes opacity from what is
            // already there, so it comes before the lines, while the puddles lie over them.
            g.Damp(0, 0, Wide, High, .12f).Pitch(Wide - .7f, High - .7f);
            g.Puddle(-2.4f, 4.4f, 1.5f, .8f).Puddle(5, -2.4f, 1.2f, .7f).Puddle(1.4f, -7, 1, .5f).Puddle(-5, 5, .9f, .6f);
            g.Stain(0, 7, 1.1f, 0x3c3424, .5f).Stain(0, -7.6f, 1.1f, 0x3c3424, .5f).Drag(2.6f, -1.4f, 5.6f, -3).Leaves(-4, -7, 2.6f, 30);
        });
        map.Put("cage_goal", 0, High + .1f, 180, 1, false).Put("cage_goal", 0, -High - .1f, 0, 1, false).Put("football", .5f, -.4f, 0, 1, false);
        map.Put("cage_exit_home", -4.6f, High, 180, 1, false).Put("cage_exit_away", 4.6f, High, 180, 1, false);
        map.Put("cage_exit_away", -Wide, 3, -90, 1, false).Put("cage_exit_home", Wide, 3, 90, 1, false);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-4.6f, High - .8f), (4.6f, High - .8f), (-Wide + .8f, 3), (Wide - .8f, 3)])
            map.Light(x, y, 2.4f, 0x60f0a0, 3).Clearing(x, y);
        map.Put("cage_bench", -4.4f, -High - 1, 4, 1, false).Put("cage_bench", 4.6f, -High - 1, 176, 1, false).Put("cage_bench", 0, High + 2.2f, 2, 1, false);
        // The signs of x and y choose the corner, one unit outside the cage: (-1, 1) stands at
        // (-8, 10), turned by -135.
        foreach (var (x, y, turn) in (ReadOnlySpan<(int, int, float)>)[(-1, 1, -135), (1, 1, 135), (-1, -1, -45), (1, -1, 45)])
            map.Put("cage_floodlight", x * (Wide + 1), y * (High + 1), turn, 1, false);
    }

    /// <summary>Paints the lines of a small pitch.</summary>
    static GroundPaint Pitch(this GroundPaint ground, float wide, float high) =>
        ground.Add(
            (c, _, p) =>
            {
                (p.Style, p.StrokeWidth, p.Color) = (SKPaintStyle.Stroke, .13f, Rgb(Line, .75f));
                c.DrawRect(-wide, -high, wide * 2, high * 2, p);
                c.DrawLine(-wide, 0, wide, 0, p);
                c.DrawCircle(0, 0, 2.2f, p);
                // Angles grow from x towards y, so this arc bulges to smaller y and the next one
                // to larger y: both lie inside the pitch.
                c.DrawArc(SKRect.Create(-3.4f, high - 3.4f, 6.8f, 6.8f), 180, 180, false, p);
                c.DrawArc(SKRect.Create(-3.4f, -high - 3.4f, 6.8f, 6.8f), 0, 180, false, p);
                p.Style = SKPaintStyle.Fill;
                foreach (float y in (ReadOnlySpan<float>)[0, high - 2.4f, 2.4f - high])
                    c.DrawCircle(0, y, .16f, p);
            }
        );
}
