namespace Vornic.Data;

public sealed class CampStory(TableFile file) : Table<int, CampStoryItem>(file, cells => new(cells), row => row.sort);

public sealed class CampStoryItem(Cells cells) : Row
{
    public int sort { get; } = cells.Int();
    public int[] wordIds { get; } = cells.Ints();
}
