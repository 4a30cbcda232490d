/*
 * Draws the laboratory's floor materials and the glowing or chalked marks on top of them.
 * Honeycomb and Panels each give Material a name, a colour and a callback that paints one square
 * tile, which has to repeat without a seam. Glowline, Cordon and Formula extend GroundPaint and
 * return it, so that maps can chain them. Cordon gets its ring from Glowline and adds the dial
 * marks itself.
 */
using SkiaSharp;
using static Vornic.Content.Materials;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>The laboratory's floors and the marks in them.</summary>
static class LabFloors
{
    public static SKShader Honeycomb(uint color) =>
        Material(
            "honeycomb",
            color,
            (c, p, random) =>
            {
                // Rows lie 1 apart, so eight of them fill a tile of 8. The number of rows must
                // stay even, or the half-cell offset would not match where tiles meet.
                const int across = 7,
                    up = 8;
                // The cast keeps the fraction: 8 / 7 is about 1.143, a little more than the cell's
                // width of 1.1, and the dark ground shows in the gap as a joint.
                const float wide = Tile / (float)across;
                using var cell = SKPath.ParseSvgPathData("M0 -.64 L.55 -.32 V.32 L0 .64 L-.55 .32 V-.32 Z");
                // One shade per cell, chosen before drawing, because a cell cut by the tile's edge
                // is drawn twice and needs the same shade both times.
                var colors = Enumerable.Range(0, across * up).Select(_ => Near(color, random, 4)).ToArray();
                c.Clear(Shade(color, -.25f));
                // Both loops run one step too far on purpose, to draw the other halves of the
                // cells at the edges.
                for (int y = 0; y <= up; y++)
                for (int x = 0; x <= across; x++)
                {
                    c.Save();
                    c.Translate((x + y % 2 * .5f) * wide, y);
                    // The indices wrap around: x = 7, y = 8 gives colour 0, the same as x = 0, y =
                    // 0.
                    p.Color = colors[y % up * across + x % across];
                    c.DrawPath(cell, p);
                    c.Restore();
                }
            }
        );

    /// <summary>Raised floor panels, some with holes for the air.</summary>
    public static SKShader Panels(uint color) =>
        Material(
            "lab panels",
            color,
            (c, p, random) =>
            {
                c.Clear(Shade(color, -.35f));
                for (int i = 0; i < 16; i++)
                {
                    // Four panels to a row, each 2 wide: i = 5 lies at (2, 2). No panel crosses
                    // the tile's edge, so nothing has to wrap.
                    var (x, y) = (i % 4 * 2, i / 4 * 2);
                    p.Color = Near(color, random, 4);
                    c.DrawRoundRect(x + .03f, y + .03f, 1.94f, 1.94f, .22f, .22f, p);
                    p.Color = Shade(color, -.3f);
                    // Panels 1, 6 and 11 get holes, 7 by 7 of them from .4 to 1.6, which centres
                    // them in the panel.
                    for (int hole = 0; i % 5 == 1 && hole < 49; hole++)
                        c.DrawCircle(x + .4f + hole % 7 * .2f, y + .4f + hole / 7 * .2f, .045f, p);
                }
            }
        );

    /// <summary>A line of light in the floor: SVG path data in units, with y upwards.</summary>
    public static GroundPaint Glowline(this GroundPaint ground, string data, uint color = 0x48a0b8) =>
        ground.Add(
            (c, _, p) =>
            {
                using var line = SKPath.ParseSvgPathData(data);
                (p.Style, p.StrokeCap, p.StrokeJoin) = (SKPaintStyle.Stroke, SKStrokeCap.Round, SKStrokeJoin.Round);
                // From wide and faint to narrow and strong, so that the bright core ends up on top
                // of its glow.
                foreach (var (width, strength) in (ReadOnlySpan<(float, float)>)[(.6f, .07f), (.3f, .12f), (.08f, .85f)])
                {
                    (p.StrokeWidth, p.Color) = (width, Rgb(color, strength));
                    c.DrawPath(line, p);
                }
            }
        );

    /// <summary>A warning ring of light with marks like those of a dial.</summary>
    public static GroundPaint Cordon(this GroundPaint ground, float x, float y, float radius, uint color = 0x48a0b8) =>
        ground
            .Glowline(FormattableString.Invariant($"M{x - radius} {y} a{radius} {radius} 0 0 0 {2 * radius} 0 a{radius} {radius} 0 0 0 {-2 * radius} 0"), color)
            .Add(
                (c, _, p) =>
                {
                    // Moves the origin to the ring's centre, because the rotation below turns
                    // around the origin.
                    c.Translate(x, y);
                    p.Color = Rgb(color, .35f);
                    // 48 marks at 7.5 degrees make a full turn; each fourth is long, which gives
                    // twelve, 30 degrees apart.
                    for (int i = 0; i < 48; i++)
                    {
                        c.DrawRect(radius + .25f, -.04f, i % 4 == 0 ? .5f : .2f, .08f, p);
                        c.RotateDegrees(7.5f);
                    }
                }
            );

    /// <summary>The coffee's chemical formula with two rings.</summary>
    public static GroundPaint Formula(this GroundPaint ground, float x, float y, float size) =>
        ground.Chalk(
            x,
            y,
            "M0 .5 L-.87 1 L-1.73 .5 V-.5 L-.87 -1 L0 -.5 Z M0 .5 L.95 .8 L1.54 0 L.95 -.8 L0 -.5 M-.87 1 V1.7 M-1.73 .5 L-2.3 .85 M-1.73 -.5 L-2.3 -.85 M-.87 -1 V-1.7 M.95 .8 L1.2 1.5 M-.2 .35 V-.35",
            0x607c98,
            .09f,
            size
        );
}
