namespace Vornic.Data;

public sealed class CampRecycle(TableFile file) : Table<int, CampRecycleItem>(file, cells => new(cells), row => row.id);

public sealed class CampRecycleItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int(); // item that the camp buys

    [Kept]
    public string name { get; } = cells.Text();
    public float price { get; } = cells.Float(); // gold for one, times Gold_params.coinParams
    public int dec { get; } = cells.Int(); // text
}
