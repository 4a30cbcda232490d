namespace Vornic.Data;

public sealed class Drop(TableFile file) : Table<int, DropItem>(file, cells => new(cells), row => row.id);

public sealed class DropItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();

    // Pickups. Of a shop's box: an item, then the least and the most for each grade. Of a chip: its pickup, then amounts.
    public string[] prop { get; } = cells.Texts();

    public int[] rate { get; } = cells.Ints(); // chance of each, of 10000; of a shop's box: weights of its grades, only in its first row
}
