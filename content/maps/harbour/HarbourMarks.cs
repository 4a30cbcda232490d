/*
 * Adds harbour marks to a GroundPaint as extension methods. Each passes Add a callback that
 * receives the canvas, and a random generator and paint where it needs them, and returns the
 * result so that calls can be chained. Sizes and positions are in map units. Within a callback the
 * later strokes cover the earlier ones, so shadows and broad shapes come first.
 */
using SkiaSharp;
using static Vornic.Content.GroundPaint;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>Marks of ships, fishermen and gulls on the ground.</summary>
static class HarbourMarks
{
    const uint Rust = 0x6c4028;

    /// <summary>An anchor, the harbour's sign, for <see cref="GroundPaint.Chalk"/>.</summary>
    public const string Anchor = "M0 .6 V-1 M-.45 .3 H.45 M-.85 -.35 Q-.7 -1 0 -1 Q.7 -1 .85 -.35 M0 .6 C.3 .6 .3 1.05 0 1.05 C-.3 1.05 -.3 .6 0 .6";

    /// <summary>Covers a rectangle with stains of rust, oil and salt.</summary>
    public static GroundPaint Weathered(this GroundPaint ground, float x, float y, float wide, float high) =>
        ground.Add(
            (c, random, p) =>
            {
                uint[] colors = [Rust, Dark, 0x7c8c88, Dark, 0x38543c];
                // The number of patches grows with the area: half sizes of 15 and 19 give 129.
                // Dark is in the list twice, so two patches in five have it.
                for (int i = 0; i < wide * high * .45f; i++)
                {
                    float atX = x + (random.NextSingle() * 2 - 1) * wide,
                        atY = y + (random.NextSingle() * 2 - 1) * high,
                        size = .5f + 1.3f * random.NextSingle();
                    p.Color = Rgb(colors[i % colors.Length], .09f);
                    // Three faint blobs, at 100, 75 and 50 percent of the width, lie on top of
                    // each other, so a patch is strongest in the middle and has a soft edge.
                    for (int layer = 0; layer < 3; layer++)
                        Blob(c, p, random, atX, atY, size * (1 - layer * .25f), size * (.8f - layer * .2f), .5f);
                }
            }
        );

    /// <summary>The painted corners of a container's place, with rust stains.</summary>
    public static GroundPaint Bay(this GroundPaint ground, float x, float y) =>
        ground.Add(
            (c, _, p) =>
            {
                // Moves the origin to the middle of the bay; the numbers below are relative to it.
                c.Translate(x, y);
                p.Color = Rgb(Dark, .2f);
                c.DrawRect(-1.1f, -2.9f, 2.2f, 5.8f, p);
                p.Color = Rgb(Rust, .3f);
                // Draws ten stripes, the last at 2.62. The limit is a little above 2.6 to let that
                // one in, and it still ends inside the rectangle.
                for (float at = -2.6f; at < 2.7f; at += .58f)
                    c.DrawRect(-1.1f, at - .06f, 2.2f, .12f, p);
                (p.Style, p.StrokeWidth, p.Color) = (SKPaintStyle.Stroke, .16f, Rgb(Rust, .55f));
                c.DrawRect(-1.1f, -2.9f, 2.2f, 5.8f, p);
                // Four angles at (±1.5, ±3.3), which is .4 outside the stained rectangle, so they
                // stay visible around a container of that size.
                using var corners = SKPath.ParseSvgPathData("M-1.5 2.4 V3.3 H-.7 M1.5 2.4 V3.3 H.7 M-1.5 -2.4 V-3.3 H-.7 M1.5 -2.4 V-3.3 H.7");
                (p.StrokeWidth, p.Color) = (.13f, Rgb(0xa4a49c, .65f));
                c.DrawPath(corners, p);
            }
        );

    /// <summary>A rope along an SVG path.</summary>
    public static GroundPaint Hawser(this GroundPaint ground, string way) =>
        ground.Add(
            (c, _, p) =>
            {
                // Isn't moved to a position, so the path itself must be in map coordinates.
                using var path = SKPath.ParseSvgPathData(way);
                // Dashes of .05 across a rope .14 wide look like its twisted strands.
                using var twist = SKPathEffect.CreateDash([.05f, .13f], 0);
                (p.Style, p.StrokeWidth, p.Color) = (SKPaintStyle.Stroke, .24f, Rgb(Dark, .45f));
                // The wider dark stroke goes first and shows .05 on both sides of the rope as a
                // shadow.
                c.DrawPath(path, p);
                (p.StrokeWidth, p.Color) = (.14f, Rgb(0x84765c));
                c.DrawPath(path, p);
                (p.Color, p.PathEffect) = (Rgb(0x54483a), twist);
                c.DrawPath(path, p);
            }
        );

    /// <summary>A fishing net spread out on the ground.</summary>
    public static GroundPaint Net(this GroundPaint ground, float x, float y, float wide, float high) =>
        ground.Add(
            (c, random, p) =>
            {
                float phase = random.NextSingle() * 6;
                // The place of a knot depends only on a, b and the net's one phase, so lines that
                // share a knot meet exactly, however much the net is bent.
                SKPoint Knot(float a, float b) => new(x + a + .16f * MathF.Sin(b * 1.7f + phase), y + b + .2f * MathF.Sin(a * 1.5f + phase) + a * .15f);

                const float mesh = .25f;
                (p.StrokeWidth, p.Color) = (.045f, Rgb(0x446c62, .85f));
                // Draws both diagonals of each mesh. Half sizes should be multiples of .25, or the
                // net sticks out beyond the floats: 1.75 by 1.5 gives 14 by 12 meshes.
                for (float a = -wide; a < wide; a += mesh)
                for (float b = -high; b < high; b += mesh)
                {
                    c.DrawLine(Knot(a, b), Knot(a + mesh, b + mesh), p);
                    c.DrawLine(Knot(a + mesh, b), Knot(a, b + mesh), p);
                }
                p.Color = Rgb(0x7c563c);
                // A float at every second knot on the left and right edges, both ends included:
                // seven on each side for a half height of 1.5.
                for (float b = -high; b <= high; b += 2 * mesh)
                {
                    c.DrawOval(Knot(-wide, b), new(.08f, .13f), p);
                    c.DrawOval(Knot(wide, b), new(.08f, .13f), p);
                }
            }
        );

    /// <summary>Seaweed from the last storm.</summary>
    public static GroundPaint Wrack(this GroundPaint ground, float x, float y, float reach) =>
        ground.Add(
            (c, random, p) =>
            {
                // Round ends close the notches where segments of different width and direction
                // meet.
                p.StrokeCap = SKStrokeCap.Round;
                for (int i = 0; i < reach * 9; i++)
                {
                    // Strands start within .7 of the reach and can grow .84 further, so some may
                    // end outside it.
                    var at = new Vector2(x, y) + new Vector2(random.NextSingle() * 2 - 1, random.NextSingle() * 2 - 1) * reach * .7f;
                    float way = random.NextSingle() * MathF.Tau;
                    p.Color = Rgb(i % 2 == 0 ? 0x34482cu : 0x48502cu, .9f);
                    for (int j = 0; j < 6; j++)
                    {
                        // Turns by at most .7 radians per step, so the strand winds but doesn't
                        // fold back sharply.
                        way += random.NextSingle() * 1.4f - .7f;
                        var next = at + new Vector2(MathF.Cos(way), MathF.Sin(way)) * .14f;
                        // Tapers from .12 to .045 over the six segments.
                        p.StrokeWidth = .12f - .015f * j;
                        c.DrawLine(at.X, at.Y, next.X, next.Y, p);
                        at = next;
                    }
                }
            }
        );
}
