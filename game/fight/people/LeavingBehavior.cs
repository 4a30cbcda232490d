namespace Vornic;

/// <summary>A survivor stands for a moment, runs off, and is removed a moment after leaving the screen. A radio message can follow.</summary>
public abstract class LeavingBehavior : FightNpcBaseBehavior
{
    const float m_DestroyTime = .5f;

    float m_CurTime;
    int m_PlotId;

    protected abstract float m_WaitTime { get; }
    protected virtual bool Leaves => true;

    public void SetCurPlotId(int plotId) => m_PlotId = plotId;

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if (dt <= 0 || !Leaves)
            return;
        if ((m_CurTime += dt) < m_WaitTime)
        {
            Stand();
            return;
        }
        m_FightNpcPlayer.PlayAnim(GameConstVal.Run);
        RunAway();
        if (m_FightNpcPlayer.InCameraView)
            m_CurTime = m_WaitTime;
        if (m_CurTime <= m_WaitTime + m_DestroyTime)
            return;
        m_FightNpcPlayer.BroadPlotTips(m_PlotId);
        UIManager.Instance.CloseUI(Wndid.FightNpcPlotUi);
        m_FightNpcPlayer.DestroySelf();
    }

    public override void EndBehavior()
    {
        Stop();
        base.EndBehavior();
    }
}
