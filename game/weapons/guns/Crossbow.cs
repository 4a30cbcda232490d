/*
 * Plays the string's animation on each shot and lets each kind of crossbow set up its bolts
 * through Prepare. InitNormalBullet calls Prepare before the base class initialises the bolt, so
 * the parameters are already there. The ice crossbow leaves Prepare alone and sets up its special
 * bolts in InitSuperBullet instead.
 */
namespace Vornic.Weapon;

/// <summary>What all crossbows share: the string snaps with each shot.</summary>
public abstract class Crossbow : MainGun
{
    Animator? m_Animator;

    protected override void OnCreate()
    {
        base.OnCreate();
        m_Animator = Get<Animator>();
    }

    protected override void Fire()
    {
        // The 0 starts the clip from its beginning, even if the last snap is still playing. A
        // crossbow without an animator just fires.
        m_Animator?.Play("atk", -1, 0);
        base.Fire();
    }

    /// <summary>Makes the bolt what the gun's step makes of it.</summary>
    protected virtual void Prepare(BaseBullet bolt) { }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        Prepare(bullet);
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}

/// <summary>
/// Quality makes it fire faster, and IsSuper gives its bolts a split count.
/// </summary>
public sealed class CrossbowGun : Crossbow
{
    protected override string WeaponName => GameConstVal.WCrossbowGun;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        // Divides the interval, so the increase applies to shots per second: .25 turns 1 second
        // into .8, which is a quarter more shots.
        m_DtTime /= 1 + WeaponCrossbowGunSkillCfg.FireSpeedIncrease[m_RealWpnQuality];
    }

    /// <summary>
    /// Set for each bolt, with 0 when the gun is not IsSuper.
    /// </summary>
    protected override void Prepare(BaseBullet bolt) => bolt.Param1 = IsSuper ? WeaponCrossbowGunSkillCfg.CrossBowSplitCount : 0;
}

/// <summary>
/// Quality sets the slowing value its bolts carry, while IsSuper alone picks the fire buff.
/// </summary>
public sealed class FireCrossbowGun : Crossbow
{
    protected override string WeaponName => GameConstVal.WFirecrossbowGun;

    protected override void Prepare(BaseBullet bolt)
    {
        bolt.Param1 = WeaponFirecrossbowGunSkillCfg.FireBuffDecreaseSpeed[m_RealWpnQuality];
        bolt.Param2 = IsSuper ? WeaponFirecrossbowGunSkillCfg.FireFireBuff : WeaponFirecrossbowGunSkillCfg.NormalFireBuff;
    }
}

/// <summary>Every so many bolts one freezes.</summary>
public sealed class IceCrossbowGun : Crossbow
{
    protected override string WeaponName => GameConstVal.WIcecrossbowGun;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        // Quality sets how often a freezing bolt comes; its template is the same for all
        // qualities.
        m_ExplodeBulletInterval = WeaponIcecrossGunSkillCfg.NewFrozenCrossBulletInterval[m_RealWpnQuality];
        m_SuperBulletPath = WeaponIcecrossGunSkillCfg.FrozenCrossPath;
    }

    protected override void InitSuperBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = IsSuper ? WeaponIcecrossGunSkillCfg.IncreaseDamageFrozenBuff : WeaponIcecrossGunSkillCfg.NormalFrozenBuff;
        // Scales only the freezing bolt's damage, so ordinary bolts keep theirs.
        base.InitSuperBullet(bullet, damage * WeaponIcecrossGunSkillCfg.FrozenCrossDamageParam, firePoint, dtAngleZ, offset);
    }
}

/// <summary>
/// Quality sets the slowing and the additional damage of its bolts, and IsSuper lets them link.
/// </summary>
public sealed class EleCrossbowGun : Crossbow
{
    protected override string WeaponName => GameConstVal.WElecrossbowGun;

    protected override void Prepare(BaseBullet bolt)
    {
        bolt.Param1 = WeaponElecrossbowGunSkillCfg.ReduceSpeedParam[m_RealWpnQuality];
        // Stays 0 unless the gun is IsSuper, whatever its quality.
        bolt.Param2 = IsSuper ? WeaponElecrossbowGunSkillCfg.LinkTimes : 0;
        bolt.SetExternDamageInfo(WeaponElecrossbowGunSkillCfg.MaxHpDamageParam[m_RealWpnQuality], WeaponElecrossbowGunSkillCfg.MaxDamageMultiple);
    }
}

/// <summary>
/// Its bolts differ only by the fire buff, which IsSuper picks without looking at the quality.
/// </summary>
public sealed class BoomCrossbowGun : Crossbow
{
    protected override string WeaponName => GameConstVal.WWeaponBoomcrossbow;

    protected override void Prepare(BaseBullet bolt) =>
        bolt.Param1 = IsSuper ? WeaponBoomcrossbowGunSkillCfg.SuperFireBuff : WeaponBoomcrossbowGunSkillCfg.NormalFireBuff;
}
