namespace Vornic;

/// <summary>
/// What all skills share: wait, take the slot, run the course, give the slot back.
/// A skill's own class says what it does meanwhile.
/// </summary>
public abstract class SkillAct : AiBase
{
    /// <summary>Seconds between the end of a skill and the next one.</summary>
    public float DtTime = 2;

    protected virtual string Clip => GameConstVal.Skill01;

    /// <summary>It takes the second of the monster's two slots.</summary>
    protected virtual bool IsSecond => false;

    /// <summary>It gets ready off screen, too.</summary>
    protected virtual bool WaitsUnseen => false;

    protected virtual bool CanBegin() => true;

    protected abstract void Begin();

    /// <summary>Every frame in which the monster can act; <see cref="End"/> ends it.</summary>
    protected abstract void Act(float dt);

    protected override void OnUpdate()
    {
        float dt = GetDtTime();
        if (dt <= 0)
        {
            if (m_StartAct)
                m_Monster.SetAbsSpeed(default);
            return;
        }
        if (m_StartAct || WaitsUnseen || m_Monster.InCameraView)
            m_CurTime += dt;
        if (m_StartAct)
            Act(dt);
        else if (m_CurTime >= DtTime && CanBegin() && (IsSecond ? m_Monster.TriggerSecondAct() : m_Monster.TriggerFirstAct()))
        {
            m_CurTime = 0;
            m_StartAct = true;
            m_Monster.SetSpeed(default);
            m_Monster.PlayAnim(Clip, -1, 0);
            AudioManager.Instance.PlayOneShot(m_Monster.IsBoss ? AudioConfig.BossRoar : AudioConfig.MonsterAttack, .7f);
            Begin();
        }
    }

    /// <summary>It is over, or the monster dies: undo what it changed.</summary>
    protected virtual void OnEnd() { }

    public override void Death()
    {
        base.Death();
        OnEnd();
    }

    protected void End()
    {
        m_CurTime = 0;
        m_StartAct = false;
        OnEnd();
        m_Monster.PlayAnim(GameConstVal.Run, -1, 0);
        if (IsSecond)
            m_Monster.EndSecondAct();
        else
            m_Monster.EndFirstAct();
    }
}
