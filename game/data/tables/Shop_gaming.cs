namespace Vornic.Data;

public sealed class Shop_gaming(TableFile file) : Table<int, Shop_gamingItem>(file, cells => new(cells), row => row.id);

public sealed class Shop_gamingItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int(); // line in the shop during a fight
    public int[] skillIds { get; } = cells.Ints(); // rows of Shop_gaming_data.csv, of which one is offered in each fight
    public int[] buffCost { get; } = cells.Ints(); // item, amount
}
