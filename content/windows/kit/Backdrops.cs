namespace Vornic.Content;

/// <summary>Fields under things, and the views behind windows, by the names of the tables.</summary>
static class Backdrops
{
    // ---- fields that show a rarity or a step ----

    [
        Sprite("UI/Icon/Weapon/propl*", 300, 360, Ends = 44),
        Sprite("UI/Icon/Weapon/Sub/itemBg_*", 300, 360, Ends = 44),
        Sprite("UI/Main/bg*", 300, 360, Ends = 44),
        Sprite("UI/Icon/Skill/skill_bg*", 300, 360, Ends = 44)
    ]
    [Sprite("UI/Icon/Skill/positive/skill_bg*", 200, 200, Ends = 44)]
    static void Field(Brush b) => KitPaint.Cell(b);

    [Sprite("UI/Icon/Skill/skill_1bg*", 160, 44, Ends = 24), Sprite("UI/Icon/Weapon/Sub/bottom_*", 160, 44, Ends = 24)]
    static void Strip(Brush b)
    {
        var (top, low) = KitPaint.Rarity(b.Rest);
        KitPaint.Body(b, top, low, 14, 4, 3);
    }

    [Sprite("UI/Icon/Camp/bg", 120, 120, Ends = 40)]
    static void NotReached(Brush b) => KitPaint.Body(b, 0x46516b, 0x2a3246, 28, 5, 6, gloss: .1f);

    [Sprite("UI/Icon/Camp/bg5", 120, 120, Ends = 40)]
    static void Reached(Brush b) => KitPaint.Body(b, 0xffb64d, 0xd2601c, 28, 5, 6);

    /// <summary>A lit stand under a gun.</summary>
    [Sprite("UI/bg/quality_*", 300, 300)]
    static void Stand(Brush b)
    {
        var (top, low) = KitPaint.Rarity(b.Rest);
        b.Glow(Brush.Rgb(top, .85f), Brush.Rgb(top, 0), 150, 150, 150).Dot(150, 150, 150);
        b.Ink(0x191d29)
            .Oval(150, 226, 126, 40)
            .Fade(Brush.Shade(low, -.1f), Brush.Shade(low, -.45f), 200, 262)
            .Oval(150, 226, 120, 34)
            .Fade(top, low, 186, 246)
            .Oval(150, 216, 120, 32)
            .Ink(0xffffff, .35f)
            .Oval(150, 210, 84, 18);
    }

    /// <summary>A frame around a gun's skill: lit, and not yet.</summary>
    [Sprite("UI/Icon/WeaponSkill/BG1", 128, 128, Ends = 40)]
    static void LitSkill(Brush b) => KitPaint.Body(b, 0xffc95a, 0xe0701c, 30, 5, 5);

    [Sprite("UI/Icon/WeaponSkill/BG2", 128, 128, Ends = 40)]
    static void DarkSkill(Brush b) => KitPaint.Body(b, 0x56617c, 0x2f384e, 30, 5, 5, gloss: .1f);

    /// <summary>A step's mark; "bg3" is that of a step not reached.</summary>
    [Sprite("UI/Icon/Quality/*", 48, 48)]
    static void Step(Brush b)
    {
        var (top, low) = b.Rest.StartsWith("bg") ? (0x46516bu, 0x262e42u) : KitPaint.Rarity(((b.Rest[0] - '1' + 6) % 6).ToString());
        b.Edged(3, b => b.Fade(top, low, 6, 42).Shape(3, 24, 5, 43, 24, 24, 43, 5, 24))
            .Ink(0xffffff, b.Rest.StartsWith("bg") ? .08f : .45f)
            .Shape(2, 24, 9, 36, 21, 24, 24, 12, 21);
    }

    /// <summary>A half of a stage on the map: 0 holds a reward.</summary>
    [Sprite("UI/LevelDetail/dt*", 458, 204)]
    static void Stage(Brush b)
    {
        if (b.Rest.EndsWith('0'))
        {
            KitPaint.Body(b, 0xffcf6a, 0xd8862a, 34, 5, 8, gloss: .14f);
            return;
        }
        float w = b.Width,
            h = b.Height;
        KitPaint.Body(b, 0x46516b, 0x252c3d, 34, 5, 8, gloss: 0);
        b.Inside(6, 6, w - 12, h - 20, 28, b => Skyline(b, Hour(b.Rest[..1]), w, h, h * .7f, 9, seed: b.Rest[^1]));
    }

    // ---- views ----

    static readonly (uint Sky, uint Glow, uint Far, uint Near)[] hours =
    [
        (0x4a5f9a, 0xffb07a, 0x7a6488, 0x3a3654),
        (0x2b3f78, 0x7fb4e8, 0x4a6498, 0x26304e),
        (0x7fb6e0, 0xfff0c8, 0x8fa4b8, 0x52647c),
        (0x6a3a5a, 0xff8a5a, 0x84485a, 0x40263c),
        (0x1d2c4c, 0x64d0c0, 0x2f5a70, 0x182a40),
        (0x8a7a5a, 0xffe2a0, 0xa08a68, 0x5e4e3c),
    ];

    internal static (uint Sky, uint Glow, uint Far, uint Near) Hour(string number) =>
        hours[(int.TryParse(number, out int n) ? Math.Max(0, n - 1) : 0) % hours.Length];

    /// <summary>The town behind the main menu, each at an hour of its own.</summary>
    [Sprite("UI/bg/bg*", 540, 1080)]
    static void Town(Brush b) => Skyline(b, Hour(b.Rest), 540, 1080, 318, 11);

    [Sprite("UI/bg/icon*")]
    static void TownIcon(Brush b) =>
        b.Edged(5, b => b.Ink(0xfff3d6).Dot(64, 64, 56), drop: 3)
            .Inside(15, 15, 98, 98, 49, b => b.Around(15, 15, 1, 0, b => Skyline(b, Hour(b.Rest), 98, 98, 74, 3)));

    static void Skyline(Brush b, (uint Sky, uint Glow, uint Far, uint Near) hour, float w, float h, float horizon, int houses, int seed = 5)
    {
        b.Fade(hour.Sky, hour.Glow, 0, horizon).Box(0, 0, w, h);
        b.Glow(Brush.Rgb(0xffffff, .55f), Brush.Rgb(hour.Glow, 0), w * .68f, horizon * .72f, w * .5f).Dot(w * .68f, horizon * .72f, w * .5f);
        var dice = new Random(seed);
        for (int row = 0; row < 2; row++)
        {
            float wide = w / (houses - row),
                most = horizon * (row == 0 ? .42f : .3f);
            for (int i = -1; i <= houses; i++)
            {
                float x = i * wide + row * wide * .4f,
                    high = most * (.45f + dice.NextSingle() * .55f),
                    top = horizon - high,
                    width = wide * (.78f + dice.NextSingle() * .2f);
                b.Fade(
                        row == 0 ? hour.Far : hour.Near,
                        row == 0 ? (uint)Brush.Shade(hour.Far, -.15f) & 0xffffff : (uint)Brush.Shade(hour.Near, -.2f) & 0xffffff,
                        top,
                        horizon
                    )
                    .Box(x, top, width, high + 2, 1);
                if (i % 3 == 1)
                    b.Box(x + width * .3f, top - high * .08f, width * .22f, high * .1f);
                b.Ink(0xffe9a8, row == 0 ? .28f : .55f);
                float pane = width / 7;
                for (float y = top + pane * 1.2f; y < horizon - pane * 2; y += pane * 2.1f)
                for (int k = 0; k < 3; k++)
                    if (dice.Next(5) < 2)
                        b.Box(x + pane * (1 + k * 2), y, pane, pane * 1.2f, pane * .12f);
            }
        }
        b.Fade((uint)Brush.Shade(hour.Near, -.05f) & 0xffffff, (uint)Brush.Shade(hour.Near, -.45f) & 0xffffff, horizon, h).Box(0, horizon, w, h - horizon);
        b.Fade(Brush.Rgb(hour.Glow, 0), Brush.Rgb(hour.Glow, .4f), horizon * .8f, horizon).Box(0, horizon * .8f, w, horizon * .2f); // haze
        b.Fade(Brush.Rgb(hour.Glow, .28f), Brush.Rgb(hour.Glow, 0), horizon, horizon + (h - horizon) * .5f).Box(0, horizon, w, (h - horizon) * .5f);
        // The street runs toward the middle of the horizon.
        b.Ink(0x14161f, .3f).Shape(0, w * .44f, horizon, w * .56f, horizon, w * 1.15f, h, -w * .15f, h).Ink(0xfff3d6, .4f);
        for (float t = .04f; t < 1; t = t * 1.5f + .02f)
        {
            float y0 = horizon + (h - horizon) * t,
                y1 = horizon + (h - horizon) * (t * 1.22f);
            b.Shape(0, w * (.5f - .008f * t * 2), y0, w * (.5f + .008f * t * 2), y0, w * (.5f + .01f * t * 2.4f), y1, w * (.5f - .01f * t * 2.4f), y1);
        }
    }

    // ---- people ----

    /// <summary>Down to the belt.</summary>
    [Sprite("UI/Dialogue/*", 512, 512)]
    static void Speaker(Brush b) => b.Model(b.Rest, 256, 390, 780, yaw: 16, pitch: 2, clips: "hero", clip: "idle_ui");

    [Sprite("UI/Main/skin_*", 256, 256)]
    static void Skin(Brush b) => b.Model("hero", 128, 128, 250, yaw: 18, pitch: 6);
}
