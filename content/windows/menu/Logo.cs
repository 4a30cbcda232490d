namespace Vornic.Content;

/// <summary>The first thing that a player sees, and what lies over a change of scene.</summary>
static class Logo
{
    const int StartingTip = 10008;

    const string Word = "VORNIC";
    const float Letter = 150;
    static readonly float[] Middles = [-362, -196, -22, 140, 262, 378];

    [Template("Prefabs/UI/LogoUi")]
    static Node Window()
    {
        var window = Kit.Window<LogoUi_Logic>();
        var picture = Kit.Image(window, "Picture", "Menu/Night", 1080, 2160, touch: true).Fill();
        Street(picture);
        Kit.Image(picture, "m_Bg1", "Kit/Glow", 2600, 2600).At(0, 200).Hidden().Get<Image>()!.Color = 0xffd8a0; // the sun swallows the street
        var word = Kit.Node(picture, "m_Logo", 980, 260).At(0, 120).Hidden();
        word.Add<Group>();
        Letters(word);
        Kit.Image(word, "flash", "Kit/Glow", 700, 700).At(Middles[1], 0).Hidden();
        word.Add<LogoShow>();

        var slider = Kit.Node(window, "Slider", 640, 120).Bottom(300).Hidden();
        var bar = Kit.Bar(slider, "progress", Look.Orange, 640, 40).Bottom(0);
        slider.Add<Slider>().Filled = bar.Find("progress")!.Get<Image>();
        Kit.Text(slider, "txt_tips", 640, 50, 34, Kit.Pale, tip: StartingTip).Top(0);
        window.Add<Animator>().Clips = "logo";
        return window;
    }

    internal static void Letters(Node word)
    {
        for (int i = 0; i < Word.Length; i++)
        {
            var place = Kit.Node(word, $"{Word[i]}", Letter, 240).At(Middles[i], 0);
            if (Word[i] == 'O')
                Kit.Icon(place, "sight", "Menu/Sight", 196).At(0, 2);
            else
                Kit.Text(place, "letter", 220, 250, 226, Kit.Cream, text: $"{Word[i]}", outline: 12);
        }
    }

    /// <summary>After the name: the dead come out of the sunset, and the hero waits for them. All is painted, since at the first start no model is made yet.</summary>
    static void Street(Node picture)
    {
        var street = Kit.Node(picture, "m_Bg").Fill().Hidden();
        street.Add<Group>();
        Kit.Image(street, "sky", "Menu/Logo/Street", 1080, 2160);
        var name = Kit.Node(street, "name", 980, 260).At(0, 690);
        Letters(name);
        name.LocalScale = new(.8f);
        Kit.Image(street, "far", "Menu/Logo/Far", 1200, 300).At(0, -130);
        Kit.Image(street, "near", "Menu/Logo/Near", 1200, 560).At(0, -230);
        Kit.Image(street, "hero", "Menu/Logo/Hero", 800, 800).At(0, -470);
        Drifting.Motes(street, "embers", 1080, 1700, 26, "Kit/Flat", new(9, 9), 0xffb060, new(60, 190));
    }

    [Clips("logo")]
    static ClipSet Moves()
    {
        const string street = "Picture/m_Bg";
        var clips = new ClipSet();
        clips.Add("LogoAnim", 2.2f).Track("Picture/m_Logo", (word, t) => word.Get<Group>()!.Alpha = MathF.Min(1, (1 - t) * 9));
        clips.Add("BgAnim1", 2.15f).Track(street, (all, t) => all.Get<Group>()!.Alpha = MathF.Min(1, t * 7));

        Nears("far", .05f);
        Nears("near", .14f);
        Nears("hero", .07f);
        clips.Add("BgAnim2", .4f).Track(street, (all, t) => all.LocalScale = new(1 + .15f * t));
        clips.Track("Picture/m_Bg1", (glare, t) => (glare.Active, glare.Get<Image>()!.Alpha) = (true, MathF.Min(.7f, t * 4)));
        return clips;

        void Nears(string layer, float by) => clips.Track($"{street}/{layer}", (node, t) => node.LocalScale = new(1 - by * (1 - Tween.Curve(Ease.OutSine, t))));
    }

    [Sprite("Menu/Logo/Street", 540, 1080)]
    static void Dusk(Brush b)
    {
        const float horizon = 640;
        b.Fade(0x1d2038, 0xa84a4a, 0, horizon).Box(0, 0, 540, horizon); // sky
        b.Glow(Brush.Rgb(0xffc070), Brush.Rgb(0xff7a48, 0), 270, 470, 380).Dot(270, 470, 380);
        b.Fade(0xfff0c0, 0xffb060, 290, 590).Dot(270, 440, 150); // sun
        var dice = new Random(5);
        foreach (var (color, rise) in new[] { (0x8a4450u, 60f), (0x4a2c48u, 20f) })
            for (float x = -20, wide; x < 540; x += wide - 2)
            {
                // The houses stand back from the street, lower toward its end.
                wide = 36 + dice.Next(40);
                float high = rise + dice.Next(50) + MathF.Abs(x + wide / 2 - 270) * .85f;
                b.Ink(color).Box(x, horizon - high, wide, high + 4, 2);
            }
        b.Fade(0x6a3c48, 0x171a2a, horizon, 1000).Box(0, horizon, 540, 440); // ground
        b.Fade(Brush.Rgb(0xffa860, .5f), Brush.Rgb(0xffa860, 0), horizon, 1080).Shape(0, 215, horizon, 325, horizon, 620, 1080, -80, 1080); // light on the road
    }

    [Sprite("Menu/Logo/Far", 1200, 300)]
    static void FarDead(Brush b)
    {
        for (int i = 0; i < 13; i++)
            Dead(b, 70 + i * 88, 240 + i * 7 % 3 * 14, 1.5f + i * 7 % 3 * .2f, i, 0x35203c);
    }

    [Sprite("Menu/Logo/Near", 1200, 560)]
    static void NearDead(Brush b)
    {
        const uint dark = 0x1e182e;
        Dead(b, 370, 390, 2.7f, 1, dark);
        Dead(b, 840, 385, 2.6f, 2, dark);
        Dead(b, 180, 490, 3.9f, 4, dark, girth: 46);
        Dead(b, 1020, 480, 3.5f, 3, dark);
    }

    /// <summary>An outline against the light, with glowing eyes; a hundred units high before it is scaled.</summary>
    static void Dead(Brush b, float x, float foot, float scale, int pose, uint color, float girth = 27)
    {
        float side = pose % 2 * 2 - 1,
            reach = pose % 3 * 9,
            shoulder = girth / 2;
        b.Ink(0x120f1e, .35f).Oval(x, foot + 5 * scale, 26 * scale, 7 * scale); // shadow
        b.Around(
            x,
            foot,
            scale,
            side * (2 + pose % 3 * 2),
            b =>
            {
                b.Edged(1.2f, Body, 0xe8784a);
                b.Ink(0xffe060).Oval(side * 5 - 6, -83 - side, 3.2f, 2.4f).Oval(side * 5 + 6, -83 + side, 3.2f, 2.4f); // eyes
            }
        );

        void Body(Brush b)
        {
            b.Ink(color);
            b.Line(12, -7 * side, -38, -11 * side, -20, -9 * side, -3); // the leg he stands on
            b.Line(12, 7 * side, -38, 13 * side, -25, 16 * side, -10); // the one he drags
            b.Line(girth, 0, -46, 2 * side, -58); // trunk
            b.Line(9, -shoulder * side, -63, -(shoulder + 13) * side, -58 - reach, -(shoulder + 19) * side, -66 - reach * 1.7f); // reaching arm
            b.Line(9, shoulder * side, -61, (shoulder + 10) * side, -48, (shoulder + 9) * side, -33); // hanging arm
            b.Oval(side * 5, -83, 15, 16); // head
        }
    }

    /// <summary>From behind, the light on his edges.</summary>
    [Sprite("Menu/Logo/Hero", 800, 800)]
    static void Defender(Brush b)
    {
        b.Ink(0x120f1e, .5f).Oval(400, 758, 210, 34); // shadow
        b.Edged(6, Body, 0xffc078);

        static void Body(Brush b)
        {
            b.Around(588, 330, 1, -62, Rifle);
            b.Fade(0x3a3e56, 0x20233a, 480, 740).Line(92, 352, 500, 334, 600, 318, 700).Line(92, 448, 500, 466, 600, 482, 700); // legs
            b.Ink(0x171826).Box(258, 700, 112, 58, 26).Box(430, 700, 112, 58, 26); // boots
            b.Fade(0x35704e, 0x1f4038, 270, 500).Line(66, 305, 312, 250, 390, 246, 440).Line(66, 495, 312, 548, 410, 584, 372); // sleeves
            b.Box(294, 268, 212, 250, 64); // back
            b.Ink(0xb07a66).Dot(248, 478, 33).Dot(594, 352, 32); // hands
            b.Ink(0x171826).Box(298, 478, 204, 34, 10); // belt
            b.Fade(0x6a5236, 0x3e3230, 310, 470).Box(322, 306, 156, 160, 34); // pack
            b.Ink(0x7e6440).Box(322, 306, 156, 66, 30).Ink(0xd8a850).Box(388, 354, 24, 34, 6); // its flap and buckle
            b.Ink(0xb07a66).Oval(306, 196, 18, 26).Oval(494, 196, 18, 26).Oval(400, 190, 94, 92); // ears and head
            b.Ink(0x3a2828).Path("M308 150 H492 Q496 226 454 246 Q400 262 346 246 Q304 226 308 150 Z"); // hair
            b.Around(396, 122, 1, -7, b => b.Fade(0x4a9ae0, 0x27548e, -56, 50).Oval(0, 0, 118, 58).Ink(0x1e3f70).Box(-94, 30, 192, 26, 13)); // beret
        }

        static void Rifle(Brush b)
        {
            b.Ink(0x7a5030).Shape(6, -150, -14, -70, -16, -70, 16, -150, 40).Box(80, -17, 76, 32, 8); // stock and grip
            b.Ink(0x2a2e40).Box(-76, -24, 166, 46, 8).Box(150, -8, 100, 15, 4).Box(214, -26, 12, 22, 3); // body, barrel, sight
            b.Ink(0xb88a30).Shape(4, 34, 20, 68, 20, 84, 86, 52, 94); // magazine
        }
    }

    /// <summary>Nothing lies behind it.</summary>
    [Template("Scenes/Logo")]
    static Node Scene() => new();

    [Template("Prefabs/UI/Curtain")]
    static Node Curtain()
    {
        var curtain = new Node();
        curtain.Add<Canvas>(c => c.Order = 290);
        curtain.Add<Group>();
        curtain.Add<Curtain>();
        Kit.Image(curtain, "picture", "Menu/Night", 1080, 2160, touch: true).Fill();
        return curtain;
    }

    /// <summary>A warm glow behind dark roofs.</summary>
    [Sprite("Menu/Night", 540, 1080)]
    static void Night(Brush b)
    {
        b.Fade(0x161b2c, 0x3a2f4c, 0, 700).Box(0, 0, 540, 1080).Glow(Brush.Rgb(0xff9a58, .75f), Brush.Rgb(0xff7a48, 0), 270, 800, 460).Dot(270, 800, 460);
        var dice = new Random(3);
        for (int row = 0; row < 2; row++)
        {
            b.Ink(row == 0 ? 0x33294au : 0x1a1c2eu);
            for (float x = -20; x < 540; )
            {
                float wide = 40 + dice.Next(50),
                    high = 70 + dice.Next(150) - row * 40;
                b.Box(x, 830 + row * 50 - high, wide, 400, 2);
                x += wide - 2;
            }
        }
    }

    [Sprite("Menu/Sight", 200, 200)]
    static void Sight(Brush b) =>
        b.Edged(
                9,
                b =>
                {
                    b.Fade(0xff8a5a, 0xe0402c, 10, 190).Ring(100, 100, 62, 19);
                    for (int i = 0; i < 4; i++)
                        b.Around(100, 100, 1, i * 90, b => b.Box(-7.5f, -96, 15, 46, 5));
                }
            )
            .Ink(0xffe0b0)
            .Dot(100, 100, 10);
}
