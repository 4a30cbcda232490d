namespace Vornic.Data;

/// <summary>A row with a column for each weapon. Columns that have no property are read too, so a new weapon needs none.</summary>
public abstract class WeaponRow(ListCells cells) : Row
{
    // This runs after the initializers of the derived class, whose properties have read their cells by then.
    internal readonly IReadOnlyDictionary<string, double[]> More = cells.Rest();
}

public static class WeaponRows
{
    /// <summary>The cells of a column by its name, or null if the table has no such column.</summary>
    public static double[]? Column<T>(this T row, string name)
        where T : WeaponRow => row.More.GetValueOrDefault(name) ?? ReflectionUtil.GetValueByProperty<T, double[]>(name, row);
}
