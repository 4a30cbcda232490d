namespace Vornic.Data;

public sealed class CampTasks(TableFile file) : Table<int, CampTasksItem>(file, cells => new(cells), row => row.id);

public sealed class CampTasksItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int();
    public int kind { get; } = cells.Int(); // tasks of one kind are drawn together; those of an achievement are its steps

    [Kept]
    public string type { get; } = cells.Text();
    public int taskWeight { get; } = cells.Int(); // weight of its kind in the draw among all kinds
    public int title { get; } = cells.Int(); // text
    public int describe { get; } = cells.Int(); // text
    public float[] taskCondition { get; } = cells.Floats(); // what has to be done: type (FilterTypeConstVal), subject, amount
    public string[] reward { get; } = cells.Texts(); // pairs: item, amount
    public int detailWeight { get; } = cells.Int(); // weight of the task in the draw within its kind
    public string[] fallHeart { get; } = cells.Texts(); // the second number is how many more hearts he drops when it is done
    public float[] startCondition { get; } = cells.Floats(); // only for steps of an achievement: when it can begin
    public int startDialogue { get; } = cells.Int(); // row of Dialogue.csv
    public int[] endDialogue { get; } = cells.Ints(); // rows of Dialogue.csv: when it is done, and after something has been built
}
