namespace Vornic.Data;

public sealed class FallBox_data(TableFile file) : Table<int, FallBox_dataItem>(file, cells => new(cells), row => row.level);

public sealed class FallBox_dataItem(ListCells cells) : Row
{
    public int level { get; } = cells.Int(); // level of the hero
    public float coin { get; } = cells.Float(); // gold in a supply box
    public int energy { get; } = cells.Int(); // energy in a supply box
    public int[] campRandWeight { get; } = cells.Ints(); // pairs: material, weight
    public int[] campSourceTimes { get; } = cells.Ints(); // pairs: material, amount in one draw
}
