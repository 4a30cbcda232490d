/*
 * Paints the general icons of the interface: currencies, symbols for buttons and things. The
 * sprite attributes give the names by which a painter's picture is asked for, and one painter may
 * answer to several. Most painters pass a shape to Outlined and then lay details over it, since
 * later calls cover earlier ones and a colour holds until the next is set. Button symbols mostly
 * go through Sign, which provides outline and colour, so that they only supply shapes. Edge,
 * White, Star and the heart and skull painters are also used by the other icons of this partial
 * class.
 */
using SkiaSharp;

namespace Vornic.Content;

/// <summary>The small painted icons, used like this: <c>Kit.Icon(parent, "icon", "coin", 64)</c>. Each is 128 × 128 with its own dark outline.</summary>
static partial class KitIcons
{
    /// <summary>
    /// The width of the dark outline round a whole icon. Small details on top use 3 or 4 instead.
    /// Shapes stay some units away from the border of the canvas to leave room for it, so a larger
    /// value could cut outlines off.
    /// </summary>
    const float Edge = 6;

    /// <summary>
    /// Translucent white for highlights: 1 is opaque and 0 is invisible. It lets the colour below
    /// show through, so the same highlight works on shapes of any colour.
    /// </summary>
    internal static SKColor White(float alpha) => Brush.Rgb(0xffffff, alpha);

    // ---- currencies and other owned items ----

    [Sprite("Kit/Icon/coin")]
    [Sprite("UI/Icon/t_7001")]
    [Sprite("UI/Icon/Skill/exgold")]
    [Sprite("UI/Icon/Skill/positive/exgold")]
    static void Coin(Brush b) =>
        b.Outlined(Edge, b => b.Ink(0xc9790c).Dot(64, 68, 52).Gradient(0xffe27a, 0xf5a81f, 10, 112).Dot(64, 61, 52), drop: 4)
            .Ink(0xd98a12)
            .Dot(64, 61, 39)
            .Gradient(0xf7b52c, 0xffd960, 24, 98)
            .Dot(64, 63, 37)
            .Ink(0xc97a0e)
            .Polygon(5, Star(64, 63, 25))
            .Ink(0xfff0ae)
            .Polygon(5, Star(64, 60, 25))
            .Ink(White(.55f))
            .Arc(64, 61, 45.5f, 195, 62, 5);

    /// <summary>
    /// The outlined body comes first and the facets are laid over it. They share their corners,
    /// such as (48, 48) and (80, 48), so moving one corner means changing all the facets that meet
    /// there. In Polygon the first number isn't a coordinate: the points begin after it, as pairs
    /// of x and y.
    /// </summary>
    [Sprite("Kit/Icon/gem")]
    [Sprite("UI/Icon/t_7002")]
    static void Gem(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0x8feaff, 0x1d86dd, 20, 118).Polygon(4, 12, 50, 34, 18, 94, 18, 116, 50, 64, 118), drop: 3)
            .Ink(0xc9f7ff)
            .Polygon(0, 34, 20, 48, 48, 64, 20)
            .Ink(0x9beeff)
            .Polygon(0, 64, 20, 48, 48, 80, 48)
            .Ink(0xe9fdff)
            .Polygon(0, 64, 20, 80, 48, 94, 20)
            .Ink(0x6fdcff)
            .Polygon(0, 34, 20, 14, 50, 48, 48)
            .Ink(0x4fc0f5)
            .Polygon(0, 94, 20, 80, 48, 114, 50)
            .Ink(0x3aa9ee)
            .Polygon(0, 48, 49, 80, 49, 64, 115)
            .Ink(0x5fd0fa)
            .Polygon(0, 14, 51, 48, 49, 64, 115)
            .Ink(0x1c7bd0)
            .Polygon(0, 80, 49, 114, 51, 64, 115)
            .Ink(White(.9f))
            .Dot(42, 32, 5);

    /// <summary>
    /// The pale streak repeats the bolt's upper left edge a little further in, so it has to follow
    /// when the bolt changes. The PlayerEnergyProp item shows this picture too.
    /// </summary>
    [Sprite("Kit/Icon/bolt")]
    [Sprite("UI/Icon/t_7004")]
    [Sprite("UI/Icon/WeaponSkill/weapon_ak47_2")]
    static void Bolt(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0xb5f7ff, 0x2fb9f2, 10, 118).Polygon(5, 76, 10, 24, 70, 56, 70, 44, 118, 104, 52, 70, 52), drop: 3)
            .Ink(White(.75f))
            .Polygon(3, 70, 22, 38, 62, 48, 62);

    /// <summary>
    /// Full, empty and pink hearts differ only in colour. They can replace each other in a row
    /// without a change of size or place.
    /// </summary>
    [Sprite("Kit/Icon/heart")]
    static void Heart(Brush b) => Hearts(b, 0xff8a7a, 0xe0262f);

    [Sprite("Kit/Icon/heartEmpty")]
    static void HeartEmpty(Brush b) => Hearts(b, 0x5a637a, 0x343c50);

    [Sprite("Kit/Icon/heartPink")]
    static void HeartPink(Brush b) => Hearts(b, 0xffa6d6, 0xe83f92);

    /// <summary>
    /// The colours run from top to low between y = 20 and 112, nearly the height of the heart. The
    /// highlight is an oval that is tilted about its own centre at (36, 40).
    /// </summary>
    static void Hearts(Brush b, uint top, uint low) =>
        b.Outlined(
                Edge,
                b =>
                    b.Gradient(top, low, 20, 112)
                        .Path(
                            "M64 114 C20 82 10 62 12 44 C14 22 34 14 48 20 C56 23 62 30 64 36 C66 30 72 23 80 20 C94 14 114 22 116 44 C118 62 108 82 64 114 Z"
                        ),
                drop: 3
            )
            .Ink(White(.6f))
            .Transformed(36, 40, 1, -32, b => b.Oval(0, 0, 14, 8));

    /// <summary>
    /// A processor: contacts, board and the die in the middle, painted from the outside inwards.
    /// </summary>
    [Sprite("Kit/Icon/chip")]
    static void Chip(Brush b)
    {
        b.Outlined(
            Edge,
            b =>
            {
                // Sets the gold for all the contacts, as the loop sets no colour.
                b.Ink(0xf2c64b);
                // The contacts are bars that run right through the chip, at 32, 50, 68 and 86 in
                // both directions. Only their ends will show, so one bar makes two contacts.
                for (int i = 0; i < 4; i++)
                    b.Box(32 + i * 18, 12, 9, 104, 3).Box(12, 32 + i * 18, 104, 9, 3);
                // Has to come after the bars. It covers them from 24 to 104 and leaves 12 of each
                // end visible.
                b.Gradient(0x63d58a, 0x1d7d54, 24, 104).Box(24, 24, 80, 80, 12);
            },
            drop: 3
        );
        // The dark square is slightly larger than the pale one above it and so becomes its border.
        b.Ink(0x135a3d).Box(42, 42, 44, 44, 7).Gradient(0xa8f5c3, 0x3fb878, 44, 84).Box(45, 44, 38, 38, 5).Ink(White(.5f)).Box(32, 30, 40, 5, 2.5f);
    }

    /// <summary>
    /// Laid out lengthwise about the origin, with the ring on the left and the two bits below the
    /// shaft, then turned by 45 with its highlight.
    /// </summary>
    [Sprite("Kit/Icon/key")]
    static void Key(Brush b) =>
        b.Transformed(
            64,
            64,
            1,
            45,
            b =>
                b.Outlined(
                        Edge,
                        b => b.Gradient(0xffe27a, 0xe89a1e, -30, 30).Ring(-26, 0, 20, 15).Box(-8, -8, 62, 16, 4).Box(34, 2, 12, 22, 3).Box(16, 2, 11, 17, 3)
                    )
                    .Ink(White(.6f))
                    .Box(0, -5, 44, 4, 2)
        );

    /// <summary>
    /// The inner star is white that fades out at y = 74, so it lights only the upper part and needs
    /// no lower edge.
    /// </summary>
    [Sprite("UI/Icon/WeaponSkill/weapon_laser_2"), Sprite("UI/Icon/WeaponSkill/weapon_laserX_1")]
    [Sprite("Kit/Icon/star")]
    static void GoldStar(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0xfff08a, 0xf59a18, 12, 112).Polygon(8, Star(64, 68, 58)), drop: 3)
            .Gradient(White(.75f), White(0), 20, 74)
            .Polygon(6, Star(64, 64, 40));

    /// <summary>
    /// Corners of a five-pointed star in the form that Polygon takes. One tip points straight up.
    /// The upper tip is r above the centre but the lower ones only about .81 r below it, so callers
    /// that want the star to look centred place it a little low: Star(64, 68, 58) reaches from 10
    /// to about 115.
    /// </summary>
    static float[] Star(float x, float y, float r)
    {
        // Ten corners, five tips and five notches, with x and y for each.
        var xy = new float[20];
        // Ten steps of a fifth of π, or 36 degrees, make one full turn.
        for (int i = 0; i < 10; i++)
        {
            // Sine goes to x and cosine to y, so that the angle is counted from the top.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
            // Even corners are tips at r and odd ones are notches at half of it. For Star(64, 68,
            // 58) the first corner is (64, 10) and the second about (81, 44.5).
            float far = i % 2 == 0 ? r : r * .5f;
            (xy[i * 2], xy[i * 2 + 1]) = (x + sin * far, y - cos * far);
        }
        return xy;
    }

    // ---- symbols for buttons: white with a dark outline ----

    static void Sign(Brush b, Action<Brush> what) =>
        b.Outlined(
            Edge,
            b =>
            {
                // The colour has to be set before the symbol is drawn, because the callers pass
                // bare shapes. One that set its own colour would leave the common look.
                b.Gradient(0xffffff, 0xd6deec, 16, 112);
                // Runs inside Outlined, so all the shapes of a symbol share one edge, and
                // overlapping parts have no line between them.
                what(b);
            },
            drop: 3
        );

    /// <summary>
    /// Two strokes of width 20 from corner to corner. The first number of Line is the width, and
    /// the points follow it.
    /// </summary>
    [Sprite("Kit/Icon/close")]
    static void Close(Brush b) => Sign(b, b => b.Line(20, 34, 34, 94, 94).Line(20, 94, 34, 34, 94));

    /// <summary>
    /// Check, plus and the upward arrow are green, so they call Outlined themselves instead of
    /// going through Sign.
    /// </summary>
    [Sprite("Kit/Icon/check")]
    static void Check(Brush b) => b.Outlined(Edge, b => b.Gradient(0xc5ff8f, 0x4cc440, 20, 110).Line(22, 24, 68, 52, 96, 104, 34), drop: 3);

    [Sprite("Kit/Icon/plus")]
    static void Plus(Brush b) => b.Outlined(Edge, b => b.Gradient(0xc5ff8f, 0x4cc440, 14, 114).Box(50, 18, 28, 92, 9).Box(18, 50, 92, 28, 9), drop: 3);

    /// <summary>
    /// The same bar as the level one in Plus, so the two buttons match when they stand side by
    /// side.
    /// </summary>
    [Sprite("Kit/Icon/minus")]
    static void Minus(Brush b) => Sign(b, b => b.Box(18, 50, 92, 28, 9));

    /// <summary>
    /// One closed outline of shaft and head, symmetrical about y = 64.
    /// </summary>
    [Sprite("Kit/Icon/arrow")]
    static void Arrow(Brush b) => Sign(b, b => b.Polygon(6, 16, 48, 62, 48, 62, 20, 112, 64, 62, 108, 62, 80, 16, 80));

    [Sprite("Kit/Icon/arrowUp")]
    static void ArrowUp(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0xc5ff8f, 0x4cc440, 14, 114).Polygon(6, 64, 14, 112, 64, 82, 64, 82, 112, 46, 112, 46, 64, 16, 64), drop: 3);

    /// <summary>
    /// Back and Next mirror each other: each x of one is 128 minus that of the other, as with 80
    /// and 48. Change them together.
    /// </summary>
    [Sprite("Kit/Icon/back")]
    static void Back(Brush b) => Sign(b, b => b.Line(20, 80, 26, 42, 64, 80, 102));

    [Sprite("Kit/Icon/next")]
    static void Next(Brush b) => Sign(b, b => b.Line(20, 48, 26, 86, 64, 48, 102));

    /// <summary>
    /// The triangle reaches further to the right than to the left of the middle, which makes its
    /// mass look centred.
    /// </summary>
    [Sprite("Kit/Icon/play")]
    static void Play(Brush b) => Sign(b, b => b.Polygon(12, 34, 18, 108, 64, 34, 110));

    /// <summary>
    /// The bars cover 30 to 54 and 74 to 98, which is symmetrical about x = 64.
    /// </summary>
    [Sprite("Kit/Icon/pause")]
    static void Pause(Brush b) => Sign(b, b => b.Box(30, 22, 24, 84, 8).Box(74, 22, 24, 84, 8));

    /// <summary>
    /// The arc starts at -50 and sweeps 285 degrees, which leaves a gap of 75 at the top. The
    /// triangle sits on the start of the arc and makes it an arrow. If the start angle changes, the
    /// triangle has to move along.
    /// </summary>
    [Sprite("UI/Icon/WeaponSkill/weapon_bouncegun_1")]
    [Sprite("Kit/Icon/again")]
    static void Again(Brush b) => Sign(b, b => b.Arc(64, 66, 38, -50, 285, 17).Polygon(4, 72, 8, 72, 54, 108, 30));

    [Sprite("Kit/Icon/info")]
    static void Info(Brush b) => Sign(b, b => b.Dot(64, 28, 12).Box(52, 48, 24, 62, 9));

    /// <summary>
    /// The hook is one open stroke that ends at y = 82, and the dot begins at 96. The space between
    /// them has to hold the outlines of both.
    /// </summary>
    [Sprite("Kit/Icon/question")]
    static void Question(Brush b) => Sign(b, b => b.PathLine("M40 44 C40 14 90 14 90 46 C90 66 64 62 64 82", 18).Dot(64, 106, 10));

    /// <summary>
    /// The door isn't painted. The outline of the house steps in from x = 52 to 76 up to y = 78, so
    /// whatever is behind the icon shows there.
    /// </summary>
    [Sprite("Kit/Icon/home")]
    static void Home(Brush b) => Sign(b, b => b.Polygon(6, 64, 14, 116, 62, 100, 62, 100, 110, 76, 110, 76, 78, 52, 78, 52, 110, 28, 110, 28, 62, 12, 62));

    [Sprite("Kit/Icon/menu")]
    static void Menu(Brush b) => Sign(b, b => b.Box(20, 26, 88, 18, 8).Box(20, 56, 88, 18, 8).Box(20, 86, 88, 18, 8));

    /// <summary>
    /// Teeth and disc are joined under one outline, and the hub is painted afterwards.
    /// </summary>
    [Sprite("Kit/Icon/gear")]
    static void Gear(Brush b)
    {
        b.Outlined(
            Edge,
            b =>
            {
                // Stays in force for the teeth and the disc below.
                b.Gradient(0xf2f6fd, 0xa4b1c9, 10, 118);
                // Eight teeth at steps of 45 degrees. Each reaches from 34 to 55 from the centre,
                // so its root lies under the disc of radius 42 and no gap can open.
                for (int i = 0; i < 8; i++)
                    b.Transformed(64, 64, 1, i * 45, b => b.Polygon(4, -14, -34, -10, -55, 10, -55, 14, -34));
                b.Dot(64, 64, 42);
            },
            drop: 3
        );
        // The hole is dark paint and not an opening, so the button behind doesn't show through it.
        b.Ink(0x191d29).Dot(64, 64, 21).Ink(0x4a566f).Dot(64, 66, 15);
    }

    /// <summary>
    /// A bare shape without a colour, to be called from within Sign. Sound and SoundOff share it,
    /// so the speaker stays in place when the setting is switched.
    /// </summary>
    static void Speaker(Brush b) => b.Polygon(5, 12, 46, 34, 46, 62, 20, 62, 108, 34, 82, 12, 82);

    /// <summary>
    /// The red stroke of a switched-off symbol. It has its own outline to stand out from the white
    /// shape, and it has to be the last call of a painter or the symbol would cover it.
    /// </summary>
    static void Slash(Brush b) => b.Outlined(Edge, b => b.Gradient(0xff8f80, 0xe0322c, 20, 110).Line(15, 24, 24, 104, 104));

    [Sprite("Kit/Icon/sound")]
    static void Sound(Brush b) =>
        Sign(
            b,
            b =>
            {
                Speaker(b);
                // Both waves start at -42 and sweep 84, so they are symmetrical about the level
                // line from the speaker.
                b.Arc(64, 64, 24, -42, 84, 12).Arc(64, 64, 46, -42, 84, 12);
            }
        );

    [Sprite("Kit/Icon/soundOff")]
    static void SoundOff(Brush b)
    {
        Sign(
            b,
            b =>
            {
                Speaker(b);
                // Only the inner wave is kept, as the stroke needs the room.
                b.Arc(64, 64, 24, -42, 84, 12);
            }
        );
        Slash(b);
    }

    /// <summary>
    /// Two heads, two stems and the beam that joins them, again without a colour. Sign calls it as
    /// it stands for both states of the music button.
    /// </summary>
    static void Note(Brush b) =>
        b.Oval(34, 96, 19, 15).Oval(92, 84, 19, 15).Box(43, 24, 11, 72, 3).Box(101, 14, 11, 70, 3).Polygon(3, 43, 24, 112, 10, 112, 34, 43, 48);

    [Sprite("Kit/Icon/music")]
    static void Music(Brush b) => Sign(b, Note);

    [Sprite("Kit/Icon/musicOff")]
    static void MusicOff(Brush b)
    {
        Sign(b, Note);
        Slash(b);
    }

    /// <summary>
    /// The body of the phone, tilted by -14 about the centre. The screens are painted separately
    /// and repeat this turn.
    /// </summary>
    static void Phone(Brush b) => b.Transformed(64, 64, 1, -14, b => b.Box(-22, -44, 44, 88, 10));

    [Sprite("Kit/Icon/vibration")]
    static void Vibration(Brush b)
    {
        Sign(
            b,
            b =>
            {
                // The waves stand beside the tilted phone but aren't turned with it. They are
                // given in canvas coordinates.
                Phone(b);
                b.Line(10, 20, 46, 12, 66, 20, 86).Line(10, 108, 42, 116, 62, 108, 82);
            }
        );
        // Painted after Sign so that the screen gets no outline. The turn has to be that of Phone,
        // or the screen would sit askew. It leaves 7 of the body at the sides, 10 above and 18
        // below.
        b.Transformed(64, 64, 1, -14, b => b.Ink(0x3f4b66).Box(-15, -34, 30, 60, 4));
    }

    [Sprite("Kit/Icon/vibrationOff")]
    static void VibrationOff(Brush b)
    {
        // The waves are left out here, and Phone can be passed directly.
        Sign(b, Phone);
        b.Transformed(64, 64, 1, -14, b => b.Ink(0x3f4b66).Box(-15, -34, 30, 60, 4));
        Slash(b);
    }

    /// <summary>
    /// Four fingers as rounded bars and one polygon for palm and thumb. All of them overlap inside
    /// one Outlined call, so they merge into a single hand.
    /// </summary>
    [Sprite("Kit/Icon/hand")]
    static void Hand(Brush b) =>
        b.Outlined(
            Edge,
            b =>
                b.Gradient(0xffffff, 0xe8d6c4, 10, 120)
                    .Box(44, 8, 21, 70, 10)
                    .Box(62, 40, 20, 50, 10)
                    .Box(79, 46, 19, 46, 9)
                    .Box(95, 54, 17, 40, 8)
                    .Polygon(16, 44, 62, 112, 66, 108, 120, 58, 120, 20, 74, 32, 64),
            drop: 3
        );

    // ---- things ----

    [Sprite("Kit/Icon/lock")]
    static void Lock(Brush b) =>
        b.Outlined(
                Edge,
                b =>
                    b.Gradient(0xe4eaf5, 0x99a6bf, 10, 60)
                        .PathLine("M40 62 V40 C40 8 88 8 88 40 V62", 14)
                        .Gradient(0xffd766, 0xe08a1a, 54, 116)
                        .Box(24, 54, 80, 62, 14),
                drop: 3
            )
            .Ink(0x7a4408)
            .Dot(64, 79, 10)
            .Box(59, 80, 10, 23, 4)
            .Ink(White(.5f))
            .Box(32, 60, 50, 6, 3);

    /// <summary>
    /// The pole is painted first and the cloth begins on its right edge at x = 35. The pale stroke
    /// follows the wave of the upper edge and has to change with it.
    /// </summary>
    [Sprite("Kit/Icon/flag")]
    static void Flag(Brush b) =>
        b.Outlined(
                Edge,
                b => b.Ink(0xd9e0ec).Box(24, 10, 11, 110, 5).Gradient(0xff8a6a, 0xd93a2a, 16, 80).Path("M35 18 C60 4 76 34 112 18 V74 C78 90 62 60 35 76 Z"),
                drop: 3
            )
            .Ink(White(.4f))
            .PathLine("M42 27 C60 17 74 38 102 30", 6);

    [Sprite("Kit/Icon/helicopter")]
    static void Helicopter(Brush b) =>
        b.Outlined(
                Edge,
                b =>
                {
                    // The struts begin at 88, above the cabin's lower edge at 92, and the mast
                    // ends at 46, below its upper edge at 42. The cabin covers these ends, so it
                    // has to come second.
                    b.Ink(0xd9e0ec).Box(10, 22, 92, 9, 4).Box(50, 26, 10, 20).Box(16, 100, 66, 8, 4).Box(34, 88, 7, 14).Box(60, 88, 7, 14); // rotor and skids
                    b.Gradient(0xffa04a, 0xe0601c, 42, 92).Oval(48, 67, 36, 25).Polygon(4, 70, 54, 108, 56, 112, 40, 118, 40, 118, 68, 70, 78); // cabin and tail
                },
                drop: 3
            )
            .Ink(0xbfefff)
            .Path("M19 66 C20 55 30 49 44 48 V66 Z");

    /// <summary>
    /// A triangle like that of Play on a screen. Its thin outline is violet to match the panel, and
    /// it is drawn over the gloss of the upper half.
    /// </summary>
    [Sprite("Kit/Icon/ad")]
    static void Advertisement(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0x8f6bff, 0x4f2fc8, 20, 108).Box(8, 22, 112, 84, 18), drop: 3)
            .Ink(White(.22f))
            .Box(14, 28, 100, 30, 12)
            .Outlined(3, b => b.Ink(0xffffff).Polygon(8, 48, 40, 90, 64, 48, 90), 0x32207a);

    /// <summary>
    /// Passes three browns for the lit, shaded and line colours. The shape itself is in Boxes.
    /// </summary>
    [Sprite("Kit/Icon/box")]
    static void Box(Brush b) => Boxes(b, 0xe8a95e, 0xa8622c, 0x7a421b);

    [Sprite("Kit/Icon/gift")]
    static void Gift(Brush b)
    {
        // The bows come first because the lid has to hide their lower parts, and the lid follows
        // the box for the same reason.
        b.Outlined(
            Edge,
            b =>
                b.Ink(0xffd24a)
                    .Transformed(46, 26, 1, 24, b => b.Oval(0, 0, 21, 12))
                    .Transformed(82, 26, 1, -24, b => b.Oval(0, 0, 21, 12))
                    .Gradient(0xff7e76, 0xcc2f3a, 38, 118)
                    .Box(18, 56, 92, 60, 8)
                    .Gradient(0xff9b90, 0xe0444a, 36, 62)
                    .Box(10, 36, 108, 27, 8),
            drop: 3
        );
        // The band runs over lid and box in one piece. The translucent strip at y = 62 is the
        // shadow of the lid, whose lower edge is at 63. The small ovals repeat the place and turn
        // of the bows to make their loops look hollow.
        b.Gradient(0xffe684, 0xf2a52a, 36, 116)
            .Box(53, 36, 22, 80)
            .Ink(0xb3741a, .5f)
            .Box(53, 62, 22, 4)
            .Ink(0xd98a12)
            .Transformed(46, 26, 1, 24, b => b.Oval(0, 0, 10, 5))
            .Transformed(82, 26, 1, -24, b => b.Oval(0, 0, 10, 5))
            .Ink(White(.4f))
            .Box(16, 41, 34, 5, 2.5f);
    }

    static void Boxes(Brush b, uint top, uint low, uint dark)
    {
        // Three faces meet at (64, 60): the top in the light colour, the left one shaded and the
        // right one dark. Their edges overlap by one unit, 34 against 35, so that no seam shows
        // between them.
        b.Outlined(
            Edge,
            b =>
                b.Ink(top)
                    .Polygon(3, 64, 10, 116, 34, 64, 60, 12, 34)
                    .Gradient(top, low, 34, 118)
                    .Polygon(3, 12, 35, 64, 60, 64, 118, 12, 92)
                    .Ink(low)
                    .Polygon(3, 116, 35, 64, 60, 64, 118, 116, 92),
            drop: 3
        );
        // The lid is painted again a little smaller and lighter, which leaves a rim. The last two
        // polygons are the tape, the second being the part that hangs down over the right face.
        b.Ink(Brush.Shade(top, .3f))
            .Polygon(0, 64, 13, 110, 34, 64, 56, 18, 34)
            .Ink(dark)
            .Line(4, 64, 60, 64, 116)
            .Ink(0xfff0c8)
            .Polygon(0, 36, 22, 48, 17, 96, 40, 84, 46)
            .Ink(0xe2cf9c)
            .Polygon(0, 84, 46, 96, 40, 96, 58, 84, 64);
    }

    /// <summary>
    /// The hands are one bent stroke from 12 o'clock through the centre, and the dot hides the
    /// bend.
    /// </summary>
    [Sprite("Kit/Icon/clock")]
    [Sprite("UI/Icon/Skill/exbufftime")]
    [Sprite("UI/Icon/Skill/positive/exbufftime")]
    static void Clock(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0xff9c5e, 0xd9542a, 10, 118).Dot(64, 64, 53), drop: 3)
            .Gradient(0xe4eaf4, 0xffffff, 24, 104)
            .Dot(64, 64, 40)
            .Ink(0x2a3246)
            .Line(9, 64, 36, 64, 66, 84, 76)
            .Dot(64, 66, 7);

    [Sprite("Kit/Icon/calendar")]
    static void Calendar(Brush b)
    {
        // The rings belong to the outlined shape, so that they get a dark edge where they stand
        // out above the page.
        b.Outlined(
            Edge,
            b => b.Gradient(0xffffff, 0xd5deec, 24, 114).Box(14, 22, 100, 92, 14).Ink(0xc8d0de).Box(36, 10, 12, 26, 6).Box(80, 10, 12, 26, 6),
            drop: 3
        );
        // Clipping the red strip to the page gives it the page's rounded upper corners. It also
        // covers the rings, which is why they are painted again. The last colour of the chain is
        // meant for the days in the loop.
        b.Clipped(14, 22, 100, 92, 14, b => b.Gradient(0xff7a6a, 0xd73a3a, 22, 50).Box(14, 22, 100, 28))
            .Ink(0xe9eef7)
            .Box(36, 10, 12, 26, 6)
            .Box(80, 10, 12, 26, 6)
            .Ink(0x8b98b1);
        // Two rows of three days: i % 3 gives the columns at 28, 55 and 82, and the whole-number
        // division i / 3 gives the rows at 60 and 84.
        for (int i = 0; i < 6; i++)
            b.Box(28 + i % 3 * 27, 60 + i / 3 * 24, 18, 16, 4);
        // Paints over the day with i = 4, at 28 + 27 = 55 and 60 + 24 = 84. If the grid moves,
        // these numbers have to follow.
        b.Ink(0x49b64a).Box(55, 84, 18, 16, 4);
    }

    /// <summary>
    /// The four bars mirror each other about the centre: 6 to 40 on one side and 88 to 122 on the
    /// other. Ring, bars and dot take the same gradient, so the lower bar is the darkest.
    /// </summary>
    [Sprite("UI/Icon/WeaponSkill/weapon_awp_1")]
    [Sprite("Kit/Icon/crosshair")]
    static void Crosshair(Brush b) =>
        b.Outlined(
            Edge,
            b =>
                b.Gradient(0xff9a86, 0xe0322c, 10, 118)
                    .Ring(64, 64, 36, 12)
                    .Box(58, 6, 12, 34, 5)
                    .Box(58, 88, 12, 34, 5)
                    .Box(6, 58, 34, 12, 5)
                    .Box(88, 58, 34, 12, 5)
                    .Dot(64, 64, 9),
            drop: 3
        );

    /// <summary>
    /// Skull and jaw overlap and share one outline. Eyes, nose and the gaps between the teeth are
    /// dark shapes on top of them. Boss draws this painter at a smaller size, so changes here have
    /// to suit both icons.
    /// </summary>
    [Sprite("UI/Icon/WeaponSkill/weapon_awp_2")]
    [Sprite("Kit/Icon/skull")]
    [Sprite("UI/Icon/Camp/zombie")]
    [Sprite("UI/Icon/Camp/Buff/seckill")]
    static void Skull(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0xffffff, 0xc9d1df, 10, 118).Dot(64, 54, 45).Box(38, 78, 52, 36, 10), drop: 3)
            .Ink(0x2a2f3f)
            .Oval(46, 58, 13, 15)
            .Oval(82, 58, 13, 15)
            .Polygon(3, 64, 72, 72, 86, 56, 86)
            .Box(52, 98, 5, 16, 2)
            .Box(62, 98, 5, 16, 2)
            .Box(72, 98, 5, 16, 2);

    /// <summary>
    /// The pale shape covers only the half left of x = 64 and leaves a rim, which makes the shield
    /// look folded along the middle.
    /// </summary>
    [Sprite("Kit/Icon/shield")]
    [Sprite("UI/Icon/Gaming/shield")]
    static void Shield(Brush b) =>
        b.Outlined(
                Edge,
                b => b.Gradient(0x8fd0ff, 0x2a6fd0, 8, 120).Path("M64 10 C80 22 98 26 112 26 C114 72 100 102 64 120 C28 102 14 72 16 26 C30 26 48 22 64 10 Z"),
                drop: 3
            )
            .Ink(White(.35f))
            .Path("M64 20 V108 C36 92 26 68 26 35 C40 34 54 28 64 20 Z");

    /// <summary>
    /// The handles are arcs of 240 degrees whose open sides face the cup. They are painted first so
    /// that the cup hides their ends.
    /// </summary>
    [Sprite("Kit/Icon/trophy")]
    static void Trophy(Brush b) =>
        b.Outlined(
                Edge,
                b =>
                    b.Gradient(0xffe27a, 0xe8921a, 10, 118)
                        .Arc(34, 38, 18, 60, 240, 10)
                        .Arc(94, 38, 18, -120, 240, 10)
                        .Path("M32 12 H96 C98 56 84 76 70 82 V98 H88 C92 98 94 102 94 116 H34 C34 102 36 98 40 98 H58 V82 C44 76 30 56 32 12 Z"),
                drop: 3
            )
            .Ink(White(.6f))
            .Path("M42 20 H54 C52 44 56 60 62 70 C46 64 40 44 42 20 Z");

    /// <summary>
    /// The figure at the back comes first and in cool colours, and the larger one in front overlaps
    /// it. Both are in one Outlined call.
    /// </summary>
    [Sprite("Kit/Icon/people")]
    [Sprite("UI/Icon/Camp/people")]
    [Sprite("UI/Icon/Camp/Buff/atkNpc")]
    static void People(Brush b) =>
        b.Outlined(
            Edge,
            b =>
                b.Gradient(0xa8c8f0, 0x5a82bd, 20, 110)
                    .Dot(90, 44, 18)
                    .Box(64, 66, 54, 46, 22)
                    .Gradient(0xffd9b0, 0xf0a26a, 14, 60)
                    .Dot(48, 38, 24)
                    .Gradient(0x7ad07a, 0x3a9147, 64, 118)
                    .Box(10, 66, 76, 52, 26),
            drop: 3
        );

    /// <summary>
    /// The head is painted after the handle and covers its upper end. The bright strip is inside
    /// the same turn of 40, so it stays parallel to the head.
    /// </summary>
    [Sprite("Kit/Icon/hammer")]
    static void Hammer(Brush b) =>
        b.Transformed(
            64,
            64,
            1,
            40,
            b =>
                b.Outlined(
                        Edge,
                        b => b.Gradient(0xe0a060, 0x9a5a28, -20, 60).Box(-8, -22, 16, 78, 6).Gradient(0xe9eef8, 0x8d9ab3, -54, -14).Box(-38, -54, 76, 36, 8)
                    )
                    .Ink(White(.6f))
                    .Box(-32, -49, 62, 7, 3)
        );

    /// <summary>
    /// The flap is only a grey fold line. The seal comes last because it lies just below the point
    /// of that line.
    /// </summary>
    [Sprite("Kit/Icon/mail")]
    static void Mail(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0xffffff, 0xd2dbea, 24, 106).Box(10, 26, 108, 78, 12), drop: 3)
            .Ink(0x8b98b1)
            .Line(7, 18, 36, 64, 72, 110, 36)
            .Ink(0xe84a3f)
            .Dot(64, 76, 13);

    /// <summary>
    /// Handle and frame are one bent stroke, and the basket covers part of it. Like the other
    /// symbols of Sign it sets no colour.
    /// </summary>
    [Sprite("Kit/Icon/cart")]
    static void Cart(Brush b) =>
        Sign(b, b => b.Line(11, 10, 22, 26, 22, 40, 82, 100, 82).Polygon(6, 30, 32, 116, 32, 104, 70, 38, 70).Dot(50, 102, 11).Dot(92, 102, 11));

    /// <summary>
    /// The clip is a square of 104 with corners of radius 52, which makes it the same circle as the
    /// disc. The land may therefore run past the edge, as it does at x = 118, and is cut off there.
    /// The clip has to change with the disc.
    /// </summary>
    [Sprite("Kit/Icon/globe")]
    static void Globe(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0x86d4ff, 0x2b78cf, 10, 118).Dot(64, 64, 52), drop: 3)
            .Clipped(
                12,
                12,
                104,
                104,
                52,
                b =>
                    b.Ink(0x7fd96a)
                        .Path(
                            "M20 36 C40 16 60 20 62 34 C64 48 46 48 44 62 C42 76 24 66 14 62 Z M70 60 C88 48 108 56 118 66 L100 110 C84 112 84 92 76 84 C68 76 62 68 70 60 Z M80 12 C94 16 108 28 112 40 C98 44 84 36 78 26 Z"
                        )
            )
            .Ink(White(.35f))
            .Oval(46, 34, 20, 11);

    /// <summary>
    /// The mark is a bar that ends at 82 and a dot that begins at 89. Both stand low in the
    /// triangle, where it is wide enough for them.
    /// </summary>
    [Sprite("Kit/Icon/warning")]
    static void Warning(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0xffe27a, 0xf08c1a, 10, 116).Polygon(12, 64, 8, 122, 114, 6, 114), drop: 3)
            .Ink(0x3a2408)
            .Box(57, 42, 14, 40, 6)
            .Dot(64, 97, 8);
}
