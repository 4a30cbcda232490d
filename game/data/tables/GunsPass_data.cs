/*
 * Gives the damage of weapons whose strength depends on the stage, with one row for each stage
 * number. The properties read their cells first; then the constructor of WeaponRow gathers the
 * columns left over into More. WeaponRows.Column finds a weapon by its column name in either
 * place, so callers need not know which weapons have a property.
 */
namespace Vornic.Data;

public sealed class GunsPass_data(TableFile file) : Table<int, GunsPass_dataItem>(file, cells => new(cells), row => row.pass);

public sealed class GunsPass_dataItem(ListCells cells) : WeaponRow(cells)
{
    /// <summary>
    /// Also the key of the table, so both lines share it without clashing: stage 12 is row 12, and
    /// on the hard line row 5012.
    /// </summary>
    public int pass { get; } = cells.Int(); // number of the stage; 5000 more on the hard line
    public double[] weapon_mine { get; } = cells.Doubles(); // damage in this stage; there is such a column for each weapon
    public double[] S_FireTurret { get; } = cells.Doubles();
    public double[] S_Turret002 { get; } = cells.Doubles();
    public double[] S_BoomTurret { get; } = cells.Doubles();
    public double[] S_Turret003 { get; } = cells.Doubles();
    public double[] Carrier { get; } = cells.Doubles();
    public double[] Tank_carrier { get; } = cells.Doubles();
    public double[] Tank_turret { get; } = cells.Doubles();
    public double[] Office_saw { get; } = cells.Doubles();
    public double[] Office_prick { get; } = cells.Doubles();
    public double[] Office_bonfire { get; } = cells.Doubles();
    public double[] Robot { get; } = cells.Doubles();
    public double[] S_Turret005 { get; } = cells.Doubles();
    public double[] S_Turret006 { get; } = cells.Doubles();
    public double[] Office__electrom { get; } = cells.Doubles();
    public double[] S_Soldier01 { get; } = cells.Doubles();
    public double[] S_Soldier02 { get; } = cells.Doubles();
    public double[] S_Soldier03 { get; } = cells.Doubles();
    public double[] S_Soldier04 { get; } = cells.Doubles();
    public double[] S_Soldier05 { get; } = cells.Doubles();
    public double[] S_Soldier06 { get; } = cells.Doubles();
    public double[] Office_flamethrower { get; } = cells.Doubles();
    public double[] Office__oilDrum { get; } = cells.Doubles();
}
