namespace Vornic.Weapon;

/// <summary>The lightning gun: its current stands as long as there is a target, and strikes in the gun's rhythm. Halfway between it only shows its leaps.</summary>
public sealed class ElecgunGun : MainGun
{
    const double OnlyShown = 1;
    float m_EffectTime;
    double pulse;

    protected override string WeaponName => GameConstVal.WElecGun;

    protected override void OnEnable()
    {
        base.OnEnable();
        m_EffectTime = float.MaxValue;
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime(),
            interval = GetDtTime();
        if (dt <= 0)
            return;
        m_CurTime += dt;
        m_EffectTime += dt;
        bool strikes = m_CurTime >= interval,
            shows = strikes || m_EffectTime > interval / 2;
        if (strikes)
            m_CurTime -= interval;
        if (shows)
            m_EffectTime = 0;
        pulse =
            strikes ? base.GetDamage()
            : shows ? OnlyShown
            : 0;
        InitFirePos();
        InstanceFireBulletEffect();
        InstanceNormalBullet(synScaleToEffect: true);
        if (!strikes || !m_FireBullets.Exists(beam => beam.LocalScale.X > 0))
            return;
        MustCallFire();
        PlayAudio();
        FlashMuzzle();
    }

    public override double GetDamage() => pulse;

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = WeaponElecGunSkillCfg.LinkMonster[m_RealWpnQuality];
        bullet.Param2 = IsSuper ? WeaponElecGunSkillCfg.InCreaseDamageCount : 0;
        bullet.Param3 = WeaponElecGunSkillCfg.InCreaseDamageParam;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}
