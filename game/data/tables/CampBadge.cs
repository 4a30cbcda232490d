namespace Vornic.Data;

public sealed class CampBadge(TableFile file) : Table<int, CampBadgeItem>(file, cells => new(cells), row => row.id);

public sealed class CampBadgeItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public string activeIcon { get; } = cells.Text();
    public string noActiveIcon { get; } = cells.Text();
    public int title { get; } = cells.Int();
    public int detail { get; } = cells.Int();
}
