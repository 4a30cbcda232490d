namespace Vornic.Data;

public sealed class Shop_gaming_data(TableFile file) : Table<int, Shop_gaming_dataItem>(file, cells => new(cells), row => row.id);

public sealed class Shop_gaming_dataItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public int SkillType { get; } = cells.Int(); // 1 heal, 2 buff, 3 turret, 4 pet, 5 vehicle, 6 gun
    public string skillId { get; } = cells.Text();
    public string skillIcon { get; } = cells.Text();
    public int skillName { get; } = cells.Int();
    public float[] incVal { get; } = cells.Floats();
    public int skillDec { get; } = cells.Int();
    public int keepTime { get; } = cells.Int(); // seconds
}
