/*
 * Reads what each step of the hero skills adds and costs, one row for each step, with the cells
 * taken in the order of the properties. DevCommands.RaiseRandomSkill uses a row to decide whether
 * a skill gains a level or moves to the next step.
 */
namespace Vornic.Data;

public sealed class SkillStepUp(TableFile file) : Table<int, SkillStepUpItem>(file, cells => new(cells), row => row.step);

public sealed class SkillStepUpItem(ListCells cells) : Row
{
    /// <summary>
    /// RaiseRandomSkill fetches the row as items[step], by position and not by this key, so the
    /// rows have to start at step 0 and follow without gaps.
    /// </summary>
    public int step { get; } = cells.Int();

    [Kept]
    public string color { get; } = cells.Text();
    public int maxLevel { get; } = cells.Int(); // last level of the step
    public float skill_exatk { get; } = cells.Float(); // added to the value of the level; there is such a column for each skill
    public int[] skill_exatk_cost { get; } = cells.Ints(); // item, amount to the next step
    public float skill_exgold { get; } = cells.Float();
    public int[] skill_exgold_cost { get; } = cells.Ints();
    public float skill_exspeed { get; } = cells.Float();
    public int[] skill_exspeed_cost { get; } = cells.Ints();
    public float skill_excrit { get; } = cells.Float();
    public int[] skill_excrit_cost { get; } = cells.Ints();
    public float skill_exbufftime { get; } = cells.Float();
    public int[] skill_exbufftime_cost { get; } = cells.Ints();
    public float skill_exdodge { get; } = cells.Float();
    public int[] skill_exdodge_cost { get; } = cells.Ints();
    public float skill_exbossharm { get; } = cells.Float();
    public int[] skill_exbossharm_cost { get; } = cells.Ints();
    public float skill_exhittime { get; } = cells.Float();
    public int[] skill_exhittime_cost { get; } = cells.Ints();
}
