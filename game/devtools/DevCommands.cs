namespace Vornic;

/// <summary>
/// Changes the player's progress, for the developer panel, the tools and the tests. It uses the same methods as the game, so every change is saved
/// and sends its events. A command that returns false has changed nothing.
/// </summary>
public static partial class DevCommands
{
    const double Riches = 1e28,
        FiveMinutes = 300_000;

    /// <summary>The survivors that each step of the camp's introduction needs.</summary>
    static readonly int[][] TutorialSurvivors =
    [
        [
            SpecialItemIdConstVal.NPC_OLDWOMAN,
            SpecialItemIdConstVal.NPC_BOY,
            SpecialItemIdConstVal.NPC_DOCTOR03,
            SpecialItemIdConstVal.NPC_HUMAN00,
            SpecialItemIdConstVal.NPC_HUMAN03,
            SpecialItemIdConstVal.NPC_HUMAN04,
            SpecialItemIdConstVal.NPC_POLICE01,
        ],
        [SpecialItemIdConstVal.NPC_WORKER01],
        [SpecialItemIdConstVal.NPC_WORKER],
        [SpecialItemIdConstVal.NPC_RECYCLE],
        [SpecialItemIdConstVal.NPC_DRSTRANGE],
    ];

    static SystemMgr Profile => SystemMgr.Current;
    static GameItemFactory Items => GameItemFactory.GetInstance();

    // ---- items ----

    public static bool IsWeapon(ItemItem item) => TemplateHelper.Arms.Contains(item.showtype);

    static ItemItem? Ownable(int itemId) => TemplateHelper.ItemData.Get(itemId) is { } item && Items.HasStrategy(item.showtype) ? item : null;

    /// <summary>Grants an item. Experience raises the hero's level. A gun, a second weapon or a pet is unlocked, whatever the amount.</summary>
    public static bool Grant(int itemId, double amount = 1)
    {
        if (Ownable(itemId) is not { } item || !double.IsFinite(amount) || amount < 0)
            return false;
        if (IsWeapon(item))
            return Unlock(item.name);
        Items.AddItem(new ItemDTO(itemId, amount, BehaviorTypeConstVal.OPT_GM));
        return true;
    }

    /// <summary>Takes an item away. False if the player has less of it, and for survivors.</summary>
    public static bool Remove(int itemId, double amount = 1) =>
        Ownable(itemId) is { showtype: not ItemTypeConstVal.NPC } && Items.ReduceItem(new ItemDTO(itemId, amount, BehaviorTypeConstVal.OPT_GM));

    public static void MakeRich() => Grant(SpecialItemIdConstVal.GOLD, Riches);

    /// <summary>Grants the gold of a supply box at the hero's level, multiplied by the factor.</summary>
    public static void GrantSupply(int factor = 1)
    {
        if (TemplateHelper.FallBoxDataConfig.Get(Profile.m_AttrMgr.GetLevel()) is { } supply)
            Items.AddItem(new ItemDTO(SpecialItemIdConstVal.GOLD, (double)supply.coin * factor, BehaviorTypeConstVal.OPT_RECEIVE_SUPPLY));
    }

    public static void MarkFirstPurchase()
    {
        Profile.m_MiscMgr.FirstPurchase = 1;
        Events.UIFresh.Send();
    }

    // ---- weapons ----

    /// <summary>Unlocks a gun, a second weapon or a pet by its item's name. False if it is owned already.</summary>
    public static bool Unlock(string name)
    {
        var weapons = Profile.m_WeaponMgr;
        if (TemplateHelper.GetItemDataByName(name) is not { } item || !IsWeapon(item) || weapons.GetWeaponOpenState(name) >= WeaponStateConstVal.EXIST)
            return false;
        weapons.SetWeaponOpenState(name, WeaponStateConstVal.EXIST);
        // The arsenal and the fight look up an owned gun's step in the table.
        if (item.showtype == ItemTypeConstVal.BASE_MAIN_WEAPON)
            weapons.SetWeaponStep(name, Math.Max(weapons.GetWeaponStep(name), weapons.CalStep(item)));
        return true;
    }

    /// <summary>Unlocks all items of a type (<see cref="ItemTypeConstVal"/>). Returns how many were locked.</summary>
    public static int UnlockAll(int itemType) => TemplateHelper.ItemData.items.Count(item => item.showtype == itemType && Unlock(item.name));

    /// <summary>Buys an upgrade of a random hero skill. If that isn't possible, a message says why.</summary>
    public static bool RaiseRandomSkill()
    {
        if (SkillRaise.IsRationed)
            return Refusal.Refuse(SkillRaise.LevelTooLowTip, $"{SkillRaise.NextRation}");
        var price = Profile.m_SkillMgr.GetSkillUpdateItem();
        if (SkillRaise.BuyRandom() == null)
            return false;
        GameLogger.Log($"skill random reduce gold {price!.num}");
        return true;
    }

    // ---- the camp ----

    /// <param name="step">1 to 5.</param>
    public static void GrantTutorialSurvivors(int step)
    {
        foreach (int survivor in TutorialSurvivors[step - 1])
            Grant(survivor);
    }

    public static void ResetCampTutorial() => Profile.m_CampGuidMgr.ResetGuid();

    public static void AddCampTime(double milliseconds = FiveMinutes) => Profile.m_CampNpcBhvrMgr.AddOnlineTime(milliseconds);
}
