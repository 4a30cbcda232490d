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
        var word = Kit.Node(picture, "word", 980, 260).At(0, 120);
        for (int i = 0; i < Word.Length; i++)
        {
            var place = Kit.Node(word, $"{Word[i]}", Letter, 240).At((i - 2.5f) * Letter * 1.02f, 0);
            if (Word[i] == 'O')
                Kit.Icon(place, "sight", "Menu/Sight", 196).At(0, 2);
            else
                Kit.Text(place, "letter", 220, 250, 226, Kit.Cream, text: $"{Word[i]}", outline: 12);
        }
        Kit.Image(word, "flash", "Kit/Glow", 700, 700).At(-1.5f * Letter * 1.02f, 0).Hidden();
        word.Add<LogoShow>();

        var slider = Kit.Node(window, "Slider", 640, 120).Bottom(300).Hidden();
        Kit.Bar(slider, "progress", Look.Orange, 640, 40).Bottom(0);
        Kit.Text(slider, "tips", 640, 50, 34, Kit.Pale, tip: LoadingTip).Top(0);
        return window;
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
