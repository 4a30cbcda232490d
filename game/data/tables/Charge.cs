/*
 * Reads goods and their prices into rows that are found by a text id, not by a number. The
 * properties have no setters, so a row keeps the values that its initializers read when it was
 * created.
 */
namespace Vornic.Data;

[Kept]
public sealed class Charge(TableFile file) : Table<string, ChargeItem>(file, cells => new(cells), row => row.id);

[Kept]
public sealed class ChargeItem(ListCells cells) : Row
{
    public string id { get; } = cells.Text();
    public int goodsType { get; } = cells.Int();
    public float goodsNum { get; } = cells.Float();
    public int desc { get; } = cells.Int();
    public string itemIcon { get; } = cells.Text();
    public int consumeType { get; } = cells.Int();
    public float price { get; } = cells.Float();
    public int type { get; } = cells.Int();
    public int platform { get; } = cells.Int();
    public int effectNum { get; } = cells.Int();
    public string bgLight { get; } = cells.Text();
}
