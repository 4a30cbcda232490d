namespace Vornic.Data;

public sealed class Wave(TableFile file) : Table<int, WaveItem>(file, cells => new(cells), row => row.id);

public sealed class WaveItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int();

    // When the wave starts: 1;seconds, 2;id of the wave that must have ended, 3;device;times;device;times…, 4;id of the zone to enter,
    // or when an objective begins (5), ends (6) or counts down (7).
    public int[] trigMode { get; } = cells.Ints();

    public string[] nodeID { get; } = cells.Texts(); // where the monsters appear. RNode: around the hero; S1, S2 …: at a point; A1, A2 …: in an area
    public int[] enemyID { get; } = cells.Ints(); // monsters
    public int[] enemyNum { get; } = cells.Ints(); // how many of each, or one number for a random mix of all
    public float dtTime { get; } = cells.Float(); // seconds between two spawns
    public int NumTime { get; } = cells.Int(); // monsters in each spawn
    public float delayTime { get; } = cells.Float(); // seconds before the first
    public int warning { get; } = cells.Int(); // 1: announced by a warning
    public int BornMode { get; } = cells.Int(); // 1: comes even if the street is full
    public float SpeedParam { get; } = cells.Float(); // added to the monsters' speed
    public float HpParam { get; } = cells.Float(); // factor on the monsters' health; 0 counts as 1
}
