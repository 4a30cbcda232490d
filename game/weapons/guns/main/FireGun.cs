namespace Vornic.Weapon;

/// <summary>The flame-thrower. Its flame grows with its step. A super gun leaves fire on the ground.</summary>
public sealed class FireGun : MainGun
{
    const float LongestReach = 8;

    /// <summary>The number of shots for which the flame-thrower's sound is played once.</summary>
    const int ShotsPerSound = 3;

    float m_NewFireDtTime,
        m_BulletScale = 1;

    public override string WeaponName => GameConstVal.WFireGun;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [Percent(WeaponFireGunSkillCfg.BulletScale[q])],
            Super: [WeaponFireGunSkillCfg.NewFireLiveTime],
            Inlaid: [WeaponFireGunSkillCfg.GenerateTurretDtTime, WeaponFireGunSkillCfg.TurretKeepTime]
        );
    protected override float FlameScale => m_BulletScale;

    public override BaseInlaidSkill MakeInlaidSkill() => new FireGunInlaidSkill();

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_BulletScale = WeaponFireGunSkillCfg.BulletScale[m_RealWpnQuality];
        if (IsMain)
            m_Player!.m_Fight.SetRadius(MathF.Min(m_BulletScale * AtkRange, LongestReach));
    }

    protected override void OnUpdate()
    {
        if (IsSuper)
            m_NewFireDtTime += BaseScene.GetDtTime();
        base.OnUpdate();
    }

    protected override void Fire()
    {
        MustCallFire();
        if (m_FireTimes++ % ShotsPerSound == 0)
            PlayAudio();
        InstanceFireBullet();
    }

    void InstanceFireBullet()
    {
        MustCallFire(); // called again, so that the ring around the hero hurts monsters twice
        InstanceFireBulletEffect();
        InstanceNormalBullet(synScaleToEffect: true);
        if (m_NewFireDtTime < WeaponFireGunSkillCfg.NewFireDtTime)
            return;
        m_NewFireDtTime -= WeaponFireGunSkillCfg.NewFireDtTime;
        var fire = TakeBullet(BulletConfig.Bullet_Firegun_s_vestigital)!;
        fire.Node.LocalScale = new(m_BulletScale);
        fire.Init(GetDamage(), FirePoint, 0, 0, 0);
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
        bullet.Node.LocalScale = new(m_BulletScale, m_BulletScale, 1);
    }
}

/// <summary>The skill values of the flame-thrower: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponFireGunSkillCfg
{
    public static readonly float[] BulletScale = [1, 1, 1.3f, 2, 3, 3];
    public const float NewFireDtTime = .33f; // super gun: seconds between two fires on the ground
    public const float NewFireLiveTime = 3;
    public const float NewFireAtkDtTime = .1f;
    public const double NewFireAtkParam = .6f; // the damage of their burning, as a fraction of the gun's
    public const float BuffTime = 1;
    public const float GenerateTurretDtTime = 23;
    public const float TurretKeepTime = 10;
    public const string TurretPath = "Prefabs/Support/S_Turret005";
}

public sealed class FireGunInlaidSkill()
    : TurretInlaidSkill(WeaponFireGunSkillCfg.TurretPath, WeaponFireGunSkillCfg.GenerateTurretDtTime, WeaponFireGunSkillCfg.TurretKeepTime);
