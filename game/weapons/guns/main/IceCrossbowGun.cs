namespace Vornic.Weapon;

/// <summary>The ice crossbow. Every n-th bolt freezes monsters.</summary>
public sealed class IceCrossbowGun : Crossbow
{
    public override string WeaponName => GameConstVal.WIcecrossbowGun;
    public override IEnumerable<string> Spawned => [.. base.Spawned, WeaponIcecrossGunSkillCfg.FrozenCrossPath];
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [WeaponIcecrossGunSkillCfg.NewFrozenCrossBulletInterval[q], WeaponIcecrossGunSkillCfg.FrozenTime],
            Super: [Percent(WeaponIcecrossGunSkillCfg.DamageIncrease)],
            Inlaid: [WeaponIcecrossGunSkillCfg.InlaidCritFrozenTime, WeaponIcecrossGunSkillCfg.FrozenTime]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new IceCrossBowInlaidSkill();

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_ExplodeBulletInterval = WeaponIcecrossGunSkillCfg.NewFrozenCrossBulletInterval[m_RealWpnQuality];
        m_SuperBulletPath = WeaponIcecrossGunSkillCfg.FrozenCrossPath;
    }

    protected override void InitSuperBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = IsSuper ? WeaponIcecrossGunSkillCfg.IncreaseDamageFrozenBuff : WeaponIcecrossGunSkillCfg.NormalFrozenBuff;
        base.InitSuperBullet(bullet, damage * WeaponIcecrossGunSkillCfg.FrozenCrossDamageParam, firePoint, dtAngleZ, offset);
    }
}

/// <summary>The skill values of the ice crossbow: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponIcecrossGunSkillCfg
{
    public static readonly int[] NewFrozenCrossBulletInterval = [-1, 16, 14, 12, 10, 10]; // every n-th bolt freezes; -1: none
    public const float FrozenTime = 1.5f;
    public const double DamageIncrease = 1; // the fraction of the ice's stored damage that is done when it breaks
    public const double FrozenCrossDamageParam = 2;
    public const double FrozenBrokenDamageParam = 5; // super gun: the damage stored in the ice, as a multiple of the bolt's
    public const int NormalFrozenBuff = 1; // kinds of ice: the normal one ...
    public const int IncreaseDamageFrozenBuff = 2; // ... and the one that does damage when it breaks
    public const string FrozenCrossPath = "Prefabs/Bullet/RoleBullet/bullet_icecrossbow_frozen";
    public const float InlaidCritFrozenTime = .5f;
}

public sealed class IceCrossBowInlaidSkill() : BuffInlaidSkill(BuffType.IceCrossbowCritFrozen, WeaponIcecrossGunSkillCfg.InlaidCritFrozenTime);
