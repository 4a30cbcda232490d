/*
 * Three guns that change the bullets of a volley through MainGun's hooks. Each reads the values of
 * its step in InitQaulityInfo after the base call, and adapts bullets in InitNormalBullet or
 * InitSuperBullet. There, Param1 and the damage are set before the base call that leads to the
 * bullet's Init, and scales after it.
 */
namespace Vornic.Weapon;

/// <summary>The laser: the higher its step, the wider its beam.</summary>
public sealed class LaserGun : MainGun
{
    float m_Width = 1;

    protected override string WeaponName => GameConstVal.WLaser;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_Width = WeaponLaserGunSkillCfg.BulletWidth[m_RealWpnQuality];
        // Gun's version multiplies m_Damage in place, so it needs a freshly calculated value: an
        // increase of .2 gives a factor of 1.2, but twice in a row 1.44.
        SetDamageCoefficient(1 + WeaponLaserGunSkillCfg.DamageInc[m_RealWpnQuality]);
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
        bullet.Node.LocalScale = bullet.Node.LocalScale with { Y = m_Width };
        if (IsSuper)
            bullet.SetHasSkillBuff();
    }
}

/// <summary>The heavy laser: now and then a volley is reinforced, and that of a super gun blows up.</summary>
public sealed class LaserGun2 : MainGun
{
    const float ReinforcedWidth = 2.2f;
    bool reinforced;

    protected override string WeaponName => GameConstVal.WLaserX;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_ExplodeBulletInterval = WeaponLaserXGunSkillCfg.ExplodeBulletInterval[m_RealWpnQuality];
    }

    protected override void InstanceSuperBullet(string bulletPath)
    {
        // The flag tells InitNormalBullet about the reinforcement, since InstanceNormalBullet has
        // no parameter for it. Without the reset, later normal volleys would be reinforced too.
        // The bulletPath isn't used.
        reinforced = true;
        InstanceNormalBullet();
        reinforced = false;
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        // Written in both cases, so that a bullet from the pool can't bring along a 1 from an
        // earlier volley.
        bullet.Param1 = reinforced && IsSuper ? 1 : 0;
        if (reinforced)
            damage *= IsSuper ? WeaponLaserXGunSkillCfg.SuperDamage : WeaponLaserXGunSkillCfg.NormalDamage;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
        if (reinforced)
            bullet.Node.LocalScale = bullet.Node.LocalScale with { Y = ReinforcedWidth };
    }
}

/// <summary>The sniper rifle: every shot goes through all, and now and then one is deadly.</summary>
public sealed class LaserGun3 : MainGun
{
    protected override string WeaponName => GameConstVal.WAwp;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_ExplodeBulletInterval = WeaponAwpGunSkillCfg.ExpodeBulletInterval[m_RealWpnQuality];
        m_SuperBulletPath = IsSuper ? BulletConfig.Bullet_Awp_Superl_Super : BulletConfig.Bullet_Awp_Normal_Super;
    }

    protected override void InitSuperBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = IsSuper ? WeaponAwpGunSkillCfg.KillBRate : 0;
        bullet.ForceAddHitEffect = true;
        // The factor goes into the argument only, so m_Damage and the normal shots keep their
        // value.
        base.InitSuperBullet(bullet, damage * WeaponAwpGunSkillCfg.ExpodeBulletDamageParam, firePoint, dtAngleZ, offset);
    }
}
