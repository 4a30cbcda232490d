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

/// <summary>The skill values of the crossbow: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponCrossbowGunSkillCfg
{
    public static readonly float[] FireSpeedIncrease = [0, .1f, .3f, .5f, 1, 1];
    public const float NewCrossBowDtAngle = 60; // between the bolts after a split, in degrees
    public const int CrossBowSplitCount = 2; // super gun: the number of new bolts when a bolt splits
    public const string CrossBowSplitPath = "Prefabs/Bullet/RoleBullet/bullet_crossbow_s";
    public const double SplitCrossDamageParam = 1;
    public const float CrossbowFireSpeedInc = .6f;
}

public sealed class CrossBowInlaidSkill() : BuffInlaidSkill(BuffType.CrossbowFireSpeedInc, WeaponCrossbowGunSkillCfg.CrossbowFireSpeedInc);
