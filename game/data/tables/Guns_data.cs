/*
 * Holds, for each level, the attack of the main guns and the price of raising them. A gun has two
 * columns, one with its name and one with the name followed by _cost, and both can be fetched by
 * name through WeaponRows.Column. A new gun therefore needs two columns in the table but no
 * property here, because WeaponRow keeps the columns that were not read.
 */
namespace Vornic.Data;

public sealed class Guns_data(TableFile file) : Table<int, Guns_dataItem>(file, cells => new(cells), row => row.level);

public sealed class Guns_dataItem(ListCells cells) : WeaponRow(cells)
{
    /// <summary>
    /// Key of the table; one row serves all guns at that level, so a gun's attack is found by level
    /// first and then by column.
    /// </summary>
    public int level { get; } = cells.Int();
    /// <summary>
    /// The price belongs to the level that the gun has now: the pair in row 7 pays for the step
    /// from 7 to 8.
    /// </summary>
    public double[] weapon_ak47_cost { get; } = cells.Doubles(); // item, amount to the next level
    public double[] weapon_ak47 { get; } = cells.Doubles(); // attack
    public double[] weapon_laser_cost { get; } = cells.Doubles();
    public double[] weapon_laser { get; } = cells.Doubles();
    public double[] weapon_rpg_cost { get; } = cells.Doubles();
    public double[] weapon_rpg { get; } = cells.Doubles();
    public double[] weapon_mg_cost { get; } = cells.Doubles();
    public double[] weapon_mg { get; } = cells.Doubles();
    public double[] weapon_scatter_cost { get; } = cells.Doubles();
    public double[] weapon_scatter { get; } = cells.Doubles();
    public double[] weapon_firegun_cost { get; } = cells.Doubles();
    public double[] weapon_firegun { get; } = cells.Doubles();
    public double[] weapon_laserX_cost { get; } = cells.Doubles();
    public double[] weapon_laserX { get; } = cells.Doubles();
    public double[] weapon_awp_cost { get; } = cells.Doubles();
    public double[] weapon_awp { get; } = cells.Doubles();
    public double[] weapon_elecgun_cost { get; } = cells.Doubles();
    public double[] weapon_elecgun { get; } = cells.Doubles();
    public double[] weapon_shotgun_cost { get; } = cells.Doubles();
    public double[] weapon_shotgun { get; } = cells.Doubles();
    public double[] weapon_bouncegun_cost { get; } = cells.Doubles();
    public double[] weapon_bouncegun { get; } = cells.Doubles();
    public double[] weapon_firecrossbow_cost { get; } = cells.Doubles();
    public double[] weapon_firecrossbow { get; } = cells.Doubles();
    public double[] weapon_icecrossbow_cost { get; } = cells.Doubles();
    public double[] weapon_icecrossbow { get; } = cells.Doubles();
    public double[] weapon_elecrossbow_cost { get; } = cells.Doubles();
    public double[] weapon_elecrossbow { get; } = cells.Doubles();
    public double[] weapon_crossbow_cost { get; } = cells.Doubles();
    public double[] weapon_crossbow { get; } = cells.Doubles();
    public double[] weapon_patriot_cost { get; } = cells.Doubles();
    public double[] weapon_patriot { get; } = cells.Doubles();
    public double[] weapon_tornado_cost { get; } = cells.Doubles();
    public double[] weapon_tornado { get; } = cells.Doubles();
    public double[] weapon_boomcrossbow_cost { get; } = cells.Doubles();
    public double[] weapon_boomcrossbow { get; } = cells.Doubles();
    /// <summary>
    /// Names have to keep to the pattern down to the last gun: weapon_bubble gives the attack,
    /// weapon_bubble_cost its price.
    /// </summary>
    public double[] weapon_bubble_cost { get; } = cells.Doubles();
    public double[] weapon_bubble { get; } = cells.Doubles();
}
