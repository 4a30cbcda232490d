namespace Vornic.Weapon;

/// <summary>Fires a fan of bullets each time its interval has passed, as long as it is switched on. Its owner calls <see cref="Init"/> once.</summary>
public abstract partial class Gun : Component
{
    const float ShortestInterval = .034f,
        ChargeStep = .033f,
        ScaleWithoutMuzzle = 1.42f;

    // Set by the template
    public WeaponBulletId m_BulletId;

    /// <summary>Bullets side by side on a line, and lines in the fan.</summary>
    public int m_BaseCount = 1,
        m_BaseCurve = 1;

    /// <summary>A registered bullet, which the pool keeps for the next shot, or else a template of the gun's own, which is copied for each.</summary>
    public string BulletName = "";
    public Node? Bullet;

    /// <summary>At the muzzle while the gun is switched on.</summary>
    public Node? FireEffect;

    /// <summary>Beams: one at the muzzle for each bullet of a volley, as long as its bullet.</summary>
    public Node? FireBulletEffect;
    public Sound? FireClip;
    public float AtkRange = 5;

    /// <summary>Degrees between the lines, units between bullets side by side.</summary>
    public float m_DtAngle = 10,
        m_Offset = .15f;
    public float DamageCoefficient = 1;

    /// <summary>The most that it charges while it is switched off, in seconds.</summary>
    public float FirstShotDtOffset = .4f;

    protected FightWeaponMgr? m_FightWeaponMgr;
    protected Player? m_Player;
    protected Node? FirePoint,
        m_NewFirePoint,
        m_FireEffect;
    protected readonly List<Node> m_FireBullets = [];
    readonly List<(float Angle, float Offset)> m_Fan = [];

    /// <summary>Forced step of the weapon; below 0 the saved one holds.</summary>
    protected int m_Quality = -1;
    protected float m_DtTime = .1f,
        m_CurTime,
        m_Scale = 1;
    protected double m_Damage = 10;
    RepeatingDelay m_DelayCallBack = null!;
    GunKick? m_Kick;

    // ---- what owners call ----

    public virtual void Init(FightWeaponMgr? mgr)
    {
        InitBaseInfo(mgr);
        if (m_Player == null)
            return;
        if (IsMain)
            m_Player.m_Fight.SetRadius(AtkRange);
        FitBeamsToMuzzle();
    }

    protected void FitBeamsToMuzzle() => m_Scale = FirePoint == null ? ScaleWithoutMuzzle : 1 / FirePoint.WorldScale.X;

    /// <summary>The gun that the hero aims with, and not one lent beside it.</summary>
    protected bool IsMain => m_FightWeaponMgr?.m_FirstGun == this;

    public virtual void InitBaseInfo(FightWeaponMgr? mgr)
    {
        m_FightWeaponMgr = mgr;
        FirePoint = Node.Parent?.Parent?.Find(GameConstVal.FirePoint);
        m_Player = Node.GetAbove<Player>();
        m_NewFirePoint = Node.Find("firePoint");
        HangFireEffect();
    }

    /// <summary>Forces a step of the weapon. Damage and interval are worked out anew.</summary>
    public virtual void SetQuality(int quality)
    {
        m_Quality = quality;
        InitDamage();
    }

    public virtual void SetDamageCoefficient(double coefficient) => m_Damage *= coefficient;

    public virtual double GetBaseDamage() => m_Damage;

    public virtual void ChangeGun(bool enable)
    {
        if (!enable)
            DropFireEffect();
    }

    /// <summary>Before its node goes.</summary>
    public virtual void Destroy() { }

    /// <summary>Sets interval and damage from the tables.</summary>
    protected abstract void InitDamage();

    /// <summary>What a column of the stages' table gives in this fight; nothing outside one.</summary>
    protected static double? StageDamage(string column) =>
        General.mg?.CurScene is FightScene scene && scene.GetGunPassDataItem() is { } row ? row.Column(column)![0] : null;

    // ---- charging ----

    protected override void OnCreate()
    {
        m_Kick = Node.GetBelow<GunKick>();
        m_DelayCallBack = Node.Every(ChargeStep, Clock.Game, () => m_CurTime += ChargeStep);
    }

    protected override void OnEnable()
    {
        FreshOffsetTime(true);
        m_HassEffect = true;
        if (FireEffect == null || m_FireEffect.IsAlive())
            return;
        m_FireEffect = FireEffect.Copy();
        HangFireEffect();
    }

    protected override void OnDisable()
    {
        FreshOffsetTime(false);
        LeaveLastFlames();
        DropFireEffect();
        DropFireBullets();
    }

    /// <summary>Switched off it goes on charging, but brings at most a part of it along.</summary>
    protected void FreshOffsetTime(bool enable)
    {
        m_DelayCallBack.Enabled = !enable;
        if (enable)
            m_CurTime = MathF.Min(FirstShotDtOffset, MathF.Min(m_CurTime, m_DtTime));
    }

    protected void HangFireEffect()
    {
        if (!m_FireEffect.IsAlive())
            return;
        if (FirePoint != null)
            m_FireEffect.SetParent(FirePoint, keepPlace: false);
        m_FireEffect.Active = FirePoint != null;
    }

    void DropFireEffect()
    {
        m_FireEffect?.Destroy();
        m_FireEffect = null;
    }

    // ---- firing ----

    protected override void OnUpdate()
    {
        if (HasBeamRhythm)
        {
            UpdateBeam();
            return;
        }
        m_CurTime += BaseScene.GetDtTime();
        float interval = GetDtTime();
        if (m_CurTime < interval)
            return;
        m_CurTime -= interval;
        Fire();
    }

    public virtual float GetDtTime() => m_Player == null ? m_DtTime : MathF.Max(m_DtTime / (1 + m_Player.m_BuffMgr.GetIncFireSpeed()), ShortestInterval);

    public virtual double GetDamage() => m_Player == null ? m_Damage : m_Damage * (1 + m_Player.m_BuffMgr.GetIncFireAtk());

    public virtual int GetBulletCount() => m_Player == null ? m_BaseCount : (int)(m_BaseCount + m_Player.m_BuffMgr.GetIncFireCountTimes());

    public virtual int GetBulletCurves() => m_Player == null ? m_BaseCurve : (int)(m_BaseCurve + m_Player.m_BuffMgr.GetIncFireCurveInc());

    protected virtual void Fire()
    {
        MustCallFire();
        AudioManager.Instance.PlayOneShot(FireClip);
    }

    /// <summary>What each shot of the hero's brings along: the muzzle in its place, the arms' kick, and the ring around him.</summary>
    protected void MustCallFire()
    {
        if (m_Player == null)
            return;
        InitFirePos();
        m_Player.m_Fight.PlayShotAnim(GameConstVal.Shoot);
        AddExternBullet();
    }

    protected void FlashMuzzle()
    {
        if (m_FireEffect.IsAlive())
            m_FireEffect.Get<MuzzleFlash>()?.Play();
        m_Kick?.Play();
    }

    /// <summary>The muzzle is where this gun's barrel ends, and looks along it.</summary>
    protected void InitFirePos()
    {
        if (m_Player == null)
            return;
        if (m_NewFirePoint == null || FirePoint == null)
        {
            m_Player.m_Fight.ResetFirepointPos();
            return;
        }
        FirePoint.Position = m_NewFirePoint.Position;
        FirePoint.Right = m_NewFirePoint.Right with { Z = 0 };
    }

    void AddExternBullet()
    {
        var ring = General.mg.gGameCtrl.BulletCache.GetBullet(BulletConfig.Bullet_Extern);
        ring.SetBulletId(m_BulletId);
        ring.Init(m_Damage, null, 0, 0, 0);
    }

    // ---- a volley ----

    /// <summary>Where the bullets of a volley go: line by line, and on each line side by side around its middle.</summary>
    protected List<(float Angle, float Offset)> Fan()
    {
        int count = GetBulletCount(),
            curves = GetBulletCurves();
        m_Fan.Clear();
        for (int i = 0; i < curves; i++)
        for (int j = 0; j < count; j++)
            m_Fan.Add((m_DtAngle * (i - (curves - 1) / 2f), m_Offset * (j - (count - 1) / 2f)));
        return m_Fan;
    }

    /// <param name="synScaleToEffect">Each beam becomes as long as its bullet.</param>
    protected virtual void InstanceNormalBullet(bool synScaleToEffect = false)
    {
        double damage = GetDamage();
        var fan = Fan();
        for (int i = 0; i < fan.Count; i++)
        {
            var bullet = GetBullet();
            InitNormalBullet(bullet, damage, FirePoint!, fan[i].Angle, fan[i].Offset);
            if (synScaleToEffect && i < m_FireBullets.Count)
                m_FireBullets[i].LocalScale = bullet.Node.LocalScale * m_Scale;
        }
    }

    protected virtual void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset) =>
        bullet.Init(damage, firePoint, dtAngleZ, offset, 0);

    protected virtual BaseBullet GetBullet() => TakeBullet(BulletName) ?? Stamp(Bullet!.Copy());

    /// <summary>From the pool; none where no bullet has this name.</summary>
    protected BaseBullet? TakeBullet(string name) => BulletConfig.BulletPath.ContainsKey(name) ? Stamp(General.mg.gGameCtrl.BulletCache.GetBullet(name)) : null;

    protected BaseBullet Stamp(Node made) => Stamp(made.GetBelow<BaseBullet>(hidden: true) ?? throw new InvalidOperationException($"'{made}' has no bullet."));

    BaseBullet Stamp(BaseBullet bullet)
    {
        if (m_BulletId != WeaponBulletId.None)
            bullet.SetBulletId(m_BulletId);
        return bullet;
    }

    // ---- steps ----

    protected float GetRealQualityIncrease(string weaponName) => GetQualityIncrease(RealQuality(weaponName));

    public static float GetQualityIncrease(int quality) => TemplateHelper.GunsStepUpConfig.items[quality].atkParam;

    /// <summary>The forced step, else the saved one. A gun that is only lent counts as one of the first step.</summary>
    protected int RealQuality(string weaponName) => m_Quality >= 0 ? m_Quality : Math.Max(0, SystemMgr.Current.m_WeaponMgr.GetWeaponStep(weaponName));
}
