namespace Vornic.Data;

public sealed class CampSkill(TableFile file) : Table<int, CampSkillItem>(file, cells => new(cells), row => row.level);

public sealed class CampSkillItem(Cells cells) : Row
{
    public int level { get; } = cells.Int();
    public string icon { get; } = cells.Text();

    [Kept]
    public int desId { get; } = cells.Int();
    public int unLockCampLevel { get; } = cells.Int();
    public int[] costNum { get; } = cells.Ints();
}
