namespace Vornic;

/// <summary>Raises a shield that stops bullets for a while.</summary>
public sealed class AIShieldAct : SkillAct
{
    const float m_ShieldTime = 2;

    /// <summary>The shield's collider, and its effect.</summary>
    public Node m_ShieldGo = null!,
        m_ShieldGoEffect = null!;

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        Raise(false);
    }

    protected override void Begin() => Raise(true);

    protected override void Act(float dt)
    {
        if (m_CurTime >= m_ShieldTime)
            End();
    }

    protected override void OnEnd() => Raise(false);

    void Raise(bool up) => m_ShieldGo.Active = m_ShieldGoEffect.Active = up;
}
