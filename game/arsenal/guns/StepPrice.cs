namespace Vornic;

/// <summary>The price of a gun's next step: materials, and medals in place of those that are missing.</summary>
public sealed class StepPrice
{
    const int Medals = SpecialItemIdConstVal.MDT;

    public readonly List<ItemDTO> m_StepConsumItems = [];

    /// <summary>The number of medals that replace the missing materials.</summary>
    public readonly double StandIn;

    /// <summary>A missing material that can't be replaced by medals, or null.</summary>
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

    /// <summary>What the player really pays for the step: the available part of the materials, and the medals.</summary>
    public List<ItemDTO> Payment =>
        [
            .. m_StepConsumItems
                .Append(new(Medals, StandIn, BehaviorTypeConstVal.OPT_WEAPON_LEVEL_UP))
                .Select(item => new ItemDTO(item.itemId, Math.Min(item.num, Owned(item.itemId)), item.type))
                .Where(item => item.num > 0),
        ];

    public static double Owned(int item) => GameItemFactory.GetInstance().GetItem(item);
}
