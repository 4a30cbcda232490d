namespace Vornic;

/// <summary>Several rushes in a row, then a pause. A rush that touches the hero ends the row.</summary>
public abstract class BurstRushAct : RushAct
{
    /// <summary>The number of rushes in a row.</summary>
    public int PursueTimes;
    int m_PursueTimes;

    /// <summary>The number of rushes left in this row.</summary>
    public int GetLeftPursueTimes() => PursueTimes - m_PursueTimes;

    /// <summary>Called when a rush has touched the hero or his vehicle: it is the last of its row.</summary>
    public void TriggerPlayer()
    {
        if (m_StartAct)
            m_PursueTimes = PursueTimes - 1;
    }

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        m_PursueTimes = 0;
    }

    protected override void Begin()
    {
        if (m_PursueTimes >= PursueTimes)
            m_PursueTimes = 0;
        base.Begin();
    }

    protected override void OnEnd()
    {
        m_PursueTimes++;
        if (m_PursueTimes < PursueTimes)
            m_CurTime = DtTime;
    }

    public override void Death()
    {
        base.Death();
        m_PursueTimes = 0;
    }
}

public sealed class AICrazyPursueXAct : BurstRushAct;

/// <summary>A long rush with a larger collider than the monster normally has.</summary>
public sealed class AI4001CrazyPursueXAct : BurstRushAct
{
    const float RushRadius = 1.5f,
        Radius = .5f;

    public CircleCollider m_CircleCollider = null!;

    public AI4001CrazyPursueXAct() => (m_SkillTime, m_Distance) = (2, 12);

    protected override float ArrowWidth => 4;

    protected override void Begin()
    {
        base.Begin();
        m_CircleCollider.Radius = RushRadius;
    }

    protected override void OnEnd()
    {
        base.OnEnd();
        m_CircleCollider.Radius = Radius;
    }
}

/// <summary>Sits on a trigger around a monster and reports when a rush touches the hero.</summary>
public abstract class RushTrigger<T> : Component
    where T : BurstRushAct
{
    T m_PursueXAct = null!;

    protected override void OnStart() => m_PursueXAct = Node.GetAbove<T>()!;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Tag is GameConstVal.CarrierTag or GameConstVal.DamageRangeTag)
            m_PursueXAct.TriggerPlayer();
    }
}

public sealed class Trigger2013 : RushTrigger<AICrazyPursueXAct>;

public sealed class Trigger4001 : RushTrigger<AI4001CrazyPursueXAct>;
