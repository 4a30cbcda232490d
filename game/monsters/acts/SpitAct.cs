namespace Vornic;

/// <summary>Spits something that pins the hero down. It doesn't take aim: the shot goes where the monster looks.</summary>
public abstract class SpitAct : SkillAct
{
    /// <summary>Seconds from the beginning to the shot, and to the end.</summary>
    public float m_DelayTime = 1,
        m_EndTime;
    public Node m_CobweblBullet = null!;

    /// <summary>The monster's fire node without one.</summary>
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

/// <summary>A web.</summary>
public sealed class AISpinAct() : SpitAct(1.67f);

/// <summary>A mouthful of teeth.</summary>
public sealed class AISpitTeethAct() : SpitAct(2);
