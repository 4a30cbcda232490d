namespace Vornic.Data;

public sealed class CampBuff(TableFile file) : Table<int, CampBuffItem>(file, cells => new(cells), row => row.show_index);

public sealed class CampBuffItem(ListCells cells) : Row
{
    public int show_index { get; } = cells.Int(); // place in the window
    public string id { get; } = cells.Text(); // name of its BuffType, and of its column in CampBuff_data.csv
    public int name { get; } = cells.Int(); // text
    public int desc { get; } = cells.Int(); // text with the value now and the next one
    public int desc_nolearn { get; } = cells.Int(); // text before it is learnt
    public int max_desc { get; } = cells.Int(); // text at the top level
    public string icon { get; } = cells.Text(); // picture
    public int unlockCost { get; } = cells.Int(); // hearts; 0: known from the start
    public int campLevel { get; } = cells.Int(); // level of the camp at which it is unlocked
    public int initValue { get; } = cells.Int(); // value before it is learnt
    public int denominator { get; } = cells.Int(); // 1: the values are factors; 100: they are percentages
}
