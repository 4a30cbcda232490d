namespace Vornic;

/// <summary>A temporary effect on a monster.</summary>
public abstract class AiBaseBuff
{
    protected Monster m_Monster = null!;
    protected AiBuffMgr m_BuffMgr = null!;
    protected AiBuffType m_BuffId;
    protected double m_Val;
    protected float m_DtTime;

    /// <summary>The visual effect on the monster. It is removed with the buff.</summary>
    protected Node? m_Effect;
    float m_Duration,
        m_CurTime;

    [Kept]
    public AiBuffType GetBuffId() => m_BuffId;

    public double GetVal() => m_Val;

    [Kept]
    public void AddVal(float val) => m_Val += val;

    public void Init(Monster monster, AiBuffMgr buffMgr, float duration, AiBuffType buffId, double val = 0, float dtTime = 0)
    {
        (m_Monster, m_BuffMgr, m_BuffId) = (monster, buffMgr, buffId);
        Begin(duration, val, dtTime);
    }

    /// <summary>Seconds until the buff ends.</summary>
    protected float SecondsLeft => m_Duration - m_CurTime;

    /// <summary>Starts the buff's time anew when the monster gets the same buff again.</summary>
    public virtual void Reload(float duration, double val, float dtTime) => Begin(duration, val, dtTime);

    void Begin(float duration, double val, float dtTime)
    {
        (m_Duration, m_CurTime, m_DtTime) = (duration, 0, dtTime);
        SetVal(val);
    }

    /// <summary>Applies the buff's value. Called at the beginning and at each renewal.</summary>
    public virtual void SetVal(double val) => m_Val = val;

    public virtual void Update(float dt)
    {
        m_CurTime += dt;
        if (m_CurTime >= m_Duration)
            m_BuffMgr.RemoveBuff(m_BuffId);
    }

    /// <summary>Ends the buff for any reason, and undoes what it has changed.</summary>
    public virtual void Destroy() => DestroyEffect();

    public void DestroyEffect()
    {
        if (m_Effect?.Get<Reused>() is { } reused)
            reused.PutAway();
        else
            m_Effect?.Destroy();
        m_Effect = null;
    }

    /// <summary>The factor for the monster's animation speed: the given change plus those of all other buffs. Another buff that freezes stops it.</summary>
    protected float AnimationSpeed(double own = 0) =>
        m_BuffMgr.CheckHasForzenBuff(m_BuffId) ? 0 : MathF.Max((float)own + 1 + m_BuffMgr.GetIncMoveSpeed(m_BuffId), 0);
}
