/*
 * Begin fixes the direction to the hero once and Act keeps to it until m_CurTime passes m_EndTime,
 * so the leap doesn't follow a hero who steps aside.
 */
namespace Vornic;

/// <summary>Leaps at the hero and bites when he is close.</summary>
public sealed class AIBiteAct : SkillAct
{
    const float m_EndTime = 1;

    public float StartSpeed = 10,
        EndSpeed,
        TriggerRange = 5;
    Vector2 m_LockSpeed;

    public AIBiteAct() => DtTime = 3;

    protected override bool CanBegin() => (HeroPlace - Node.Position).LengthSquared() < TriggerRange * TriggerRange;

    protected override void Begin()
    {
        m_Monster.Face(HeroPlace);
        m_LockSpeed = Toward(HeroPlace);
    }

    protected override void Act(float dt)
    {
        if (m_CurTime <= m_EndTime)
        {
            // With 10 and 0, the speed is 5 at m_CurTime .5.
            m_Monster.SetSpeed(m_LockSpeed * float.Lerp(StartSpeed, EndSpeed, m_CurTime / m_EndTime));
            return;
        }
        m_Monster.SetSpeed(default);
        End();
    }
}
