/*
 * Draws the floor materials that the surfaces in Mall refer to. Each public method passes Material
 * a name, a colour and a painter, which fills one tile with a base colour and then adds shapes
 * from large to small or layer on layer. The whole-number patterns cover 0 to 8 in both
 * directions, and they are laid out so that they carry on where tiles meet.
 */
using SkiaSharp;
using static Vornic.Content.Materials;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>The shopping centre's floors.</summary>
static class MallFloors
{
    /// <summary>Diagonal terrazzo tiles with brass studs at the corners.</summary>
    public static SKShader Terrazzo(uint color) =>
        Material(
            "terrazzo",
            color,
            (c, p, random) =>
            {
                c.Clear(Rgb(color));
                // Sixteen diamonds at 1, 3, 5 and 7 touch at their corners, and the base colour
                // shows as diamonds of the same size between them.
                for (int i = 0; i < 16; i++)
                    Diamond(c, p, i % 4 * 2 + 1, i / 4 * 2 + 1, 1, Shade(color, -.15f));
                for (int i = 0; i < 4000; i++)
                {
                    p.Color = Rgb(i % 3 == 0 ? 0xf0d8c0u : 0x101018u, .1f);
                    c.DrawOval(random.NextSingle() * Tile, random.NextSingle() * Tile, .015f + .04f * random.NextSingle(), .025f, p);
                }
                // Five studs a side, at 0 to 8, sit in the middle of the uncovered diamonds. Those
                // on the rim are cut in half there, and the next tile brings the other half. They
                // come after the specks to stay clean.
                for (int i = 0; i < 25; i++)
                    Diamond(c, p, i % 5 * 2, i / 5 * 2, .13f, Rgb(0x8c7448, .7f));
            }
        );

    /// <summary>
    /// Squares in two shades, eight by eight. Adding the row, i / 8, shifts the colours by one per
    /// row: i = 0 gives 0 and i = 8, just beyond it, gives 9, which is odd. Without it the floor
    /// would have stripes. Squares of .97 leave joints of .03 in the base colour.
    /// </summary>
    public static SKShader Chequer(uint color) =>
        Material(
            "chequer",
            color,
            (c, p, random) =>
            {
                c.Clear(Shade(color, -.35f));
                for (int i = 0; i < 64; i++)
                {
                    p.Color = Near((i + i / 8) % 2 == 0 ? color : Mix(color, 0x20242c, .4f), random, 3);
                    c.DrawRoundRect(i % 8 + .015f, i / 8 + .015f, .97f, .97f, .04f, .04f, p);
                }
            }
        );

    /// <summary>A carpet with a busy pattern.</summary>
    public static SKShader Carpet(uint color) =>
        Material(
            "carpet",
            color,
            (c, p, random) =>
            {
                c.Clear(Rgb(color));
                (p.Style, p.StrokeWidth, p.StrokeCap) = (SKPaintStyle.Stroke, .06f, SKStrokeCap.Round);
                // One figure per unit cell. Its centre stays between .3 and .7 and it reaches
                // about .23, so it never crosses the cell or the tile's edge.
                for (int i = 0; i < 64; i++)
                {
                    c.Save();
                    c.Translate(i % 8 + .3f + .4f * random.NextSingle(), i / 8 + .3f + .4f * random.NextSingle());
                    c.RotateDegrees(random.Next(360));
                    p.Color = Rgb(((uint[])[0x40a8b0, 0xc060a0, 0xb09858])[i % 3], .24f);
                    // Of five figures, two are arcs, one is a square and two are lines.
                    if (i % 5 < 2)
                        c.DrawArc(SKRect.Create(-.2f, -.2f, .4f, .4f), 0, 230, false, p);
                    else if (i % 5 == 2)
                        c.DrawRect(-.12f, -.12f, .24f, .24f, p);
                    else
                        c.DrawLine(-.2f, 0, .2f, 0, p);
                    c.Restore();
                }
                // The paint is still set to outlines, which would turn the specks into rings.
                p.Style = SKPaintStyle.Fill;
                for (int i = 0; i < 7000; i++)
                {
                    p.Color = Near(color, random, 14).WithAlpha(130);
                    c.DrawCircle(random.NextSingle() * Tile, random.NextSingle() * Tile, .02f, p);
                }
            }
        );

    /// <summary>Squares of four strips, with every other one turned.</summary>
    public static SKShader Parquet(uint color) =>
        Material(
            "parquet",
            color,
            (c, p, random) =>
            {
                const float square = Tile / 6f,
                    strip = square / 4;
                c.Clear(Shade(color, -.3f));
                for (int i = 0; i < 36; i++)
                for (int k = 0; k < 4; k++)
                {
                    float x = i % 6 * square + .012f,
                        y = i / 6 * square + .012f;
                    p.Color = Near(color, random, 6);
                    // As in Chequer, the row is added so that turned squares alternate both ways.
                    // Six squares to a side, an even number, keep them alternating across the
                    // tile's edge.
                    if ((i + i / 6) % 2 == 0)
                        c.DrawRect(x + k * strip, y, strip - .024f, square - .024f, p);
                    else
                        c.DrawRect(x, y + k * strip, square - .024f, strip - .024f, p);
                }
            }
        );

    /// <summary>
    /// Draws a square turned by 45 degrees whose corners lie at reach from the centre: for reach 1
    /// the half side is .707. It leaves its colour on the paint.
    /// </summary>
    static void Diamond(SKCanvas c, SKPaint p, float x, float y, float reach, SKColor color)
    {
        float half = reach / MathF.Sqrt(2);
        p.Color = color;
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(45);
        c.DrawRect(-half, -half, half * 2, half * 2, p);
        c.Restore();
    }
}
