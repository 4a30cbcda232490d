namespace Vornic;

/// <summary>A portal's states. Active: can be used. CountDown: cooling down after a jump. Frozen: closed, because no other portal is open.</summary>
public enum PortalState
{
    None,
    Active,
    CountDown,
    Frozen,
}

/// <summary>One portal of a group. It glows while it can be used.</summary>
public sealed class PortalEle : Component
{
    /// <summary>Seconds from a jump until the portal opens again.</summary>
    public float m_ActiveTime = 10;
    PortalEleCtrol m_PortalEleCtrol = null!;
    PortalState m_PortalState;
    Particles? m_CurParticleSystem;
    float m_CurTime;

    /// <summary>The progress of the cool-down, from 0 to 1.</summary>
    public float Cooled => m_CurTime / m_ActiveTime;

    public void Init(PortalEleCtrol group) => m_PortalEleCtrol = group;

    public PortalState GetProtalState() => m_PortalState;

    public void SetProtalState(PortalState state)
    {
        (m_PortalState, m_CurTime) = (state, 0);
        FreshEffectState();
    }

    public void FreshEffectState() =>
        Gadget.Switch(m_CurParticleSystem ??= Gadget.AddEffect(EffectConfig.Cuansongmen_1, Node), m_PortalState == PortalState.Active);

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_PortalState == PortalState.Active && other.Tag == GameConstVal.DamageRangeTag)
            m_PortalEleCtrol.StartPortal(this);
    }

    protected override void OnUpdate()
    {
        if (m_PortalState == PortalState.CountDown && (m_CurTime += BaseScene.GetDtTime()) > m_ActiveTime)
            m_PortalEleCtrol.ActiveProtal(this);
    }
}
