/*
 * Routes each read, grant and spend to the strategy registered for the item's showtype, and tells
 * the camp's tasks and the log about changes. The strategy changes the amount first, then the DTO
 * gets its result and the new total, and only then do the reports go out. A refused spend ends
 * once the DTO is filled. Lists are worked off through the methods for single items, but a spend
 * checks the whole list beforehand. The shared instance holds no amounts itself, as the strategies
 * read them from the profile's managers.
 */
using Vornic.Util;

namespace Vornic.DataMgr;

/// <summary>Reads, grants and spends everything that the player owns. All changes of items go through here.</summary>
[AsksForTips(3081)]
[AsksForTips(3080, Places = 1)]
public class GameItemFactory
{
    const int NotEnoughTip = 3080,
        BadListTip = 3081;

    static readonly GameItemFactory m_Instance = new();

    public static GameItemFactory GetInstance() => m_Instance;

    /// <summary>
    /// Keyed by showtype, not by item id. A new kind of item needs an entry here, or GetStrategy
    /// throws for it.
    /// </summary>
    readonly Dictionary<int, BaseItemStrategy> m_ItemStrategyMap = new()
    {
        [ItemTypeConstVal.GOLD] = new GoldItemStrategy(),
        [ItemTypeConstVal.DIAMOND] = new DiamondItemStrategy(),
        [ItemTypeConstVal.MDT] = new MDTItemStrategy(),
        [ItemTypeConstVal.HEART] = new HeartItemStrategy(),
        [ItemTypeConstVal.EXP] = new ExpItemStrategy(),
        [ItemTypeConstVal.ENERGY] = new EnergyItemStrategy(),
        [ItemTypeConstVal.BASE_MAIN_WEAPON] = new WeaponItemStrategy(),
        [ItemTypeConstVal.SUB_WEAPON] = new SubWeaponItemStrategy(),
        [ItemTypeConstVal.PET] = new PetItemStrategy(),
        [ItemTypeConstVal.SUB_WEAPON_CHIP] = new ChipItemStrategy(),
        [ItemTypeConstVal.PET_CHIP] = new ChipItemStrategy(),
        [ItemTypeConstVal.WEAPON_CHIP] = new ChipItemStrategy(),
        [ItemTypeConstVal.GREENCHIP] = new ChipItemStrategy(),
        [ItemTypeConstVal.BLUECHIP] = new ChipItemStrategy(),
        [ItemTypeConstVal.PURPLECHIP] = new ChipItemStrategy(),
        [ItemTypeConstVal.ORANGECHIP] = new ChipItemStrategy(),
        [ItemTypeConstVal.COLORCHIP] = new ChipItemStrategy(),
        [ItemTypeConstVal.NPC_AWARD] = new NpcAwardItemStrategy(),
        [ItemTypeConstVal.PHOTO] = new NpcAwardItemStrategy(),
        [ItemTypeConstVal.BADGE] = new NpcAwardItemStrategy(),
        [ItemTypeConstVal.NPC] = new NpcItemStrategy(),
        [ItemTypeConstVal.SKIN] = new SkinItemStrategy(),
        [ItemTypeConstVal.RESCUE] = new RescueItemStrategy(),
        [ItemTypeConstVal.FIREWORKS] = new FireworksItemStrategy(),
    };

    static ItemItem GetConfig(int itemId) => TemplateHelper.ItemData.Get(itemId) ?? throw new BussinessException(1, $"There is no item {itemId}.");

    BaseItemStrategy GetStrategy(int itemId)
    {
        // An unknown id already throws in GetConfig, so the exception below means that the item
        // exists but its showtype has no strategy.
        if (m_ItemStrategyMap.TryGetValue(GetConfig(itemId).showtype, out var strategy))
            return strategy;
        GameLogger.Log(itemId);
        throw new BussinessException(1, $"Item {itemId} is of a kind that can't be owned.");
    }

    /// <summary>Whether items of this kind can be owned.</summary>
    public bool HasStrategy(int itemType) => m_ItemStrategyMap.ContainsKey(itemType);

    /// <summary>How much of an item the player owns.</summary>
    public double GetItem(int itemId) => GetStrategy(itemId).GetItem(itemId);

    public bool CanReduce(ItemDTO itemDTO) => GetStrategy(itemDTO.itemId).CanReduce(itemDTO);

    public void AddItem(ItemDTO itemDTO)
    {
        var strategy = GetStrategy(itemDTO.itemId);
        itemDTO.result = strategy.AddItem(itemDTO);
        // Read back instead of computed, because a strategy may cap the amount: a second copy of
        // an owned skin leaves this at 1.
        itemDTO.after = strategy.GetItem(itemDTO.itemId);

        int type = GetConfig(itemDTO.itemId).showtype;
        var camp = SystemMgr.Current.m_NpcMgr;
        // The tasks are told after the strategy has stored the change, since OwnedFilter reads the
        // present amount through GetItem.
        camp.NpcQuestChange(FilterTypeConstVal.GET_ITEM, itemDTO.itemId, itemDTO.num);
        camp.NpcQuestChange(FilterTypeConstVal.GET_ITEM_BY_TYPE, type, itemDTO.num);
        ReportOwned(itemDTO, type);
        if (type == ItemTypeConstVal.NPC)
        {
            camp.Fresh(false);
            camp.ResetNpcAtkLevel();
        }
        Note(BehaviorTypeConstVal.LOG_ADD_ITEM, itemDTO);
    }

    /// <summary>Spends an item if enough is owned. The result is also written to <see cref="ItemDTO.result"/>.</summary>
    public bool ReduceItem(ItemDTO itemDTO)
    {
        var strategy = GetStrategy(itemDTO.itemId);
        itemDTO.result = strategy.ReduceItem(itemDTO);
        // Must come after the strategy has judged the amount. A num of -5 is refused there and
        // only then becomes 5; turned positive earlier, it would be spent.
        itemDTO.num = Math.Abs(itemDTO.num);
        // Filled in for a refused spend too, so that the caller can see what is still owned.
        itemDTO.after = strategy.GetItem(itemDTO.itemId);
        if (!itemDTO.result)
            return false;
        ReportOwned(itemDTO, GetConfig(itemDTO.itemId).showtype);
        Note(BehaviorTypeConstVal.LOG_REDUCE_ITEM, itemDTO);
        return true;
    }

    /// <summary>
    /// Both calls get the same record, so result, num and after must be final in the DTO before
    /// this runs.
    /// </summary>
    static void Note(int behaviorType, ItemDTO itemDTO)
    {
        var record = new ELKLog4Item(behaviorType, itemDTO);
        ELKLogMgr.m_Instance.MakeELKLog4Destroy(record);
        ELKLogMgr.m_Instance.SendELKLog4Item(record);
    }

    /// <summary>
    /// Reports twice because a condition can ask for a kind or for a single item. The amount is the
    /// size of the change, positive for a spend as well; OwnedFilter ignores it and reads the
    /// total, so spending 20 of 120 diamonds gives a progress of 100.
    /// </summary>
    static void ReportOwned(ItemDTO itemDTO, int type)
    {
        SystemMgr.Current.m_NpcMgr.NpcQuestChange(FilterTypeConstVal.CUR_ITEM_NUM_BY_TYPE, type, itemDTO.num);
        SystemMgr.Current.m_NpcMgr.NpcQuestChange(FilterTypeConstVal.CUR_ITEM_NUM, itemDTO.itemId, itemDTO.num);
    }

    public void AddItem(List<ItemDTO> itemDTOList) => itemDTOList.ForEach(AddItem);

    /// <summary>Spends all items, or none if one of them is missing.</summary>
    public bool ReduceItem(List<ItemDTO> itemDTOList)
    {
        // Entries of the same item are added up first: with 100 gold, two entries of 60 would each
        // pass alone, but 120 is refused.
        foreach (var same in itemDTOList.GroupBy(item => item.itemId))
        {
            // Each entry is checked for its sign, because -50 and 60 would otherwise pass as 10.
            // The DTO made here only carries the question, so its type is 0.
            if (same.All(item => item.num >= 0) && CanReduce(new(same.Key, same.Sum(item => item.num), 0)))
                continue;
            Events.ShowGameTipsByIDAndParam.Send(NotEnoughTip, TemplateHelper.GetNameInText(same.Key));
            return false;
        }
        // Reached only when each group has passed, so a refusal above has spent nothing. An empty
        // list gets here too and counts as paid.
        foreach (var item in itemDTOList)
            ReduceItem(item);
        return true;
    }

    // ---- lists from the tables: item, amount, item, amount, … ----

    public List<ItemDTO>? DealItems(string[] strs, int behaviorTypeConstVal) =>
        Pairs(strs.Length, i => new(Parse.Int(strs[i]), Parse.Double(strs[i + 1]), behaviorTypeConstVal));

    public List<ItemDTO>? DealItems(int[] strs, int behaviorTypeConstVal) => Pairs(strs.Length, i => new(strs[i], strs[i + 1], behaviorTypeConstVal));

    /// <summary>
    /// Calls at with the index of each item, whose amount follows at the next index: a length of 4
    /// gives 0 and 2. An odd length shows a tip and gives null, an empty array an empty list.
    /// </summary>
    static List<ItemDTO>? Pairs(int length, Func<int, ItemDTO> at)
    {
        if (length % 2 == 0)
            return [.. Enumerable.Range(0, length / 2).Select(i => at(i * 2))];
        Events.ShowGameTipsByID.Send(BadListTip);
        return null;
    }

    /// <summary>
    /// False for an odd list as well as for a missing item, while an empty array costs nothing and
    /// gives true.
    /// </summary>
    public bool ReduceItem(string[] strs, int behaviorTypeConstVal) => DealItems(strs, behaviorTypeConstVal) is { } items && ReduceItem(items);

    /// <summary>
    /// An odd list grants nothing; the tip from Pairs is the only sign of it.
    /// </summary>
    [Kept]
    public void AddItem(string[] strs, int behaviorTypeConstVal)
    {
        if (DealItems(strs, behaviorTypeConstVal) is { } items)
            AddItem(items);
    }
}
