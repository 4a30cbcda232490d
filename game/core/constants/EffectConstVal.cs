/*
 * Gives code compile-time names for rows of the effect table. The string value, not the C# name,
 * is the key, so a lookup needs the value's exact spelling and case. Renaming a constant leaves
 * the key alone, while changing a value has to go together with the table.
 */
namespace Vornic;

/// <summary>Keys of Effect.csv.</summary>
public static class EffectConstVal
{
    [Kept]
    public const string SMALL_LEVEL_IP = "SmallLevelUp";
    public const string Big_LEVEL_UP = "BigLevelUp";
    public const string WEAPON_LEVEL_IP = "WeaponLevelUp";
    public const string QUALITY = "Quality";
    public const string SHOP_GOLD = "ShopGold";

    [Kept]
    public const string SHOP_MDT = "ShopMDT";
    public const string SUB_EFFECT = "SubEffect";
    public const string SKIN_CHANGE = "SkinChange";
    public const string WEAPON_UNLOCK = "WeaponUnlock";
    public const string WEAPON_INHERIT_START = "WeaponInheritStart";
    public const string WEAPON_INHERIT_FLY = "WeaponInheritFly";
    public const string WEAPON_INHERIT_END = "WeaponInheritEnd";
    public const string SELECT_HARD_TYPE = "SelectHardType";
    public const string SELECT_NORMAL_TYPE = "SelectNormalType";
    public const string QUALITY_BG = "QualityBg";
}
