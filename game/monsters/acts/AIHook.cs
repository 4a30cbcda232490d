namespace Vornic;

/// <summary>The head of a thrown hook. Tells <see cref="AIThrowHookAct"/> when it hits the hero or a wall.</summary>
public sealed class AIHook : Component
{
    /// <summary>The node that the animation moves, and that the hook follows.</summary>
    public Node? m_TargetTsf;
    AIThrowHookAct m_ThrowHookAct = null!;

    protected override void OnStart() => m_ThrowHookAct = Node.GetAbove<AIThrowHookAct>()!;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Tag == GameConstVal.MapTag)
            m_ThrowHookAct.StartBackAct(false);
        else if (other.Tag == GameConstVal.DamageRangeTag && other.Node.GetAbove<Player>()!.OnHitted(1))
            m_ThrowHookAct.StartBackAct(true);
    }

    protected override void OnLateUpdate()
    {
        if (m_TargetTsf != null)
            Node.Position = m_TargetTsf.Position;
    }
}
