/*
 * Fires a fan in which directions stand closer the more of them the step gives, and places an
 * effect at the muzzle with each shot.
 */
namespace Vornic.Weapon;

/// <summary>The shotgun: a wide fan of short reach that goes through all it meets.</summary>
public sealed class ShotGun : MainGun
{
    double m_HasIncDamage;

    protected override string WeaponName => GameConstVal.WShotGun;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_BaseCurve = WeaponShotGunSkillCfg.CurveCount[m_RealWpnQuality];
        // Splits the angle among the directions: 60 degrees over 6 would give 10 each, from -25 to
        // 25. Directions added by buffs keep this distance and widen the fan.
        m_DtAngle = WeaponShotGunSkillCfg.Angle / m_BaseCurve;
        m_HasIncDamage = IsSuper ? 1 : 0;
    }

    protected override void Fire()
    {
        base.Fire();
        var shell = ResManager.Instance.LoadGameObject(EffectConfig.Shotgun_Dandao_Beijing);
        // Read after base.Fire, since a shot can move the muzzle.
        shell.Position = FirePoint!.Position;
        shell.Rotation = FirePoint.Rotation;
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = m_HasIncDamage;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}
