namespace Vornic.Weapon;

/// <summary>Mines are lent as well as owned, so they grow with the stage, and not with the hero's gun.</summary>
public sealed class MineGun() : SecondGun(GameConstVal.WWeapon_Mine)
{
    protected override int Level => SystemMgr.Current.m_WeaponMgr.GetWeaponLevel(GameConstVal.WWeapon_Mine);

    protected override double TableDamage() => (StageDamage(GameConstVal.WWeapon_Mine) ?? m_Damage) * GetCampDamageInc();
}
