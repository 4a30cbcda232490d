/*
 * Sprays scaled flame bullets and, as a super gun, also drops burning bullets on a timer of its
 * own. InitQaulityInfo reads the scale that bullets, radius and last flame share. OnUpdate feeds
 * the timer before the base update, which can lead to Fire, and InstanceFireBullet spends it.
 */
namespace Vornic.Weapon;

/// <summary>The flame-thrower: a cone that grows with its step. The super form leaves burning ground behind.</summary>
public sealed class FireGun : MainGun
{
    const float LongestReach = 8;

    /// <summary>Its roar outlasts so many shots.</summary>
    const int Breath = 3;

    float m_NewFireDtTime,
        m_BulletScale = 1;

    protected override string WeaponName => GameConstVal.WFireGun;
    protected override float FlameScale => m_BulletScale;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_BulletScale = WeaponFireGunSkillCfg.BulletScale[m_RealWpnQuality];
        // Only the main gun sets the hero's radius: a scale of 2 and a range of 5 give 10, which
        // is cut to 8.
        if (IsMain)
            m_Player!.m_Fight.SetRadius(MathF.Min(m_BulletScale * AtkRange, LongestReach));
    }

    protected override void OnUpdate()
    {
        if (IsSuper)
            m_NewFireDtTime += BaseScene.GetDtTime();
        base.OnUpdate();
    }

    protected override void Fire()
    {
        MustCallFire();
        if (m_FireTimes++ % Breath == 0)
            PlayAudio();
        InstanceFireBullet();
    }

    void InstanceFireBullet()
    {
        MustCallFire(); // the heat singes twice what stands right before him
        InstanceFireBulletEffect();
        InstanceNormalBullet(synScaleToEffect: true);
        if (m_NewFireDtTime < WeaponFireGunSkillCfg.NewFireDtTime)
            return;
        // Subtracting keeps the surplus time for the next fire, and a shot makes one at most.
        m_NewFireDtTime -= WeaponFireGunSkillCfg.NewFireDtTime;
        var fire = TakeBullet(BulletConfig.Bullet_Firegun_s_vestigital)!;
        fire.Node.LocalScale = new(m_BulletScale);
        fire.Init(m_Damage, FirePoint, 0, 0, 0);
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
        // Set after Init and before InstanceNormalBullet copies the bullet's scale to the visible
        // flame.
        bullet.Node.LocalScale = new(m_BulletScale, m_BulletScale, 1);
    }
}
