namespace Vornic.Weapon;

/// <summary>The machine gun: a row of bullets at a time.</summary>
public sealed class MGGun : MainGun
{
    protected override string WeaponName => GameConstVal.WMG;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_BaseCount = WeaponMGGunSkillCfg.BaseBulletCount[m_RealWpnQuality];
    }
}
