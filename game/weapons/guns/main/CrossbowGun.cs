namespace Vornic.Weapon;

public sealed class CrossbowGun : Crossbow
{
    public override string WeaponName => GameConstVal.WCrossbowGun;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [Percent(WeaponCrossbowGunSkillCfg.FireSpeedIncrease[q])],
            Super: [WeaponCrossbowGunSkillCfg.CrossBowSplitCount + 1],
            Inlaid: [Percent(WeaponCrossbowGunSkillCfg.CrossbowFireSpeedInc)]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new CrossBowInlaidSkill();

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_DtTime /= 1 + WeaponCrossbowGunSkillCfg.FireSpeedIncrease[m_RealWpnQuality];
    }

    protected override void Prepare(BaseBullet bolt) => bolt.Param1 = IsSuper ? WeaponCrossbowGunSkillCfg.CrossBowSplitCount : 0;
}

/// <summary>What the steps of the crossbow change, and what it gives a gun that it is laid into.</summary>
public static class WeaponCrossbowGunSkillCfg
{
    public static readonly float[] FireSpeedIncrease = [0, .1f, .3f, .5f, 1, 1];
    public const float NewCrossBowDtAngle = 60; // between the bolts of a split
    public const int CrossBowSplitCount = 2; // super: a bolt becomes so many where it hits
    public const string CrossBowSplitPath = "Prefabs/Bullet/RoleBullet/bullet_crossbow_s";
    public const double SplitCrossDamageParam = 1;
    public const float CrossbowFireSpeedInc = .6f;
}

public sealed class CrossBowInlaidSkill() : BuffInlaidSkill(BuffType.CrossbowFireSpeedInc, WeaponCrossbowGunSkillCfg.CrossbowFireSpeedInc);
