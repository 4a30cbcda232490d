namespace Vornic.Weapon;

/// <summary>The shotgun. Its pellets spread widely, don't fly far, and pass through monsters.</summary>
public sealed class ShotGun : MainGun
{
    double m_HasIncDamage;

    public override string WeaponName => GameConstVal.WShotGun;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [WeaponShotGunSkillCfg.CurveCount[q]],
            Super: [WeaponShotGunSkillCfg.Angle, Percent(WeaponShotGunSkillCfg.InCreaseDamageParam)],
            Inlaid: [Percent(WeaponShotGunSkillCfg.CritIncDamage)]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new ShotGunInlaidSkill();

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_BaseCurve = WeaponShotGunSkillCfg.CurveCount[m_RealWpnQuality];
        m_DtAngle = WeaponShotGunSkillCfg.Angle / m_BaseCurve;
        m_HasIncDamage = IsSuper ? 1 : 0;
    }

    protected override void Fire()
    {
        base.Fire();
        var shell = ResManager.Instance.LoadGameObject(EffectConfig.Shotgun_Dandao_Beijing);
        shell.Position = FirePoint!.Position;
        shell.Rotation = FirePoint.Rotation;
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = m_HasIncDamage;
        base.InitNormalBullet(bullet, damage * WeaponShotGunSkillCfg.PelletDamage[m_RealWpnQuality], firePoint, dtAngleZ, offset);
    }
}

/// <summary>The skill values of the shotgun: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponShotGunSkillCfg
{
    public static readonly int[] CurveCount = [4, 2, 3, 4, 6, 6]; // the number of directions

    // The factor on each pellet's damage. At the first rank-up there are fewer, and they are heavier: otherwise it would weaken the gun.
    public static readonly double[] PelletDamage = [1, 1.75, 1, 1, 1, 1];
    public const float InCreaseDamageParam = .4f; // super gun: the increase in damage near the hero
    public const float Angle = 50; // between the outermost pellets, in degrees
    public const float IncDamageSqrDis = 9; // the square of the distance that counts as near
    public const float CritIncDamage = 1;
}

public sealed class ShotGunInlaidSkill() : BuffInlaidSkill(BuffType.ShotIncCritDamage, WeaponShotGunSkillCfg.CritIncDamage);
