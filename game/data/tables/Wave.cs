namespace Vornic.Data;

public sealed class Wave(TableFile file) : Table<int, WaveItem>(file, cells => new(cells), row => row.id);

public sealed class WaveItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public int[] trigMode { get; } = cells.Ints(); // 1 after seconds, 2 after a wave, 3 after props (pairs: prop, times), 4 in a zone, 5 to 7 with an objective: begins, ends, counts down
    public string[] nodeID { get; } = cells.Texts(); // RNode: around the hero; with an S: at points; else in areas
    public int[] enemyID { get; } = cells.Ints();
    public int[] enemyNum { get; } = cells.Ints(); // one for each monster, or one for a random mix of all
    public float dtTime { get; } = cells.Float(); // seconds between two spawns
    public int NumTime { get; } = cells.Int(); // monsters in each
    public float delayTime { get; } = cells.Float(); // before the first
    public int warning { get; } = cells.Int(); // 1: announced
    public int BornMode { get; } = cells.Int(); // 1: comes even to a full street
    public float SpeedParam { get; } = cells.Float();
    public float HpParam { get; } = cells.Float(); // 0 counts as 1
}
