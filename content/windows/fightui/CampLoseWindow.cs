using static Vornic.Content.OutcomeParts;

namespace Vornic.Content;

/// <summary>The camp has fallen.</summary>
static class CampLoseWindow
{
    [Template("Prefabs/UI/FightLose_camp"), InFight]
    static Node Build()
    {
        var window = Outcome<FightLose_camp>(.74f);
        Defeat(window, CommonTips.Defeat);
        Kit.Text(window, "comfort", 900, 70, 44, Kit.Cream, tip: CommonTips.Comfort).At(0, 290);
        Finds(window, -60);
        return window;
    }
}
