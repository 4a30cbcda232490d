namespace Vornic.Data;

public sealed class Monster(TableFile file) : Table<int, MonsterItem>(file, cells => new(cells), row => row.tag);

public sealed class MonsterItem(ListCells cells) : Row
{
    public int tag { get; } = cells.Int(); // number of the monster, as in the names of its classes
    public string name { get; } = cells.Text(); // only a note for people who edit the table
    public string path { get; } = cells.Text(); // template
    public int type { get; } = cells.Int(); // 1 ordinary, 2 elite, 3 boss
    public double baseHp { get; } = cells.Double(); // health, times hpParam of the stage and HpParam of the wave
    public float baseSpeed { get; } = cells.Float(); // units a second
    public int hasHpSlider { get; } = cells.Int(); // 1: shows its health
    public int[] dropId { get; } = cells.Ints(); // rows of Drop.csv
    public int dropCoinCount { get; } = cells.Int(); // coins
    public int hasShowAct { get; } = cells.Int(); // 1: the camera goes to it when it comes
    public float aniSpeed { get; } = cells.Float(); // speed of its animations
    public int SourceDrop { get; } = cells.Int(); // 1: may drop a chip, 2: a material of the camp
}
