/*
 * Names the numeric item types and sorts out those that count as weapons. isWeapon is true for 1,
 * 2 and 15, so DROP_MAIN_WEAPON, 3, gives false although its name speaks of a weapon. The numbers
 * have to equal those in the table; 10, 14, 24 to 99 and 106 have no constant here.
 */
namespace Vornic;

/// <summary>Types of items: the column showtype of Item.csv.</summary>
public static class ItemTypeConstVal
{
    public const int BASE_MAIN_WEAPON = 1;
    public const int SUB_WEAPON = 2;
    public const int DROP_MAIN_WEAPON = 3;
    public const int DROP_ASSIST = 4;
    public const int CARRIER = 5;
    public const int SPECIAL = 6;
    public const int GOLD = 7;
    public const int DIAMOND = 8;
    public const int EXP = 9;
    public const int ENERGY = 11;
    public const int MDT = 12;
    public const int WEAPON_CHIP = 13;
    public const int PET = 15;
    public const int SUB_WEAPON_CHIP = 16;
    public const int PET_CHIP = 17;
    public const int HEART = 18;
    public const int GREENCHIP = 19;
    public const int BLUECHIP = 20;
    public const int PURPLECHIP = 21;
    public const int ORANGECHIP = 22;
    public const int COLORCHIP = 23;
    public const int NPC_AWARD = 100;
    public const int NPC = 101;
    public const int PHOTO = 102;
    public const int BADGE = 103;
    public const int RESCUE = 104;
    public const int SKIN = 105;
    public const int FIREWORKS = 107;

    /// <summary>
    /// A list kept by hand: a new constant doesn't join it by itself. GREENCHIP to COLORCHIP, 19 to
    /// 23, aren't in it, so a loop over the array doesn't visit them.
    /// </summary>
    public static readonly int[] AllItemType =
    [
        BASE_MAIN_WEAPON,
        SUB_WEAPON,
        DROP_MAIN_WEAPON,
        DROP_ASSIST,
        CARRIER,
        SPECIAL,
        GOLD,
        DIAMOND,
        EXP,
        ENERGY,
        MDT,
        WEAPON_CHIP,
        PET,
        SUB_WEAPON_CHIP,
        PET_CHIP,
        NPC_AWARD,
        NPC,
        HEART,
        PHOTO,
        BADGE,
        SKIN,
        RESCUE,
        FIREWORKS,
    ];

    /// <summary>Guns, second weapons and pets. They are unlocked, not counted.</summary>
    public static bool isWeapon(int type) => type is BASE_MAIN_WEAPON or SUB_WEAPON or PET;
}
