/*
 * Paints the underground's floors in two ways. Octagons, Treads and Clay each return a shader
 * through Material, whose callback paints one square picture of the floor. The other methods
 * extend GroundPaint: each adds a callback that draws one mark at map coordinates, and returns the
 * result of Add so that calls can be chained. Route and Cable draw through Along, which strokes an
 * SVG path. The callbacks that vary their marks take chance from the random they are given.
 */
using SkiaSharp;
using static Vornic.Content.GroundPaint;
using static Vornic.Content.Materials;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>The underground's floors and the marks on them. In the dark the player sees little else, so they have many details.</summary>
static class UndergroundFloors
{
    /// <summary>Octagonal tiles with dark squares between them. Some are missing.</summary>
    public static SKShader Octagons(uint color) =>
        Material(
            "octagons",
            color,
            (c, p, random) =>
            {
                // The picture holds ten by ten tiles, each drawn in a cell of size 1 that is
                // scaled to side.
                const int across = 10;
                const float side = Tile / (float)across;
                // The cut corners of four neighbours leave a gap between them, and the dark colour
                // from Clear shows there as a square.
                using var octagon = SKPath.ParseSvgPathData("M.22 .02 H.78 L.98 .22 V.78 L.78 .98 H.22 L.02 .78 V.22 Z");
                c.Clear(Shade(color, -.33f));
                for (int i = 0; i < across * across; i++)
                {
                    c.Save();
                    c.Scale(side);
                    // Comes after Scale, so it counts in whole cells: tile 37 goes to column 7,
                    // row 3.
                    c.Translate(i % across, i / across);
                    // About one tile in 30 gets a flat shade between the dark ground and a whole
                    // tile, and so looks missing.
                    p.Color = random.Next(30) == 0 ? Shade(color, -.18f) : Near(color, random, 4);
                    c.DrawPath(octagon, p);
                    c.Restore();
                }
            }
        );

    /// <summary>Steel plates with raised patterns.</summary>
    public static SKShader Treads(uint color) =>
        Material(
            "treads",
            color,
            (c, p, random) =>
            {
                c.Clear(Shade(color, -.4f));
                // Four plates of 2 units make a picture 8 units wide. Each is .05 smaller than its
                // place, which leaves the joints dark.
                for (int i = 0; i < 16; i++)
                {
                    p.Color = Near(color, random, 5);
                    c.DrawRect(i % 4 * 2 + .025f, i / 4 * 2 + .025f, 1.95f, 1.95f, p);
                }
                (p.StrokeWidth, p.StrokeCap, p.Color) = (.05f, SKStrokeCap.Round, Shade(color, .1f));
                // The marks span the same 8 units, three to a unit. If the picture's size changes,
                // both loops must change with it.
                for (int i = 0; i < 24 * 24; i++)
                {
                    // The slant alternates like a chessboard. As 24 is even, i alone would give a
                    // whole column the same slant, so the row is added: mark 0 rises, mark 1
                    // falls, and mark 24, which starts the next row, falls too.
                    float x = (i % 24 + .5f) / 3,
                        y = (i / 24 + .5f) / 3,
                        slant = (i + i / 24) % 2 == 0 ? .06f : -.06f;
                    c.DrawLine(x - .06f, y - slant, x + .06f, y + slant, p);
                }
            }
        );

    /// <summary>Dry clay in clods.</summary>
    public static SKShader Clay(uint color) =>
        Material(
            "clay",
            color,
            (c, p, random) =>
            {
                c.Clear(Shade(color, -.16f));
                // Sizes shrink from .5 to about .08, so the small clods come last and are not
                // buried under the large ones.
                for (int i = 0; i < 420; i++)
                {
                    float x = random.NextSingle() * Tile,
                        y = random.NextSingle() * Tile,
                        size = .5f - i * .001f;
                    // Colour and shape are drawn once for each clod, outside the loop over its
                    // copies. Each Blob gets a new Random from the same seed, so the shadow and
                    // all copies have one outline and match at the seams.
                    var (clod, shape) = (Near(color, random, 5), random.Next());
                    // Drawn again beyond each edge, so that the picture can be tiled without a seam.
                    for (int k = 0; k < 4; k++)
                    {
                        // k runs through the four copies: 0 is the clod itself, 1 is moved
                        // sideways, 2 up or down, and 3 both. A clod in the left half is repeated
                        // to the right and the other way round.
                        float atX = x + k % 2 * (x < Tile / 2 ? Tile : -Tile),
                            atY = y + k / 2 * (y < Tile / 2 ? Tile : -Tile);
                        p.Color = Rgb(Dark, .22f);
                        Blob(c, p, new(shape), atX, atY - .04f, size, size * .75f);
                        p.Color = clod;
                        Blob(c, p, new(shape), atX, atY, size, size * .75f);
                    }
                }
            }
        );

    /// <summary>A compass rose of small stones.</summary>
    public static GroundPaint Mosaic(this GroundPaint ground, float x, float y, float radius) =>
        ground.Add(
            (c, random, p) =>
            {
                // The grid size of the stones. They are drawn .17 wide, so the dark disc below
                // shows through as joints.
                const float stone = .2f;
                c.Translate(x, y);
                p.Color = Rgb(0x26282a);
                c.DrawCircle(0, 0, radius + stone, p);
                // Each ring gets as many stones as fit its length: 6 at r .2 and 31 at r 1.
                for (float r = stone; r <= radius; r += stone)
                for (int i = 0, count = (int)(MathF.Tau * r / stone); i < count; i++)
                {
                    // point goes from -.5 to .5 within each eighth of the circle. The rays reach
                    // .8 of the radius where two eighths meet and only .35 in the middle between
                    // them: with radius 3.4 that is 2.72 and 1.19.
                    float point = i * 8f / count % 1 - .5f,
                        reach = radius * (.8f - (.5f - MathF.Abs(point)) * .9f);
                    // The order of the tests matters: two border rings first, then the ground
                    // outside the rays, then the two halves of a ray. With radius 3.4 the border
                    // starts at 2.8, just beyond the tips.
                    uint color =
                        r > radius - 2 * stone ? 0x2c5c50u
                        : r > radius - 3 * stone ? 0x7c7458u
                        : r > reach ? 0x384450u
                        : point > 0 ? 0x7c7054u
                        : 0x644038u;
                    p.Color = Near(color, random, 7);
                    c.Save();
                    // The origin is already the rose's centre, so the turn carries the stone along
                    // its ring and keeps it facing outwards.
                    c.RotateDegrees(360f * i / count);
                    c.DrawRect(r - .085f, -.085f, .17f, .17f, p);
                    c.Restore();
                }
            }
        );

    /// <summary>A coloured line along an SVG path, which leads to a platform.</summary>
    public static GroundPaint Route(this GroundPaint ground, string way, uint color) => ground.Along(way, .26f, Rgb(color, .85f));

    /// <summary>
    /// Three strokes along one path, from wide to narrow: shadow, cable and shine. In another order
    /// the wide ones would cover the narrow.
    /// </summary>
    public static GroundPaint Cable(this GroundPaint ground, string way, uint color = 0x1c1e24) =>
        ground.Along(way, .26f, Rgb(0x101014, .45f)).Along(way, .16f, Rgb(color)).Along(way, .04f, Shade(color, .22f));

    /// <summary>The studded strip at a platform's edge, across the screen.</summary>
    public static GroundPaint Studs(this GroundPaint ground, float from, float to, float y) =>
        ground.Add(
            (c, _, p) =>
            {
                p.Color = Rgb(0x746434);
                c.DrawRect(from, y - .3f, to - from, .6f, p);
                p.Color = Rgb(0x504626);
                // Studs stand .2 apart in three rows .19 apart, all within the strip's height of
                // .6.
                for (float x = from + .1f; x < to; x += .2f)
                for (int row = -1; row <= 1; row++)
                    c.DrawCircle(x, y + row * .19f, .05f, p);
            }
        );

    /// <summary>
    /// Scatters sheets over a square, not a circle: reach is half its side, so x 0 and reach 10
    /// give centres from -10 to 10.
    /// </summary>
    public static GroundPaint Newspapers(this GroundPaint ground, float x, float y, float reach, int count) =>
        ground.Add(
            (c, random, p) =>
            {
                for (int i = 0; i < count; i++)
                {
                    c.Save();
                    c.Translate(x + (random.NextSingle() * 2 - 1) * reach, y + (random.NextSingle() * 2 - 1) * reach);
                    // Turns the sheet around its own centre, since the origin was moved there
                    // first.
                    c.RotateDegrees(random.Next(360));
                    p.Color = Near(0x7c7a70, random, 9);
                    c.DrawRect(-.3f, -.21f, .6f, .42f, p);
                    p.Color = Rgb(Dark, .55f);
                    c.DrawRect(-.25f, .1f, .5f, .06f, p);
                    c.DrawRect(.05f, -.15f, .2f, .19f, p);
                    for (int line = 0; line < 4; line++)
                        c.DrawRect(-.25f, -.15f + line * .055f, .25f, .018f, p);
                    c.Restore();
                }
            }
        );

    /// <summary>The pale roots of a toadstool.</summary>
    public static GroundPaint Mycelium(this GroundPaint ground, float x, float y, float reach) =>
        ground.Add(
            (c, random, p) =>
            {
                p.Color = Rgb(0x1c5054, .55f);
                // The glow goes down first, so that the roots stay sharp on top of it.
                Blur(p, reach / 6, () => Blob(c, p, random, x, y, reach * .6f, reach * .6f));
                p.StrokeCap = SKStrokeCap.Round;
                // Seven roots, .9 radians apart, go once around the circle.
                for (int i = 0; i < 7; i++)
                    Grow(new(x, y), i * .9f, 9);

                // Draws a root of left steps, each an eighth of reach long. Width and opacity fall
                // with left, from .087 and .56 at 9 to .023 and .24 at 1.
                void Grow(Vector2 at, float way, int left)
                {
                    for (; left > 0; left--)
                    {
                        way += random.NextSingle() - .5f;
                        var next = at + new Vector2(MathF.Cos(way), MathF.Sin(way)) * reach / 8;
                        (p.StrokeWidth, p.Color) = (.015f + .008f * left, Rgb(0x58a8a0, .2f + .04f * left));
                        c.DrawLine(at.X, at.Y, next.X, next.Y, p);
                        at = next;
                        // A branch gets two steps fewer than its parent has left, so the recursion
                        // ends. With 2 or less the branch draws nothing.
                        if (random.Next(4) == 0)
                            Grow(at, way + random.Next(2) * 1.6f - .8f, left - 2);
                    }
                }
            }
        );

    /// <summary>An old spider web on the floor. It doesn't hold the hero.</summary>
    public static GroundPaint Cobweb(this GroundPaint ground, float x, float y, float radius) =>
        ground.Add(
            (c, random, p) =>
            {
                (p.StrokeWidth, p.Color) = (.03f, Rgb(0xa8a8a0, .38f));
                // Nine spokes .7 radians apart nearly close the circle. They are kept in an array
                // because each random length, .7 to 1.2 of the radius, is needed twice: for its
                // own spoke and for the threads from its neighbour.
                Vector2[] spokes =
                [
                    .. Enumerable.Range(0, 9).Select(i => new Vector2(MathF.Cos(i * .7f), MathF.Sin(i * .7f)) * radius * (.7f + .5f * random.NextSingle())),
                ];
                foreach (var (i, spoke) in spokes.Index())
                {
                    // The last spoke is joined to the first.
                    var next = spokes[(i + 1) % spokes.Length];
                    c.DrawLine(x, y, x + spoke.X, y + spoke.Y, p);
                    // Five threads, at .2, .36, .52, .68 and .84 of the spokes. About one in six
                    // is left out as torn.
                    for (float part = .2f; part < .9f; part += .16f)
                        if (random.Next(6) > 0)
                            c.DrawLine(x + spoke.X * part, y + spoke.Y * part, x + next.X * part, y + next.Y * part, p);
                }
            }
        );

    /// <summary>The wet footprints of a child along an SVG path.</summary>
    public static GroundPaint Footprints(this GroundPaint ground, string way) =>
        ground.Add(
            (c, _, p) =>
            {
                using var path = SKPath.ParseSvgPathData(way);
                using var measure = new SKPathMeasure(path);
                p.Color = Rgb(0x1c1814, .6f);
                // One print for each half unit of the path. Length covers just the first contour,
                // so way should be a single unbroken line.
                for (int step = 0; step * .5f < measure.Length; step++)
                {
                    // Gives -.15 and .15 in turn, for the two feet.
                    float side = step % 2 * .3f - .15f;
                    c.Save();
                    // Moves the origin onto the path and turns x along it, so the sole lies ahead
                    // and the heel behind.
                    c.Concat(measure.GetMatrix(step * .5f, SKPathMeasureMatrixFlags.GetPositionAndTangent));
                    c.DrawOval(.07f, side, .11f, .07f, p);
                    c.DrawCircle(-.12f, side, .055f, p);
                    c.Restore();
                }
            }
        );

    /// <summary>
    /// Strokes the path with one width and colour, and rounds the joints where it bends.
    /// </summary>
    static GroundPaint Along(this GroundPaint ground, string way, float width, SKColor color) =>
        ground.Add(
            (c, _, p) =>
            {
                using var path = SKPath.ParseSvgPathData(way);
                (p.Style, p.StrokeWidth, p.StrokeJoin, p.Color) = (SKPaintStyle.Stroke, width, SKStrokeJoin.Round, color);
                c.DrawPath(path, p);
            }
        );
}
