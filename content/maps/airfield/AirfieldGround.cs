/*
 * Paints ground materials and marks for the airfield maps. Sand and Clay each hand a name, a
 * colour and a painting callback to Materials.Material and get a shader back, and both lay out
 * their pattern so that it meets itself across the tile's edges. The other public methods extend
 * GroundPaint: each passes a callback to Add and returns the result, so that maps can chain them
 * inside Draw. Drifts fills its shapes with the Sand shader, while Jagged and Grit draw details
 * for the craters and the two materials.
 */
using SkiaSharp;
using static Vornic.Content.GroundPaint;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>The airfield's ground: sand and dry clay, marks on the tarmac, and sand that has blown over it.</summary>
static class AirfieldGround
{
    public const uint SandColor = 0x5e4e38;

    /// <summary>Sand with ripples across the wind, which blows along the x axis.</summary>
    public static SKShader Sand(uint color) =>
        Materials.Material(
            "rippled sand",
            color,
            (c, p, random) =>
            {
                const int ripples = 14;
                const float turn = MathF.Tau / Materials.Tile;
                c.Clear(Rgb(color));
                // Thicker than the step of 1/32 (about .031) between strokes, so that a ripple has
                // no gaps.
                p.StrokeWidth = .04f;
                // The extra ripples beyond each edge cover those that sway across it. Their number
                // wraps, -2 to 12 and 14 to 0, and their places differ by a whole tile, one period
                // of the first sine, so both copies bend alike.
                for (int i = -2; i < ripples + 2; i++)
                for (float y = 0; y < Materials.Tile; y += 1 / 32f)
                {
                    float own = (i + ripples) % ripples,
                        rest = i * (float)Materials.Tile / ripples,
                        x = rest + .45f * MathF.Sin((y + rest) * turn) + .13f * MathF.Sin(y * turn * 4 + own * 1.1f),
                        high = Math.Clamp(.6f + .7f * MathF.Sin(y * turn * 2 + own * 2.4f), 0, 1);
                    // The strength falls to 0 where its sine is below about -.86, so a ripple
                    // fades out in places.
                    p.Color = Rgb(0x2c1c14, .15f * high);
                    c.DrawLine(x, y, x + .13f, y, p);
                    p.Color = Rgb(0xe8d0a0, .07f * high);
                    c.DrawLine(x - .12f, y, x, y, p);
                }
                Grit(c, p, random, color);
            }
        );

    /// <summary>A dry lake bed, cracked into plates.</summary>
    public static SKShader Clay(uint color) =>
        Materials.Material(
            "clay",
            color,
            (c, p, random) =>
            {
                const int plates = 8;
                // One nudge for each corner of the repeating grid, 8 rows of 16. They are drawn
                // once and kept, because plates that share a corner must find the same nudge.
                var nudges = Enumerable
                    .Range(0, plates * plates * 2)
                    .Select(_ => new SKPoint(random.NextSingle() * .44f - .22f, random.NextSingle() * .44f - .22f))
                    .ToArray();
                using var crack = new SKPaint
                {
                    IsAntialias = true,
                    Style = SKPaintStyle.Stroke,
                    StrokeWidth = .045f,
                    Color = Shade(color, -.24f),
                };
                c.Clear(Rgb(color));
                // Rows and columns run past the grid, so that a plate cut by an edge is drawn on
                // both sides. Odd rows start at an odd x, which staggers them like bricks.
                for (int y = -1; y <= plates; y++)
                for (int x = -2 + (y & 1); x <= plates * 2; x += 2)
                {
                    using var builder = new SKPathBuilder();
                    builder.AddPoly([Corner(x, y), Corner(x + 1, y), Corner(x + 2, y), Corner(x + 2, y + 1), Corner(x + 1, y + 1), Corner(x, y + 1)], true);
                    using var plate = builder.Detach();
                    // Seeding with the wrapped index gives a plate the same shade wherever it
                    // repeats.
                    p.Color = Materials.Near(color, new(Wrapped(x, y)), 4);
                    c.DrawPath(plate, p);
                    c.DrawPath(plate, crack);
                }
                Grit(c, p, random, color);

                // Maps a corner outside the grid to its twin inside: (-1, -1) gives 7 * 16 + 15 =
                // 127. The sizes are added first because % keeps a negative sign.
                static int Wrapped(int x, int y) => (y + plates) % plates * plates * 2 + (x + plates * 2) % (plates * 2);
                // Here x counts half units. The shift of .15, back or forth by turns, makes each
                // plate a hexagon.
                SKPoint Corner(int x, int y) => new SKPoint(x / 2f, y + ((x + y & 1) == 0 ? .15f : -.15f)) + nudges[Wrapped(x, y)];
            }
        );

    /// <summary>Adds sand that has blown over the ground at these places.</summary>
    public static GroundPaint Drifts(this GroundPaint ground, params (float X, float Y, float Length)[] places) =>
        ground.Add(
            (c, random, p) =>
            {
                p.Shader = Sand(Mix(SandColor, Dark, .08f)); // these lie on dark patches of the open sand, so their colour is mixed with a darker one
                foreach (var (x, y, length) in places)
                {
                    // With a shader set, Skia takes only the alpha from this colour, so the black
                    // doesn't show.
                    p.Color = Rgb(0, .95f);
                    Blur(p, .14f, () => Blob(c, p, random, x, y, length * .6f, length * .3f));
                    p.Color = Rgb(0, .55f);
                    // The streaks' centres shift by -.3 to .7 of the length along x, so the drift
                    // trails off towards +x.
                    for (int i = 0; i < 7; i++)
                        Blur(p, .09f, () => Blob(c, p, random, x + length * (random.NextSingle() - .3f), y + length * (i - 3) * .11f, length * .7f, .09f));
                }
            }
        );

    /// <summary>Paints a wide line along an SVG path, for example a number or the way to a parking position.</summary>
    public static GroundPaint Stencil(this GroundPaint ground, string way, float width, uint color) =>
        ground.Add(
            (c, _, p) =>
            {
                using var path = SKPath.ParseSvgPathData(way);
                (p.Style, p.StrokeWidth, p.Color) = (SKPaintStyle.Stroke, width + .14f, Rgb(Dark, .3f));
                // The dark line must come first. It shows for .07 on both sides of the coloured
                // one.
                c.DrawPath(path, p);
                (p.StrokeWidth, p.Color) = (width, Rgb(color, .8f));
                c.DrawPath(path, p);
            }
        );

    /// <summary>Adds craters.</summary>
    public static GroundPaint Craters(this GroundPaint ground, params (float X, float Y, float Radius)[] places) =>
        ground.Add(
            (c, random, p) =>
            {
                foreach (var (x, y, radius) in places)
                {
                    (p.StrokeWidth, p.Color) = (.1f, Rgb(0x2a2018, .25f));
                    for (int i = 0; i < 22; i++)
                    {
                        // Steps of 2.4 radians, about 137.5 degrees, spread the rays around
                        // without a regular pattern.
                        var (sin, cos) = MathF.SinCos(i * 2.4f);
                        float reach = radius * (1.3f + .7f * random.NextSingle());
                        Blur(p, .05f, () => c.DrawLine(x, y, x + cos * reach, y + sin * reach, p)); // earth thrown out of the crater
                    }
                    p.Color = Rgb(0x6a5a3c, .7f);
                    Blur(p, .12f, () => Blob(c, p, random, x, y, radius * 1.2f, radius * 1.2f, .2f)); // sand on the rim
                    // The far side of the crater is lit, and the hole lies in front of it.
                    foreach (
                        var (size, up, color) in (ReadOnlySpan<(float, float, uint)>)
                            [(.95f, 0, 0x2c2622), (.87f, 0, 0x54442e), (.7f, -.16f, 0x382c20), (.48f, -.3f, 0x1c1816)]
                    )
                    {
                        // Each layer covers part of the one before, so the sizes must shrink. For
                        // radius 1 the lower edges of the last three nearly meet, at -.87, -.86
                        // and -.78, while the upper ones step in from .87 to .54 and .18.
                        p.Color = Rgb(color);
                        Jagged(c, p, random, x, y + up * radius, radius * size, 13);
                    }
                    for (int i = 0; i < 16; i++)
                    {
                        var (sin, cos) = MathF.SinCos(i * 2.4f);
                        float reach = radius * (1 + .5f * random.NextSingle()),
                            size = .06f + .1f * random.NextSingle();
                        p.Color = Rgb(0x1c1816, .6f);
                        Jagged(c, p, random, x + cos * reach, y + sin * reach - .05f, size, 5); // a clod's shadow
                        p.Color = Rgb(i % 2 == 0 ? 0x605c54u : 0x6a5a3c);
                        Jagged(c, p, random, x + cos * reach, y + sin * reach, size, 5);
                    }
                }
            }
        );

    /// <summary>Adds footsteps along an SVG path.</summary>
    public static GroundPaint Footsteps(this GroundPaint ground, string way) =>
        ground.Add(
            (c, _, p) =>
            {
                using var path = SKPath.ParseSvgPathData(way);
                // The measure covers the path's first contour, so separate tracks need separate
                // calls.
                using var measure = new SKPathMeasure(path);
                p.Color = Rgb(0x2c2018, .35f);
                // A path 1.2 long gets three steps, at 0, .55 and 1.1.
                for (int i = 0; i * .55f < measure.Length; i++)
                {
                    c.Save();
                    // Moves the origin to the step and turns the x axis along the path, so the
                    // offset in y puts the feet .15 to either side by turns.
                    c.Concat(measure.GetMatrix(i * .55f, SKPathMeasureMatrixFlags.GetPositionAndTangent));
                    c.DrawOval(0, i % 2 * .3f - .15f, .16f, .075f, p);
                    c.Restore();
                }
            }
        );

    /// <summary>
    /// Corners lie at equal angles, each at .88 to 1.12 of the radius by its own random draw, so
    /// two calls with the same values differ in shape.
    /// </summary>
    static void Jagged(SKCanvas c, SKPaint p, Random random, float x, float y, float radius, int corners)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. Enumerable.Range(0, corners).Select(Corner)], true);
        using var path = builder.Detach();
        c.DrawPath(path, p);

        SKPoint Corner(int i)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / corners);
            float reach = radius * (.88f + .24f * random.NextSingle());
            return new(x + cos * reach, y + sin * reach);
        }
    }

    /// <summary>
    /// Both materials call this last, as the grains lie on top of the pattern.
    /// </summary>
    static void Grit(SKCanvas c, SKPaint p, Random random, uint color)
    {
        for (int i = 0; i < 5000; i++)
        {
            p.Color = Materials.Near(color, random, 18).WithAlpha(130);
            c.DrawCircle(random.NextSingle() * Materials.Tile, random.NextSingle() * Materials.Tile, .01f + .016f * random.NextSingle(), p);
        }
    }
}
