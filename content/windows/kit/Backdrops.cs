namespace Vornic.Content;

/// <summary>Backgrounds of items and windows. The tables name these sprites.</summary>
static class Backdrops
{
    // ---- backgrounds that show a rarity or a step ----

    [Sprite("UI/Icon/Weapon/propl*", 300, 360, EndCapWidth = 44), Sprite("UI/Main/bg*", 300, 360, EndCapWidth = 44)]
    [Sprite("UI/Icon/Skill/positive/skill_bg*", 200, 200, EndCapWidth = 44)]
    static void Field(Brush b) => KitPaint.Cell(b);

    [Sprite("UI/Icon/Skill/skill_1bg*", 160, 44, EndCapWidth = 24)]
    static void Strip(Brush b)
    {
        var (top, low) = KitPaint.Rarity(b.WildcardMatch);
        KitPaint.Body(b, top, low, 14, 4, 3);
    }

    [Sprite("UI/Icon/Camp/bg", 120, 120, EndCapWidth = 40)]
    static void NotReached(Brush b) => KitPaint.Body(b, 0x46516b, 0x2a3246, 28, 5, 6, gloss: .1f);

    [Sprite("UI/Icon/Camp/bg5", 120, 120, EndCapWidth = 40)]
    static void Reached(Brush b) => KitPaint.Body(b, 0xffb64d, 0xd2601c, 28, 5, 6);

    /// <summary>A stand with a light, under a gun.</summary>
    [Sprite("UI/bg/quality_*", 300, 300)]
    static void Stand(Brush b)
    {
        var (top, low) = KitPaint.Rarity(b.WildcardMatch);
        b.RadialGradient(Brush.Rgb(top, .85f), Brush.Rgb(top, 0), 150, 150, 150).Dot(150, 150, 150);
        b.Ink(0x191d29)
            .Oval(150, 226, 126, 40)
            .Gradient(Brush.Shade(low, -.1f), Brush.Shade(low, -.45f), 200, 262)
            .Oval(150, 226, 120, 34)
            .Gradient(top, low, 186, 246)
            .Oval(150, 216, 120, 32)
            .Ink(0xffffff, .35f)
            .Oval(150, 210, 84, 18);
    }

    /// <summary>The frames of a gun's skill: unlocked and locked.</summary>
    [Sprite("UI/Icon/WeaponSkill/BG1", 128, 128, EndCapWidth = 40)]
    static void LitSkill(Brush b) => KitPaint.Body(b, 0xffc95a, 0xe0701c, 30, 5, 5);

    [Sprite("UI/Icon/WeaponSkill/BG2", 128, 128, EndCapWidth = 40)]
    static void DarkSkill(Brush b) => KitPaint.Body(b, 0x56617c, 0x2f384e, 30, 5, 5, gloss: .1f);

    /// <summary>The mark of a gun's step. "bg3" is for steps that aren't reached yet.</summary>
    [Sprite("UI/Icon/Quality/*", 48, 48)]
    static void Step(Brush b)
    {
        var (top, low) = b.WildcardMatch.StartsWith("bg") ? (0x46516bu, 0x262e42u) : KitPaint.Rarity(((b.WildcardMatch[0] - '1' + 6) % 6).ToString());
        b.Outlined(3, b => b.Gradient(top, low, 6, 42).Polygon(3, 24, 5, 43, 24, 24, 43, 5, 24))
            .Ink(0xffffff, b.WildcardMatch.StartsWith("bg") ? .08f : .45f)
            .Polygon(2, 24, 9, 36, 21, 24, 24, 12, 21);
    }

    /// <summary>The frame of a stage on the map, in the style of its chapter, or golden if the stage gives a reward.</summary>
    [Sprite("UI/LevelDetail/dt*", 394, 276)]
    static void Stage(Brush b)
    {
        var (top, low) = b.WildcardMatch.EndsWith('0')
            ? (0xffcf6au, 0xc9741eu)
            : (b.WildcardMatch[0]) switch
            {
                '1' => (0x8a96b8u, 0x48527au),
                '2' => (0x6aa8c0u, 0x305c7cu),
                '3' => (0x7cae8cu, 0x38644eu),
                _ => (0xb88a84u, 0x6c4048u),
            };
        KitPaint.Body(b, top, low, 34, 5, 8, gloss: .1f);
    }

    // ---- landscapes ----

    /// <summary>The chapter's landscape behind the main menu.</summary>
    [Sprite("UI/bg/bg*", 540, 1080)]
    static void View(Brush b) => Vista.Of(b.WildcardMatch).Paint(b, 540, 1080, 318, scale: 1);

    [Sprite("UI/bg/icon*")]
    static void ViewIcon(Brush b)
    {
        // In this small picture the skyline needs a bright sky to be visible.
        var vista = Vista.Of(b.WildcardMatch);
        vista = vista with { Sky = Brush.Mix(vista.Sky, vista.Glow, .75f) };
        b.Outlined(5, b => b.Ink(0xfff3d6).Dot(64, 64, 56), drop: 3)
            .Clipped(15, 15, 98, 98, 49, b => b.Transformed(15, 15, 1, 0, b => vista.Paint(b, 98, 98, 76, scale: .4f)));
    }

    // ---- people ----

    /// <summary>A portrait down to the belt.</summary>
    [Sprite("UI/Dialogue/*", 512, 512)]
    static void Speaker(Brush b) => b.Model(b.WildcardMatch, 256, 390, 780, yaw: -16, pitch: 2, clips: "hero", clip: "listen");

    [Sprite("UI/Main/skin_*", 256, 256)]
    static void Skin(Brush b) =>
        b.Model(b.WildcardMatch == "scout" ? "hero" : "hero_" + b.WildcardMatch, 128, 128, 250, yaw: 18, pitch: 6, clips: "hero", clip: "listen");
}
