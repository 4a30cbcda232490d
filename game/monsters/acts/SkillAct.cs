namespace Vornic;

/// <summary>The base of all skills. Waits until the skill is ready, takes the monster's skill slot, runs the skill and releases the slot.</summary>
public abstract class SkillAct : AiBase
{
    /// <summary>Seconds between the end of a skill and its next use.</summary>
    public float DtTime = 2;

    /// <summary>The sound at the beginning of the skill. If empty, the common attack sound or a boss's roar is played.</summary>
    public string Cry = "";

    readonly List<Node> boundNodes = [];

    /// <summary>True while the skill runs.</summary>
    public bool UnderWay => m_StartAct;

    /// <summary>
    /// Seconds since the skill began, on the skill's own timer (see <see cref="TimerSpeed"/>). They run backward while a hook that has hit something returns.
    /// </summary>
    public virtual float Seconds => m_CurTime;

    protected virtual string Clip => GameConstVal.Skill01;

    /// <summary>Where the skill's animation starts, from 0 to 1.</summary>
    protected virtual float ClipStart => 0;

    /// <summary>The animation after the skill.</summary>
    protected virtual string RestClip => GameConstVal.Run;

    /// <summary>The speed of the skill's timer, for both the skill and the wait before it.</summary>
    protected virtual float TimerSpeed => 1;

    /// <summary>Whether this is the monster's second skill.</summary>
    protected virtual bool IsSecond => false;

    /// <summary>Whether the time between two uses also counts down off screen.</summary>
    protected virtual bool WaitsOffScreen => false;

    protected virtual bool CanBegin() => true;

    protected abstract void Begin();

    /// <summary>Called in every frame in which the monster can act. Call <see cref="End"/> to end the skill.</summary>
    protected abstract void Act(float dt);

    protected override void OnUpdate()
    {
        float dt = GetDtTime() * TimerSpeed;
        if (dt <= 0)
        {
            if (m_StartAct)
                m_Monster.SetAbsSpeed(default);
            return;
        }
        m_CurTime += m_StartAct || WaitsOffScreen ? dt : GetActDtTime() * TimerSpeed;
        if (m_StartAct)
            Act(dt);
        else if (m_CurTime >= DtTime && CanBegin() && (IsSecond ? m_Monster.TriggerSecondAct() : m_Monster.TriggerFirstAct()))
        {
            m_CurTime = 0;
            m_StartAct = true;
            m_Monster.SetSpeed(default);
            m_Monster.PlayAnim(Clip, -1, ClipStart);
            AudioManager.Instance.PlayOneShot(
                Cry != "" ? Cry
                    : m_Monster.IsBoss ? AudioConfig.BossRoar
                    : AudioConfig.MonsterAttack,
                .7f
            );
            Begin();
        }
    }

    /// <summary>Called when the skill ends or the monster dies. Undoes what the skill has changed.</summary>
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
        m_Monster.PlayAnim(RestClip, -1, 0);
        if (IsSecond)
            m_Monster.EndSecondAct();
        else
            m_Monster.EndFirstAct();
    }

    /// <summary>Breaks the skill off and doesn't use it again in this life. The monster goes on chasing the hero.</summary>
    public void GiveUp()
    {
        if (m_StartAct)
        {
            End();
            m_Monster.SetCollisionEnable(true); // it may have been in the air or underground
        }
        Enabled = false;
    }

    /// <summary>Sets the speed of animations that use this parameter: 1 is forward, 0 stops, −1 is backward.</summary>
    protected void SetClipDirection(float direction) => m_Monster.SetAnimFloat(GameConstVal.SpeedSymbolStr, direction);

    /// <summary>Registers a node that belongs to the skill, such as a mark. It is destroyed when the monster dies.</summary>
    protected Node BindToMonster(Node thing)
    {
        boundNodes.RemoveAll(static other => !other.IsAlive());
        boundNodes.Add(thing);
        return thing;
    }

    protected override void OnDisable()
    {
        foreach (var thing in boundNodes)
            if (thing.IsAlive())
                thing.Destroy();
        boundNodes.Clear();
    }
}
