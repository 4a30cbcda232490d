namespace Vornic;

/// <summary>A pickup that disappears after some time. It gives its contents at the first touch and then plays a last effect.</summary>
public abstract class TimedProp : BaseProp
{
    /// <summary>The templates of the effects while the pickup waits, and when it is taken.</summary>
    public Node Appear = null!,
        Disappear = null!;

    /// <summary>Seconds until the pickup disappears.</summary>
    public float KeepTime = 1;
    public float m_EndedTime = 1;
    protected Node m_Appear = null!,
        m_Disappear = null!;
    bool m_IsDeath;
    float m_CurLiveTime,
        m_CurTime;

    public float SecondsLeft => KeepTime - m_CurLiveTime;

    /// <summary>The item whose picture is shown with the countdown of what the pickup gives, or "" if that doesn't end.</summary>
    public virtual string CountdownItem => "";

    protected virtual string LabelName => $"{m_PropName}";

    /// <summary>Whether the hero also gets it when he drives over it.</summary>
    public virtual bool CarrierTakesIt => false;

    protected virtual bool CanTake(Player player) => true;

    protected virtual void Grant(Player player) { }

    protected override void OnCreate()
    {
        base.OnCreate();
        AdapterName(LabelName);
    }

    protected override void OnStart()
    {
        m_Appear = Appear.Copy(Node);
        m_Disappear = Disappear.Copy(Node);
        Show(taken: false);
    }

    protected void Show(bool taken)
    {
        m_Appear.Active = !taken;
        m_Disappear.Active = taken;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        float dt = BaseScene.GetDtTime();
        if (m_IsDeath ? (m_CurTime += dt) >= m_EndedTime : (m_CurLiveTime += dt) >= KeepTime)
            Remove();
    }

    protected override void OnTriggerEnter(Collider other) => Touch(other);

    // Also check while the hero stands on the pickup, because he may only now be able to take it, for example a heart after he was hurt.
    protected override void OnTriggerStay(Collider other) => Touch(other);

    void Touch(Collider other)
    {
        bool fits = CarrierTakesIt ? IsHeroOrCarrier(other) : other.Tag == GameConstVal.DamageRangeTag;
        if (m_IsDeath || m_Appear == null || !fits || HeroOf(other) is not { } player || !CanTake(player))
            return;
        m_IsDeath = true;
        Get<CircleCollider>()!.Enabled = false;
        Grant(player);
        Show(taken: true);
        BroadGainProp();
    }
}
