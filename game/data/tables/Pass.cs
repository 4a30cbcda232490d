namespace Vornic.Data;

public sealed class Pass(TableFile file) : Table<int, PassItem>(file, cells => new(cells), row => row.id);

public sealed class PassItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int();
    public int sceneID { get; } = cells.Int(); // chapter
    public string scene { get; } = cells.Text(); // look of the map, as FightGround registers it
    public string collider { get; } = cells.Text(); // template of the stage
    public int[] waveID { get; } = cells.Ints(); // all waves of the stage

    [Kept]
    public int timeLmt { get; } = cells.Int();
    public double hpParam { get; } = cells.Double(); // health factor of elites
    public double hpParam1 { get; } = cells.Double(); // health factor of ordinary monsters
    public double hpParam2 { get; } = cells.Double(); // health factor of bosses
    public float goldParam { get; } = cells.Float(); // factor on gold
    public int nextID { get; } = cells.Int(); // the next stage
    public int[] dropID { get; } = cells.Ints(); // drops whose chance is changed here
    public float[] dropRate { get; } = cells.Floats(); // factor for each of them
    public int limitView { get; } = cells.Int(); // 1: dark, but for a circle around the hero
    public int enableVIT { get; } = cells.Int(); // 1: running costs stamina
    public string mainUIbg { get; } = cells.Text(); // picture behind the menu; its digits also name the chapter's icon
    public string mainUIeffect { get; } = cells.Text(); // template over the picture behind the menu
    public float levelEXP { get; } = cells.Float(); // experience for a win
    public int bossLevel { get; } = cells.Int(); // 1: has a boss
    public int passType { get; } = cells.Int(); // see PassType

    [Kept]
    public int rewardType { get; } = cells.Int();

    [Kept]
    public int rewardCount { get; } = cells.Int();
    public int missionName { get; } = cells.Int(); // text
    public int coinNum { get; } = cells.Int(); // about the coins that drop, for stages that the developer panel wins
    public int dtType { get; } = cells.Int(); // look of its card on the stage map, 1 to 4
    public int[] chipParam { get; } = cells.Ints(); // a drop of weapon chips, and how many times it comes
    public int[] sourceParam { get; } = cells.Ints(); // a drop of materials, and how many times it comes
    public int[] sourceParam1 { get; } = cells.Ints(); // pairs: material, amount in one pickup
    public int[] stepUpFallParam { get; } = cells.Ints(); // pairs: chip, chance of 10000
    public int stepUpFallTimes { get; } = cells.Int(); // how many times one of these chips is drawn
    public int garbageFallTimes { get; } = cells.Int(); // junk piles, in the first fight only
    public float moveSpeed { get; } = cells.Float(); // added to the speed of all monsters
}
