namespace Vornic;

/// <summary>Makes a train pass from time to time. Sits on the train's animator.</summary>
public sealed class TrainMove : Component
{
    public const string Pass = "huoche";

    /// <summary>The shortest and longest wait between two trains, in seconds.</summary>
    public float m_MinDtTime = 15,
        m_MaxDtTime = 30;
    Animator animator = null!;
    float m_DtTime,
        m_CurTime,
        m_AnimTime;

    protected override void OnStart()
    {
        animator = Get<Animator>()!;
        m_DtTime = GameRandom.Cosmetic.Range(m_MinDtTime, m_MaxDtTime);
        m_AnimTime = animator.HasClip(Pass) ? animator.GetClipSeconds(Pass) : 1;
    }

    protected override void OnUpdate()
    {
        if ((m_CurTime += BaseScene.GetDtTime()) <= m_DtTime)
            return;
        animator.Play(Pass);
        (m_CurTime, m_DtTime) = (0, GameRandom.Cosmetic.Range(m_MinDtTime, m_MaxDtTime) + m_AnimTime);
    }
}
