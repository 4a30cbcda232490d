namespace Vornic;

/// <summary>The junk dealer's trade: materials for gold.</summary>
public static class CampRecycling
{
    /// <summary>The number of coins shown after any sale.</summary>
    const int CoinsShown = 20;

    static GameItemFactory Items => GameItemFactory.GetInstance();

    /// <summary>Rounds an amount: survivors use up fractions of supplies.</summary>
    public static double Whole(double amount) => Math.Floor(amount + .5);

    public static double Gold(CampRecycleItem row, double count) => NpcMgr.GoldFactor * count * row.price;

    /// <summary>Sells a material: takes <paramref name="taken"/> from the store and pays for <paramref name="count"/>. False if the store holds too little.</summary>
    public static bool Sell(CampRecycleItem row, double count, double taken)
    {
        if (!Items.ReduceItem(new ItemDTO(row.id, taken, BehaviorTypeConstVal.OPT_EXCHANGE_REDUCE_ITEM)))
            return false;
        Items.AddItem(new ItemDTO(SpecialItemIdConstVal.GOLD, Gold(row, count), BehaviorTypeConstVal.OPT_EXCHANGE_ADD_COIN));
        return true;
    }

    public static void ShowCoins(Node from) => Events.ShowRewardGetEffect.Send(SpecialItemIdConstVal.GOLD, CoinsShown, from.Position);

    /// <summary>The materials that the camp can spare, in whole units: those beyond a full store and beyond what open tasks ask for.</summary>
    public static List<(CampRecycleItem Row, int Count)> Spare()
    {
        var supplies = new CampSupplies().Items;
        var goals = SystemMgr
            .Current.m_NpcMgr.NpcQuestList.Where(figure => figure.state is NpcState.OnGoing or NpcState.UnReceived)
            .Select(figure => NpcMgr.TaskOf(figure)?.taskCondition)
            .ToList();
        return
        [
            .. TemplateHelper
                .CampRecycleConfig.items.Select(row => (row, Count: (int)(Items.GetItem(row.id) - Reserved(row.id))))
                .Where(spare => spare.Count > 0),
        ];

        double Reserved(int itemId) =>
            supplies.Where(supply => supply.ItemId == itemId).Sum(supply => supply.Target)
            + goals.Sum(goal => goal is [FilterTypeConstVal.GET_ITEM, var item, var amount] && item == itemId ? amount : 0);
    }
}
