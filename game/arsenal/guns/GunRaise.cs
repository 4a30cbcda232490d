using static Vornic.Refusal;

namespace Vornic;

/// <summary>Raises main guns. If something isn't possible, nothing is paid and the player is shown why.</summary>
[AsksForTips(3046, 5427)]
[AsksForTips(3080, Places = 1)]
public static class GunRaise
{
    const int Highest = 3046,
        NotSubstituted = 3080,
        NoMaterial = 5427;

    static WeaponMgr Guns => SystemMgr.Current.m_WeaponMgr;
    static GameItemFactory Items => GameItemFactory.GetInstance();
    static IReadOnlyList<GunsStepUpItem> Steps => TemplateHelper.GunsStepUpConfig.items;

    public static int Step(ItemItem gun) => Guns.GetSecondWeaponStep(gun);

    /// <summary>The highest level of the gun's present step.</summary>
    public static int GetMaxLv(ItemItem gun) => Steps[Step(gun)].maxLevel;

    public static bool IsAtTop(ItemItem gun) => Guns.GetWeaponLevel(gun.name) >= GetMaxLv(gun);

    /// <summary>Whether the gun has reached its last level and step.</summary>
    public static bool IsFinished(ItemItem gun) => Guns.GetNextShowAtk(gun.name) < 0 || IsAtTop(gun) && Step(gun) + 1 >= Steps.Count;

    /// <summary>
    /// The gun's attack after the next level, or after the next step if the level is the highest of its step. 0 or less if there is nothing left to raise.
    /// </summary>
    public static double NextAttack(ItemItem gun) =>
        IsAtTop(gun) && !IsFinished(gun) ? Guns.GetWpnShowAtk(gun.name, Guns.GetWeaponLevel(gun.name), Step(gun) + 1) : Guns.GetNextShowAtk(gun.name);

    /// <summary>Whether the windows don't show this gun yet, but only that there will be one.</summary>
    public static bool IsSecret(ItemItem gun) =>
        Config.Ints(ConfigKey.ASK_WEAPON_OPEN_PASS) is [var id, var stage, ..] && id == gun.id && stage >= SystemMgr.Current.m_PassMgr.GetPassSerial();

    /// <summary>Whether the gun has its golden look: after its last step, or after it was raised in the camp.</summary>
    public static bool IsGolden(ItemItem gun) => Guns.GetIsSuperGun(gun) || Guns.GetQualityLv(gun) > 0;

    // ---- levels ----

    /// <summary>The price for raising the gun to this level, or null if that isn't possible within its step.</summary>
    public static ItemDTO? PriceTo(ItemItem gun, int level) => Price(gun, Guns.GetWeaponLevel(gun.name), level);

    public static ItemDTO? Price(ItemItem gun, int from, int level)
    {
        if (level <= from || level > Math.Min(GetMaxLv(gun), gun.maxlv))
            return null;
        ItemDTO? price = null;
        for (int at = from; at < level; at++)
        {
            if (WeaponMgr.GetGunCost(gun.name, at) is not [var item, var amount])
                return null;
            price ??= new((int)item, 0, BehaviorTypeConstVal.OPT_WEAPON_LEVEL_UP) { paramStr1 = gun.name, paramStr2 = $"{level - 1}" };
            price.num += amount;
        }
        return price;
    }

    /// <summary>The item with which a level is paid.</summary>
    public static int CostItem(ItemItem gun, int level) => (int)WeaponMgr.GetGunCost(gun.name, level).FirstOrDefault();

    public static bool LevelUp(ItemItem gun) => LevelUp(gun, Guns.GetWeaponLevel(gun.name) + 1);

    public static bool LevelUp(ItemItem gun, int level)
    {
        if (Guns.CanLevelUp(gun.name) is > 0 and var why)
            return Refuse(why);
        if (PriceTo(gun, level) is not { } price)
            return Refuse(Highest);
        if (!Pay(price))
            return false;
        Guns.SetWeaponLevel(gun.name, level);
        return true;
    }

    // ---- steps ----

    /// <summary>The price of the next step, or null if the gun can't be raised a step now.</summary>
    public static StepPrice? StepPrice(ItemItem gun) => IsAtTop(gun) && !IsFinished(gun) ? new(Steps[Step(gun)].stepUpCost) : null;

    public static bool StepUp(ItemItem gun)
    {
        if (Guns.CanLevelUp(gun.name) is > 0 and var why)
            return Refuse(why);
        if (StepPrice(gun) is not { } price)
            return Refuse(Highest);
        if (price.Unsold is { } missing)
            return Refuse(NotSubstituted, TemplateHelper.GetNameInText(missing.itemId));
        if (!price.IsPayable)
            return Refuse(NoMaterial);
        int next = Step(gun) + 1;
        if (!Items.ReduceItem(price.Payment))
            return false;
        Guns.SetWeaponStep(gun.name, next);
        return true;
    }

    // ---- new guns ----

    /// <summary>The price of a locked gun, or null if it isn't for sale.</summary>
    public static ItemDTO? UnlockPrice(ItemItem gun) =>
        gun.opencondition is [FilterTypeConstVal.CUR_ITEM_NUM, var item, var amount, ..] && Guns.GetWeaponOpenState(gun.name) == WeaponStateConstVal.NONE
            ? new((int)item, amount, BehaviorTypeConstVal.OPT_WEAPON_LEVEL_UP) { paramStr1 = gun.name }
            : null;

    public static bool Unlock(ItemItem gun)
    {
        if (UnlockPrice(gun) is not { } price || !Pay(price))
            return false;
        Guns.NotConditionUnlockMainWeapon(gun);
        return true;
    }
}
