namespace Vornic;

/// <summary>A spawn point of the ring around the hero. It may be used once it has been clear of walls for a while.</summary>
public sealed class BornNode : Component
{
    const float m_DtTime = .5f;

    [NotCopied]
    public bool m_RealOutMap;
    readonly List<Collider> m_TriggerCollider = [];
    float m_CurTime;

    bool m_NoEnterMap => m_TriggerCollider.Count == 0;

    [Kept]
    public bool GetIsOutMap() => m_RealOutMap;

    /// <summary>The hero has been put elsewhere: the point has to prove itself again.</summary>
    public void ResetOutMapState()
    {
        m_RealOutMap = false;
        m_CurTime = 0;
    }

    protected override void OnUpdate()
    {
        if (!m_NoEnterMap)
            return;
        m_RealOutMap |= m_CurTime >= m_DtTime;
        m_CurTime += BaseScene.GetDtTime();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Layer is not (GameConstVal.StaticMapLayer or GameConstVal.StaticMapLayer2))
            return;
        m_TriggerCollider.Add(other);
        ResetOutMapState();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (m_TriggerCollider.Remove(other))
            m_CurTime = 0;
    }
}
