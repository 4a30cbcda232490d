/*
 * Reads the quests from a table file, one QuestItem for each line, keyed by quest_id; the
 * initializers take the cells in the order of declaration, so the properties kept between the
 * others also hold their columns in place.
 */
namespace Vornic.Data;

public sealed class Quest(TableFile file) : Table<int, QuestItem>(file, cells => new(cells), row => row.quest_id);

public sealed class QuestItem(ListCells cells) : Row
{
    public int quest_id { get; } = cells.Int();
    public int type { get; } = cells.Int(); // 3 login rewards, 4 stage rewards

    [Kept]
    public int title { get; } = cells.Int();

    [Kept]
    public int desc { get; } = cells.Int();
    public float[] condition { get; } = cells.Floats(); // type (FilterTypeConstVal), amount
    /// <summary>
    /// Read as floats, so the item number needs a cast before it can serve as an int id.
    /// </summary>
    public float[] award { get; } = cells.Floats(); // item, amount

    [Kept]
    public int pre_id { get; } = cells.Int();

    [Kept]
    public int post_id { get; } = cells.Int();

    [Kept]
    public int root_id { get; } = cells.Int();

    [Kept]
    public int open { get; } = cells.Int();
    public string awardIcon { get; } = cells.Text(); // picture
    public string awardOpen { get; } = cells.Text(); // picture of the open box
}
