/*
 * Holds one row of costs and values for each level, read from a table file and looked up by that
 * level. The base table gets two functions: one builds a LevelItem from the cells of a line, the
 * other picks its level as the key. A LevelItem reads its cells while it is constructed, through
 * initializers that C# runs from top to bottom. The calls name no column, so the order of the
 * properties has to match the order of the cells.
 */
namespace Vornic.Data;

[Kept]
public sealed class Level(TableFile file) : Table<int, LevelItem>(file, cells => new(cells), row => row.level);

[Kept]
public sealed class LevelItem(ListCells cells) : Row
{
    public int level { get; } = cells.Int();
    public int presentExp { get; } = cells.Int();
    public float atkParam { get; } = cells.Float();
    /// <summary>
    /// In the pairs from here to Car_001 the cost is read before the value. Swapping the two
    /// properties would still compile, as both are float arrays, but would exchange their contents.
    /// </summary>
    public float[] weapon_ak47_cost { get; } = cells.Floats();
    public float[] weapon_ak47 { get; } = cells.Floats();
    public float[] weapon_laser_cost { get; } = cells.Floats();
    public float[] weapon_laser { get; } = cells.Floats();
    public float[] weapon_rpg_cost { get; } = cells.Floats();
    public float[] weapon_rpg { get; } = cells.Floats();
    public float[] weapon_mg_cost { get; } = cells.Floats();
    public float[] weapon_mg { get; } = cells.Floats();
    public float[] weapon_scatter_cost { get; } = cells.Floats();
    public float[] weapon_scatter { get; } = cells.Floats();
    public float[] weapon_firegun_cost { get; } = cells.Floats();
    public float[] weapon_firegun { get; } = cells.Floats();
    public float[] S_FireTurret_cost { get; } = cells.Floats();
    public float[] S_FireTurret { get; } = cells.Floats();
    public float[] weapon_laserX_cost { get; } = cells.Floats();
    public float[] weapon_laserX { get; } = cells.Floats();
    public float[] weapon_awp_cost { get; } = cells.Floats();
    public float[] weapon_awp { get; } = cells.Floats();
    public float[] weapon_elecgun_cost { get; } = cells.Floats();
    public float[] weapon_elecgun { get; } = cells.Floats();
    public float[] weapon_shotgun_cost { get; } = cells.Floats();
    public float[] weapon_shotgun { get; } = cells.Floats();
    public float[] weapon_bouncegun_cost { get; } = cells.Floats();
    public float[] weapon_bouncegun { get; } = cells.Floats();
    public float[] weapon_firecrossbow_cost { get; } = cells.Floats();
    public float[] weapon_firecrossbow { get; } = cells.Floats();
    public float[] weapon_icecrossbow_cost { get; } = cells.Floats();
    public float[] weapon_icecrossbow { get; } = cells.Floats();
    public float[] weapon_elecrossbow_cost { get; } = cells.Floats();
    public float[] weapon_elecrossbow { get; } = cells.Floats();
    public float[] weapon_crossbow_cost { get; } = cells.Floats();
    public float[] weapon_crossbow { get; } = cells.Floats();
    public float[] Car_001_cost { get; } = cells.Floats();
    public float[] Car_001 { get; } = cells.Floats();
    /// <summary>
    /// The order turns round from here on: the value comes first, its cost second. A new pair has
    /// to follow the columns of the table, not the pattern of the weapons.
    /// </summary>
    public float[] skill_exatk { get; } = cells.Floats();
    /// <summary>
    /// Skill costs are floats in this table, while Skill_data and SkillStepUp read columns of the
    /// same names as ints.
    /// </summary>
    public float[] skill_exatk_cost { get; } = cells.Floats();
    public float[] skill_exgold { get; } = cells.Floats();
    public float[] skill_exgold_cost { get; } = cells.Floats();
    public float[] skill_exhp { get; } = cells.Floats();
    public float[] skill_exhp_cost { get; } = cells.Floats();
    public float[] skill_exspeed { get; } = cells.Floats();
    public float[] skill_exspeed_cost { get; } = cells.Floats();
    public float[] skill_excrit { get; } = cells.Floats();
    public float[] skill_excrit_cost { get; } = cells.Floats();
    public float[] skill_exbufftime { get; } = cells.Floats();
    public float[] skill_exbufftime_cost { get; } = cells.Floats();
    public float[] skill_exdodge { get; } = cells.Floats();
    public float[] skill_exdodge_cost { get; } = cells.Floats();
    public float[] skill_exbossharm { get; } = cells.Floats();
    /// <summary>
    /// A property added below takes the next cell and leaves the others alone; one inserted higher
    /// up shifts all that follow it.
    /// </summary>
    public float[] skill_exbossharm_cost { get; } = cells.Floats();
}
