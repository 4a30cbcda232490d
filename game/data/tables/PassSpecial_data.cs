namespace Vornic.Data;

public sealed class PassSpecial_data(TableFile file) : Table<int, PassSpecial_dataItem>(file, cells => new(cells), row => row.level);

public sealed class PassSpecial_dataItem(Cells cells) : Row
{
    public int level { get; } = cells.Int();
    public float coinparam { get; } = cells.Float();
    public int[] campFinishRand { get; } = cells.Ints(); // pairs: item, weight of 10000
}
