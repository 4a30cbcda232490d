namespace Vornic.Data;

public sealed class Drop(TableFile file) : Table<int, DropItem>(file, cells => new(cells), row => row.id);

public sealed class DropItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public string[] prop { get; } = cells.Texts(); // pickups; a box: an item, then least and most for each grade; a chip: its pickup, then counts
    public int[] rate { get; } = cells.Ints(); // chances of 10000; a box: weights of its grades, in its first row
}
