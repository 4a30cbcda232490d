namespace Vornic.Data;

public sealed class CampShop(TableFile file) : Table<int, CampShopItem>(file, cells => new(cells), row => row.id);

public sealed class CampShopItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int();
    public int propId { get; } = cells.Int(); // item
    public string propName { get; } = cells.Text(); // the item's name; only a note for people who edit the table
    public int propNum { get; } = cells.Int(); // amount
    public int limitButTimes { get; } = cells.Int(); // how often it can be bought; -1: without limit
    public int campLevel { get; } = cells.Int(); // level of the camp at which it is offered
    public int showOrder { get; } = cells.Int();
    public float[] price { get; } = cells.Floats(); // item, amount
    public int tips { get; } = cells.Int(); // text
}
