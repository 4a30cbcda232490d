namespace Vornic.Data;

public sealed class Pass(TableFile file) : Table<int, PassItem>(file, cells => new(cells), row => row.id);

public sealed class PassItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public int sceneID { get; } = cells.Int(); // the chapter
    public string scene { get; } = cells.Text(); // the map
    public string collider { get; } = cells.Text(); // template of what stands in the way on it
    public int[] waveID { get; } = cells.Ints();

    [Kept]
    public int timeLmt { get; } = cells.Int();
    public double hpParam { get; } = cells.Double(); // health factor of elites
    public double hpParam1 { get; } = cells.Double(); // of ordinary monsters
    public double hpParam2 { get; } = cells.Double(); // of bosses
    public float goldParam { get; } = cells.Float();
    public int nextID { get; } = cells.Int(); // current after a win; above the last stage, the line is through
    public int[] dropID { get; } = cells.Ints(); // drops that come more or less often here
    public float[] dropRate { get; } = cells.Floats(); // by this factor each
    public int limitView { get; } = cells.Int(); // 1: dark but for a circle around the hero
    public int enableVIT { get; } = cells.Int(); // 1: the hero tires
    public string mainUIbg { get; } = cells.Text(); // its digits name the chapter's icon too
    public string mainUIeffect { get; } = cells.Text();
    public float levelEXP { get; } = cells.Float();
    public int bossLevel { get; } = cells.Int();
    public int passType { get; } = cells.Int(); // 1 normal, 3 camp defence, 4 branch, 5 hard, 6 daily challenge, 9 vehicle

    [Kept]
    public int rewardType { get; } = cells.Int();

    [Kept]
    public int rewardCount { get; } = cells.Int();
    public int missionName { get; } = cells.Int();
    public int coinNum { get; } = cells.Int(); // about the coins of a fight: the developer panel pays them for a stage that it settles
    public int dtType { get; } = cells.Int(); // style of its cell on the map, 1 to 4
    public int[] chipParam { get; } = cells.Ints(); // a drop and how many of it
    public int[] sourceParam { get; } = cells.Ints(); // a drop and how many of it
    public int[] sourceParam1 { get; } = cells.Ints(); // pairs: material, how much of it is in one pickup
    public int[] stepUpFallParam { get; } = cells.Ints(); // pairs: chip, chance of 10000
    public int stepUpFallTimes { get; } = cells.Int(); // draws from them
    public int garbageFallTimes { get; } = cells.Int(); // in the first fight only
    public float moveSpeed { get; } = cells.Float(); // added to the monsters'
}
