namespace Vornic.Tools;

/// <summary>Checks that a fight goes on until it is won, lost or left through the pause window, and that nothing hurts the hero after a win.</summary>
sealed class FightEndCheck(Audit audit) : AuditCheck(audit)
{
    FightScene? fight;
    float health;
    bool pauseWasOpen,
        hadEnded;

    public override void OnStart() => fight = null;

    public override void OnFrame()
    {
        bool left = pauseWasOpen && Audit.SinceClick < .1f;
        if (fight is { Ended: false } && fight != Fight && !left)
            Add("a fight is broken off", $"stage {fight.GetPassData().id} after {fight.m_CurTime:0} s");
        float now = Fight?.m_MainPlayerComp.m_PlayerData.GetHp() ?? 0;
        // He may be hit in the very frame of the win, before it.
        if (hadEnded && fight != null && Fight == fight && now < health && FightResultManager.instance.GetFightState() == FightResultManager.FightState.SUCCESS)
            Add("the hero is hurt after the win", $"stage {fight.GetPassData().id}");
        (fight, health, hadEnded) = (Fight, now, Fight is { Ended: true });
        pauseWasOpen = Windows.CheckPanelExit(Wndid.FightPausePanel);
    }
}
