namespace Vornic;

/// <summary>Jumps to where the hero was and slams the ground. The monster can't be hit while it jumps.</summary>
public sealed class AIJumpOnlAct : SkillAct
{
    // Take-off, landing and slam, in seconds of the skill's own timer, which runs twice as fast as the game's (TimerSpeed).
    const float m_DelayTime = .2f,
        m_FlyTime = 1.2f,
        m_AnimTime = 2;
    const float SlamSize = .5f;

    public Node m_Bullet = null!;
    Vector3 m_LockPos,
        m_CurPosition;

    public AIJumpOnlAct() => DtTime = 5;

    protected override float TimerSpeed => 2;
    protected override bool IsSecond => true;
    protected override bool WaitsOffScreen => true;

    protected override void Begin()
    {
        m_Monster.Face(HeroPlace);
        (m_CurPosition, m_LockPos) = (Node.Position with { Z = 0 }, HeroPlace with { Z = 0 });
        m_Monster.SetCollisionEnable(false);
        BindToMonster(DangerMark.Show(m_LockPos, 1, m_AnimTime / TimerSpeed, this)).Get<DelayDestroy>()!.SetLiveTime(m_AnimTime);
    }

    protected override void Act(float dt)
    {
        Node.Position = Vector3.Lerp(m_CurPosition, m_LockPos, Math.Clamp((m_CurTime - m_DelayTime) / (m_FlyTime - m_DelayTime), 0, 1));
        if (m_CurTime < m_AnimTime)
            return;
        var slam = m_Bullet.Copy();
        (slam.LocalScale, slam.Right) = (new(SlamSize), Node.Up);
        slam.Get<HitGroundBullet>()!.Init(m_LockPos, this);
        m_Monster.SetCollisionEnable(true);
        End();
    }
}
