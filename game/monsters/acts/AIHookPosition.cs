namespace Vornic;

/// <summary>The place to which a hook pulls the hero. It can be used once it has been clear of walls for a moment.</summary>
public sealed class AIHookPosition : Component
{
    const float m_DtTime = .5f;

    readonly List<Collider> m_TriggerCollider = [];
    float m_CurTime;

    public bool CanUseSkill() => m_CurTime >= m_DtTime;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Tag != GameConstVal.MapTag)
            return;
        m_TriggerCollider.Add(other);
        m_CurTime = 0;
    }

    protected override void OnTriggerExit(Collider other) => m_TriggerCollider.Remove(other);

    protected override void OnUpdate()
    {
        if (m_TriggerCollider.Count == 0)
            m_CurTime += BaseScene.GetDtTime();
    }
}
