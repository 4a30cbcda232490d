/*
 * Draws the images under "Kit/" from which windows are built, each in a static method that a
 * Sprite attribute ties to a path. Paths that end in * serve a family: the matched part of the
 * name arrives in WildcardMatch, and Colors or Rarity turns it into an upper and a lower colour.
 * Many bordered parts pass such a pair to Body, while wells, troughs and round parts lay down
 * their own shapes. Shapes cover those drawn before them and use the paint set last, so the order
 * of calls is part of the picture.
 */
using SkiaSharp;

namespace Vornic.Content;

/// <summary>Paints the plates, buttons and bars of <see cref="Kit"/>.</summary>
static class KitPaint
{
    static readonly SKColor Dark = Brush.Rgb(0x191d29),
        Clear = Brush.Rgb(0xffffff, 0);

    /// <summary>Upper and lower colour of a look.</summary>
    public static (uint Top, uint Low) Colors(string look) =>
        look switch
        {
            "Dark" => (0x2c3346, 0x1e2433),
            "Cream" => (0xfff3d6, 0xe8c98e),
            "Orange" => (0xffa643, 0xe9601c),
            "Green" => (0x8fe160, 0x3aa13f),
            "Blue" => (0x6dbcfb, 0x2c6fc4),
            "Red" => (0xff8071, 0xcf3434),
            "Grey" => (0xaab4c6, 0x6a7690),
            "Purple" => (0xcf90ff, 0x7b3ccd),
            "Gold" => (0xffdf6b, 0xf09a1e),
            "Slate" => (0x46516b, 0x2a3246),
            _ => throw new KeyNotFoundException($"There is no look {look}."),
        };

    /// <summary>The colours of the rarities: grey, green, blue, purple, orange, red. Gold marks chosen things.</summary>
    public static (uint Top, uint Low) Rarity(string rarity) =>
        rarity switch
        {
            "0" or "common" => (0xb3bdcc, 0x66728c),
            "1" => (0x8fe06a, 0x3a9147),
            "2" => (0x72bcff, 0x2f64c4),
            "3" => (0xd08bff, 0x7a3acb),
            "4" => (0xffb64d, 0xd2601c),
            "5" => (0xff7b7b, 0xbf2c4a),
            "6" => Colors("Gold"),
            _ => throw new KeyNotFoundException($"There is no rarity {rarity}."),
        };

    // Shadow, dark edge, body, a bright upper rim and a soft gloss: every part is made of these.
    internal static void Body(Brush b, uint top, uint low, float round, float edge, float drop, float lip = 0, float gloss = .3f)
    {
        float w = b.SpriteWidth,
            h = b.SpriteHeight - drop;
        // Corners cannot be rounder than half the height. Switch relies on this: it asks for 38,
        // but 76 less a drop of 4 is 72, so it gets 36 and its ends become half circles.
        round = MathF.Min(round, h / 2);
        if (drop > 0)
            b.Ink(0x0a0d16, .38f).Box(0, drop, w, h, round);
        b.Ink(Dark).Box(0, 0, w, h, round);
        float x = edge,
            iw = w - 2 * edge,
            ih = h - 2 * edge,
            inner = MathF.Max(1, round - edge);
        // This darker box fills the whole inside. The face drawn over it is shorter by lip and
        // leaves a strip in sight along the bottom.
        if (lip > 0)
            b.Ink(Brush.Shade(low, -.34f)).Box(x, edge, iw, ih, inner);
        // For a button 110 high, the shadow takes 7 and the edges 10, which leaves 93. With a lip
        // of 11 the face is 82 high, from 5 to 87.
        float face = ih - lip;
        // The bright box starts 3 above the body colour and both end at the same height, so only
        // its top stays visible, as the rim.
        b.Gradient(Brush.Shade(top, .45f), Brush.Shade(low, .12f), edge, edge + face).Box(x, edge, iw, face, inner);
        b.Gradient(top, low, edge, edge + face).Box(x, edge + 3, iw, face - 3, inner);
        // The gloss is at most 90 high, so on tall parts it stays near the top. Card and others
        // pass 0 to leave it out.
        if (gloss > 0)
            b.Gradient(Brush.Rgb(0xffffff, gloss), Brush.Rgb(0xffffff, gloss * .12f), edge, edge + face * .5f)
                .Box(x + 5, edge + 6, iw - 10, MathF.Min(face * .42f, 90), MathF.Max(2, inner - 6));
    }

    [Sprite("Kit/Plate/*", 200, 200, EndCapWidth = 48)]
    static void Plate(Brush b)
    {
        var (top, low) = Colors(b.WildcardMatch);
        Body(b, top, low, 34, 5, 8, gloss: b.WildcardMatch is "Dark" or "Slate" ? .1f : .28f);
    }

    [Sprite("Kit/Button/*", 300, 110, EndCapWidth = 48)]
    static void Button(Brush b)
    {
        var (top, low) = Colors(b.WildcardMatch);
        // Radius and lip shrink with the height: at 110 high the radius is 35.2, and it reaches
        // its limit of 38 at about 119.
        Body(b, top, low, MathF.Min(38, b.SpriteHeight * .32f), 5, 7, MathF.Min(11, b.SpriteHeight * .1f));
    }

    [Sprite("Kit/Badge/*", 120, 44, EndCapWidth = 24)]
    static void Badge(Brush b)
    {
        var (top, low) = Colors(b.WildcardMatch);
        Body(b, top, low, MathF.Min(14, b.SpriteHeight * .34f), 4, 3);
    }

    [Sprite("Kit/Rarity/*", 300, 360, EndCapWidth = 44)]
    internal static void Cell(Brush b) => Card(b, Rarity(b.WildcardMatch));

    internal static void Card(Brush b, (uint Top, uint Low) colors)
    {
        Body(b, colors.Top, colors.Low, 32, 5, 8, gloss: 0);
        // At 360 high this pale pane runs from 17 to about 262, and its light has sunk to .06 at
        // about 259.
        b.Gradient(Brush.Rgb(0xffffff, .34f), Brush.Rgb(0xffffff, .06f), 16, b.SpriteHeight * .72f).Box(16, 17, b.SpriteWidth - 32, b.SpriteHeight * .68f, 20);
    }

    [Sprite("Kit/Frame", 800, 900, EndCapWidth = 60)]
    static void Frame(Brush b)
    {
        Body(b, 0x5b6a90, 0x313b56, 46, 6, 12, gloss: 0);
        // The next box is inset by 3 on every side of this one, and the uncovered margin is the
        // panel's border. Change the numbers of both together.
        b.Ink(0x191d29, .35f).Box(18, 20, b.SpriteWidth - 36, b.SpriteHeight - 50, 32);
        b.Gradient(0x4a5776, 0x2b3349, 24, b.SpriteHeight - 24).Box(21, 23, b.SpriteWidth - 42, b.SpriteHeight - 56, 29);
        b.Gradient(Brush.Rgb(0xffffff, .13f), Clear, 23, 150).Box(21, 23, b.SpriteWidth - 42, 130, 29);
    }

    [Sprite("Kit/Banner", 500, 104, EndCapWidth = 70)]
    static void Banner(Brush b)
    {
        var (top, low) = Colors("Orange");
        Body(b, top, low, 30, 5, 8, 9);
    }

    [Sprite("Kit/Well", 200, 200, EndCapWidth = 36)]
    static void Well(Brush b)
    {
        // The pale box reaches 3 lower than the dark one, which leaves a light line along the
        // bottom and makes the part look hollow.
        b.Ink(0xffffff, .12f).Box(0, 3, b.SpriteWidth, b.SpriteHeight - 3, 24);
        b.Ink(0x10141f, .95f).Box(0, 0, b.SpriteWidth, b.SpriteHeight - 3, 24);
        b.Gradient(0x1b2130, 0x262e42, 0, b.SpriteHeight).Box(3, 5, b.SpriteWidth - 6, b.SpriteHeight - 11, 21);
    }

    [Sprite("Kit/Pill", 220, 68, EndCapWidth = 38)]
    static void Pill(Brush b) => Body(b, 0x46516b, 0x252c3d, 34, 5, 6, gloss: .12f);

    [Sprite("Kit/Trough", 300, 36, EndCapWidth = 32)]
    static void Trough(Brush b)
    {
        float r = MathF.Min(b.SpriteHeight / 2, 30);
        b.Ink(0xffffff, .14f).Box(0, 2, b.SpriteWidth, b.SpriteHeight - 2, r);
        b.Gradient(0x0d111b, 0x222a3c, 0, b.SpriteHeight).Box(0, 0, b.SpriteWidth, b.SpriteHeight - 2, r);
    }

    [Sprite("Kit/Bar/*", 300, 28, EndCapWidth = 28)]
    static void Bar(Brush b)
    {
        var (top, low) = Colors(b.WildcardMatch);
        float r = MathF.Min(b.SpriteHeight / 2, 26);
        b.Gradient(top, low, 0, b.SpriteHeight).Box(0, 0, b.SpriteWidth, b.SpriteHeight, r);
        b.Gradient(Brush.Rgb(0xffffff, .62f), Brush.Rgb(0xffffff, .12f), 0, b.SpriteHeight * .5f)
            .Box(4, b.SpriteHeight * .12f, b.SpriteWidth - 8, b.SpriteHeight * .32f, MathF.Max(1, r * .4f));
    }

    /// <summary>
    /// Plain white, so that an image's Color can tint it, as JournalWindow does for its line.
    /// </summary>
    [Sprite("Kit/Flat", 8, 8)]
    static void Flat(Brush b) => b.Ink(0xffffff).Box(0, 0, 8, 8);

    /// <summary>A soft round light. Give the image a colour.</summary>
    [Sprite("Kit/Glow", HasSoftEdges = true)]
    static void Glow(Brush b) => b.RadialGradient(Brush.Rgb(0xffffff, .9f), Clear, 64, 64, 64).Dot(64, 64, 64);

    /// <summary>Rays behind a reward. <see cref="Kit.Rays"/> turns them slowly.</summary>
    [Sprite("Kit/Rays", 512, 512)]
    static void Rays(Brush b)
    {
        // The gradient is clear at 256, the distance from the middle to each side, so the rays
        // fade out within a circle and show no corners when turned.
        b.RadialGradient(Brush.Rgb(0xffffff, .75f), Clear, 256, 256, 256);
        for (int i = 0; i < 12; i++)
        {
            // There is a ray every 30 degrees. The value of wide is half a ray in radians: .26 in
            // all is about 15 degrees, so rays and gaps are nearly equal.
            float a = i * MathF.Tau / 12,
                wide = .13f;
            b.Polygon(
                0,
                256,
                256,
                256 + 256 * MathF.Cos(a - wide),
                256 + 256 * MathF.Sin(a - wide),
                256 + 256 * MathF.Cos(a + wide),
                256 + 256 * MathF.Sin(a + wide)
            );
        }
        b.Dot(256, 256, 120);
    }

    [Sprite("Kit/Dot", 40, 40)]
    static void Dot(Brush b) => b.Ink(Dark).Dot(20, 20, 20).Gradient(0xff7a62, 0xe0281e, 4, 36).Dot(20, 20, 15.5f).Ink(0xffffff, .5f).Oval(16, 13, 6, 4);

    [Sprite("Kit/Knob", 72, 72)]
    static void Knob(Brush b) =>
        b.Ink(0x0a0d16, .35f)
            .Dot(36, 39, 33)
            .Ink(Dark)
            .Dot(36, 35, 33)
            .Gradient(0xffffff, 0xb9c4d8, 4, 66)
            .Dot(36, 35, 28)
            .Gradient(0xdfe6f2, 0xffffff, 18, 54)
            .Dot(36, 35, 17);

    [Sprite("Kit/SwitchOn", 150, 76)]
    static void SwitchOn(Brush b) => Switch(b, Colors("Green"), 112);

    [Sprite("Kit/SwitchOff", 150, 76)]
    static void SwitchOff(Brush b) => Switch(b, Colors("Dark"), 38);

    /// <summary>
    /// Low is passed as the upper colour, so the track is darker at the top and looks hollow. The
    /// knob's middle is at: 38 and 112 both leave 8 between its radius of 30 and the nearer side of
    /// a sprite 150 wide.
    /// </summary>
    static void Switch(Brush b, (uint Top, uint Low) look, float at)
    {
        Body(b, look.Low, look.Top, 38, 5, 4, gloss: 0);
        b.Ink(0x0a0d16, .35f).Dot(at, 40, 30).Ink(Dark).Dot(at, 36, 30).Gradient(0xffffff, 0xc3cddf, 8, 64).Dot(at, 36, 25);
    }

    [Sprite("Kit/Bubble", 300, 140, EndCapWidth = 44)]
    static void Bubble(Brush b) => Body(b, 0xffffff, 0xe9edf5, 30, 5, 6, gloss: 0);

    /// <summary>
    /// Both triangles begin above the sprite, so their upper sides are cut off and no dark edge
    /// shows there. The fill equals the lower colour of Bubble; change them together, or the arrow
    /// stands out from the bubble.
    /// </summary>
    [Sprite("Kit/BubbleArrow", 56, 40)]
    static void BubbleArrow(Brush b) => b.Ink(Dark).Polygon(6, 0, -12, 56, -12, 28, 39).Ink(0xe9edf5).Polygon(4, 8, -14, 48, -14, 28, 31);

    /// <summary>The area of a thumb stick, and its knob.</summary>
    [Sprite("Kit/StickBase", 300, 300)]
    static void StickBase(Brush b) =>
        b.Ink(0x141822, .3f).Dot(150, 150, 146).Ink(0xffffff, .55f).Ring(150, 150, 145, 5).Ink(0xffffff, .2f).Ring(150, 150, 70, 3);

    [Sprite("Kit/StickKnob", 130, 130)]
    static void StickKnob(Brush b) =>
        b.Ink(0x0a0d16, .3f)
            .Dot(65, 70, 60)
            .Ink(0x191d29, .75f)
            .Dot(65, 65, 62)
            .Gradient(0xffffff, 0xc2cbdb, 6, 124)
            .Dot(65, 65, 57)
            .Gradient(0xdde4ef, 0xffffff, 30, 100)
            .Dot(65, 65, 38);

    /// <summary>The wall behind a page of the menu.</summary>
    [Sprite("Kit/Page", 540, 1080)]
    static void Page(Brush b)
    {
        b.Gradient(0x55648c, 0x242c40, 0, b.SpriteHeight).Box(0, 0, b.SpriteWidth, b.SpriteHeight);
        b.RadialGradient(Brush.Rgb(0x9db4e6, .3f), Brush.Rgb(0x9db4e6, 0), b.SpriteWidth / 2, b.SpriteHeight * .22f, b.SpriteWidth * .8f)
            .Box(0, 0, b.SpriteWidth, b.SpriteHeight);
        b.Ink(0xffffff, .022f);
        // Bands 54 high, one every 108, climb to the right at 45 degrees. Here y is a band's
        // height at the right side; it starts at minus the width so that the first band begins in
        // the upper left corner.
        for (float y = -b.SpriteWidth; y < b.SpriteHeight; y += 108)
            b.Polygon(0, 0, y + b.SpriteWidth, 0, y + b.SpriteWidth + 54, b.SpriteWidth, y + 54, b.SpriteWidth, y);
    }

    /// <summary>The strip behind the page buttons at the bottom of the menu, and the raised part below the chosen one.</summary>
    [Sprite("Kit/Foot", 300, 190, EndCapWidth = 20)]
    static void Foot(Brush b)
    {
        // Each box starts lower than the one before, which leaves a dark line of 5 and a light rim
        // of 4 along the top.
        b.Ink(Dark)
            .Box(0, 0, b.SpriteWidth, b.SpriteHeight)
            .Gradient(0x58658a, 0x2a3248, 5, 90)
            .Box(0, 5, b.SpriteWidth, b.SpriteHeight - 5)
            .Gradient(0x46516b, 0x232a3b, 9, b.SpriteHeight)
            .Box(0, 9, b.SpriteWidth, b.SpriteHeight - 9);
    }

    [Sprite("Kit/FootChosen", 220, 210, EndCapWidth = 44)]
    static void FootChosen(Brush b)
    {
        var (top, low) = Colors("Orange");
        Body(b, top, low, 34, 5, 6, 9);
    }
}
