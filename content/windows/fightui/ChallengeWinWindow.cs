/*
 * Builds one window for both ends of a challenge from the shared outcome parts.
 */
using static Vornic.Content.OutcomeParts;

namespace Vornic.Content;

/// <summary>The window after a challenge.</summary>
static class ChallengeWinWindow
{
    const int ChallengeOverTip = 6109,
        NewRecordTip = 6110;

    [Template("Prefabs/UI/FightWin_Challenge"), InFight]
    static Node Build()
    {
        var window = Outcome<FightWin_Challenge>(.66f);
        // Each heading gets its own zero-size node, so that it can be shown or hidden as a whole.
        // The other parts hang on the window and serve both cases.
        var won = Kit.Node(window, "won", 0, 0);
        Victory(won);
        var lost = Kit.Node(window, "lost", 0, 0);
        Defeat(lost, ChallengeOverTip);
        Kit.Text(window, "m_Step", 900, 70, 50, Kit.Cream).PinCenter(0, 280);
        Progress(window, 205);
        Kit.Badge(window, "m_newRecord", Look.Red, 300, 70, tip: NewRecordTip).PinCenter(0, 130);
        Finds(window, -280);
        return window;
    }
}
