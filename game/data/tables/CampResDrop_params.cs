namespace Vornic.Data;

public sealed class CampResDrop_params(TableFile file) : Table<int, CampResDrop_paramsItem>(file, cells => new(cells), row => row.level);

public sealed class CampResDrop_paramsItem(ListCells cells) : Row
{
    public int level { get; } = cells.Int(); // level of the hero
    public double adDropTimesParam { get; } = cells.Double(); // factor on hearts for an advertisement or fireworks

    [Kept]
    public double taskDropTimes { get; } = cells.Double();
    public double bhvrDropTimes { get; } = cells.Double(); // factor on hearts for activities
    public int[] fallGroup { get; } = cells.Ints(); // pairs: item, weight of 10000

    [Kept]
    public int[] taskNeedNumTimes { get; } = cells.Ints();
}
