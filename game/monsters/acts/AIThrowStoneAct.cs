namespace Vornic;

/// <summary>At random times, throws the boulder in the monster's hand to where the hero stands.</summary>
public sealed class AIThrowStoneAct : SkillAct
{
    const float m_DelayTime = 1,
        m_EndTime = 2.7f,
        MarkSeconds = 1.4f;

    /// <summary>The chance per frame, in 10,000ths, that the skill begins once it is ready.</summary>
    public float TriggerRate = 100;
    bool m_StartEffect;

    public AIThrowStoneAct() => DtTime = 3;

    protected override string Clip => GameConstVal.Skill02;
    protected override bool IsSecond => true;
    protected override bool WaitsOffScreen => true;

    protected override bool CanBegin() => TriggerRate >= GameRandom.Range(0, 10001);

    protected override void Begin() => m_StartEffect = false;

    protected override void Act(float dt)
    {
        m_Monster.SetSpeed(default);
        if (!m_StartEffect && m_CurTime >= m_DelayTime)
        {
            m_StartEffect = true;
            // The mark stays if the monster dies now, because the boulder is already in the air.
            DangerMark.Show(HeroPlace, 1, StoneBullet.FlySeconds, clock: null).Get<DelayDestroy>()!.SetLiveTime(MarkSeconds);
            ((Monster3002)m_Monster).ThrowStoneBullet(HeroPlace);
        }
        if (m_CurTime >= m_EndTime)
            End();
    }
}
