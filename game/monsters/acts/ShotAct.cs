namespace Vornic;

/// <summary>A skill that stands still, and at one moment sends something out.</summary>
public abstract class ShotAct : SkillAct
{
    /// <summary>Seconds from the beginning to the shot.</summary>
    public float m_DelayTime = 2;

    /// <summary>Seconds from the beginning to the end, which always comes after the shot.</summary>
    public float m_AnimTime = 1;
    bool m_Shot;

    /// <summary>It turns with the hero until the shot.</summary>
    protected virtual bool Aims => true;

    /// <summary>It sends the shot where it has been looking, and only then turns after him once more.</summary>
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
