namespace Vornic.DataMgr;

/// <summary>The price of a second weapon's upgrade: two materials, and whole units of a third item for missing ones.</summary>
public sealed class SecondStepPrice
{
    const int Why = BehaviorTypeConstVal.OPT_CAMP_UP_SECWPN;

    /// <summary>The full amounts of materials that an upgrade costs, without substitutes.</summary>
    public readonly List<ItemDTO> Materials = [];
    public readonly ItemDTO StandIn;

    /// <summary>What the upgrade actually takes from the player.</summary>
    public readonly List<ItemDTO> Payment = [];

    public SecondStepPrice(ItemItem weapon)
    {
        var cost = weapon.supercondition;
        StandIn = new((int)cost[2], 0, Why);
        foreach (var (id, amount, worthAll) in new[] { (cost[0], cost[1], cost[3]), (cost[4], cost[5], cost[7]) })
        {
            double worth = (double)amount / worthAll,
                missing = Math.Max(0, amount - GameItemFactory.GetInstance().GetItem((int)id));
            double units = Math.Ceiling(missing / worth - 1e-6);
            StandIn.num += units;
            Materials.Add(new((int)id, amount, Why));
            Payment.Add(new((int)id, Math.Round(Math.Max(0, amount - worth * units), 6), Why));
        }
        Payment.Add(StandIn);
        Payment.RemoveAll(item => item.num == 0);
    }
}
