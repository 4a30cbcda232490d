namespace Vornic.Data;

public sealed class Gold_params(TableFile file) : Table<int, Gold_paramsItem>(file, cells => new(cells), row => row.level);

public sealed class Gold_paramsItem(ListCells cells) : Row
{
    public int level { get; } = cells.Int(); // level of the hero
    public double coinParams { get; } = cells.Double(); // factor on gold that the camp pays
}
