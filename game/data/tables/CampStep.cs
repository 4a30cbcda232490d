namespace Vornic.Data;

public sealed class CampStep(TableFile file) : Table<int, CampStepItem>(file, cells => new(cells), row => row.id);

public sealed class CampStepItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int(); // step of the camp's introduction
    public float[] condition { get; } = cells.Floats(); // when it can begin: see FilterTypeConstVal
    public int[] dialogue { get; } = cells.Ints(); // rows of Dialogue.csv
    public int nextTaskId { get; } = cells.Int(); // task that follows
    public int brageId { get; } = cells.Int(); // badge that it gives
}
