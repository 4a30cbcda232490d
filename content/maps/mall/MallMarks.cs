/*
 * Adds floor marks to a GroundPaint, as extension methods that return it so that calls can be
 * chained. Each one gives Add a painter that receives the canvas, a random source and a paint.
 * Marks that are easier to draw around (0, 0) move the canvas first. Within a painter, settings on
 * the paint last until they are changed, so the order of steps matters.
 */
using SkiaSharp;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>Patterns, light and litter on the shopping centre's floors.</summary>
static class MallMarks
{
    const uint Brass = 0x786644;

    /// <summary>The light of a glass roof: slanted panes, with their number across and up.</summary>
    public static GroundPaint Skylight(this GroundPaint ground, float x, float y, int across, int up, uint color = 0xffe8c0, float strength = .13f) =>
        ground.Add(
            (c, _, p) =>
            {
                c.Translate(x, y);
                // Skewing after the move slants the panes around (x, y); the other way round, the
                // place itself would shift with y.
                c.Skew(.3f, 0);
                p.Color = Rgb(color, strength);
                GroundPaint.Blur(
                    p,
                    .07f,
                    () =>
                    {
                        // Subtracting half the count centres the grid: three panes across start at
                        // -1.95, -.65 and .65. They are 1.1 wide in steps of 1.3, which leaves
                        // bars of .2.
                        for (int i = 0; i < across * up; i++)
                            c.DrawRect((i % across - across / 2f) * 1.3f, (i / across - up / 2f) * 1.9f, 1.1f, 1.7f, p);
                    }
                );
            }
        );

    /// <summary>A spot of coloured light.</summary>
    public static GroundPaint Sheen(this GroundPaint ground, float x, float y, float reach, uint color, float strength = .22f) =>
        ground.Add(
            (c, _, p) =>
            {
                // Fades to the same colour at strength 0 exactly at the circle's rim, so no edge
                // shows.
                using var fading = SKShader.CreateRadialGradient(new(x, y), reach, [Rgb(color, strength), Rgb(color, 0)], SKShaderTileMode.Clamp);
                p.Shader = fading;
                c.DrawCircle(x, y, reach, p);
            }
        );

    /// <summary>A rosette of two kinds of stone with a brass edge.</summary>
    public static GroundPaint Rosette(this GroundPaint ground, float x, float y, float radius, uint stone, uint other) =>
        ground.Add(
            (c, _, p) =>
            {
                c.Translate(x, y);
                // Runs from the largest disc to the smallest, because each covers the middle of
                // the one before. The shift of 1 swaps the two stones in the middle ring.
                foreach (var (share, shift) in (ReadOnlySpan<(float, int)>)[(1, 0), (.84f, 1), (.45f, 0)])
                {
                    float r = radius * share;
                    // Needed again in each round, as the brass edge leaves the paint set to
                    // outlines.
                    p.Style = SKPaintStyle.Fill;
                    // 24 slices of 15 degrees make a full circle, and as 24 is even the stones
                    // also alternate where it closes. The extra .2 degrees hides the seams.
                    for (int i = 0; i < 24; i++)
                    {
                        p.Color = Rgb((i + shift) % 2 == 0 ? stone : other);
                        c.DrawArc(new(-r, -r, r, r), i * 15, 15.2f, true, p);
                    }
                    (p.Style, p.StrokeWidth, p.Color) = (SKPaintStyle.Stroke, .08f, Rgb(Brass));
                    c.DrawCircle(0, 0, r, p);
                }
            }
        );

    /// <summary>A sticker with the eye from the coffee's logo.</summary>
    public static GroundPaint Sticker(this GroundPaint ground, float x, float y, float size) =>
        ground.Add(
            (c, _, p) =>
            {
                using var white = SKPath.ParseSvgPathData("M-.78 0 Q0 .8 .78 0 Q0 -.8 -.78 0");
                c.Translate(x, y);
                // The shapes below are made for a disc of radius 1, so size is the sticker's
                // radius. It scales the line width too.
                c.Scale(size);
                p.Color = Rgb(0x284858);
                c.DrawCircle(0, 0, 1, p);
                p.Color = Rgb(0x848070);
                c.DrawPath(white, p);
                p.StrokeWidth = .06f;
                // Five lashes that fan out and sink to the sides: the middle one runs from (0,
                // .52) to (0, .76), the last from (.44, .36) to (.6, .56).
                for (int i = -2; i <= 2; i++)
                    c.DrawLine(i * .22f, .52f - i * i * .04f, i * .3f, .76f - i * i * .05f, p);
                p.Color = Rgb(0x284858);
                c.DrawCircle(0, 0, .32f, p);
                p.Color = Rgb(GroundPaint.Dark);
                c.DrawCircle(0, 0, .15f, p);
            }
        );

    /// <summary>
    /// A rug with two brass lines inside its edge. The sizes wide and high are half sizes, measured
    /// from the centre.
    /// </summary>
    public static GroundPaint Rug(this GroundPaint ground, float x, float y, float wide, float high, uint color) =>
        ground.Add(
            (c, _, p) =>
            {
                var rug = SKRect.Create(x - wide, y - high, wide * 2, high * 2);
                p.Color = Rgb(color);
                c.DrawRoundRect(rug, .15f, .15f, p);
                p.Style = SKPaintStyle.Stroke;
                foreach (float width in (ReadOnlySpan<float>)[.12f, .04f])
                {
                    // The rectangle keeps shrinking, so the lines lie .22 and .44 from the edge.
                    // Both half sizes have to be above .44 to leave room for the second.
                    rug.Inflate(-.22f, -.22f);
                    (p.StrokeWidth, p.Color) = (width, Rgb(Brass, .6f));
                    c.DrawRect(rug, p);
                }
            }
        );

    /// <summary>Leaflets and receipts.</summary>
    public static GroundPaint Leaflets(this GroundPaint ground, float x, float y, float reach, int count, uint print = 0x34586c) =>
        ground.Add(
            (c, random, p) =>
            {
                for (int i = 0; i < count; i++)
                {
                    c.Save();
                    c.Translate(x, y);
                    c.RotateDegrees(random.Next(360));
                    // The first turn picks a direction and this step a distance. The square root
                    // spreads the sheets evenly over the disc; without it they would crowd in the
                    // middle. The turn that follows only spins the sheet on the spot.
                    c.Translate(reach * MathF.Sqrt(random.NextSingle()), 0);
                    c.RotateDegrees(random.Next(360));
                    p.Color = Rgb(0x78746c, .85f);
                    c.DrawRect(-.13f, -.18f, .26f, .36f, p);
                    p.Color = Rgb(print);
                    c.DrawRect(-.1f, -.01f, .2f, .16f, p);
                    c.DrawRect(-.1f, -.11f, .2f, .03f, p);
                    c.Restore();
                }
            }
        );

    /// <summary>Spilt coffee, with footprints that lead away.</summary>
    public static GroundPaint Spill(this GroundPaint ground, float x, float y, float toX, float toY, uint color = 0x2c180c) =>
        ground
            .Stain(x, y, .65f, color, .75f)
            .Add(
                (c, _, p) =>
                {
                    float length = float.Hypot(toX - x, toY - y);
                    c.Translate(x, y);
                    c.RotateRadians(MathF.Atan2(toY - y, toX - x));
                    // Prints are .5 apart and begin at 1, outside the stain of .65. From (-1.6,
                    // -1) to (-5, -4.4) the length is 4.81, so i runs from 2 to 9 and gives eight
                    // prints. With a length of 1 or less there are none, which also rules out a
                    // division by 0.
                    for (int i = 2; i * .5f < length; i++)
                    {
                        // As i * .5 stays below length, the print fades to no less than a tenth of
                        // the stain's strength.
                        p.Color = Rgb(color, .75f * (1 - i * .45f / length));
                        // The remainder gives -.16 or .16, for left and right feet in turn.
                        c.DrawOval(i * .5f, i % 2 * .32f - .16f, .16f, .08f, p);
                    }
                }
            );
}
