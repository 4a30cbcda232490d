namespace Vornic.Weapon;

/// <summary>The machine gun: a row of bullets at a time.</summary>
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

/// <summary>What the steps of the machine gun change, and what it gives a gun that it is laid into.</summary>
public static class WeaponMGGunSkillCfg
{
    public static readonly int[] BaseBulletCount = [4, 4, 5, 6, 7, 7]; // side by side
    public const int IncFireCountTimes = 1;
}

public sealed class MgInlaidSkill() : BuffInlaidSkill(BuffType.MGFireCountTimes, WeaponMGGunSkillCfg.IncFireCountTimes);
