namespace Vornic.Content;

/// <summary>The first thing that a player sees, and what lies over a change of scene.</summary>
static class Logo
{
    const int LoadingTip = 6018;

    const string Word = "VORNIC";
    const float Letter = 150;

    [Template("Prefabs/UI/LogoUi")]
    static Node Window()
    {
        var window = Kit.Window<LogoUi_Logic>();
        var picture = Kit.Image(window, "Picture", "Menu/Night", 1080, 2160, touch: true).Fill();
        Street(picture);
        var word = Kit.Node(picture, "m_Logo", 980, 260).At(0, 120);
        word.Add<Group>();
        Letters(word);
        Kit.Image(word, "flash", "Kit/Glow", 700, 700).At(-1.5f * Letter * 1.02f, 0).Hidden();
        word.Add<LogoShow>();

        var slider = Kit.Node(window, "Slider", 640, 120).Bottom(300).Hidden();
        Kit.Bar(slider, "progress", Look.Orange, 640, 40).Bottom(0);
        Kit.Text(slider, "tips", 640, 50, 34, Kit.Pale, tip: LoadingTip).Top(0);
        window.Add<Animator>().Clips = "logo";
        return window;
    }

    static void Letters(Node word)
    {
        for (int i = 0; i < Word.Length; i++)
        {
            var place = Kit.Node(word, $"{Word[i]}", Letter, 240).At((i - 2.5f) * Letter * 1.02f, 0);
            if (Word[i] == 'O')
                Kit.Icon(place, "sight", "Menu/Sight", 196).At(0, 2);
            else
                Kit.Text(place, "letter", 220, 250, 226, Kit.Cream, text: $"{Word[i]}", outline: 12);
        }
    }

    /// <summary>After the name: the hero stands, and the dead close in behind him.</summary>
    static void Street(Node picture)
    {
        var street = Kit.Node(picture, "m_Bg").Fill().Hidden();
        street.Add<Group>();
        Kit.Image(street, "sky", "Menu/Logo/Street", 1080, 2160);
        var name = Kit.Node(street, "name", 980, 260).At(0, 690);
        Letters(name);
        name.LocalScale = new(.8f);
        Kit.Image(street, "far", "Menu/Logo/Far", 1200, 480).At(0, -90);
        Kit.Image(street, "near", "Menu/Logo/Near", 1300, 760).At(0, -230);
        Kit.Image(street, "hero", "Menu/Logo/Hero", 960, 960).At(0, -390);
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

    [Sprite("Menu/Logo/Far", 1200, 480)]
    static void FarDead(Brush b)
    {
        string[] kinds = ["walker", "runner", "worker"];
        for (int i = 0; i < 10; i++)
            Dead(b, kinds[i % 3], 90 + i * 113, 450 - i % 2 * 26, 280 - i % 2 * 30, i < 5 ? 20 : -20, 0x8a6070);
    }

    [Sprite("Menu/Logo/Near", 1300, 760)]
    static void NearDead(Brush b)
    {
        const uint shade = 0xc8a8b0;
        Dead(b, "runner", 440, 590, 400, 20, shade);
        Dead(b, "walker", 850, 590, 400, -20, shade);
        Dead(b, "brute", 260, 710, 560, 20, shade);
        Dead(b, "worker", 1050, 710, 500, -20, shade);
    }

    static void Dead(Brush b, string kind, float x, float foot, float size, float yaw, uint tint)
    {
        b.Ink(0x120f1e, .4f).Oval(x, foot - size * .06f, size * .24f, size * .05f); // shadow
        b.Model(kind, x, foot - size / 2, size, yaw, 4, clips: "dead", clip: "run", part: yaw > 0 ? .2f : .7f, tint: tint);
    }

    [Sprite("Menu/Logo/Hero", 960, 960)]
    static void Defender(Brush b)
    {
        b.Ink(0x120f1e, .5f).Oval(480, 880, 250, 48); // shadow
        b.Model("hero", 480, 470, 920, yaw: 16, pitch: 2, clips: "hero", clip: "idle_ui");
        b.Around(505, 500, 1, -20, b => b.Model("ak47", 0, 0, 560, yaw: 90, pitch: 6));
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
