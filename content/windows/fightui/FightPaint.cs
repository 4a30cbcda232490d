/*
 * Paints the sprites for the fight's display, its warnings and its outcome windows. Each method
 * draws one sprite with the brush it is given and keeps no state. Names that end in a star cover a
 * family: the part matched by the star picks two colours through KitPaint.Colors, so one method
 * paints every variant. Shapes are layered from back to front, so the order of the calls decides
 * what covers what.
 */
using SkiaSharp;

namespace Vornic.Content;

/// <summary>Sprites that only the fight's display uses.</summary>
static class FightPaint
{
    /// <summary>A round plate, and the ring that fills around its edge.</summary>
    [Sprite("Fight/Disc/*", 160, 160)]
    static void Disc(Brush b)
    {
        // The discs shrink towards the front: the outline has a radius of 77, the light rim 71 and
        // the face 68.5. The face also sits 1.5 lower than the rim, so the rim shows 4 at the top
        // and only 1 at the bottom, like light from above.
        var (top, low) = KitPaint.Colors(b.WildcardMatch);
        b.Ink(0x0a0d16, .35f)
            .Dot(80, 85, 75)
            .Ink(0x191d29)
            .Dot(80, 78, 77)
            .Gradient(Brush.Shade(top, .4f), low, 4, 152)
            .Dot(80, 78, 71)
            .Gradient(top, low, 8, 148)
            .Dot(80, 79.5f, 68.5f);
        b.Gradient(Brush.Rgb(0xffffff, .28f), Brush.Rgb(0xffffff, 0), 14, 74).Oval(80, 44, 50, 31);
    }

    /// <summary>
    /// The band runs from 63.5 to 76.5, just inside the disc's outline of 77. It is white so that
    /// the tint given to the image shows true.
    /// </summary>
    [Sprite("Fight/Ring", 160, 160)]
    static void Ring(Brush b) => b.Ink(0xffffff).Ring(80, 80, 70, 13);

    /// <summary>A red glow along the edges of the screen.</summary>
    [Sprite("Fight/Edges", 270, 480)]
    static void Edges(Brush b)
    {
        // Covers the whole sprite with a gradient that fades out within 28 or 32 of one edge.
        // Clamp carries the last, fully clear colour on over the rest, so the four calls don't
        // hide each other and their glows add up in the corners.
        void Side(float x, float y, float toX, float toY)
        {
            using var paint = new SKPaint
            {
                Shader = SKShader.CreateLinearGradient(
                    new(x, y),
                    new(toX, toY),
                    [Brush.Rgb(0xf01818, .5f), Brush.Rgb(0xf01818, .14f), Brush.Rgb(0xf01818, 0)],
                    [0, .4f, 1],
                    SKShaderTileMode.Clamp
                ),
            };
            b.Canvas.DrawRect(0, 0, b.SpriteWidth, b.SpriteHeight, paint);
        }
        Side(0, 0, 28, 0);
        Side(b.SpriteWidth, 0, b.SpriteWidth - 28, 0);
        Side(0, 0, 0, 32);
        Side(0, b.SpriteHeight, 0, b.SpriteHeight - 32);
    }

    /// <summary>A round badge with a tip that points down.</summary>
    [Sprite("Fight/Pointer", 160, 160)]
    static void Pointer(Brush b) =>
        b.Outlined(6, b => b.Gradient(0xffd76b, 0xf08a1e, 20, 156).Polygon(6, 46, 108, 114, 108, 80, 156).Dot(80, 78, 52), drop: 4)
            .Ink(0x2c3346)
            .Dot(80, 78, 42);

    /// <summary>The stripes of a warning.</summary>
    [Sprite("Fight/Stripes", 1080, 30)]
    static void Stripes(Brush b)
    {
        b.Ink(0x191d29).Box(0, 0, b.SpriteWidth, b.SpriteHeight).Ink(0xffc22e);
        // Each stripe is 30 wide and leaves 30 dark. The start at -30 fills the left corner, and
        // the last stripe, at 1050, runs past the right edge. As 1080 is a multiple of 60, the
        // pattern also joins up with itself.
        for (float x = -30; x < b.SpriteWidth; x += 60)
            b.Polygon(0, x, 30, x + 30, 0, x + 60, 0, x + 30, 30);
    }

    /// <summary>A ribbon for the word "Victory" or "Defeat" after a fight.</summary>
    [Sprite("Fight/Ribbon/*", 860, 210)]
    static void Ribbon(Brush b)
    {
        var (top, low) = KitPaint.Colors(b.WildcardMatch);
        uint dark = low;
        b.Outlined(
            6,
            b =>
            {
                // The two tails come first, so the band covers their inner ends from 96 to 170.
                // The right tail mirrors the left one: each x is 860 minus its partner, as in 10
                // and 850. Change them in pairs.
                b.Ink(Brush.Shade(dark, -.32f))
                    .Polygon(4, 10, 66, 170, 66, 170, 190, 10, 190, 52, 128)
                    .Polygon(4, 850, 66, 690, 66, 690, 190, 850, 190, 808, 128);
                b.Gradient(top, low, 20, 166).Polygon(10, 96, 20, 764, 20, 764, 166, 96, 166);
            },
            drop: 8
        );
        // The darkest triangles are drawn last, below the band's corners, where the ribbon folds
        // back to its tails.
        b.Ink(Brush.Shade(dark, -.55f)).Polygon(0, 96, 164, 170, 164, 170, 190).Polygon(0, 764, 164, 690, 164, 690, 190);
        b.Gradient(Brush.Rgb(0xffffff, .36f), Brush.Rgb(0xffffff, .05f), 26, 92).Box(104, 27, 652, 60, 12);
        b.Ink(0xffffff, .35f).Box(112, 146, 636, 5, 2.5f);
    }

    /// <summary>
    /// The aerial reaches 4 into the case, so the two join. Both arcs start at -50 and sweep 100,
    /// which centres the waves on the right-hand side of the aerial's tip.
    /// </summary>
    [Sprite("Kit/Icon/radio")]
    static void Radio(Brush b) =>
        b.Outlined(6, b => b.Gradient(0xb9c4d8, 0x76829c, 12, 118).Line(9, 44, 14, 44, 44).Box(32, 40, 64, 78, 11), drop: 3)
            .Ink(0x2c3346)
            .Box(42, 50, 44, 26, 5)
            .Gradient(0x9bff8a, 0x35c04a, 52, 74)
            .Box(45, 53, 38, 20, 3)
            .Ink(0x2c3346)
            .Dot(52, 92, 6)
            .Dot(76, 92, 6)
            .Box(46, 103, 36, 5, 2.5f)
            .Ink(0xffffff)
            .Arc(60, 24, 14, -50, 100, 6)
            .Arc(60, 24, 28, -50, 100, 6);

    /// <summary>
    /// The halves are drawn around their own origins, 8 apart, and tilted by 9 degrees in opposite
    /// directions, which opens the crack. Half outlines each one separately, so the border follows
    /// the jagged edges too.
    /// </summary>
    [Sprite("Kit/Icon/heartBroken")]
    static void HeartBroken(Brush b)
    {
        b.Transformed(60, 66, 1, -9, b => Half(b, "M4 48 C-40 16 -50 -4 -48 -22 C-46 -44 -26 -52 -12 -46 C-4 -43 0 -36 0 -30 L-10 -12 L6 2 L-8 20 Z"));
        b.Transformed(68, 66, 1, 9, b => Half(b, "M0 48 L-4 22 L12 2 L-4 -12 L4 -30 C6 -36 13 -43 20 -46 C34 -52 52 -44 52 -22 C54 -4 44 16 0 48 Z"));
        static void Half(Brush b, string path) => b.Outlined(6, b => b.Gradient(0x9aa7c4, 0x55617e, -46, 46).Path(path), drop: 3);
    }
}
