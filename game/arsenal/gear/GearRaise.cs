using static Vornic.Refusal;

namespace Vornic;

/// <summary>Buys and raises gear, which is a second weapon or a pet.</summary>
[AsksForTips(NoFurtherTip)]
public static class GearRaise
{
    const int NoFurtherTip = 1004;

    static WeaponMgr Weapons => SystemMgr.Current.m_WeaponMgr;

    /// <summary>Whether the gear has been raised a step. Second weapons can be raised once, in the camp; pets can't.</summary>
    public static bool IsRaised(ItemItem gear) => gear.showtype == ItemTypeConstVal.SUB_WEAPON && Weapons.GetSecondWeaponStep(gear) > 0;

    /// <summary>The gear's displayed attack at a later level, or null if there is no such level.</summary>
    public static string? Attack(ItemItem gear, int ahead = 0) =>
        WeaponMgr.GetSubParams(gear, Weapons.GetWeaponLevel(gear.name) + ahead) is [var factor, ..] ? NumberText.Percent(factor * 100) : null;

    public static bool IsForSale(ItemItem gear) =>
        gear.opencondition[0] == FilterTypeConstVal.CUR_ITEM_NUM && Weapons.GetWeaponOpenState(gear.name) == WeaponStateConstVal.NONE;

    /// <summary>The price of the gear if it is for sale, or of its next level if the player owns it. Null if there is neither.</summary>
    public static ItemDTO? Price(ItemItem gear)
    {
        int level = Weapons.GetWeaponLevel(gear.name);
        if (IsForSale(gear))
            return Record((int)gear.opencondition[1], gear.opencondition[2], BehaviorTypeConstVal.OPT_WEAPON_UNLOCK);
        return
            Weapons.CanLevelUpSub(gear.name) == 0
            && WeaponMgr.GetSubCost(gear, level + 1).Length > 0
            && WeaponMgr.GetSubCost(gear, level) is [var item, var amount]
            ? Record((int)item, amount, BehaviorTypeConstVal.OPT_WEAPON_LEVEL_UP)
            : null;

        ItemDTO Record(int id, double number, int why) => new(id, number, why) { paramStr1 = gear.name, paramStr2 = $"{level}" };
    }

    /// <summary>Buys the gear or its next level, whichever <see cref="Price"/> is for. If that isn't possible, shows why.</summary>
    public static bool Buy(ItemItem gear)
    {
        if (Price(gear) is not { } price)
            return Refuse(Weapons.CanLevelUpSub(gear.name) is > 0 and var why ? why : NoFurtherTip);
        bool unlocks = IsForSale(gear);
        if (!Pay(price))
            return false;
        if (unlocks)
            Weapons.SetWeaponOpenState(gear.name, WeaponStateConstVal.NEW);
        else
            Weapons.LevelUp(gear.name);
        return true;
    }
}
