namespace Vornic.Data;

public sealed class Monster(TableFile file) : Table<int, MonsterItem>(file, cells => new(cells), row => row.tag);

public sealed class MonsterItem(Cells cells) : Row
{
    public int tag { get; } = cells.Int();
    public string name { get; } = cells.Text();
    public string path { get; } = cells.Text();
    public int type { get; } = cells.Int(); // 1 ordinary, 2 elite, 3 boss
    public double baseHp { get; } = cells.Double();
    public float baseSpeed { get; } = cells.Float();
    public int hasHpSlider { get; } = cells.Int();
    public int[] dropId { get; } = cells.Ints();
    public int dropCoinCount { get; } = cells.Int();
    public int hasShowAct { get; } = cells.Int(); // 1: the camera goes to it
    public float aniSpeed { get; } = cells.Float();
    public int SourceDrop { get; } = cells.Int(); // 1 a step-up chip, 2 a material of the camp
}
