namespace Vornic;

/// <summary>
/// The price of a repair, worked out from the present stock: materials, and whole units of a substitute for missing ones.
/// Windows show the figures of this object and then call <see cref="Pay"/>, so that exactly what is shown is charged.
/// </summary>
public sealed class RepairPrice(RepairMaterial[] materials, int substituteId)
{
    public IReadOnlyList<RepairMaterial> Materials => materials;
    public int SubstituteId => substituteId;
    public int Substitutes { get; } = materials.Sum(material => material.Substitutes);

    public bool CanPay => GameItemFactory.GetInstance().GetItem(substituteId) >= Substitutes;

    /// <summary>Takes the whole price of the repair, or nothing if it can't be paid.</summary>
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
