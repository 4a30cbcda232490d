namespace Vornic.Data;

public sealed class CampTasks(TableFile file) : Table<int, CampTasksItem>(file, cells => new(cells), row => row.id);

public sealed class CampTasksItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public int kind { get; } = cells.Int();

    [Kept]
    public string type { get; } = cells.Text();
    public int taskWeight { get; } = cells.Int(); // of its kind among the kinds
    public int title { get; } = cells.Int();
    public int describe { get; } = cells.Int();
    public float[] taskCondition { get; } = cells.Floats();
    public string[] reward { get; } = cells.Texts(); // pairs: item, amount
    public int detailWeight { get; } = cells.Int(); // of the task in its kind
    public string[] fallHeart { get; } = cells.Texts(); // the second is how many hearts it adds
    public float[] startCondition { get; } = cells.Floats(); // only in an achievement's chain
    public int startDialogue { get; } = cells.Int();
    public int[] endDialogue { get; } = cells.Ints(); // at the end, and after the building stands
}
