namespace Vornic.Data;

public sealed class Dialogue(TableFile file) : Table<int, DialogueItem>(file, cells => new(cells), row => row.id);

public sealed class DialogueItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int();
    public int[] dialogues { get; } = cells.Ints(); // texts, one for each line
    public string[] person1 { get; } = cells.Texts(); // picture of the left speaker for each line, or empty for none
    public string[] person2 { get; } = cells.Texts(); // picture of the right speaker for each line
    public int[] speakPerson { get; } = cells.Ints(); // who speaks each line: 1 left, 2 right
    public float actionDelay { get; } = cells.Float(); // seconds after the last line
    public float startDelay { get; } = cells.Float(); // seconds before the first line

    [Kept]
    public float leastTime { get; } = cells.Float();
}
