using static Vornic.Content.OutcomeParts;

namespace Vornic.Content;

/// <summary>A stage is won.</summary>
static class WinWindow
{
    [Template("Prefabs/UI/FightWin"), InFight]
    static Node Build()
    {
        var window = Outcome<FightWin>(.62f);
        Victory(window);
        Finds(window, -30);
        Kit.Node(window, "confetti", 0, 0).At(0, 440).Add<Confetti>();
        return window;
    }
}
