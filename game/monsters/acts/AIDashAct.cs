namespace Vornic;

/// <summary>Gathers itself, then dashes at where the hero stood; a wall ends it. Nothing pushes it aside.</summary>
public sealed class AIDashAct : SkillAct
{
    const float m_DelayTime = 1;

    /// <summary>Seconds from the beginning to the end of the dash; the first of them it gathers itself.</summary>
    public float DashTime = .3f;
    public float StartSpeed = 20,
        EndSpeed;

    /// <summary>Of the arrow on the ground.</summary>
    public float MoveDistance = 4;
    Vector2 m_SpeedVec;

    protected override bool IsSecond => true;
    protected override bool WaitsUnseen => true;

    protected override void Begin()
    {
        m_Monster.SetUnstoppable(true);
        m_SpeedVec = Toward(HeroPlace);
        m_Monster.Face(HeroPlace);
        WarningEffect.Show(DashTime, MoveDistance, this);
    }

    protected override void Act(float dt)
    {
        if (m_CurTime < m_DelayTime)
            return;
        m_Monster.SetAbsSpeed(m_SpeedVec * float.Lerp(StartSpeed, EndSpeed, Math.Clamp(m_CurTime / DashTime, 0, 1)));
        if (m_CurTime >= DashTime)
            End();
    }

    protected override void OnCollisionEnter(Collider other)
    {
        if (!m_StartAct || other.Tag != GameConstVal.MapTag)
            return;
        m_SpeedVec = default;
        m_Monster.SetAbsSpeed(default);
    }

    protected override void OnEnd() => m_Monster.SetUnstoppable(false);
}
