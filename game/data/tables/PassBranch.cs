namespace Vornic.Data;

public sealed class PassBranch(TableFile file) : Table<int, PassBranchItem>(file, cells => new(cells), row => row.num);

public sealed class PassBranchItem(Cells cells) : Row
{
    public int num { get; } = cells.Int();
    public int mainPassId { get; } = cells.Int(); // number of the normal stage at which it comes up
    public int passId { get; } = cells.Int();
    public int tipsId { get; } = cells.Int();
    public int isMust { get; } = cells.Int(); // 1: begins without asking

    [Kept]
    public int isRank { get; } = cells.Int();
    public int[] mustGetPropId { get; } = cells.Ints(); // whoever has won it owns these
}
