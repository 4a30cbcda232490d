namespace Vornic;

/// <summary>A survivor runs up to the hero, calls out, and leaves. A tip is shown at the end.</summary>
public sealed class FightFoolAppearBehavior : LeavingBehavior
{
    bool m_StartBackAct;

    public override FightNpcPlayer.NpcBehaviorType Kind => FightNpcPlayer.NpcBehaviorType.FoolAppear;
    protected override float m_WaitTime => 1;
    protected override bool Leaves => m_StartBackAct;

    public override void StartBehavior()
    {
        m_StartBackAct = false;
        RunToHero(CallOut);
    }

    void CallOut()
    {
        if (m_StartBackAct)
            return;
        m_StartBackAct = true;
        UIManager.Instance.Show(Wndid.FightNpcPlotUi);
        UIManager.Instance.GetOpenPanelCompent<FightNpcPlotUi>(Wndid.FightNpcPlotUi)?.SetFollowNode(m_FightNpcPlayer.GetTaskUINode());
    }
}
