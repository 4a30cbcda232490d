namespace Vornic.Weapon;

/// <summary>The rocket launcher. Its blasts burn, and those of a super gun throw bomblets.</summary>
public sealed class RocketGun : MainGun
{
    const float FirstCharge = .8f;

    protected override string WeaponName => GameConstVal.WRPG;

    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        m_CurTime = FirstCharge * GetDtTime();
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = WeaponRpgGunSkillCfg.FireBuffTime[m_RealWpnQuality];
        bullet.Param2 = IsSuper ? 1 : 0;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}

/// <summary>The missile launcher. What the missiles of a super gun hit takes more damage from then on.</summary>
public sealed class PatriotGun : SpreadGun
{
    protected override string WeaponName => GameConstVal.WPartriotGun;
    protected override float Gap => WeaponPatriotGunSkillCfg.ContinueFireDtTime;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_BaseCount = WeaponPatriotGunSkillCfg.BaseCount[m_RealWpnQuality];
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = IsSuper ? WeaponPatriotGunSkillCfg.DamageVal : 0;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}
