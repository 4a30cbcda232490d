namespace Vornic;

/// <summary>One material of a repair's price. <paramref name="parts"/> units of the substitute replace all of it.</summary>
public sealed class RepairMaterial(int itemId, int need, int parts)
{
    // The stock holds fractions, whose rounding errors must not cost another unit.
    const double Tolerance = 1e-9;

    public int ItemId => itemId;
    public int Need => need;
    public double Owned { get; } = GameItemFactory.GetInstance().GetItem(itemId);
    public double Missing => Math.Max(0, need - Owned);

    public int Substitutes => Missing > 0 ? (int)Math.Ceiling(Missing * parts / need - Tolerance) : 0;

    /// <summary>The amount of the material itself that is paid, without the substitute.</summary>
    public double Taken => Math.Min(Owned, need - need * Substitutes / parts);
}
