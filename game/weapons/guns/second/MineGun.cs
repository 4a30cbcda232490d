namespace Vornic.Weapon;

/// <summary>Lays mines. These can also be picked up in a fight, so their damage grows with the stage instead of with the hero's gun.</summary>
public sealed class MineGun() : SecondGun(GameConstVal.WWeapon_Mine)
{
    protected override int Level => SystemMgr.Current.m_WeaponMgr.GetWeaponLevel(GameConstVal.WWeapon_Mine);

    protected override double TableDamage() => (StageDamage(GameConstVal.WWeapon_Mine) ?? m_Damage) * GetCampDamageInc();
}
