namespace Vornic.Data;

public sealed class NewbieGuide(TableFile file) : Table<int, NewbieGuideItem>(file, cells => new(cells), row => row.id);

public sealed class NewbieGuideItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public int tips { get; } = cells.Int();
    public float tips_y { get; } = cells.Float();
    public float[] condition { get; } = cells.Floats();
    public float[] condition1 { get; } = cells.Floats();
    public int pre_id { get; } = cells.Int();
    public int post_id { get; } = cells.Int();
    public int root_id { get; } = cells.Int();
    public int quit { get; } = cells.Int(); // 1: counts as done after a restart
    public int onlyText { get; } = cells.Int(); // 1: no hand
    public string param { get; } = cells.Text(); // * is the gun that the chain is about
    public float delay { get; } = cells.Float();
}
