namespace Vornic.Data;

public sealed class CampBuff(TableFile file) : Table<int, CampBuffItem>(file, cells => new(cells), row => row.show_index);

public sealed class CampBuffItem(Cells cells) : Row
{
    public int show_index { get; } = cells.Int();
    public string id { get; } = cells.Text();
    public int name { get; } = cells.Int();
    public int desc { get; } = cells.Int();
    public int desc_nolearn { get; } = cells.Int();
    public int max_desc { get; } = cells.Int();
    public string icon { get; } = cells.Text();
    public int unlockCost { get; } = cells.Int(); // hearts; 0: known from the start
    public int campLevel { get; } = cells.Int();
    public int initValue { get; } = cells.Int();
    public int denominator { get; } = cells.Int(); // 1: a fraction, shown in percent
}
