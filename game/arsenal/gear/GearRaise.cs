using static Vornic.Refusal;

namespace Vornic;

/// <summary>Gear is what goes into a fight beside the gun: a second weapon and a pet. Both are bought and raised alike.</summary>
[AsksForTips(NoFurtherTip)]
public static class GearRaise
{
    const int NoFurtherTip = 1004;

    static WeaponMgr Weapons => SystemMgr.Current.m_WeaponMgr;

    /// <summary>Second weapons are stepped up once, in the camp; pets never.</summary>
    public static bool IsRaised(ItemItem gear) => gear.showtype == ItemTypeConstVal.SUB_WEAPON && Weapons.GetSecondWeaponStep(gear) > 0;

    /// <summary>As the player reads it, so many levels on; null where there is no such level.</summary>
    public static string? Attack(ItemItem gear, int ahead = 0) =>
        WeaponMgr.GetSubParams(gear, Weapons.GetWeaponLevel(gear.name) + ahead) is [var factor, ..] ? NumberText.Percent(factor * 100) : null;

    public static bool IsForSale(ItemItem gear) =>
        gear.opencondition[0] == FilterTypeConstVal.CUR_ITEM_NUM && Weapons.GetWeaponOpenState(gear.name) == WeaponStateConstVal.NONE;

    /// <summary>Of the thing itself while it is for sale, of its next level once it is owned, else null.</summary>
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

    /// <summary>Buys what <see cref="Price"/> is for. Where it can't, nothing is taken and the player is told why.</summary>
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
