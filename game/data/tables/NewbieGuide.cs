namespace Vornic.Data;

public sealed class NewbieGuide(TableFile file) : Table<int, NewbieGuideItem>(file, cells => new(cells), row => row.id);

public sealed class NewbieGuideItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int();
    public int tips { get; } = cells.Int(); // text
    public float tips_y { get; } = cells.Float(); // height of the text
    public float[] condition { get; } = cells.Floats(); // when a chain of steps can begin: see FilterTypeConstVal
    public float[] condition1 { get; } = cells.Floats(); // a second condition
    public int pre_id { get; } = cells.Int(); // step before
    public int post_id { get; } = cells.Int(); // step after
    public int root_id { get; } = cells.Int(); // first step of the chain
    public int quit { get; } = cells.Int(); // 1: counts as done after a restart
    public int onlyText { get; } = cells.Int(); // 1: without the hand
    public string param { get; } = cells.Text(); // name of the gun that the button belongs to; *: the one that the condition is about
    public float delay { get; } = cells.Float(); // seconds until it shows
}
