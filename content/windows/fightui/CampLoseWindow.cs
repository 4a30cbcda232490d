/*
 * Builds the window for a lost camp defence from the shared Outcome, Defeat and Finds parts, with
 * a line about the ruins between the heading and the finds.
 */
using static Vornic.Content.OutcomeParts;

namespace Vornic.Content;

/// <summary>The window after a lost defence of the camp.</summary>
static class CampLoseWindow
{
    const int RuinsTip = 19607;

    [Template("Prefabs/UI/FightLose_camp"), InFight]
    static Node Build()
    {
        var window = Outcome<FightLose_camp>(.74f);
        Defeat(window, CommonTips.Defeat);
        Kit.Text(window, "ruins", 900, 130, 44, Kit.Cream, tip: RuinsTip, wraps: true).PinCenter(0, 260);
        Finds(window, -185);
        return window;
    }
}
