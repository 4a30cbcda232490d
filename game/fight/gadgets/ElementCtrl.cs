namespace Vornic;

/// <summary>A pad that the hero charges by standing on it. It then switches its gadgets for a while. The number of uses is limited.</summary>
public abstract class ElementCtrl : Component
{
    public enum EleCtrlState
    {
        None,
        Charging,
        UnCharging,
        Active,
        Close,
    }

    public int ActiveTimes = 1;

    /// <summary>An item that the pad costs. There is no way to pay it, so such a pad never charges.</summary>
    public int ConsumId;

    [Kept]
    public int ConsumCount;

    /// <summary>How many seconds the hero has to stand on the pad, and how long its gadgets stay switched.</summary>
    public float ChargeTime = .01f,
        LiveTime = 10;

    List<CElement> cElements = [];
    int m_LeftActiveTimes;
    float m_CurChargeTime,
        m_CurLiveTime;

    public EleCtrlState m_EleCtrlerState { get; private set; }

    /// <summary>The fraction of the time left in which the pad's gadgets stay switched, from 1 to 0.</summary>
    public float LiveLeft => 1 - m_CurLiveTime / LiveTime;

    public bool CheckMatEnough() => ConsumId == 0;

    protected override void OnCreate()
    {
        cElements = Node.Find(GameConstVal.ElementNode)?.GetAll<CElement>() ?? [];
        m_LeftActiveTimes = ActiveTimes;
        Init();
    }

    static bool IsHero(Collider other) => other.Tag is GameConstVal.DamageRangeTag or GameConstVal.CarrierTag;

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_EleCtrlerState is EleCtrlState.None or EleCtrlState.UnCharging && IsHero(other))
            m_EleCtrlerState = EleCtrlState.Charging;
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (m_EleCtrlerState == EleCtrlState.Charging && IsHero(other))
            m_EleCtrlerState = EleCtrlState.UnCharging;
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if (dt <= 0)
            return;
        if (m_EleCtrlerState == EleCtrlState.Charging && CheckMatEnough())
            Charge(dt);
        else if (m_EleCtrlerState == EleCtrlState.UnCharging)
            Drain(dt);
        else if (m_EleCtrlerState == EleCtrlState.Active && (m_CurLiveTime += dt) >= LiveTime)
            PowerRunOut();
    }

    void Charge(float dt)
    {
        if ((m_CurChargeTime += dt) < ChargeTime)
        {
            PowerIncrease(m_CurChargeTime / ChargeTime);
            return;
        }
        (m_EleCtrlerState, m_CurChargeTime) = (EleCtrlState.Active, 0);
        EleActive();
    }

    void Drain(float dt)
    {
        if ((m_CurChargeTime -= dt) > 0)
        {
            PowerDecrease(m_CurChargeTime / ChargeTime);
            return;
        }
        (m_EleCtrlerState, m_CurChargeTime) = (EleCtrlState.None, 0);
        PowerDecreaseEnd();
    }

    /// <summary>Uses the pad once.</summary>
    public void EleActive()
    {
        m_LeftActiveTimes--;
        RevertEleState();
        PowerIncreaseEnd();
    }

    public void PowerRunOut()
    {
        m_CurLiveTime = 0;
        RevertEleState();
        m_EleCtrlerState = m_LeftActiveTimes > 0 ? EleCtrlState.None : EleCtrlState.Close;
        if (m_LeftActiveTimes > 0)
            TimeOver();
        else
            Close();
    }

    public void RevertEleState() => cElements.ForEach(element => element.RevertEleState());

    // ---- what each kind of pad overrides to show its state ----

    protected abstract void Init();
    protected abstract void PowerIncrease(float percent);
    protected abstract void PowerIncreaseEnd();
    protected abstract void PowerDecrease(float percent);
    protected abstract void PowerDecreaseEnd();
    protected abstract void TimeOver();
    protected abstract void Close();
}
