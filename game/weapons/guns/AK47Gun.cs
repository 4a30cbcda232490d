/*
 * Chooses how often a power shot comes by the gun's quality, and its template by IsSuper.
 * InitSuperBullet then strengthens that shot before the base class launches it.
 */
namespace Vornic.Weapon;

/// <summary>The assault rifle: single shots, and now and then a power shot.</summary>
public sealed class AK47Gun : MainGun
{
    protected override string WeaponName => GameConstVal.WAK47;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_ExplodeBulletInterval = WeaponAkGunSkillCfg.ExplodeBulletInterval[m_RealWpnQuality];
        m_SuperBulletPath = IsSuper ? BulletConfig.Bullet_Ak47_s_Super : BulletConfig.Bullet_Ak47_Super;
    }

    protected override void InitSuperBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        // Either the bullet carries the additional damage settings and its base damage stays
        // unchanged, or the base damage itself is multiplied, never both.
        if (IsSuper)
            bullet.SetExternDamageInfo(WeaponAkGunSkillCfg.MaxNormalHpDamageParam, WeaponAkGunSkillCfg.MaxDamageMultiple);
        else
            damage *= WeaponAkGunSkillCfg.MaxNormalDamageMultiple;
        bullet.ForceAddHitEffect = true;
        base.InitSuperBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}
