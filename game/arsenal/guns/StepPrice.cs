namespace Vornic;

/// <summary>The material of a step up, and the medals that stand in for what is missing of it.</summary>
public sealed class StepPrice
{
    const int Medals = SpecialItemIdConstVal.MDT;

    public readonly List<ItemDTO> m_StepConsumItems = [];

    /// <summary>In medals, what is missing.</summary>
    public readonly double StandIn;

    /// <summary>Missing, and not to be had for medals.</summary>
    public readonly ItemDTO? Unsold;

    public StepPrice(int[] pairs)
    {
        for (int i = 0; i + 1 < pairs.Length; i += 2)
        {
            var item = new ItemDTO(pairs[i], pairs[i + 1], BehaviorTypeConstVal.OPT_WEAPON_LEVEL_UP);
            m_StepConsumItems.Add(item);
            double missing = item.num - Owned(item.itemId);
            if (missing <= 0)
                continue;
            double worth = TemplateHelper.GetWpnChipToDiamond(item.itemId);
            if (worth <= 0)
                Unsold ??= item;
            StandIn += missing * worth;
        }
    }

    public bool IsPayable => Unsold == null && Owned(Medals) >= StandIn;

    /// <summary>What is there of each item, and the medals for the rest.</summary>
    public List<ItemDTO> Payment =>
        [
            .. m_StepConsumItems
                .Append(new(Medals, StandIn, BehaviorTypeConstVal.OPT_WEAPON_LEVEL_UP))
                .Select(item => new ItemDTO(item.itemId, Math.Min(item.num, Owned(item.itemId)), item.type))
                .Where(item => item.num > 0),
        ];

    public static double Owned(int item) => GameItemFactory.GetInstance().GetItem(item);
}
