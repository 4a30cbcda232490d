namespace Vornic.Data;

public sealed class Skill(TableFile file) : Table<string, SkillItem>(file, cells => new(cells), row => row.id);

public sealed class SkillItem(ListCells cells) : Row
{
    public string id { get; } = cells.Text();
    public int name { get; } = cells.Int(); // text
    public int desc { get; } = cells.Int(); // text with the value now and the next one
    public int desc_nolearn { get; } = cells.Int(); // text before it is learnt
    public string icon { get; } = cells.Text(); // picture
    public int location { get; } = cells.Int(); // place on the skill page, 0 to 8

    [Kept]
    public string bg { get; } = cells.Text();

    [Kept]
    public string bgs { get; } = cells.Text();

    [Kept]
    public string bgn { get; } = cells.Text();
    public int weight { get; } = cells.Int(); // in the draw of the next upgrade
    public int init { get; } = cells.Int(); // value before it is learnt
    public int percentage { get; } = cells.Int(); // 1: shown in percent
    public int max_desc { get; } = cells.Int(); // text at the top level
    public int[] active_cost { get; } = cells.Ints(); // item, amount for the first level
    public string iconPositive { get; } = cells.Text(); // picture where it is shown alone
}
