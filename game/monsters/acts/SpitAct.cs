namespace Vornic;

/// <summary>Spits something that holds the hero in place. The monster doesn't aim: it fires in the direction in which it looks.</summary>
public abstract class SpitAct : SkillAct
{
    /// <summary>Seconds from the beginning of the skill to the shot, and to the end.</summary>
    public float m_DelayTime = 1,
        m_EndTime;
    public Node m_CobweblBullet = null!;

    /// <summary>Where the shot starts. If null, the monster's fire node.</summary>
    public Node? m_FirePoint;
    bool m_InstanceBullet;

    protected SpitAct(float seconds) => (DtTime, m_EndTime) = (3, seconds);

    protected override void Begin() => m_InstanceBullet = true;

    protected override void Act(float dt)
    {
        m_Monster.SetSpeed(default);
        if (m_InstanceBullet && m_CurTime >= m_DelayTime)
        {
            m_InstanceBullet = false;
            m_CobweblBullet.Copy().Get<CobweblBullet>()!.Init(1, m_FirePoint ??= Node.Find(GameConstVal.FireNode), 0, 0, 0);
        }
        if (m_CurTime >= m_EndTime)
            End();
    }
}

/// <summary>Spits a web.</summary>
public sealed class AISpinAct() : SpitAct(1.67f);

/// <summary>Spits teeth.</summary>
public sealed class AISpitTeethAct() : SpitAct(2);
