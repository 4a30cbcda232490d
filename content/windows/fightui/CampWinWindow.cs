/*
 * Builds the window for a won camp defence from the shared outcome parts, with a shelter block
 * between the heading and the finds.
 */
using static Vornic.Content.OutcomeParts;

namespace Vornic.Content;

/// <summary>The window after a won defence of the camp.</summary>
static class CampWinWindow
{
    const int ShelterTip = 6119;

    [Template("Prefabs/UI/FightWin_camp"), InFight]
    static Node Build()
    {
        var window = Outcome<FightWin_camp>(.62f);
        Victory(window);
        // Label, box, number and progress share this node, so they move and hide together.
        var shelter = Kit.Node(window, "m_CampRewardProgress", 900, 170).PinCenter(0, 225);
        Kit.Text(shelter, "label", 500, 60, 44, Kit.Cream, tip: ShelterTip).PinCenter(-80, 50);
        Kit.Icon(shelter, "box", "gift", 90).PinCenter(190, 52);
        Kit.Text(shelter, "m_boxNum", 120, 70, 56, Kit.Gold).PinCenter(290, 50);
        Progress(shelter, -30);
        Finds(window, -215);
        return window;
    }
}
