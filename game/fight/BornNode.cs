namespace Vornic;

/// <summary>One of the spawn points that surround the hero and move with him. It can be used once it has been clear of walls for a moment.</summary>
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

    /// <summary>Called when the hero has been moved, for example by a portal: the point has to be clear of walls again for a moment.</summary>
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
