namespace Vornic.Weapon;

/// <summary>The scatter gun: a volley in several directions.</summary>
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

/// <summary>What the steps of the scatter gun change, and what it gives a gun that it is laid into.</summary>
public static class WeaponScatterGunSkillCfg
{
    public static readonly int[] BaseBulletCurve = [4, 4, 5, 6, 7, 7]; // lines of the fan
    public const double MaxDamageMultiple = 2; // super: on top of each hit ...
    public const double MaxHpDamageParam = .07; // ... up to this share of full health
    public const int IncFireCurve = 1;
}

public sealed class ScatterInlaidSkill() : BuffInlaidSkill(BuffType.ScatteFireCurveInc, WeaponScatterGunSkillCfg.IncFireCurve);
