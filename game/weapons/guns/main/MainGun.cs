namespace Vornic.Weapon;

/// <summary>
/// A main gun of the hero. Its damage comes from the tables, and its skill depends on its step. From <see cref="SuperQuality"/> on it is a super gun.
/// </summary>
public abstract class MainGun : Gun
{
    public const int SuperQuality = 5;
    const float FadeStep = .017f,
        FadeInterval = .015f;
    const int FadeSteps = 60;

    /// <summary>The gun's step that sets the skill values, from 0 to 5.</summary>
    [NotCopied]
    public int m_RealWpnQuality;
    protected int m_FireTimes;
    protected string m_WpnName = "";

    /// <summary>How often a shot is a power shot: every n-th. Below 1 there is none.</summary>
    protected int m_ExplodeBulletInterval = -1;
    protected string m_SuperBulletPath = "";
    RepeatingDelay? m_DelayCallBackForMain;
    InlaidSkillMgr? m_InlaidSkillMgr;
    bool m_HasInit;
    float m_CurVolum = 1;

    protected bool IsSuper => m_RealWpnQuality >= SuperQuality;

    // ---- set by each gun ----

    /// <summary>The gun's name in Item.csv.</summary>
    public abstract string WeaponName { get; }

    /// <summary>The numbers for the texts about the gun's skills.</summary>
    public abstract SkillNumbers Numbers { get; }

    public override IEnumerable<string> Spawned => [.. base.Spawned, .. InlaidSkillMgr.SkillsOf(WeaponName).SelectMany(skill => skill.Spawned)];

    /// <summary>Creates the skill that this gun gives to one that it is built into.</summary>
    public abstract BaseInlaidSkill MakeInlaidSkill();

    /// <summary>Returns the template of a main gun to read its properties, or null if there is none of this name.</summary>
    public static MainGun? Find(string weaponName) => Templates.Find("Prefabs/Weapon/" + weaponName)?.Get<MainGun>();

    protected static object Percent(double share) => Math.Round(share * 100);

    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        m_WpnName = WeaponName;
        if (IsMain)
            (m_InlaidSkillMgr ??= Node.Add<InlaidSkillMgr>()).Init(m_WpnName);
        m_HasInit = true;
        InitDamage();
    }

    public override void Destroy()
    {
        if (!m_HasInit)
            return;
        m_HasInit = false;
        m_InlaidSkillMgr?.Destroy();
    }

    // ---- damage ----

    protected override void InitDamage()
    {
        SetDamage(GetCalcDamageAndFireSpeed(m_WpnName));
        InitQaulityInfo(m_WpnName);
    }

    /// <summary>Sets the values that depend on the gun's step.</summary>
    protected virtual void InitQaulityInfo(string weaponName) => m_RealWpnQuality = Math.Min(RealQuality(weaponName), SuperQuality);

    double GetCalcDamageAndFireSpeed(string weaponName)
    {
        var row = TemplateHelper.GetItemDataByName(weaponName)!;
        CalcDtTime(row);
        return GetCalcDamage(row);
    }

    void CalcDtTime(ItemItem row) => m_DtTime = row.dtime / Profile.m_SkillMgr.GetHitTimeSkillParam();

    double GetCalcDamage(ItemItem row) => GetConfigCalcDamage(row) * GetRealQualityIncrease(row.name);

    static double GetConfigCalcDamage(ItemItem row) => Profile.m_WeaponMgr.GetFightConfigAtk(row);

    void SetDamage(double damage)
    {
        float inlaid = GetInlaidDamageInc();
        GameLogger.Log($"inlaidDamageInc  {inlaid}");
        m_Damage =
            TemplateHelper.HeroDataConfig.Get(Profile.m_AttrMgr.GetLevel())!.atkParams
            * damage
            * Profile.m_SkillMgr.CalSkillParam(GameConstVal.SExAtk)
            * inlaid
            * DamageCoefficient;
    }

    /// <summary>The factor on the attack for the guns built into this one. Each adds some percent, depending on its own step.</summary>
    float GetInlaidDamageInc()
    {
        float percent = 100;
        var inlaid = Profile.m_WeaponMgr.GetInlaidWpnList(m_WpnName);
        if (inlaid.Count == 0)
            return 1;
        float[] gains = Config.Floats(ConfigKey.WEAPON_ADDQUILTY);
        foreach (string name in inlaid)
            percent += gains[Math.Max(0, Profile.m_WeaponMgr.GetWeaponStep(name))];
        return percent / 100;
    }

    static SystemMgr Profile => SystemMgr.Current;

    // ---- firing ----

    protected override void Fire()
    {
        MustCallFire();
        PlayAudio();
        FlashMuzzle();
        m_FireTimes++;
        if (IsSuperShot())
            InstanceSuperBullet(m_SuperBulletPath);
        else
            InstanceNormalBullet();
    }

    bool IsSuperShot()
    {
        if (m_ExplodeBulletInterval < 1 || m_FireTimes < m_ExplodeBulletInterval)
            return false;
        m_FireTimes -= m_ExplodeBulletInterval;
        return true;
    }

    /// <summary>Fires a volley of power shots.</summary>
    protected virtual void InstanceSuperBullet(string bulletPath)
    {
        double damage = GetSuperDamage();
        foreach (var (angle, offset) in Fan())
            InitSuperBullet(GetSuperBullet(bulletPath), damage, FirePoint!, angle, offset);
    }

    protected virtual double GetSuperDamage() => GetDamage();

    protected virtual void InitSuperBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset) =>
        bullet.Init(damage, firePoint, dtAngleZ, offset, 0);

    protected virtual BaseBullet GetSuperBullet(string path) => TakeBullet(path) ?? WithBulletId(ResManager.Instance.LoadGameObject(path));

    // ---- sound: fades out when the gun is disabled ----

    protected void PlayAudio()
    {
        SetVolume(1);
        AudioManager.Instance.PlayOneShotByMainGun(FireClip, AudioConfig.MainWpnFireAudioScale);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        DestroyAudioDelayCall();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        DestroyAudioDelayCall();
        if (!m_HasInit || !Node.IsAlive())
            return;
        m_DelayCallBackForMain = Node.Every(FadeInterval, Clock.Unpaused, ReduceAudioVolum, FadeSteps);
    }

    void ReduceAudioVolum() => SetVolume(MathF.Max(m_CurVolum - FadeStep, 0));

    void DestroyAudioDelayCall()
    {
        m_DelayCallBackForMain?.Destroy();
        SetVolume(1);
    }

    void SetVolume(float volume)
    {
        m_CurVolum = volume;
        AudioManager.Instance.SetMainGunAudioVolum(volume);
    }
}
