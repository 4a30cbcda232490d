namespace Vornic.Data;

public sealed class Skill_data(TableFile file) : Table<int, Skill_dataItem>(file, cells => new(cells), row => row.mainLevel);

public sealed class Skill_dataItem(ListCells cells) : Row
{
    public int mainLevel { get; } = cells.Int(); // level of a skill; for coinCost the number of upgrades so far
    public float coinCost { get; } = cells.Float(); // gold for a random upgrade

    [Kept]
    public int level { get; } = cells.Int();
    public float[] skill_exatk { get; } = cells.Floats(); // value at this level, empty above the last one; there is such a column for each skill
    public int[] skill_exatk_cost { get; } = cells.Ints(); // item, amount to the next level
    public float[] skill_exgold { get; } = cells.Floats();
    public int[] skill_exgold_cost { get; } = cells.Ints();
    public float[] skill_exspeed { get; } = cells.Floats();
    public int[] skill_exspeed_cost { get; } = cells.Ints();
    public float[] skill_excrit { get; } = cells.Floats();
    public int[] skill_excrit_cost { get; } = cells.Ints();
    public float[] skill_exbufftime { get; } = cells.Floats();
    public int[] skill_exbufftime_cost { get; } = cells.Ints();
    public float[] skill_exdodge { get; } = cells.Floats();
    public int[] skill_exdodge_cost { get; } = cells.Ints();
    public float[] skill_exbossharm { get; } = cells.Floats();
    public int[] skill_exbossharm_cost { get; } = cells.Ints();
    public float[] skill_exhittime { get; } = cells.Floats();
    public int[] skill_exhittime_cost { get; } = cells.Ints();
    public float[] skill_exhp { get; } = cells.Floats();
    public int[] skill_exhp_cost { get; } = cells.Ints();
}
