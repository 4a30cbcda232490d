/*
 * Paints the refinery's floor textures, each through Material with a name, a base colour and a
 * callback that draws one square tile. The callbacks fill the tile with a joint or bar colour,
 * then draw the pieces on top in shades near the base colour. Three of them end with Grit, which
 * speckles the finished surface. As tiles repeat, patterns have to meet at opposite edges, which
 * ties their counts to the tile's size.
 */
using SkiaSharp;
using static Vornic.Content.Materials;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>The refinery's floors.</summary>
static class RefineryFloors
{
    public static SKShader Honeycomb(uint color) =>
        Material(
            "honeycomb",
            color,
            (c, p, random) =>
            {
                const int across = 8,
                    down = 10;
                const float wide = Tile / (float)across,
                    high = Tile / (float)down;
                // The stone is .95 wide and 1.01 high and is only moved, not scaled. Changing
                // across or down therefore changes the gaps between stones, not the stones.
                using var stone = SKPath.ParseSvgPathData("M0 .505 L.475 .255 V-.255 L0 -.505 L-.475 -.255 V.255 Z");
                c.Clear(Shade(color, -.24f));
                // Runs one row and one column too far, so that stones cut by one edge continue at
                // the opposite one. An even number of rows keeps the half-stone shift in step
                // there.
                for (int y = 0; y <= down; y++)
                for (int x = 0; x <= across; x++)
                {
                    // The seed uses wrapped indices, so both halves of a cut stone get the same
                    // colour: x = 8, y = 3 gives 93, just like x = 0, y = 3. Rows add at most 279,
                    // less than the 977 of a column, so no two stones of a tile share a seed.
                    p.Color = Near(color, new(y % down * 31 + x % across * 977), 5);
                    c.Save();
                    c.Translate((x + y % 2 * .5f) * wide, y * high);
                    c.DrawPath(stone, p);
                    c.Restore();
                }
                Grit(c, p, random);
            }
        );

    public static SKShader TreadPlate(uint color) =>
        Material(
            "tread plate",
            color,
            (c, p, random) =>
            {
                c.Clear(Shade(color, -.35f));
                // Two rows of four plates, each 2 by 4 with a gap of .06 between them. Plate 5,
                // for example, is in column 1 of row 1 and starts at (2.03, 4.03).
                for (int i = 0; i < 8; i++)
                {
                    p.Color = Near(color, random, 6);
                    c.DrawRoundRect(i % 4 * 2 + .03f, i / 4 * 4 + .03f, 1.94f, 3.94f, .05f, .05f, p);
                }
                (p.StrokeWidth, p.StrokeCap, p.Color) = (.05f, SKStrokeCap.Round, Shade(color, .1f));
                for (int y = 0; y < 24; y++)
                for (int x = 0; x < 24; x++)
                {
                    // Studs sit in the middle of cells a third of a unit wide and lean left and
                    // right in turn, like the squares of a chessboard.
                    var (at, way) = (new Vector2(x + .5f, y + .5f) / 3, new Vector2(.06f, (x + y) % 2 == 0 ? .06f : -.06f));
                    c.DrawLine(at.X - way.X, at.Y - way.Y, at.X + way.X, at.Y + way.Y, p);
                }
                Grit(c, p, random);
            }
        );

    public static SKShader Grating(uint color) =>
        Material(
            "works grating",
            color,
            (c, p, _) =>
            {
                c.Clear(Rgb(color));
                p.Color = Shade(color, -.42f);
                // The background is the metal and these are the holes. In every sixth row and
                // column the hole starts .05 later and is .05 smaller, which leaves a thicker bar
                // every 2 units.
                for (int y = 0; y < 24; y++)
                for (int x = 0; x < 24; x++)
                    c.DrawRoundRect(
                        x / 3f + (x % 6 == 0 ? .09f : .04f),
                        y / 3f + (y % 6 == 0 ? .09f : .04f),
                        x % 6 == 0 ? .2f : .25f,
                        y % 6 == 0 ? .2f : .25f,
                        .03f,
                        .03f,
                        p
                    );
            }
        );

    /// <summary>Pairs of bricks, each at a right angle to the next.</summary>
    public static SKShader Clinker(uint color) =>
        Material(
            "works clinker",
            color,
            (c, p, random) =>
            {
                c.Clear(Shade(color, -.26f));
                for (int y = 0; y < Tile; y++)
                for (int x = 0; x < Tile; x++)
                for (int brick = 0; brick < 2; brick++)
                {
                    p.Color = Near(color, random, 6);
                    // Splits each unit square into two bricks, lying where x + y is even and
                    // standing where it is odd. At (1, 0) they stand at x = 1 and 1.5. The pattern
                    // carries on over the tile's edge only if Tile is even.
                    var (left, top, wide, high) = (x + y) % 2 == 0 ? (x, y + brick * .5f, 1f, .5f) : (x + brick * .5f, (float)y, .5f, 1f);
                    c.DrawRoundRect(left + .022f, top + .022f, wide - .044f, high - .044f, .04f, .04f, p);
                }
                Grit(c, p, random);
            }
        );

    /// <summary>
    /// About a third of the specks are white and the rest black, all faint. It overwrites the
    /// paint's colour, so it is called last.
    /// </summary>
    static void Grit(SKCanvas c, SKPaint p, Random random)
    {
        for (int i = 0; i < 2500; i++)
        {
            p.Color = Rgb(random.Next(3) == 0 ? 0xffffffu : 0u, .06f);
            c.DrawCircle(random.NextSingle() * Tile, random.NextSingle() * Tile, .012f + .03f * random.NextSingle(), p);
        }
    }
}
