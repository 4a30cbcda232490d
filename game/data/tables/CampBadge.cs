namespace Vornic.Data;

public sealed class CampBadge(TableFile file) : Table<int, CampBadgeItem>(file, cells => new(cells), row => row.id);

public sealed class CampBadgeItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int(); // the badge's item
    public string activeIcon { get; } = cells.Text(); // picture once it is earned
    public string noActiveIcon { get; } = cells.Text(); // picture before it is earned
    public int title { get; } = cells.Int(); // text
    public int detail { get; } = cells.Int(); // text: how to earn it
}
