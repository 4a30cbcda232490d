namespace Vornic;

/// <summary>Its wall stands, it charges, or it waits for its turn.</summary>
public enum PylonState
{
    None,
    Active,
    CountDown,
    Frozen,
}

/// <summary>One tower of a row of pylons. Rings count its charge up, and then its wall's time down.</summary>
public sealed class PylonEle : Component
{
    public const int m_TotalStep = 6;

    /// <summary>Seconds that it charges, and that its wall stands.</summary>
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

    /// <summary>It is full. The wall is its row's to put up.</summary>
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
