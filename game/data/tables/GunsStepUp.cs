namespace Vornic.Data;

public sealed class GunsStepUp(TableFile file) : Table<int, GunsStepUpItem>(file, cells => new(cells), row => row.step);

public sealed class GunsStepUpItem(Cells cells) : Row
{
    public int step { get; } = cells.Int();

    [Kept]
    public string color { get; } = cells.Text();
    public int nameID { get; } = cells.Int();
    public float atkParam { get; } = cells.Float();
    public int maxLevel { get; } = cells.Int(); // a gun at this level steps up instead
    public int[] stepUpCost { get; } = cells.Ints(); // pairs: item, amount
}
