namespace Vornic;

/// <summary>A skill in which the monster stands still and fires once.</summary>
public abstract class ShotAct : SkillAct
{
    /// <summary>Seconds from the beginning of the skill to the shot.</summary>
    public float m_DelayTime = 2;

    /// <summary>Seconds from the beginning of the skill to its end. If this is less than the delay, the skill ends right after the shot.</summary>
    public float m_AnimTime = 1;
    bool m_Shot;

    /// <summary>Whether the monster turns with the hero until the shot.</summary>
    protected virtual bool Aims => true;

    /// <summary>
    /// Whether each frame turns the monster only after the shot was fired, so that the shot goes to where the hero was a frame ago.
    /// </summary>
    protected virtual bool AimsLate => false;

    protected abstract void Shoot();

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        if (Aims)
            monster.Face(HeroPlace);
    }

    protected override void Begin()
    {
        m_Shot = false;
        if (Aims)
            m_Monster.Face(HeroPlace);
    }

    protected override void Act(float dt)
    {
        m_Monster.SetSpeed(default);
        if (m_Shot)
        {
            if (m_CurTime >= m_AnimTime)
                End();
            return;
        }
        if (Aims && !AimsLate)
            m_Monster.Face(HeroPlace);
        m_Shot = m_CurTime >= m_DelayTime;
        if (m_Shot)
            Shoot();
        if (AimsLate)
            m_Monster.Face(HeroPlace);
    }
}
