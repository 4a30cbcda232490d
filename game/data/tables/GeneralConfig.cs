namespace Vornic.Data;

public sealed class GeneralConfig(TableFile file) : Table<string, GeneralConfigItem>(file, cells => new(cells), row => row.id);

public sealed class GeneralConfigItem(ListCells cells) : Row
{
    public string id { get; } = cells.Text(); // see ConfigKey
    public string content { get; } = cells.Text(); // a single value
    public string[] contents { get; } = cells.Texts(); // or a list
}
