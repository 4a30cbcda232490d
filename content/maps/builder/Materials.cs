/*
 * Paints the ground's surfaces in code and hands them out as shaders that repeat every eight
 * units. Each surface method gives a name, a colour and a drawing function to Material, which runs
 * the function only if the shared cache holds no picture for that name and colour. The functions
 * draw in units, not pixels, on a square from 0 to Tile. Stones and planks are laid out so that
 * their pattern continues across the edges of that square, and sizes and counts have to be changed
 * together to keep it so.
 */
using SkiaSharp;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>The ground's materials: small tileable pictures.</summary>
static class Materials
{
    /// <summary>The side of a tile, in units.</summary>
    public const int Tile = 8;
    /// <summary>
    /// Drawn half transparent over a surface, for rivets, wood grain and nails, so the colour below
    /// still shows through.
    /// </summary>
    const uint Dark = 0x23232c;

    /// <summary>The ground's resolution in pixels per unit. Seen from above, it needs no more detail than the screen can show.</summary>
    public static readonly int Sharp = Screen.Height > 1200 ? 64 : 40;

    /// <summary>
    /// A picture has 512 or 320 pixels a side at four bytes each, so 16 of them take at most 16 MB.
    /// One that was dropped is painted again when next asked for.
    /// </summary>
    static readonly GroundTextureCache pictures = new(most: 16);

    /// <summary>A tileable picture, cached by its name and colour.</summary>
    public static SKShader Material(string name, uint color, Action<SKCanvas, SKPaint, Random> draw)
    {
        // The drawing function isn't part of the key: two surfaces with the same name and colour
        // would share whichever picture was painted first.
        var picture = pictures.Get(
            (name, color),
            () =>
            {
                int side = Tile * Sharp;
                using var map = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
                using var canvas = new SKCanvas(map);
                using var paint = new SKPaint { IsAntialias = true };
                canvas.Clear(SKColors.Transparent);
                // From here on one unit is Sharp pixels, so the drawing functions don't depend on
                // the resolution.
                canvas.Scale(Sharp);
                // The fixed seed makes a picture that is painted again look the same as before.
                draw(canvas, paint, new(5));
                return SKImage.FromBitmap(map);
            }
        );
        // Scaled so that one pixel of the picture is one pixel of the ground.
        return picture.ToShader(
            SKShaderTileMode.Repeat,
            SKShaderTileMode.Repeat,
            new SKSamplingOptions(SKFilterMode.Nearest),
            SKMatrix.CreateScale(1f / Sharp, 1f / Sharp)
        );
    }

    /// <summary>The colour, made lighter or darker by a random amount.</summary>
    public static SKColor Near(uint rgb, Random random, int by)
    {
        // One amount for all three channels changes the brightness and not the tint. With +10,
        // 0xfa8010 becomes 255, 138, 26: the red is clamped.
        int g = random.Next(-by, by + 1);
        byte Part(int shift) => (byte)Math.Clamp((int)(rgb >> shift & 255) + g, 0, 255);
        return new(Part(16), Part(8), Part(0));
    }

    public static SKShader Asphalt(uint color) =>
        Material(
            "asphalt",
            color,
            (c, p, random) =>
            {
                c.Clear(Rgb(color));
                for (int i = 0; i < 9000; i++)
                {
                    p.Color = Near(color, random, 26).WithAlpha(150);
                    c.DrawCircle(random.NextSingle() * Tile, random.NextSingle() * Tile, .012f + .022f * random.NextSingle(), p);
                }
            }
        );

    // Stones in rows. Every other row is shifted by half a stone.
    public static SKShader Slabs(uint color) =>
        Material(
            "slabs",
            color,
            (c, p, random) =>
            {
                c.Clear(Shade(color, -.2f));
                // Five stones of 1.6 fill the 8 units. In odd rows the last one runs from 7.2 to
                // 8.8 and is cut off, so x = -1 draws its other half from -.8 to .8.
                for (int y = 0; y < 8; y++)
                for (int x = -1; x < 5; x++)
                {
                    float left = x * 1.6f + y % 2 * .8f;
                    // Seeded by place, so that both halves of a cut stone get one colour: x = -1
                    // uses the same seed as x = 4.
                    p.Color = Near(color, x < 0 ? new(y * 31 + 4) : new(y * 31 + x), 7);
                    c.DrawRoundRect(left + .025f, y + .025f, 1.55f, .95f, .05f, .05f, p);
                }
                for (int i = 0; i < 1500; i++)
                {
                    p.Color = Rgb(random.Next(2) == 0 ? 0xffffffu : 0u, .06f);
                    c.DrawCircle(random.NextSingle() * Tile, random.NextSingle() * Tile, .012f + .03f * random.NextSingle(), p);
                }
            }
        );

    public static SKShader Plates(uint color) =>
        Material(
            "plates",
            color,
            (c, p, random) =>
            {
                c.Clear(Shade(color, -.28f));
                for (int i = 0; i < 4; i++)
                {
                    // Integer division gives a grid of two by two: i = 3 lies at (4, 4).
                    float x = i % 2 * 4,
                        y = i / 2 * 4;
                    p.Color = Near(color, random, 6);
                    c.DrawRoundRect(x + .03f, y + .03f, 3.94f, 3.94f, .06f, .06f, p);
                    p.Color = Rgb(Dark, .25f);
                    foreach (var (a, b) in (ReadOnlySpan<(float, float)>)[(.3f, .3f), (3.7f, .3f), (.3f, 3.7f), (3.7f, 3.7f)])
                        c.DrawCircle(x + a, y + b, .05f, p);
                }
                for (int i = 0; i < 5000; i++)
                {
                    p.Color = Rgb(random.Next(2) == 0 ? 0xffffffu : 0u, .07f);
                    c.DrawCircle(random.NextSingle() * Tile, random.NextSingle() * Tile, .012f + .03f * random.NextSingle(), p);
                }
            }
        );

    // Cobbles in arcs, as in old towns.
    public static SKShader Cobbles(uint color) =>
        Material(
            "cobbles",
            color,
            (c, p, random) =>
            {
                c.Clear(Shade(color, -.2f));
                const int across = 24,
                    down = 24;
                const float stone = Tile / (float)across;
                var colors = new SKColor[across * down];
                // Chosen before drawing, because some stones are drawn twice, at the top and at
                // the bottom.
                for (int i = 0; i < colors.Length; i++)
                    colors[i] = Near(color, random, 6);
                // The arc moves stones by up to .41, more than a stone's height of .33, so rows
                // above the edge must fill the gap at the top.
                for (int y = -2; y < down + 2; y++)
                for (int x = 0; x < across; x++)
                {
                    // An arc spans six stones, and four arcs fit the tile, so the left and right
                    // edges match.
                    float arc = MathF.Sin((x + .5f) % 6 / 6 * MathF.PI) * .42f;
                    // Adding down keeps the index from being negative: row -2 takes the colours of
                    // row 22, whose stones it continues across the edge.
                    p.Color = colors[(y + down) % down * across + x];
                    c.DrawRoundRect(x * stone + .02f, y * stone + arc + .02f, stone - .04f, stone - .04f, .08f, .08f, p);
                    p.Color = Rgb(0xffffff, .07f);
                    c.DrawRoundRect(x * stone + .06f, y * stone + arc + stone * .5f, stone - .12f, stone * .35f, .07f, .07f, p);
                }
            }
        );

    public static SKShader Planks(uint color) =>
        Material(
            "planks",
            color,
            (c, p, random) =>
            {
                c.Clear(Shade(color, -.5f));
                // Sixteen planks of half a unit fill the tile. They run its whole width, so no end
                // shows at the seam.
                for (int i = 0; i < 16; i++)
                {
                    p.Color = Near(color, random, 14);
                    c.DrawRect(0, i * .5f + .02f, Tile, .46f, p);
                    p.Color = Rgb(Dark, .18f);
                    for (int k = 0; k < 5; k++)
                        c.DrawRect(0, i * .5f + .05f + random.NextSingle() * .4f, Tile, .012f, p);
                    p.Color = Rgb(Dark, .7f);
                    for (int k = 0; k < 4; k++)
                    {
                        // Nails are 2 units apart, which divides the tile evenly and keeps their
                        // spacing across the seam.
                        c.DrawCircle(k * 2 + .15f, i * .5f + .12f, .03f, p);
                        c.DrawCircle(k * 2 + .15f, i * .5f + .38f, .03f, p);
                    }
                }
            }
        );

    public static SKShader Grass(uint color) =>
        Material(
            "grass",
            color,
            (c, p, random) =>
            {
                c.Clear(Rgb(color));
                for (int i = 0; i < 5000; i++)
                {
                    p.Color = Near(color, random, 22).WithAlpha(170);
                    float x = random.NextSingle() * Tile,
                        y = random.NextSingle() * Tile;
                    // The last two numbers are radii, so a blade is .06 wide and .18 long.
                    c.DrawOval(x, y, .03f, .09f, p);
                }
            }
        );
}
