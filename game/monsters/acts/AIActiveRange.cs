namespace Vornic;

/// <summary>
/// Knows whether the hero is near. The range for leaving is larger than the one for entering, so that the state doesn't flicker at the edge.
/// </summary>
public sealed class AIActiveRange : Component
{
    public float m_ActiveRange = 3,
        m_CloseRange = 4;

    [NotCopied]
    public bool m_Active;

    protected override void OnCreate() => Set(active: false);

    protected override void OnTriggerEnter(Collider other)
    {
        if (IsHero(other))
            Set(active: true);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (IsHero(other))
            Set(active: false);
    }

    static bool IsHero(Collider other) => other.Tag is GameConstVal.DamageRangeTag or GameConstVal.CarrierTag;

    void Set(bool active) => (m_Active, Get<CircleCollider>()!.Radius) = (active, active ? m_CloseRange : m_ActiveRange);
}
