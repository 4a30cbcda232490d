/*
 * Loads the achievements by id; an achievement finds its steps through type, not through id.
 */
namespace Vornic.Data;

public sealed class CampAchievement(TableFile file) : Table<int, CampAchievementItem>(file, cells => new(cells), row => row.id);

public sealed class CampAchievementItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int();
    public int type { get; } = cells.Int(); // CampTasks.kind of its steps
}
