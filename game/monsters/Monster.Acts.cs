namespace Vornic;

// The skill slot, the switch between chasing and knock-back, and the body and animation functions that acts use.
public partial class Monster
{
    protected const float HeldDrag = 10000;
    const float HeldMass = 100000,
        RushMass = 1e9f;

    protected float m_OriSpeed = 1,
        m_CurSpeed = 1;
    bool m_InShadowView;
    float legSpeed = 1;

    /// <summary>Whether the monster can't be pushed while it uses its first skill.</summary>
    protected virtual bool StandsInFirstAct => false;
    protected virtual bool StandsInSecondAct => false;

    public void SetActEnable(bool enable)
    {
        foreach (var act in m_AiBase)
            act.Enabled = enable && act != m_BeatBackAct;
    }

    // ---- skills, one at a time ----

    public virtual bool TriggerFirstAct() => StopForAct(StandsInFirstAct);

    public virtual void EndFirstAct() => ChaseAfterAct(StandsInFirstAct);

    public virtual bool TriggerSecondAct() => StopForAct(StandsInSecondAct);

    public virtual void EndSecondAct() => ChaseAfterAct(StandsInSecondAct);

    bool StopForAct(bool stands)
    {
        if (!TriggerAct())
            return false;
        if (m_PursureAct != null)
            m_PursureAct.Enabled = false;
        if (m_BeatBackAct != null)
            m_BeatBackAct.Enabled = false;
        if (stands)
            SetRightBodyType(BodyKind.Static);
        return true;
    }

    void ChaseAfterAct(bool stood)
    {
        EndAct();
        if (stood)
            SetRightBodyType(BodyKind.Dynamic);
        if (m_PursureAct != null)
            m_PursureAct.Enabled = true;
        if (m_BeatBackAct != null)
            m_BeatBackAct.Enabled = false;
    }

    /// <summary>Takes the skill slot. Fails while another skill runs, or while the monster is frozen or stunned.</summary>
    protected bool TriggerAct()
    {
        if (m_UsingSkill || HasSkillBrokenBuff())
            return false;
        m_UsingSkill = true;
        SetAbsAnimSpeed(1);
        CheckLayerChanged();
        return true;
    }

    public void EndAct()
    {
        m_UsingSkill = false;
        SetAbsAnimSpeed(m_CurSpeed);
    }

    // ---- chasing or being knocked back ----

    /// <summary>Switches to knock-back. Returns false if this hit can't push the monster, for example because hits only slow it down.</summary>
    public virtual bool TriggerBackAct()
    {
        if (!CanBePushed || m_PursureAct == null || m_BeatBackAct == null)
            return false;
        bool slows = m_PursureAct.TriggerScalePursue();
        if (slows)
            m_PursureAct.SetHittedSpeedScaleEnable();
        m_PursureAct.Enabled = slows;
        m_BeatBackAct.Enabled = !slows;
        return !slows;
    }

    bool CanBePushed => !m_UsingSkill && m_NormalBackAct && (!m_InDeath || m_DeadthBackAct);

    public virtual void EndBackAct()
    {
        if (m_PursureAct is { } chase && !chase.TriggerScalePursue())
            EndBackActAbs();
    }

    public virtual void EndBackActAbs()
    {
        if (m_UsingSkill)
            return;
        if (m_PursureAct != null)
            m_PursureAct.Enabled = !m_InDeath;
        if (m_BeatBackAct != null)
            m_BeatBackAct.Enabled = false;
    }

    /// <summary>Makes an ordinary monster chase this node instead of the hero, or the hero again if it is null.</summary>
    public void SetPlayerPauseGo(Node? node)
    {
        if (m_IsNormalMonster)
            m_PursureAct?.SetPlayerPauseGo(node);
    }

    /// <summary>Makes an ordinary monster chase this charm mine before any other target, until the mine is gone.</summary>
    public void SetCharmMinePauseGo(Node? node)
    {
        if (m_IsNormalMonster)
            m_PursureAct?.SetTargetMineNode(node);
    }

    // ---- the body ----

    /// <summary>Sets the speed in units per second, changed by the monster's buffs.</summary>
    public virtual void SetSpeed(Vector2 velocity) =>
        SetAbsSpeed(m_AiBuffMgr == null ? velocity : velocity * (1 + m_AiBuffMgr.GetIncMoveSpeed(AiBuffType.None)));

    /// <summary>Makes a steady monster immovable while it stands. Whoever moves a monster by other means than <see cref="SetSpeed"/> says so here.</summary>
    public virtual void StandFirm(bool stands) { }

    public virtual void SetAbsSpeed(Vector2 velocity)
    {
        if (m_RightBody.Kind != BodyKind.Static)
            m_RightBody.Velocity = velocity;
    }

    public float GetIncMoveSpeed() => m_AiBuffMgr?.GetIncMoveSpeed(AiBuffType.None) ?? 0;

    public void SetRightBodyType(BodyKind kind) => m_RightBody.Kind = kind;

    public virtual void SetCollisionEnable(bool enable)
    {
        m_RightBody.Simulated = enable;
        m_Collider.Enabled = enable;
    }

    /// <summary>Makes the body so heavy that nothing moves it, until <see cref="ResetStaticByRigidProp"/>.</summary>
    public void SetStaticByRigidProp() => (m_RightBody.Drag, m_RightBody.AngularDrag, m_RightBody.Mass) = (HeldDrag, HeldDrag, HeldMass);

    public void ResetStaticByRigidProp() => (m_RightBody.Drag, m_RightBody.AngularDrag, m_RightBody.Mass) = (0, 0, m_OriMass);

    /// <summary>Makes the monster push others aside without being pushed itself.</summary>
    public void SetUnstoppable(bool on) => m_RightBody.Mass = on ? RushMass : m_OriMass;

    public void Face(Vector3 place) => FaceAlong((place - Node.Position).AsVector2());

    public void FaceAlong(Vector2 direction) => Node.Up = new(direction, 0);

    /// <summary>Whether the monster is on screen or just outside it. Farther away it passes through walls and other monsters.</summary>
    public bool InShadowView
    {
        get => m_InShadowView;
        set
        {
            m_InShadowView = value;
            CheckLayerChanged();
            LookForWayOut();
        }
    }

    public virtual void CheckLayerChanged() => Node.Layer = m_InShadowView || m_UsingSkill ? m_OriLayer : GameConstVal.CrossMonsterLayer;

    public bool Flies => m_OriLayer == GameConstVal.FlyMonsterLayer;

    // ---- animation ----

    public void PlayAnim(string name, int layer, float normalizedTime) => SkinePlayerAnim.Play(name, layer, normalizedTime);

    public void SetAnimFloat(string name, float value) => SkinePlayerAnim.SetParameter(name, value);

    public void SetAbsAnimSpeed(float speed) => SkinePlayerAnim.Speed = speed;

    /// <summary>Restores the animation speed after a hit or a freeze. A running skill has its own, or it would be seen to strike later than it hurts.</summary>
    public void ResetSpeed() => SetAbsAnimSpeed(m_UsingSkill && m_CurSpeed > 0 ? 1 : m_CurSpeed);

    /// <summary>Slows the running animation when others block the monster, so that it doesn't run on the spot.</summary>
    public void PaceLegs(float wantedSpeed, float dt)
    {
        const float least = .3f,
            rate = 6;
        legSpeed += (MathF.Min(1, m_RightBody.Velocity.Length() / MathF.Max(wantedSpeed, .01f)) - legSpeed) * MathF.Min(1, dt * rate);
        SetAbsAnimSpeed(m_CurSpeed * MathF.Max(legSpeed, least));
    }

    /// <summary>Sets the animation speed as a fraction of the usual one. A running skill keeps its own speed.</summary>
    public void SetAnimSpeed(float factor)
    {
        m_CurSpeed = m_OriSpeed * factor;
        if (!m_UsingSkill && !m_InDeath)
            ResetSpeed();
    }

    /// <summary>Sets the animation speed as a fraction of the usual one. At 0 a running skill stands still too.</summary>
    public void SetAnimSpeedByFrozen(float factor)
    {
        m_CurSpeed = m_OriSpeed * factor;
        if (!m_InDeath)
            ResetSpeed();
    }
}
