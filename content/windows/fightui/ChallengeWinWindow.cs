using static Vornic.Content.OutcomeParts;

namespace Vornic.Content;

/// <summary>A challenge is over.</summary>
static class ChallengeWinWindow
{
    [Template("Prefabs/UI/FightWin_Challenge")]
    static Node Build()
    {
        var window = Outcome<FightWin_Challenge>(.66f);
        var won = Kit.Node(window, "won", 0, 0);
        Victory(won);
        var lost = Kit.Node(window, "lost", 0, 0);
        Defeat(lost, 6109);
        Kit.Text(window, "m_Step", 900, 70, 50, Kit.Cream).At(0, 280);
        Progress(window, 205);
        Kit.Badge(window, "m_newRecord", Look.Red, 300, 70, tip: 6110).At(330, 265);
        Finds(window, -150);
        return window;
    }
}
