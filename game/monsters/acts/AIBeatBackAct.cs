/*
 * Turns a bullet hit into a short timed push or lift. The OnHit methods differ only in type and
 * direction and meet in Start, which takes speeds and duration from the bullet and raises
 * m_StartAct. OnUpdate then drives the monster until m_BackTime has run and hands over through
 * EndBackAct or EndBackActAbs. If the component is disabled midway, OnDisable resets the monster
 * instead.
 */
namespace Vornic;

/// <summary>Moves a monster that is knocked back or lifted by a hit.</summary>
public sealed class AIBeatBackAct : AiBase
{
    public enum BeatBackType
    {
        None,
        OnPos,
        OnVec,
        OnUp,
        OnVecAbs,
    }

    const float LeastWeight = .01f,
        LeastTime = .01f;

    float m_BackStartSpeed = 1,
        m_BackEndSpeed = .5f,
        m_BackTime = .2f,
        m_Weight = 1;
    Vector2 m_SpeedVec2;
    BeatBackType m_BeatBackType;

    /// <summary>
    /// The push speed is divided by this, so weight 2 halves it; the floor keeps the divisor above
    /// zero.
    /// </summary>
    public void SetWeight(float weight) => m_Weight = MathF.Max(weight, LeastWeight);

    /// <summary>Pushes the monster away from the bullet.</summary>
    public void OnHit_Pos(Node bulletTsf) => Start(BeatBackType.OnPos, bulletTsf, -Toward(bulletTsf.Position));

    /// <summary>Pushes the monster away from the bullet, regardless of its weight.</summary>
    public void OnHit_VecAbs(Node bulletTsf) => Start(BeatBackType.OnVecAbs, bulletTsf, -Toward(bulletTsf.Position));

    /// <summary>Pushes the monster in the direction in which the bullet flies.</summary>
    public void OnHit_Vec(Node bulletTsf) => Start(BeatBackType.OnVec, bulletTsf, bulletTsf.Right.AsVector2());

    /// <summary>Lifts the monster without moving it sideways.</summary>
    public void OnHit_Up(Node bulletTsf) => Start(BeatBackType.OnUp, bulletTsf, default);

    /// <summary>
    /// A hit during a push replaces it and restarts the timer. LeastTime keeps the division by
    /// m_BackTime valid.
    /// </summary>
    void Start(BeatBackType type, Node bullet, Vector2 direction)
    {
        var by = bullet.Get<BaseBullet>()!;
        (m_BackStartSpeed, m_BackEndSpeed, m_BackTime) = (by.BackStartSpeed, by.BackEndSpeed, MathF.Max(by.BackTime, LeastTime));
        (m_BeatBackType, m_SpeedVec2) = (type, direction);
        m_CurTime = 0;
        m_StartAct = true;
    }

    protected override void OnUpdate()
    {
        if (!m_StartAct)
            return;
        float dt = GetDtTime();
        // While no time passes the monster stands still and the timer waits, so the push continues
        // afterwards.
        if (dt <= 0)
        {
            m_Monster.SetAbsSpeed(default);
            return;
        }
        m_CurTime += dt;
        float part = m_CurTime / m_BackTime;
        if (part >= 1)
        {
            bool forced = m_BeatBackType == BeatBackType.OnVecAbs;
            m_CurTime = 0;
            // Cleared before the hand-over, so that an OnDisable it sets off skips the speed
            // reset.
            m_StartAct = false;
            if (forced)
                m_Monster.EndBackActAbs();
            else
                m_Monster.EndBackAct();
        }
        else if (m_BeatBackType == BeatBackType.OnUp)
        {
            // An arc that starts and ends at 0: with speed 1 and .2 s, Z is -.05 at half time.
            Node.Position = Node.Position with { Z = -m_BackStartSpeed * m_CurTime * (1 - part) };
            m_Monster.SetAbsSpeed(default);
        }
        else
            m_Monster.SetAbsSpeed(m_SpeedVec2 * float.Lerp(m_BackStartSpeed, m_BackEndSpeed, part) / (m_BeatBackType == BeatBackType.OnVecAbs ? 1 : m_Weight));
    }

    protected override void OnDisable()
    {
        m_BeatBackType = BeatBackType.None;
        // Comes before the m_StartAct check, because a finished lift can leave Z slightly off 0.
        if (Node.Position is { Z: not 0 } place)
            Node.Position = place with { Z = 0 };
        if (!m_StartAct)
            return;
        m_StartAct = false;
        m_Monster.ResetSpeed();
        m_Monster.ResetStaticByRigidProp();
    }
}
