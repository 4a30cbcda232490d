namespace Vornic.Weapon;

/// <summary>The assault rifle. It fires single shots and regular power shots.</summary>
public sealed class AK47Gun : MainGun
{
    public override string WeaponName => GameConstVal.WAK47;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [WeaponAkGunSkillCfg.ExplodeBulletInterval[q]],
            Super: [Percent(WeaponAkGunSkillCfg.MaxHpDamageParam), WeaponAkGunSkillCfg.MaxDamageMultiple],
            Inlaid: [WeaponAkGunSkillCfg.GenerateTurretDtTime, WeaponAkGunSkillCfg.TurretKeepTime]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new Ak47GunInlaidSkill();

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_ExplodeBulletInterval = WeaponAkGunSkillCfg.ExplodeBulletInterval[m_RealWpnQuality];
        m_SuperBulletPath = IsSuper ? BulletConfig.Bullet_Ak47_s_Super : BulletConfig.Bullet_Ak47_Super;
    }

    protected override void InitSuperBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        if (IsSuper)
            bullet.SetExternDamageInfo(WeaponAkGunSkillCfg.MaxNormalHpDamageParam, WeaponAkGunSkillCfg.MaxDamageMultiple);
        else
            damage *= WeaponAkGunSkillCfg.MaxNormalDamageMultiple;
        bullet.ForceAddHitEffect = true;
        base.InitSuperBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}

/// <summary>The skill values of the assault rifle: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponAkGunSkillCfg
{
    public static readonly int[] ExplodeBulletInterval = [-1, 12, 10, 8, 6, 6]; // every n-th shot is a power shot; -1: none
    public const double MaxNormalDamageMultiple = 4; // the damage factor of a normal gun's power shot
    public const double MaxNormalHpDamageParam = 0; // 0: no limit for the additional damage of a super gun's power shot
    public const double MaxDamageMultiple = 10; // that additional damage, as a multiple of the normal one
    public const double MaxHpDamageParam = .6; // only used in texts; the power shot has no limit
    public const float GenerateTurretDtTime = 23;
    public const float TurretKeepTime = 10;
    public const string TurretPath = "Prefabs/Support/S_FireTurret";
}

public sealed class Ak47GunInlaidSkill()
    : TurretInlaidSkill(WeaponAkGunSkillCfg.TurretPath, WeaponAkGunSkillCfg.GenerateTurretDtTime, WeaponAkGunSkillCfg.TurretKeepTime);
