namespace Vornic;

/// <summary>A pickup that waits for a while, gives something at the first touch, and is gone after a last flash.</summary>
public abstract class TimedProp : BaseProp
{
    /// <summary>Templates of what is seen while it waits, and when it is taken.</summary>
    public Node Appear = null!, Disappear = null!;
    /// <summary>So long it waits on the map.</summary>
    public float KeepTime = 1;
    public float m_EndedTime = 1;
    protected Node m_Appear = null!, m_Disappear = null!;
    bool m_IsDeath;
    float m_CurLiveTime, m_CurTime;

    protected virtual string LabelName => $"{m_PropName}";
    protected virtual bool CarrierTakesIt => false;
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
        if (m_IsDeath ? (m_CurTime += dt) >= m_EndedTime : (m_CurLiveTime += dt) >= KeepTime) Remove();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        bool fits = CarrierTakesIt ? IsHeroOrCarrier(other) : other.Tag == GameConstVal.DamageRangeTag;
        if (m_IsDeath || m_Appear == null || !fits || HeroOf(other) is not { } player || !CanTake(player)) return;
        m_IsDeath = true;
        Get<CircleCollider>()!.Enabled = false;
        Grant(player);
        Show(taken: true);
        BroadGainProp();
    }
}

/// <summary>Starts a buff on the hero.</summary>
public sealed class BuffProp : TimedProp
{
    public float EffectTime = 5;
    public BuffType m_BuffType;
    public float m_Val, m_Val2, m_Val3;

    protected override void Grant(Player player)
    {
        float time = player.m_BuffMgr.GetBuffAdTime() * EffectTime;
        player.m_BuffMgr.AddBuff(m_BuffType, time, m_Val, m_Val2, m_Val3);
        Events.AddFightUICountItem.Send($"{m_PropName}", $"{m_PropName}", time);
    }
}

/// <summary>A heart. It stays where it is while none is missing.</summary>
public class CureProp : TimedProp
{
    protected virtual float Hearts => 1;
    protected override bool CarrierTakesIt => true;
    protected override bool CanTake(Player player) => player.m_PlayerData.CheckCanAddHp();
    protected override void Grant(Player player) => player.m_PlayerData.AddHp(Hearts);
}

/// <summary>All hearts at once.</summary>
public sealed class MedicalKitProp : CureProp { protected override float Hearts => 100; }

/// <summary>Lends a gun in place of the main one, or beside it.</summary>
public sealed class WeaponProp : TimedProp
{
    public float EffectTime = 5;
    public GameWeapon m_WamponName = GameWeapon.weapon_firegun;
    public bool SecondWeapon;

    protected override string LabelName => $"{m_WamponName}";

    protected override void Grant(Player player)
    {
        if (SecondWeapon) player.ChangeThirdWeapon(LabelName, EffectTime, DamageCoefficient);
        else player.ChangeWeapon(LabelName, EffectTime, DamageCoefficient);
        Events.AddFightUICountItem.Send(SecondWeapon ? "SecondWeapon" : "Weapon", LabelName, EffectTime);
    }
}

/// <summary>Gives nothing itself: objectives count it.</summary>
public sealed class CollectProp : TimedProp
{
    protected override string LabelName => "";
    protected override bool CarrierTakesIt => true;
}
