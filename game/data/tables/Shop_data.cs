namespace Vornic.Data;

public sealed class Shop_data(TableFile file) : Table<int, Shop_dataItem>(file, cells => new(cells), row => row.level);

public sealed class Shop_dataItem(ListCells cells) : Row
{
    public int level { get; } = cells.Int(); // level of the hero
    public float stageGet_1 { get; } = cells.Float(); // gold in the first offer, and so on
    public float stageGet_2 { get; } = cells.Float();
    public float stageGet_3 { get; } = cells.Float();

    /// <summary>The gold in the offer of this number; 0 where there is no such offer.</summary>
    public float StageGet(int number) =>
        number switch
        {
            1 => stageGet_1,
            2 => stageGet_2,
            3 => stageGet_3,
            _ => 0,
        };
}
