namespace Vornic;

/// <summary>Crouches, then rushes straight to where the hero was. An arrow on the ground shows the direction beforehand.</summary>
public abstract class RushAct : SkillAct
{
    public float Speed;

    /// <summary>How many seconds the monster crouches.</summary>
    public float m_DelayTime = .4f;

    /// <summary>Seconds from the beginning of the skill to its end.</summary>
    public float m_SkillTime = 1;

    /// <summary>The length of the arrow that shows the rush.</summary>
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

/// <summary>A single rush, then a pause.</summary>
public sealed class AICrazyPursueAct : RushAct;

/// <summary>A long rush during which nothing pushes the monster aside.</summary>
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
