namespace Vornic.Data;

public sealed class CampResDrop_params(TableFile file) : Table<int, CampResDrop_paramsItem>(file, cells => new(cells), row => row.level);

public sealed class CampResDrop_paramsItem(Cells cells) : Row
{
    public int level { get; } = cells.Int();
    public double adDropTimesParam { get; } = cells.Double();

    [Kept]
    public double taskDropTimes { get; } = cells.Double();
    public double bhvrDropTimes { get; } = cells.Double();
    public int[] fallGroup { get; } = cells.Ints(); // pairs: item, weight of 10000

    [Kept]
    public int[] taskNeedNumTimes { get; } = cells.Ints();
}
