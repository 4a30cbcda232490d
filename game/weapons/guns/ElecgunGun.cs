namespace Vornic.Weapon;

/// <summary>The lightning gun: its current stands as long as there is a target, and strikes in the gun's rhythm. Halfway between it only shows its leaps.</summary>
public sealed class ElecgunGun : MainGun
{
    protected override string WeaponName => GameConstVal.WElecGun;
    protected override bool HasBeamRhythm => true;

    protected override void OnBeamShot()
    {
        MustCallFire();
        PlayAudio();
        FlashMuzzle();
        m_FireTimes++;
    }

    protected override void OnBeamFrame() => MustCallFire();

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = WeaponElecGunSkillCfg.LinkMonster[m_RealWpnQuality];
        bullet.Param2 = IsSuper ? WeaponElecGunSkillCfg.InCreaseDamageCount : 0;
        bullet.Param3 = WeaponElecGunSkillCfg.InCreaseDamageParam;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}
