using static Vornic.Content.OutcomeParts;

namespace Vornic.Content;

/// <summary>A stage is lost.</summary>
static class LoseWindow
{
    [Template("Prefabs/UI/FightLose")]
    static Node Build()
    {
        var window = Outcome<FightLose>(.74f);
        Defeat(window, 6108);
        Kit.Text(window, "comfort", 900, 70, 44, Kit.Cream, tip: 6122).At(0, 290);
        Finds(window, -60);
        var hint = Kit.Bare(window, "hint", "Kit/Button/Blue", 900, 150).Bottom(230);
        Kit.Icon(hint, "gun", "UI/Icon/Weapon/weapon_ak47", 170).Left(24, 4);
        Kit.Icon(hint, "up", "arrowUp", 74).Left(158, -22).Add<Nudge>().By = new(0, 12, 0);
        Kit.Text(hint, "words", 620, 110, 40, align: TextAlign.Left, tip: 6123, wraps: true).Right(30, 4);
        return window;
    }
}
