namespace Vornic;

/// <summary>One material of a repair's price. So many <paramref name="parts"/> of the substitute stand for all that is needed.</summary>
public sealed class RepairMaterial(int itemId, int need, int parts)
{
    // Upkeep leaves fractions in the stock; their last digit must not cost a part.
    const double Tolerance = 1e-9;

    public int ItemId => itemId;
    public int Need => need;
    public double Owned { get; } = GameItemFactory.GetInstance().GetItem(itemId);
    public double Missing => Math.Max(0, need - Owned);

    public int Substitutes => Missing > 0 ? (int)Math.Ceiling(Missing * parts / need - Tolerance) : 0;

    /// <summary>What the substitutes leave to be paid in kind.</summary>
    public double Taken => Math.Min(Owned, need - need * Substitutes / parts);
}
