/*
 * Builds the page for the path Prefabs/UI/FightLose from the shared pieces in OutcomeParts, and
 * adds only the line of comfort and the row of advice itself.
 */
using static Vornic.Content.OutcomeParts;

namespace Vornic.Content;

/// <summary>The window after a lost stage.</summary>
static class LoseWindow
{
    const int AdviceTip = 6123;

    [Template("Prefabs/UI/FightLose"), InFight]
    static Node Build()
    {
        var window = Outcome<FightLose>(.74f);
        Defeat(window, CommonTips.Defeat);
        Kit.Text(window, "comfort", 900, 70, 44, Kit.Cream, tip: CommonTips.Comfort).PinCenter(0, 290);
        // The list is 690 high, so around -125 it reaches from 220 down to -470 and stays below
        // the comfort line at 290.
        Finds(window, -125);
        var advice = Kit.Node(window, "advice", 900, 150).PinBottom(230);
        Kit.Icon(advice, "gun", "UI/Icon/Weapon/weapon_ak47", 170).PinLeft(64, 4);
        Kit.Icon(advice, "up", "arrowUp", 74).PinLeft(198, -22).Add<Nudge>().By = new(0, 12, 0);
        Kit.Text(advice, "words", 580, 110, 40, Kit.Pale, TextAlignment.Left, tip: AdviceTip, wraps: true).PinRight(30, 4);
        return window;
    }
}
