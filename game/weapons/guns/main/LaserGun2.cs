namespace Vornic.Weapon;

/// <summary>The heavy laser. Every n-th shot is a power shot; that of a super gun explodes.</summary>
public sealed class LaserGun2 : MainGun
{
    const float ReinforcedWidth = 2.2f;
    bool reinforced;

    public override string WeaponName => GameConstVal.WLaserX;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [WeaponLaserXGunSkillCfg.ExplodeBulletInterval[q]],
            Super: [Percent(WeaponLaserXGunSkillCfg.SuperDamage)],
            Inlaid: [WeaponLaserXGunSkillCfg.GenerateTurretDtTime, WeaponLaserXGunSkillCfg.TurretKeepTime]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new LasserXInlaidSkill();

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_ExplodeBulletInterval = WeaponLaserXGunSkillCfg.ExplodeBulletInterval[m_RealWpnQuality];
    }

    protected override void InstanceSuperBullet(string bulletPath)
    {
        reinforced = true;
        InstanceNormalBullet();
        reinforced = false;
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = reinforced && IsSuper ? 1 : 0;
        if (reinforced)
            damage *= IsSuper ? WeaponLaserXGunSkillCfg.SuperDamage : WeaponLaserXGunSkillCfg.NormalDamage;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
        if (reinforced)
            bullet.Node.LocalScale = bullet.Node.LocalScale with { Y = ReinforcedWidth };
    }
}

/// <summary>The skill values of the heavy laser: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponLaserXGunSkillCfg
{
    public static readonly int[] ExplodeBulletInterval = [-1, 10, 8, 6, 4, 4]; // every n-th shot is a power shot; -1: none
    public const float SuperDamage = 6;
    public const float NormalDamage = 3;
    public const float GenerateTurretDtTime = 23;
    public const float TurretKeepTime = 10;
    public const string TurretPath = "Prefabs/Support/S_Turret003";
}

public sealed class LasserXInlaidSkill()
    : TurretInlaidSkill(WeaponLaserXGunSkillCfg.TurretPath, WeaponLaserXGunSkillCfg.GenerateTurretDtTime, WeaponLaserXGunSkillCfg.TurretKeepTime);
