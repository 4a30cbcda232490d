/*
 * Paints railway ground with Skia: a ballast texture, open tracks, tracks sunk into a floor, and a
 * turntable. A track starts as SVG path data, which Along turns into evenly spaced points, each
 * with a unit vector to its right; sleepers and rails are then placed as offsets along that
 * vector. Painting happens in callbacks given to ground.Add, which receive the canvas, a random
 * source and a paint. The helpers leave the paint's width and colour changed, and Line relies on
 * its callers to have set the Stroke style.
 */
using SkiaSharp;
using static Vornic.Content.GroundPaint;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>The railway's ground: ballast and rails.</summary>
static class Tracks
{
    /// <summary>
    /// Gauge is the distance from the centre line to one rail, so the rails are 1.5 apart. Step is
    /// the wanted distance between sleepers, which Along stretches a little to fit the length.
    /// </summary>
    const float Gauge = .75f,
        Step = .68f;

    public static SKShader Ballast(uint color) =>
        Materials.Material(
            "ballast",
            color,
            (c, p, random) =>
            {
                c.Clear(Shade(color, -.1f));
                for (int i = 0; i < 7000; i++)
                {
                    float x = random.NextSingle() * Materials.Tile,
                        y = random.NextSingle() * Materials.Tile,
                        size = .025f + .045f * random.NextSingle();
                    // The dark oval comes first and slightly aside, so the stone drawn over it
                    // leaves only a thin shadow. Later stones cover earlier ones.
                    p.Color = Rgb(Dark, .16f);
                    c.DrawOval(x + .012f, y - .02f, size * 1.2f, size, p);
                    p.Color = Materials.Near(color, random, 11);
                    c.DrawOval(x, y, size * 1.2f, size, p);
                }
            }
        );

    /// <summary>Adds tracks along SVG paths. Those added in one call may branch and cross.</summary>
    public static GroundPaint Track(this GroundPaint ground, params string[] ways) =>
        ground.Add(
            (c, random, p) =>
            {
                // ToArray measures each path once; without it, all three loops below would run
                // Along again.
                var tracks = ways.Select(Along).ToArray();
                // Line draws open paths with DrawPath, which would fill them as areas without this
                // style.
                p.Style = SKPaintStyle.Stroke;
                foreach (var track in tracks)
                    Blur(p, .22f, () => Line(c, p, track, 0, 2.9f, Rgb(0x2a2220, .42f))); // oil and rust between the rails
                // Sleepers of all the ways go down before the first rail. Finishing one way at a
                // time would put a branch's sleepers across the rails it leaves.
                foreach (var (at, side) in tracks.SelectMany(track => track))
                    Sleeper(c, p, random, at, side);
                foreach (var track in tracks)
                    Rails(c, p, track);
            }
        );

    /// <summary>Adds rails that are sunk into a road or a floor.</summary>
    public static GroundPaint SunkTrack(this GroundPaint ground, string way) =>
        ground.Add(
            (c, _, p) =>
            {
                var track = Along(way);
                p.Style = SKPaintStyle.Stroke;
                Line(c, p, track, 0, 2.5f, Rgb(0x28262a));
                // Covers all but .07 of the darker strip on either side, which remains as a seam
                // between track and floor.
                Line(c, p, track, 0, 2.36f, Rgb(0x484442));
                (p.StrokeWidth, p.Color) = (.04f, Rgb(Dark, .6f));
                foreach (var (at, side) in track)
                    c.DrawLine(Point(at - side * 1.2f), Point(at + side * 1.2f), p);
                Rails(c, p, track);
            }
        );

    /// <summary>Adds a turntable with wooden boards. Its track runs up the screen.</summary>
    public static GroundPaint Turntable(this GroundPaint ground, float x, float y, float radius) =>
        ground
            .Add(
                (c, _, p) =>
                {
                    // Moves the origin to the centre, so that the circles and the rotation below
                    // can use 0, 0. The SunkTrack that follows gives absolute coordinates and
                    // counts on this shift not carrying over to its own callback.
                    c.Translate(x, y);
                    // Largest first, because each disc covers the middle of the last. What stays
                    // visible is an edge .1 wide, a rim of .5 and a dark gap of .15 around the
                    // boards.
                    foreach (var (more, color) in (ReadOnlySpan<(float, uint)>)[(.75f, 0x2a2628), (.65f, 0x66605a), (.15f, 0x1c1a1e)])
                    {
                        p.Color = Rgb(color);
                        c.DrawCircle(0, 0, radius + more, p); // the pit's rim
                    }
                    // A shader takes the place of the paint's colour, so it is set back to null
                    // before the metal rings are drawn.
                    p.Shader = Materials.Planks(0x4e4036);
                    c.DrawCircle(0, 0, radius, p);
                    (p.Shader, p.Style, p.StrokeWidth, p.Color) = (null, SKPaintStyle.Stroke, .3f, Rgb(0x3c3e46));
                    c.DrawCircle(0, 0, radius - .15f, p);
                    c.DrawCircle(0, 0, radius / 2, p);
                    // 48 turns of 7.5 degrees make a full circle. The joints run from .15 to .65
                    // outside the radius, just the width of the rim.
                    for (int i = 0; i < 48; i++)
                    {
                        c.RotateDegrees(7.5f);
                        (p.StrokeWidth, p.Color) = (.05f, Rgb(Dark, .6f));
                        c.DrawLine(radius + .15f, 0, radius + .65f, 0, p); // joints of the rim
                        (p.StrokeWidth, p.Color) = (.1f, Rgb(0x6a6c74));
                        c.DrawLine(radius - .2f, 0, radius - .1f, 0, p); // rivets
                    }
                }
            )
            .SunkTrack(FormattableString.Invariant($"M{x} {y - radius} V{y + radius}"));

    // A point for each sleeper, and the direction to its right.
    static (Vector2 At, Vector2 Side)[] Along(string way)
    {
        // The path data needs a point as its decimal sign, hence the invariant format in
        // Turntable. SKPathMeasure stays on the first contour, so a way should have a single M;
        // branches are passed as separate ways.
        using var path = SKPath.ParseSvgPathData(way);
        using var measure = new SKPathMeasure(path);
        // A way of length 80 gives 117 whole steps and so 118 points, about .684 apart, with the
        // first and last exactly on the ends. The way must be at least one Step long, or the
        // division below has a zero divisor.
        var points = new (Vector2, Vector2)[(int)(measure.Length / Step) + 1];
        for (int i = 0; i < points.Length; i++)
        {
            measure.GetPositionAndTangent(measure.Length * i / (points.Length - 1), out var at, out var ahead);
            // Turns the tangent a quarter clockwise, with y pointing up: a track that heads up,
            // (0, 1), has its right side at (1, 0).
            points[i] = (new(at.X, at.Y), new(ahead.Y, -ahead.X));
        }
        return points;
    }

    /// <summary>
    /// Draws a shadow, the wood and two rail plates, in that order. The half length varies from 1.1
    /// to 1.18, and the shadow is 3% longer and .09 wider, so that it shows all round.
    /// </summary>
    static void Sleeper(SKCanvas c, SKPaint p, Random random, Vector2 at, Vector2 side)
    {
        var half = side * (1.1f + .08f * random.NextSingle());
        (p.StrokeWidth, p.Color) = (.36f, Rgb(Dark, .4f));
        c.DrawLine(Point(at - half * 1.03f), Point(at + half * 1.03f), p);
        (p.StrokeWidth, p.Color) = (.27f, Materials.Near(0x52402f, random, 8));
        c.DrawLine(Point(at - half), Point(at + half), p);
        (p.StrokeWidth, p.Color) = (.17f, Rgb(0x34292a));
        foreach (float rail in (ReadOnlySpan<float>)[-Gauge, Gauge])
            c.DrawLine(Point(at + side * (rail - .17f)), Point(at + side * (rail + .17f)), p); // plates
    }

    /// <summary>
    /// Three strokes per rail, from wide to narrow, so each leaves the edges of the one before in
    /// view. The shadow's shift of .03 makes it show more on the right of the rail.
    /// </summary>
    static void Rails(SKCanvas c, SKPaint p, (Vector2 At, Vector2 Side)[] track)
    {
        foreach (float rail in (ReadOnlySpan<float>)[-Gauge, Gauge])
        {
            Line(c, p, track, rail + .03f, .24f, Rgb(0x18161a, .6f));
            Line(c, p, track, rail, .15f, Rgb(0x5c3826));
            Line(c, p, track, rail, .07f, Rgb(0x8e9098));
        }
    }

    /// <summary>
    /// Joins the points with straight pieces after moving each by aside along its own side vector,
    /// so the rails stay parallel through a curve. The path is left open, as closing it would draw
    /// a line from end to start.
    /// </summary>
    static void Line(SKCanvas c, SKPaint p, (Vector2 At, Vector2 Side)[] track, float aside, float width, SKColor color)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. track.Select(point => Point(point.At + point.Side * aside))], false);
        using var path = builder.Detach();
        (p.StrokeWidth, p.Color) = (width, color);
        c.DrawPath(path, p);
    }

    static SKPoint Point(Vector2 at) => new(at.X, at.Y);
}
