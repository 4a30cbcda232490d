namespace Vornic.Weapon;

/// <summary>Every so many bolts one freezes.</summary>
public sealed class IceCrossbowGun : Crossbow
{
    public override string WeaponName => GameConstVal.WIcecrossbowGun;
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

/// <summary>What the steps of the ice crossbow change, and what it gives a gun that it is laid into.</summary>
public static class WeaponIcecrossGunSkillCfg
{
    public static readonly int[] NewFrozenCrossBulletInterval = [-1, 16, 14, 12, 10, 10]; // every n-th bolt freezes; -1: none
    public const float FrozenTime = 1.5f;
    public const double DamageIncrease = 1; // the part of the stored damage that the breaking of the ice deals
    public const double FrozenCrossDamageParam = 2;
    public const double FrozenBrokenDamageParam = 5; // stored in the ice of a super gun
    public const int NormalFrozenBuff = 1; // kinds of ice: plain ...
    public const int IncreaseDamageFrozenBuff = 2; // ... and the one that hurts when it breaks
    public const string FrozenCrossPath = "Prefabs/Bullet/RoleBullet/bullet_icecrossbow_frozen";
    public const float InlaidCritFrozenTime = .5f;
}

public sealed class IceCrossBowInlaidSkill() : BuffInlaidSkill(BuffType.IceCrossbowCritFrozen, WeaponIcecrossGunSkillCfg.InlaidCritFrozenTime);
