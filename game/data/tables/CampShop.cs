namespace Vornic.Data;

public sealed class CampShop(TableFile file) : Table<int, CampShopItem>(file, cells => new(cells), row => row.id);

public sealed class CampShopItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public int propId { get; } = cells.Int();
    public string propName { get; } = cells.Text();
    public int propNum { get; } = cells.Int();
    public int limitButTimes { get; } = cells.Int(); // -1: as often as you like
    public int campLevel { get; } = cells.Int();
    public int showOrder { get; } = cells.Int();
    public float[] price { get; } = cells.Floats(); // item, amount
    public int tips { get; } = cells.Int();
}
