namespace Vornic;

/// <summary>A pylon's states. Active: its wall is up. CountDown: charging. Frozen: waiting for its turn.</summary>
public enum PylonState
{
    None,
    Active,
    CountDown,
    Frozen,
}

/// <summary>One pylon of a row. Rings show how far it has charged, and then how long its wall will last.</summary>
public sealed class PylonEle : Component
{
    public const int m_TotalStep = 6;

    /// <summary>How many seconds the pylon charges, and how long its wall lasts.</summary>
    public float m_ActiveTime = 10,
        m_WallLiveTime = 10;
    PylonEleCtrol m_PylonEleCtrol = null!;
    float m_CurTime;
    int m_Index;

    public PylonState m_PylonState { get; private set; }

    public void Init(PylonEleCtrol chain, int index) => (m_PylonEleCtrol, m_Index, m_PylonState) = (chain, index, PylonState.Frozen);

    public int GetIndex() => m_Index;

    public void SetPylonState(PylonState state)
    {
        (m_PylonState, m_CurTime) = (state, 0);
        m_PylonEleCtrol.ShowState(this);
    }

    /// <summary>Called when the pylon is charged. <see cref="PylonEleCtrol"/> then shows the wall.</summary>
    public void SetPylonActive() => SetPylonState(PylonState.Active);

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        switch (m_PylonState)
        {
            case PylonState.CountDown when m_CurTime > m_ActiveTime:
                m_PylonEleCtrol.ActiveWall(this);
                break;
            case PylonState.CountDown:
                m_PylonEleCtrol.ShowRings(this, (int)(m_CurTime / m_ActiveTime * m_TotalStep));
                break;
            case PylonState.Active when m_CurTime > m_WallLiveTime:
                m_PylonEleCtrol.DestroyWall(this);
                break;
            case PylonState.Active:
                m_PylonEleCtrol.ShowRings(this, (int)MathF.Ceiling((1 - m_CurTime / m_WallLiveTime) * m_TotalStep));
                break;
        }
    }
}
