namespace Vornic.Data;

public sealed class CampSkill(TableFile file) : Table<int, CampSkillItem>(file, cells => new(cells), row => row.level);

public sealed class CampSkillItem(ListCells cells) : Row
{
    public int level { get; } = cells.Int(); // level of the rescue squad
    public string icon { get; } = cells.Text(); // picture

    [Kept]
    public int desId { get; } = cells.Int();
    public int unLockCampLevel { get; } = cells.Int(); // level of the camp at which it is offered
    public int[] costNum { get; } = cells.Ints(); // item, amount: price of the step to the next level
}
