namespace Vornic.Data;

public sealed class FallBox_data(TableFile file) : Table<int, FallBox_dataItem>(file, cells => new(cells), row => row.level);

public sealed class FallBox_dataItem(Cells cells) : Row
{
    public int level { get; } = cells.Int();
    public float coin { get; } = cells.Float();
    public int energy { get; } = cells.Int();
    public int[] campRandWeight { get; } = cells.Ints(); // pairs: material, weight
    public int[] campSourceTimes { get; } = cells.Ints(); // pairs: material, amount a draw
}
