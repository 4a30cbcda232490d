namespace Vornic.Data;

public sealed class Drop(TableFile file) : Table<int, DropItem>(file, cells => new(cells), row => row.id);

public sealed class DropItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int();

    // Pickups. For a box in the shop: an item, then the smallest and largest amount for each grade. For weapon chips: the pickup, then amounts.
    public string[] prop { get; } = cells.Texts();

    public int[] rate { get; } = cells.Ints(); // chance of each, out of 10000; for a box in the shop: the weights of its grades, only in its first row
}
