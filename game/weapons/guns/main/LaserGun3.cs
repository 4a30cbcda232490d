namespace Vornic.Weapon;

/// <summary>The sniper rifle. Its bullets pass through all monsters, and every n-th shot is a power shot.</summary>
public sealed class LaserGun3 : MainGun
{
    public override string WeaponName => GameConstVal.WAwp;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [WeaponAwpGunSkillCfg.ExpodeBulletInterval[q], WeaponAwpGunSkillCfg.ExpodeBulletDamageParam],
            Super: [WeaponAwpGunSkillCfg.KillBRate],
            Inlaid: [WeaponAwpGunSkillCfg.InlaidKillBRate, WeaponAwpGunSkillCfg.ExpodeBulletDamageParam]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new AwpInlaidSkill();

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
        base.InitSuperBullet(bullet, damage * WeaponAwpGunSkillCfg.ExpodeBulletDamageParam, firePoint, dtAngleZ, offset);
    }
}

/// <summary>The skill values of the sniper rifle: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponAwpGunSkillCfg
{
    public static readonly int[] ExpodeBulletInterval = [-1, 10, 8, 6, 4, 4]; // every n-th shot is a power shot; -1: none
    public const float ExpodeBulletDamageParam = 3;
    public const float KillBRate = 45; // super gun: the chance in percent to kill a normal monster at once
    public const float InlaidKillBRate = 25;
}

public sealed class AwpInlaidSkill() : BuffInlaidSkill(BuffType.AwpKillBRateInc, WeaponAwpGunSkillCfg.InlaidKillBRate);
