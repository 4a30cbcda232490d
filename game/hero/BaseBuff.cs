namespace Vornic;

/// <summary>Something that works on the hero until its game time is over.</summary>
public class BaseBuff
{
    protected Player m_Player = null!;
    protected BuffMgr m_BuffMgr = null!;
    protected float m_Duration, m_CurTime, m_Val, m_Val2, m_Val3;
    int m_BuffId;
    Node? m_Particle;

    public virtual void Init(Player player, BuffMgr buffMgr, float duration, int buffId, float val, float val2, float val3)
    {
        (m_Player, m_BuffMgr, m_Duration, m_BuffId) = (player, buffMgr, duration, buffId);
        (m_Val, m_Val2, m_Val3) = (val, val2, val3);
    }

    /// <summary>It was added again: its time begins anew, and the larger value stays.</summary>
    public virtual void Reload(float duration, float val, float val2, float val3)
    {
        Restart(duration);
        SetVal(val, 0, 0);
    }

    public virtual void Update(float dt)
    {
        m_CurTime += dt;
        if (m_CurTime >= m_Duration) m_BuffMgr.RemoveBuff(this);
    }

    public virtual void Destroy() => m_Particle?.Destroy();

    public int GetBuffId() => m_BuffId;
    public float GetVal() => m_Val;
    public float GetVal2() => m_Val2;
    public float GetVal3() => m_Val3;

    protected void Restart(float duration) => (m_Duration, m_CurTime) = (duration, 0);
    protected void SetVal(float val, float val2, float val3) => (m_Val, m_Val2, m_Val3) = (MathF.Max(m_Val, val), val2, val3);
    protected void AddVal(float val, float val2, float val3) => (m_Val, m_Val2, m_Val3) = (m_Val + val, m_Val2 + val2, m_Val3 + val3);

    /// <summary>What is seen on the hero meanwhile.</summary>
    protected void CreateParticle(string path)
    {
        m_Particle?.Destroy();
        m_Particle = ResManager.Instance.LoadGameObject(path, m_Player.EffectNode);
    }
}

/// <summary>Values add up, at most to a limit.</summary>
public sealed class StackingBuff(float most = float.PositiveInfinity) : BaseBuff
{
    public override void Reload(float duration, float val, float val2, float val3)
    {
        Restart(duration);
        AddVal(val, 0, 0);
        m_Val = MathF.Min(m_Val, most);
    }
}

/// <summary>Takes the next hit in the hero's place.</summary>
public sealed class ShieldBuff : BaseBuff
{
    public override void Init(Player player, BuffMgr buffMgr, float duration, int buffId, float val, float val2, float val3)
    {
        base.Init(player, buffMgr, duration, buffId, 0, 0, 0);
        CreateParticle(EffectConfig.ShieldBuffEffect);
    }

    public override void Reload(float duration, float val, float val2, float val3) => Restart(duration);
}

/// <summary>Nothing hurts, and all is faster and stronger: values for moving, firing and damage.</summary>
public sealed class NaNoboostBuff : BaseBuff
{
    public override void Init(Player player, BuffMgr buffMgr, float duration, int buffId, float val, float val2, float val3)
    {
        base.Init(player, buffMgr, duration, buffId, val, val2, val3);
        CreateParticle(EffectConfig.NanoboosuffEffect);
    }

    public override void Reload(float duration, float val, float val2, float val3)
    {
        Restart(duration);
        SetVal(val, val2, val3);
    }
}

/// <summary>The hero's breath where running tires him. It never ends.</summary>
public sealed class PlayerEnergy : BaseBuff
{
    const float Most = 100, Rest = 20, Run = 14;
    const string Bar = "PlayerEnergyProp";

    public override void Init(Player player, BuffMgr buffMgr, float duration, int buffId, float val, float val2, float val3) =>
        base.Init(player, buffMgr, duration, buffId, MathF.Max(val, Most), 0, 0);

    public override void Reload(float duration, float val, float val2, float val3) => Restart(duration);

    public override void Update(float dt)
    {
        m_Val = m_Player.Idle ? MathF.Min(m_Val + Rest * dt, Most) : MathF.Max(m_Val - Run * dt, 0);
        Events.UpdatePlayerEnergy.Send(Bar, Bar, m_Val / Most);
    }
}
