namespace Vornic.Tools;

/// <summary>A fight lasts until it is won, lost or left by its own button, and after a win nothing hurts any more.</summary>
sealed class FightEnds(Audit audit) : AuditCheck(audit)
{
    FightScene? fight;
    float health;
    bool mayLeave;

    public override void Begin() => fight = null;

    public override void Look()
    {
        if (fight is { Ended: false } && fight != Fight && !(mayLeave && SinceTap < .1f))
            Note("a fight is broken off", $"stage {fight.GetPassData().id} after {fight.m_CurTime:0} s");
        if (Fight is { Ended: true } ended && ended == fight && ended.m_MainPlayerComp.m_PlayerData.GetHp() < health && HasWon)
            Note("he is hurt after the win", $"stage {ended.GetPassData().id}");
        (fight, health) = (Fight, Fight?.m_MainPlayerComp.m_PlayerData.GetHp() ?? 0);
        mayLeave = UIManager.Instance.CheckPanelExit(Wndid.FightPausePanel);
    }

    static bool HasWon => FightResultManager.instance.GetFightState() == FightResultManager.FightState.SUCCESS;
}
