namespace Vornic.Data;

public sealed class Shop_gaming(TableFile file) : Table<int, Shop_gamingItem>(file, cells => new(cells), row => row.id);

public sealed class Shop_gamingItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public int[] skillIds { get; } = cells.Ints(); // one of them is on offer in each fight
    public int[] buffCost { get; } = cells.Ints(); // item, amount
}
