namespace Vornic.Weapon;

/// <summary>The hero's second weapon. It fires either at regular intervals, or when it is charged and the player doesn't move.</summary>
/// <param name="weaponName">The weapon's name in Item.csv.</param>
public abstract class SecondGun(string weaponName) : Gun
{
    /// <summary>How a second weapon fires. Automatic: at regular intervals. Passiveness: when the player lets go and there is a target. The last one needs no target.</summary>
    public enum TriggerType
    {
        None,
        Automatic,
        Passiveness,
        PassivenessNoLockMonsterNeeded,
    }

    public enum PowerIncreaseTpye
    {
        None,
        Move,
        Always,
    }

    public enum ShowPowerIncreaseIcon
    {
        UnShow,
        Show,
    }

    public string WeaponName => weaponName;

    // Set by the template
    public PowerIncreaseTpye m_PowerTriggerType = PowerIncreaseTpye.Always;
    public TriggerType m_TriggerType = TriggerType.Automatic;
    public ShowPowerIncreaseIcon m_PowerShowType = ShowPowerIncreaseIcon.Show;

    /// <summary>The number of shots that can be saved up, and the seconds between them when they are fired.</summary>
    public float m_MaxFireTimes = 1,
        m_FireTime;

    float m_CurFireTime;
    ItemItem m_WeaponItem = null!;

    static WeaponMgr Profile => SystemMgr.Current.m_WeaponMgr;

    /// <summary>Whether the player is moving the hero.</summary>
    static bool PlayerMoves => Joystick.Main is { FingerCount: > 0 } || Input.IsAnyKeyHeld;

    /// <summary>The winner throws and lays nothing any more.</summary>
    protected static bool Rests => General.mg.CurScene is FightScene { Ended: true };
    bool IsPassive => m_TriggerType is TriggerType.Passiveness or TriggerType.PassivenessNoLockMonsterNeeded;

    /// <summary>Whether it would fire now if it were charged and the player let go.</summary>
    public bool IsOfUse =>
        !IsPassive
        || m_Player is { } player
            && !player.m_Carrier.HasCarrier()
            && (m_TriggerType == TriggerType.PassivenessNoLockMonsterNeeded || player.m_Fight.m_LockGameEnemy.IsAlive());

    public override void Init(FightWeaponMgr? mgr)
    {
        InitBaseInfo(mgr);
        if (m_Player != null)
            m_Scale = 1 / m_Player.Node.WorldScale.X;
        InitDamage();
        m_CurFireTime = m_CurTime = 0;
        if (m_TriggerType == TriggerType.Automatic)
            InitAutomatic();
        InitePowerShowInfo();
    }

    /// <summary>Lets the second weapon's first shot come at once.</summary>
    protected virtual void InitAutomatic() => m_CurTime = GetDtTime();

    protected override void InitDamage() => InitSecondFightInfo(TemplateHelper.GetItemDataByName(weaponName)!);

    void InitSecondFightInfo(ItemItem row)
    {
        m_WeaponItem = row;
        CalcDtTime(row);
        m_Damage = TableDamage() * WeaponMgr.GetSubParams(row, Level)[0];
    }

    void CalcDtTime(ItemItem row) => m_DtTime = Profile.GetFightSecondWeaponStep(row.name) <= 0 ? row.dtime : row.secDtime;

    protected virtual int Level => Profile.GetFightSecondWpnLv(weaponName);

    /// <summary>The weapon's damage before the factor for its own level. It grows with the main gun.</summary>
    protected virtual double TableDamage() => CompanionDamage.ByGunLevel(weaponName) * GetDamageInc();

    double GetDamageInc() => GetCampDamageInc() * CompanionDamage.ByStepAndSkill();

    protected double GetCampDamageInc() => 1 + (m_Player?.m_BuffMgr.CampSecondWpnIncAtk ?? 0);

    public override int GetBulletCount() => m_BaseCount;

    public override int GetBulletCurves() => m_BaseCurve;

    protected override void OnEnable() => FreshOffsetTime(true);

    protected override void OnDisable() => ShowPower(-1);

    protected override void OnUpdate()
    {
        if (Rests)
            return;
        if (IsPassive)
            UpdatePassiveness();
        else if (m_TriggerType == TriggerType.Automatic)
            base.OnUpdate();
        BroadPowerIconInfo();
    }

    void InitePowerShowInfo() => ShowPower(0);

    void BroadPowerIconInfo() => ShowPower(MathF.Min(m_CurTime / GetDtTime(), 1));

    void ShowPower(float part)
    {
        if (m_PowerShowType == ShowPowerIncreaseIcon.Show && m_WeaponItem != null)
            Events.FreshGunPower.Send(part, m_WeaponItem);
    }

    void UpdatePassiveness()
    {
        float dt = BaseScene.GetDtTime(),
            interval = GetDtTime();
        if (dt <= 0 || m_Player == null || (m_CurFireTime -= dt) > 0)
            return;
        bool moves = PlayerMoves,
            grows = m_PowerTriggerType == PowerIncreaseTpye.Always || m_PowerTriggerType == PowerIncreaseTpye.Move && moves;
        if (grows && m_CurTime < interval * m_MaxFireTimes)
            m_CurTime += dt;
        if (m_CurTime < interval || moves || !IsOfUse)
            return;
        m_Player.m_Fight.ForceFaceToEnemy();
        m_CurFireTime = m_FireTime;
        m_CurTime -= interval;
        Fire();
    }

    protected override void Fire()
    {
        base.Fire();
        InstanceNormalBullet();
    }
}

public sealed class HgrenadeGun() : SecondGun(GameConstVal.WWeaponHgrenade);

public sealed class IcegrenadeGun() : SecondGun(GameConstVal.WWeaponIcegrenade);

public sealed class TrapGun() : SecondGun(GameConstVal.WWeapon_Traps);

public sealed class EleSubGun() : SecondGun(GameConstVal.WWeaponElecMine);

public sealed class MushroomGun() : SecondGun(GameConstVal.WWeapon_Mushroom);

public sealed class CharmroomGun() : SecondGun(GameConstVal.WWeapon_Charmroom);
