namespace Vornic.Data;

public sealed class Shop(TableFile file) : Table<string, ShopItem>(file, cells => new(cells), row => row.id);

public sealed class ShopItem(ListCells cells) : Row
{
    public string id { get; } = cells.Text();
    public int goodsType { get; } = cells.Int(); // item
    public float goodsNum { get; } = cells.Float(); // amount; gold has its amounts in Shop_data.csv

    [Kept]
    public int desc { get; } = cells.Int();
    public string itemIcon { get; } = cells.Text(); // picture; its digits also name an effect
    public int consumeType { get; } = cells.Int(); // item that it costs; 0: real money
    public float price { get; } = cells.Float();
    public int type { get; } = cells.Int(); // 2: gold, 4: for advertisements

    [Kept]
    public int platform { get; } = cells.Int();
    public int effectNum { get; } = cells.Int(); // how many icons fly to the counter
    public string bgLight { get; } = cells.Text(); // picture behind the icon
}
