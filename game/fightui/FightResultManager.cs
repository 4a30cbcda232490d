namespace Vornic;

/// <summary>How the last fight stood at its end, and the windows that show it.</summary>
public sealed class FightResultManager
{
    public const int Lost = 0, Won = 1, Left = 2;

    public static FightResultManager instance { get; } = new();

    /// <summary>In percent.</summary>
    public float KillProgress;
    public int m_FightState;

    public void ShowPausePanel() { }
    Action<bool>? revive;

    /// <summary>Asks whether the hero shall come back, and answers once.</summary>
    public void ShowReivePopup(Action<bool> answer)
    {
        revive = answer;
        UIManager.Instance.Show(Wndid.FightRespawnPanel);
        if (!UIManager.Instance.CheckPanelExit(Wndid.FightRespawnPanel)) SelectRevive(true);
    }

    public void SelectRevive(bool comesBack)
    {
        var answer = revive;
        revive = null;
        answer?.Invoke(comesBack);
    }
    public void ShowWinPopup(double gold) { }
    public void ShowLosePopup(double gold) { }
    public void ShowCampWinPopup(double gold) { }
    public void ShowCampLosePopup(double gold) { }
    public void ShowChallengeWinPopup(double gold) { }
    public void ShowChallengeLosePopup(double gold) { }
}
