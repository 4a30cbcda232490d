namespace Vornic.Data;

public sealed class PassBranch(TableFile file) : Table<int, PassBranchItem>(file, cells => new(cells), row => row.num);

public sealed class PassBranchItem(ListCells cells) : Row
{
    public int num { get; } = cells.Int(); // place in the order
    public int mainPassId { get; } = cells.Int(); // number of the normal stage before which it comes
    public int passId { get; } = cells.Int(); // stage
    public int tipsId { get; } = cells.Int(); // text that asks whether to play it
    public int isMust { get; } = cells.Int(); // 1: begins without asking

    [Kept]
    public int isRank { get; } = cells.Int();
    public int[] mustGetPropId { get; } = cells.Ints(); // items that every player has who has won it
}
