namespace Vornic.Weapon;

/// <summary>Fires a volley of bullets at regular intervals while it is enabled. The owner calls <see cref="Init"/> once.</summary>
public abstract partial class Gun : Component, ISpawner
{
    const float ShortestInterval = .034f,
        ChargeStep = .033f,
        ScaleWithoutMuzzle = 1.42f;

    // Set by the template
    public WeaponBulletId m_BulletId;

    /// <summary>The number of bullets side by side, and the number of directions.</summary>
    public int m_BaseCount = 1,
        m_BaseCurve = 1;

    /// <summary>The name of a registered bullet, which is taken from the pool, or else a template that is copied for each shot.</summary>
    public string BulletName = "";
    public Node? Bullet;

    /// <summary>The effect at the muzzle while the gun is enabled.</summary>
    public Node? FireEffect;

    /// <summary>For beams: the effect at the muzzle, one for each bullet of a volley. It gets the bullet's length.</summary>
    public Node? FireBulletEffect;
    public Sound? FireClip;
    public float AtkRange = 5;

    /// <summary>The angle between two directions in degrees, and the distance between bullets side by side.</summary>
    public float m_DtAngle = 10,
        m_Offset = .15f;
    public float DamageCoefficient = 1;

    /// <summary>How many seconds of the interval can pass in advance while the gun is disabled.</summary>
    public float FirstShotDtOffset = .4f;

    public virtual IEnumerable<string> Spawned => BulletConfig.BulletPath.TryGetValue(BulletName, out var path) ? [path] : [];

    protected FightWeaponMgr? m_FightWeaponMgr;
    protected Player? m_Player;
    protected Node? FirePoint,
        m_NewFirePoint,
        m_FireEffect;
    protected readonly List<Node> m_FireBullets = [];
    readonly List<(float Angle, float Offset)> m_Fan = [];

    /// <summary>The gun's step if the code sets one. Below 0, the saved one is used.</summary>
    protected int m_Quality = -1;
    protected float m_DtTime = .1f,
        m_CurTime,
        m_Scale = 1;
    protected double m_Damage = 10;
    RepeatingDelay m_DelayCallBack = null!;
    GunKick? m_Kick;

    // ---- called by the owner ----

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

    /// <summary>Whether this is the gun with which the hero aims, and not an additional one.</summary>
    protected bool IsMain => m_FightWeaponMgr?.m_FirstGun == this;

    public virtual void InitBaseInfo(FightWeaponMgr? mgr)
    {
        m_FightWeaponMgr = mgr;
        FirePoint = Node.Parent?.Parent?.Find(GameConstVal.FirePoint);
        m_Player = Node.GetAbove<Player>();
        m_NewFirePoint = Node.Find("firePoint");
        HangFireEffect();
    }

    /// <summary>Sets the gun's step, and calculates its damage and interval again.</summary>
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

    /// <summary>Called before the gun's node is destroyed.</summary>
    public virtual void Destroy() { }

    /// <summary>Sets the gun's interval and damage from the tables.</summary>
    protected abstract void InitDamage();

    /// <summary>The gun's damage in the current stage, from its column in GunsPass_data.csv, or null outside of a fight.</summary>
    protected static double? StageDamage(string column) =>
        General.mg?.CurScene is FightScene scene && scene.GetGunPassDataItem() is { } row ? row.Column(column)![0] : null;

    // ---- interval ----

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

    /// <summary>Counts the interval while the gun is disabled too, but lets the first shot come only a little earlier for it.</summary>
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
            m_FireEffect.SetParent(FirePoint, keepWorldTransform: false);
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

    /// <summary>To be called with each shot of the hero: moves the muzzle, plays the animation and fires the ring around him.</summary>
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

    /// <summary>Moves the hero's muzzle to the end of this gun's barrel.</summary>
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
        ring.IsScratch = Scratches;
        ring.Init(m_Damage, null, 0, 0, 0);
    }

    // ---- volley ----

    /// <summary>The angles and sideways offsets of all bullets of a volley.</summary>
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

    /// <param name="synScaleToEffect">Whether each beam gets the length of its bullet.</param>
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

    protected virtual BaseBullet GetBullet() => TakeBullet(BulletName) ?? WithBulletId(Bullet!.Copy());

    /// <summary>Takes a bullet from the pool. Returns null if there is none of this name.</summary>
    protected BaseBullet? TakeBullet(string name) =>
        BulletConfig.BulletPath.ContainsKey(name) ? WithBulletId(General.mg.gGameCtrl.BulletCache.GetBullet(name)) : null;

    protected BaseBullet WithBulletId(Node made) =>
        WithBulletId(made.GetBelow<BaseBullet>(includeInactive: true) ?? throw new InvalidOperationException($"'{made}' has no bullet."));

    BaseBullet WithBulletId(BaseBullet bullet)
    {
        if (m_BulletId != WeaponBulletId.None)
            bullet.SetBulletId(m_BulletId);
        bullet.IsScratch = Scratches;
        return bullet;
    }

    // ---- steps ----

    protected float GetRealQualityIncrease(string weaponName) => GetQualityIncrease(RealQuality(weaponName));

    public static float GetQualityIncrease(int quality) => TemplateHelper.GunsStepUpConfig.items[quality].atkParam;

    /// <summary>The gun's step that was set, or else the saved one. A gun that the player doesn't own counts as one of the first step.</summary>
    protected int RealQuality(string weaponName) => m_Quality >= 0 ? m_Quality : Math.Max(0, SystemMgr.Current.m_WeaponMgr.GetWeaponStep(weaponName));
}
