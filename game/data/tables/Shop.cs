namespace Vornic.Data;

public sealed class Shop(TableFile file) : Table<string, ShopItem>(file, cells => new(cells), row => row.id);

public sealed class ShopItem(Cells cells) : Row
{
    public string id { get; } = cells.Text();
    public int goodsType { get; } = cells.Int();
    public float goodsNum { get; } = cells.Float();

    [Kept]
    public int desc { get; } = cells.Int();
    public string itemIcon { get; } = cells.Text(); // its digits name the effect too
    public int consumeType { get; } = cells.Int(); // 0: real money
    public float price { get; } = cells.Float();
    public int type { get; } = cells.Int(); // 2 gold, 4 for advertisements

    [Kept]
    public int platform { get; } = cells.Int();
    public int effectNum { get; } = cells.Int();
    public string bgLight { get; } = cells.Text();
}
