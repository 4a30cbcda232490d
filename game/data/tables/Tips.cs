/*
 * Reads the texts of the game, one row for each id with the same text in eight languages; a new
 * language needs its property where its column stands in the table.
 */
namespace Vornic.Data;

public sealed class Tips(TableFile file) : Table<int, TipsItem>(file, cells => new(cells), row => row.id);

public sealed class TipsItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int();
    public string txtcontent { get; } = cells.Text(); // English
    public string zh { get; } = cells.Text();
    public string zh_tw { get; } = cells.Text();
    public string de { get; } = cells.Text();
    public string ja { get; } = cells.Text();
    public string ko { get; } = cells.Text();
    public string fr { get; } = cells.Text();
    public string ru { get; } = cells.Text();
}
