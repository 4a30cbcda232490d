namespace Vornic.Data;

public sealed class GunsSub_data(TableFile file) : Table<int, GunsSub_dataItem>(file, cells => new(cells), row => row.level);

public sealed class GunsSub_dataItem(ListCells cells) : Row
{
    public int level { get; } = cells.Int();
    public double[] base_cost_1 { get; } = cells.Doubles(); // for quality 1: price of the next level, as item and amount
    public double[] base_params_1 { get; } = cells.Doubles(); // for quality 1: damage factor
    public double[] base_cost_2 { get; } = cells.Doubles();
    public double[] base_params_2 { get; } = cells.Doubles();
}
