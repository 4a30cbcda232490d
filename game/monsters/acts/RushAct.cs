namespace Vornic;

/// <summary>Crouches, then rushes straight to where the hero stood. An arrow on the ground shows the way beforehand.</summary>
public abstract class RushAct : SkillAct
{
    public float Speed;

    /// <summary>Seconds that it crouches.</summary>
    public float m_DelayTime = .4f;

    /// <summary>Seconds from the crouch to the end.</summary>
    public float m_SkillTime = 1;

    /// <summary>Of the arrow.</summary>
    public float m_Distance = 3;
    Vector2 m_LockSpeed;

    protected virtual string Effect => EffectConfig.Skill01_2004;
    protected virtual float ArrowWidth => 1;

    protected override void Begin()
    {
        m_LockSpeed = Toward(HeroPlace) * Speed;
        m_Monster.Face(HeroPlace);
        ResManager.Instance.LoadGameObject(Effect, Node);
        WarningEffect.Show(m_SkillTime, m_Distance, this, ArrowWidth);
    }

    protected override void Act(float dt)
    {
        if (m_CurTime < m_SkillTime)
            m_Monster.SetAbsSpeed(m_CurTime > m_DelayTime ? m_LockSpeed : default);
        else
            End();
    }
}

/// <summary>One rush at a time.</summary>
public sealed class AICrazyPursueAct : RushAct;

/// <summary>A long rush that nothing pushes aside.</summary>
public sealed class AICrazyPursueAct2 : RushAct
{
    public AICrazyPursueAct2() => (m_SkillTime, m_Distance) = (1.4f, 7);

    protected override string Clip => GameConstVal.Skill02;
    protected override string Effect => EffectConfig.Skill02_3009;

    protected override void Begin()
    {
        base.Begin();
        m_Monster.SetUnstoppable(true);
    }

    protected override void OnEnd() => m_Monster.SetUnstoppable(false);
}
