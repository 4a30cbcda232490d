namespace Vornic;

public sealed class FightResultManager
{
    public static FightResultManager instance { get; } = new();
    public void ShowPausePanel() { }
}
