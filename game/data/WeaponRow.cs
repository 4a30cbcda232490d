namespace Vornic.Data;

/// <summary>A row with a column of numbers for each weapon. Those behind the row's own properties are weapons too, so a new one needs no property.</summary>
public abstract class WeaponRow(Cells cells) : Row
{
    // A base class is set up last: by now the properties have taken their cells.
    internal readonly IReadOnlyDictionary<string, double[]> More = cells.Rest();
}

public static class WeaponRows
{
    /// <summary>Null where the table has no such column.</summary>
    public static double[]? Column<T>(this T row, string name)
        where T : WeaponRow => row.More.GetValueOrDefault(name) ?? ReflectionUtil.GetValueByProperty<T, double[]>(name, row);
}
