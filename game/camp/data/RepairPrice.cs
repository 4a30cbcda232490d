namespace Vornic;

/// <summary>
/// What a repair takes from the present stock: materials, and whole units of a substitute for what is missing of them.
/// The windows show this very object's figures, so that what is shown is what is charged.
/// </summary>
public sealed class RepairPrice(RepairMaterial[] materials, int substituteId)
{
    public IReadOnlyList<RepairMaterial> Materials => materials;
    public int SubstituteId => substituteId;
    public int Substitutes { get; } = materials.Sum(material => material.Substitutes);

    public bool CanPay => GameItemFactory.GetInstance().GetItem(substituteId) >= Substitutes;

    /// <summary>All or nothing.</summary>
    public bool Pay(int operation)
    {
        List<ItemDTO> bill =
        [
            .. materials.Select(material => new ItemDTO(material.ItemId, material.Taken, operation)),
            new(substituteId, Substitutes, operation),
        ];
        bill.RemoveAll(item => item.num <= 0);
        return CanPay && GameItemFactory.GetInstance().ReduceItem(bill);
    }
}
