/*
 * Takes the number of bubbles from the gun's quality and passes IsSuper to each bubble; the base
 * class does the spreading.
 */
namespace Vornic.Weapon;

/// <summary>Blows its bubbles one after the other, each at another angle around the barrel.</summary>
public sealed class BubbleGun : SpreadGun
{
    protected override string WeaponName => GameConstVal.WBubbleGun;
    /// <summary>
    /// A share of the firing interval, so faster fire also narrows the gaps: 1 second with a factor
    /// of .1 gives .1 second.
    /// </summary>
    protected override float Gap => GetDtTime() * WeaponBubbleGunSkillCfg.ContinueFireDtTime;

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_BaseCount = WeaponBubbleGunSkillCfg.BaseCount[m_RealWpnQuality];
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = IsSuper ? 1 : 0;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}
