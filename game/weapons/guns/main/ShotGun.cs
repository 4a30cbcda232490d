namespace Vornic.Weapon;

/// <summary>The shotgun: a wide fan of short reach that goes through all it meets.</summary>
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
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}

/// <summary>What the steps of the shotgun change, and what it gives a gun that it is laid into.</summary>
public static class WeaponShotGunSkillCfg
{
    public static readonly int[] CurveCount = [4, 2, 3, 4, 6, 6]; // lines of the fan
    public const float InCreaseDamageParam = .4f; // super: more damage near the hero
    public const float Angle = 50; // of the whole fan
    public const float IncDamageSqrDis = 9; // near: the square of the distance
    public const float CritIncDamage = 1;
}

public sealed class ShotGunInlaidSkill() : BuffInlaidSkill(BuffType.ShotIncCritDamage, WeaponShotGunSkillCfg.CritIncDamage);
