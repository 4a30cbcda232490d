namespace Vornic.Data;

public sealed class GunsStepUp(TableFile file) : Table<int, GunsStepUpItem>(file, cells => new(cells), row => row.step);

public sealed class GunsStepUpItem(ListCells cells) : Row
{
    public int step { get; } = cells.Int();

    [Kept]
    public string color { get; } = cells.Text();
    public int nameID { get; } = cells.Int(); // text
    public float atkParam { get; } = cells.Float(); // factor on the damage
    public int maxLevel { get; } = cells.Int(); // last level of the step: after it a gun steps up
    public int[] stepUpCost { get; } = cells.Ints(); // pairs: item, amount
}
