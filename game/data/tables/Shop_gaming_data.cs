namespace Vornic.Data;

public sealed class Shop_gaming_data(TableFile file) : Table<int, Shop_gaming_dataItem>(file, cells => new(cells), row => row.id);

public sealed class Shop_gaming_dataItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int();
    public int SkillType { get; } = cells.Int(); // see ShopSkillType
    public string skillId { get; } = cells.Text(); // name of the buff, turret, pet, vehicle or gun
    public string skillIcon { get; } = cells.Text(); // picture
    public int skillName { get; } = cells.Int(); // text
    public float[] incVal { get; } = cells.Floats(); // hearts; values of the buff; factor on the damage
    public int skillDec { get; } = cells.Int(); // text
    public int keepTime { get; } = cells.Int(); // seconds
}
