/*
 * Runs in two phases that share m_CurTime: idling until IdleTime has passed, then the strike, for
 * which the timer starts again at 0. m_EndedIdle tells the phases apart, and m_InstanceBullet
 * limits the strike to one bullet.
 */
namespace Vornic;

/// <summary>Marks the ground in front of the monster, waits, and strikes it.</summary>
public sealed class AIHitGroundAct : SkillAct
{
    const float m_DelayTime = .5f,
        m_EndTime = 2,
        MarkSize = 1.96f,
        MarkSeconds = 1.5f;

    /// <summary>Seconds between the mark and the strike's animation.</summary>
    public float IdleTime = 1;
    public Node HitGroundBullet = null!,
        FirePoint = null!;
    bool m_InstanceBullet,
        m_EndedIdle;

    protected override string Clip => GameConstVal.Idle;
    protected override bool WaitsOffScreen => true;

    protected override void Begin()
    {
        m_InstanceBullet = m_EndedIdle = false;
        var mark = BindToMonster(DangerMark.Show(FirePoint.Position, MarkSize, IdleTime + m_DelayTime, this));
        // Turned off so that the component added next, which is tied to this act, decides how long
        // the mark lives.
        mark.Get<DelayDestroy>()!.Enabled = false;
        mark.Add<DelayDestroyUpByAct>().SetLiveTime(MarkSeconds, this);
    }

    protected override void Act(float dt)
    {
        m_Monster.SetSpeed(default);
        if (!m_EndedIdle)
        {
            if (m_CurTime <= IdleTime)
                return;
            (m_CurTime, m_EndedIdle) = (0, true);
            m_Monster.PlayAnim(GameConstVal.Skill01, -1, 0);
            return;
        }
        // With the default IdleTime the bullet comes about 1 + .5 = 1.5 s after the beginning, and
        // the skill ends after about 3.
        if (!m_InstanceBullet && m_CurTime >= m_DelayTime)
        {
            m_InstanceBullet = true;
            HitGroundBullet.Copy().Get<HitGroundBullet>()!.Init(FirePoint.Position, this);
        }
        if (m_CurTime >= m_EndTime)
            End();
    }
}
