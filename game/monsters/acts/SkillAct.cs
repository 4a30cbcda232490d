namespace Vornic;

/// <summary>
/// What all skills share: wait, take the slot, run the course, give the slot back.
/// A skill's own class says what it does meanwhile.
/// </summary>
public abstract class SkillAct : AiBase
{
    /// <summary>Seconds between the end of a skill and the next one.</summary>
    public float DtTime = 2;

    /// <summary>The sound that announces it; a snarl or a boss's roar without one.</summary>
    public string Cry = "";

    readonly List<Node> held = [];

    /// <summary>It is between its beginning and its end.</summary>
    public bool UnderWay => m_StartAct;

    /// <summary>On its own timer, since it began.</summary>
    public float Seconds => m_CurTime;

    protected virtual string Clip => GameConstVal.Skill01;

    /// <summary>Where in its clip it begins, 0 to 1.</summary>
    protected virtual float ClipStart => 0;

    /// <summary>What the monster plays afterwards.</summary>
    protected virtual string RestClip => GameConstVal.Run;

    /// <summary>How fast its own timer runs, waiting too.</summary>
    protected virtual float Pace => 1;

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
        float dt = GetDtTime() * Pace;
        if (dt <= 0)
        {
            if (m_StartAct)
                m_Monster.SetAbsSpeed(default);
            return;
        }
        m_CurTime += m_StartAct || WaitsUnseen ? dt : GetActDtTime() * Pace;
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
        m_Monster.PlayAnim(RestClip, -1, 0);
        if (IsSecond)
            m_Monster.EndSecondAct();
        else
            m_Monster.EndFirstAct();
    }

    /// <summary>1 plays the clips that heed it, 0 holds them, −1 plays them backward.</summary>
    protected void SetClipDirection(float direction) => m_Monster.SetAnimFloat(GameConstVal.SpeedSymbolStr, direction);

    /// <summary>A mark, an arm or the like that means nothing without the monster: it goes when that dies.</summary>
    protected Node Hold(Node thing)
    {
        held.RemoveAll(static other => !other.IsAlive());
        held.Add(thing);
        return thing;
    }

    protected override void OnDisable()
    {
        foreach (var thing in held)
            if (thing.IsAlive())
                thing.Destroy();
        held.Clear();
    }
}
