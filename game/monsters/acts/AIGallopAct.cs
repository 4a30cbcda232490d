namespace Vornic;

/// <summary>Crouches, then runs to where the hero was. A wall stops the run.</summary>
public class AIGallopAct : SkillAct
{
    const float m_DelayTime = 1;

    /// <summary>Seconds from the beginning of the skill to the end of the run. The monster crouches for the first of them.</summary>
    public float DashTime = .3f;
    public float StartSpeed = 20,
        EndSpeed;
    Vector2 m_SpeedVec;

    protected override bool WaitsOffScreen => true;

    protected virtual void Move(Vector2 velocity) => m_Monster.SetSpeed(velocity);

    protected override void Begin()
    {
        m_SpeedVec = Toward(HeroPlace);
        m_Monster.Face(HeroPlace);
    }

    protected override void Act(float dt)
    {
        if (m_CurTime < m_DelayTime)
            return;
        Move(m_SpeedVec * float.Lerp(StartSpeed, EndSpeed, Math.Clamp(m_CurTime / DashTime, 0, 1)));
        if (m_CurTime >= DashTime)
            End();
    }

    protected override void OnCollisionEnter(Collider other)
    {
        if (!m_StartAct || other.Tag != GameConstVal.MapTag)
            return;
        m_SpeedVec = default;
        Move(default);
    }
}
