namespace Vornic.Data;

public sealed class CampStep(TableFile file) : Table<int, CampStepItem>(file, cells => new(cells), row => row.id);

public sealed class CampStepItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public float[] condition { get; } = cells.Floats();
    public int[] dialogue { get; } = cells.Ints();
    public int nextTaskId { get; } = cells.Int();
    public int brageId { get; } = cells.Int(); // the badge it gives
}
