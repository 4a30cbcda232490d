/*
 * Gives the damage of second weapons and pets, which follows the level of the main gun and not a
 * level of their own. As in the other weapon tables, a column without a property stays reachable
 * through More.
 */
namespace Vornic.Data;

public sealed class GunsSecond_data(TableFile file) : Table<int, GunsSecond_dataItem>(file, cells => new(cells), row => row.curGunLv);

public sealed class GunsSecond_dataItem(ListCells cells) : WeaponRow(cells)
{
    public int curGunLv { get; } = cells.Int(); // level of the main gun
    /// <summary>
    /// WeaponRows.Column("weapon_howitzer") finds nothing in More, as this property has read the
    /// cells, and then looks for a property of that name. Renaming the property would break this.
    /// </summary>
    public double[] weapon_howitzer { get; } = cells.Doubles(); // damage; there is such a column for each second weapon and pet
    public double[] weapon_boomerang { get; } = cells.Doubles();
    public double[] weapon_hgrenade { get; } = cells.Doubles();
    public double[] weapon_traps { get; } = cells.Doubles();
    public double[] weapon_icegrenade { get; } = cells.Doubles();
    public double[] weapon_elecmine { get; } = cells.Doubles();
    public double[] weapon_mushroom { get; } = cells.Doubles();
    public double[] weapon_destroyer { get; } = cells.Doubles();
    public double[] weapon_charmroom { get; } = cells.Doubles();
    public double[] UAV { get; } = cells.Doubles();
    public double[] UAV002 { get; } = cells.Doubles();
    public double[] Dog { get; } = cells.Doubles();
    public double[] Beetle { get; } = cells.Doubles();
    public double[] Maniac { get; } = cells.Doubles();
    public double[] DeathWalker { get; } = cells.Doubles();
    public double[] Ninja { get; } = cells.Doubles();
}
