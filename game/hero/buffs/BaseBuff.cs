namespace Vornic;

/// <summary>A temporary effect on the hero.</summary>
public abstract class BaseBuff
{
    protected Player m_Player = null!;
    protected BuffMgr m_BuffMgr = null!;
    protected float m_Duration,
        m_CurTime,
        m_Val,
        m_Val2,
        m_Val3;
    int m_BuffId;
    Node? m_Particle;

    public virtual void Init(Player player, BuffMgr buffMgr, float duration, int buffId, float val, float val2, float val3)
    {
        (m_Player, m_BuffMgr, m_Duration, m_BuffId) = (player, buffMgr, duration, buffId);
        (m_Val, m_Val2, m_Val3) = (val, val2, val3);
    }

    /// <summary>Renews the buff when the hero gets it again. The longer time and the higher value count.</summary>
    public virtual void Reload(float duration, float val, float val2, float val3)
    {
        Restart(duration);
        SetVal(val, 0, 0);
    }

    public virtual void Update(float dt)
    {
        m_CurTime += dt;
        if (m_CurTime >= m_Duration)
            m_BuffMgr.RemoveBuff(this);
    }

    public virtual void Destroy() => m_Particle?.Destroy();

    public int GetBuffId() => m_BuffId;

    public float GetVal() => m_Val;

    public float GetVal2() => m_Val2;

    public float GetVal3() => m_Val3;

    /// <summary>Restarts the buff for this time, or for the time left if that is longer.</summary>
    protected void Restart(float duration) => (m_Duration, m_CurTime) = (MathF.Max(duration, m_Duration - m_CurTime), 0);

    protected void SetVal(float val, float val2, float val3) => (m_Val, m_Val2, m_Val3) = (MathF.Max(m_Val, val), val2, val3);

    protected void AddVal(float val, float val2, float val3) => (m_Val, m_Val2, m_Val3) = (m_Val + val, m_Val2 + val2, m_Val3 + val3);

    /// <summary>Shows an effect on the hero while the buff lasts.</summary>
    protected void CreateParticle(string path)
    {
        m_Particle?.Destroy();
        m_Particle = ResManager.Instance.LoadGameObject(path, m_Player.EffectNode);
    }
}
