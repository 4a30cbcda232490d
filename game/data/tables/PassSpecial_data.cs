namespace Vornic.Data;

public sealed class PassSpecial_data(TableFile file) : Table<int, PassSpecial_dataItem>(file, cells => new(cells), row => row.level);

public sealed class PassSpecial_dataItem(ListCells cells) : Row
{
    public int level { get; } = cells.Int(); // level of the hero
    public float coinparam { get; } = cells.Float(); // factor on gold in vehicle missions, challenges and defences of the camp
    public int[] campFinishRand { get; } = cells.Ints(); // reward for a defence of the camp, as pairs of item and weight; the weights add up to 10000
}
