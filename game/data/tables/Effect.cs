namespace Vornic.Data;

public sealed class Effect(TableFile file) : Table<string, EffectItem>(file, cells => new(cells), row => row.id);

public sealed class EffectItem(ListCells cells) : Row
{
    public string id { get; } = cells.Text();
    public string path { get; } = cells.Text(); // template; may hold {0} for a quality or a number
}
