namespace Vornic.Weapon;

/// <summary>The scatter gun. It fires in several directions at once.</summary>
public sealed class ScatterGun : MainGun
{
    public override string WeaponName => GameConstVal.WScatter;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [WeaponScatterGunSkillCfg.BaseBulletCurve[q]],
            Super: [Percent(WeaponScatterGunSkillCfg.MaxHpDamageParam), WeaponScatterGunSkillCfg.MaxDamageMultiple],
            Inlaid: [WeaponScatterGunSkillCfg.IncFireCurve]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new ScatterInlaidSkill();

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_BaseCurve = WeaponScatterGunSkillCfg.BaseBulletCurve[m_RealWpnQuality];
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
        if (IsSuper)
            bullet.SetExternDamageInfo(WeaponScatterGunSkillCfg.MaxHpDamageParam, WeaponScatterGunSkillCfg.MaxDamageMultiple);
    }
}

/// <summary>The skill values of the scatter gun: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponScatterGunSkillCfg
{
    public static readonly int[] BaseBulletCurve = [4, 4, 5, 6, 7, 7]; // the number of directions
    public const double MaxDamageMultiple = 2; // super gun: the additional damage, as a multiple of the normal one ...
    public const double MaxHpDamageParam = .07; // ... and its limit, as a fraction of the monster's full health
    public const int IncFireCurve = 1;
}

public sealed class ScatterInlaidSkill() : BuffInlaidSkill(BuffType.ScatteFireCurveInc, WeaponScatterGunSkillCfg.IncFireCurve);
