namespace Vornic.Weapon;

/// <summary>The machine gun. It fires several bullets side by side.</summary>
public sealed class MGGun : MainGun
{
    public override string WeaponName => GameConstVal.WMG;
    public override SkillNumbers Numbers =>
        new(Normal: q => [WeaponMGGunSkillCfg.BaseBulletCount[q]], Super: [], Inlaid: [WeaponMGGunSkillCfg.IncFireCountTimes]);

    public override BaseInlaidSkill MakeInlaidSkill() => new MgInlaidSkill();

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_BaseCount = WeaponMGGunSkillCfg.BaseBulletCount[m_RealWpnQuality];
    }
}

/// <summary>The skill values of the machine gun: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponMGGunSkillCfg
{
    public static readonly int[] BaseBulletCount = [4, 4, 5, 6, 7, 7]; // bullets side by side
    public const int IncFireCountTimes = 1;
}

public sealed class MgInlaidSkill() : BuffInlaidSkill(BuffType.MGFireCountTimes, WeaponMGGunSkillCfg.IncFireCountTimes);
