namespace Vornic.Data;

public sealed class CampStory(TableFile file) : Table<int, CampStoryItem>(file, cells => new(cells), row => row.sort);

public sealed class CampStoryItem(ListCells cells) : Row
{
    public int sort { get; } = cells.Int(); // place in the order
    public int[] wordIds { get; } = cells.Ints(); // texts that the storyteller says one after another
}
