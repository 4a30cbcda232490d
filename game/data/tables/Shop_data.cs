namespace Vornic.Data;

public sealed class Shop_data(TableFile file) : Table<int, Shop_dataItem>(file, cells => new(cells), row => row.level);

public sealed class Shop_dataItem(Cells cells) : Row
{
    public int level { get; } = cells.Int(); // level of the hero
    public float stageGet_1 { get; } = cells.Float(); // gold in the first offer, and so on
    public float stageGet_2 { get; } = cells.Float();
    public float stageGet_3 { get; } = cells.Float();

    /// <summary>The column of that number; 0 where there is none.</summary>
    public float StageGet(int number) =>
        number switch
        {
            1 => stageGet_1,
            2 => stageGet_2,
            3 => stageGet_3,
            _ => 0,
        };
}
