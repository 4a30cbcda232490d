/*
 * Gives ResProp an item name and a random count.
 */
namespace Vornic;

/// <summary>A pickup that contains energy or medals.</summary>
public sealed class BaseResProp : ResProp
{
    public BasePropType m_BaseProp = BasePropType.energy;
    public int m_MinDropCount = 1,
        m_MaxDropCount = 3;

    public override string GetItemName() => $"{m_BaseProp}";

    /// <summary>
    /// The upper bound is exclusive, so 1 and 3 yield 1 to 3.
    /// </summary>
    protected override int DrawCount() => GameRandom.Range(m_MinDropCount, m_MaxDropCount + 1);
}
