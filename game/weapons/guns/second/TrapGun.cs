/*
 * A second weapon that supplies only its name and inherits its firing.
 */
namespace Vornic.Weapon;

public sealed class TrapGun : SecondGun
{
    protected override string WeaponName => GameConstVal.WWeapon_Traps;
}
