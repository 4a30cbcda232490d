/*
 * Hands each bullet the value of the gun's step and, for a super gun, a link count, before the
 * base call leads to Init.
 */
namespace Vornic.Weapon;

public sealed class TornadoGun : MainGun
{
    protected override string WeaponName => GameConstVal.WTornadoGun;

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = WeaponTornadoGunSkillCfg.FireSpeedIncrease[m_RealWpnQuality];
        bullet.Param2 = IsSuper ? WeaponTornadoGunSkillCfg.LinkTimes : 0;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}
