namespace Vornic.Data;

public sealed class Hero_data(TableFile file) : Table<int, Hero_dataItem>(file, cells => new(cells), row => row.level);

public sealed class Hero_dataItem(ListCells cells) : Row
{
    public int level { get; } = cells.Int();
    public float expRequire { get; } = cells.Float(); // all experience up to the end of this level
    public float atkParams { get; } = cells.Float(); // factor on the damage
}
