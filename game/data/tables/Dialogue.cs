namespace Vornic.Data;

public sealed class Dialogue(TableFile file) : Table<int, DialogueItem>(file, cells => new(cells), row => row.id);

public sealed class DialogueItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public int[] dialogues { get; } = cells.Ints();
    public string[] person1 { get; } = cells.Texts(); // a picture for each line, or nothing at all
    public string[] person2 { get; } = cells.Texts();
    public int[] speakPerson { get; } = cells.Ints(); // 1 or 2 for each line
    public float actionDelay { get; } = cells.Float();
    public float startDelay { get; } = cells.Float();

    [Kept]
    public float leastTime { get; } = cells.Float();
}
