/*
 * Fires a fan whose number of directions comes from the gun's step, and gives a super gun's
 * bullets additional damage values.
 */
namespace Vornic.Weapon;

/// <summary>The scatter gun: a volley in several directions.</summary>
public sealed class ScatterGun : MainGun
{
    protected override string WeaponName => GameConstVal.WScatter;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        // Fan centres the directions around the muzzle's: 3 of them at 10 degrees give -10, 0 and
        // 10.
        m_BaseCurve = WeaponScatterGunSkillCfg.BaseBulletCurve[m_RealWpnQuality];
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
        if (IsSuper)
            bullet.SetExternDamageInfo(WeaponScatterGunSkillCfg.MaxHpDamageParam, WeaponScatterGunSkillCfg.MaxDamageMultiple);
    }
}
