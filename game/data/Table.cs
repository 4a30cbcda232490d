using System.Reflection;

namespace Vornic.Data;

/// <summary>The rows of one file, sorted by their keys. Text keys are case-sensitive.</summary>
public abstract class Table<TKey, TRow>
    where TKey : notnull
    where TRow : Row
{
    readonly Dictionary<TKey, TRow> rows;

    public IReadOnlyList<TRow> items { get; }

    protected Table(TableFile file, Func<ListCells, TRow> make, Func<TRow, TKey> key)
    {
        var read = file.Read(make);
        rows = new(read.Count);
        foreach (var row in read)
            if (!rows.TryAdd(key(row), row))
                file.Faults.Add($"{file.Name}: the row {key(row)} stands there twice");
        items = [.. rows.Values.OrderBy(key, Comparer)];
    }

    static IComparer<TKey> Comparer => typeof(TKey) == typeof(string) ? (IComparer<TKey>)StringComparer.Ordinal : Comparer<TKey>.Default;

    /// <summary>The row with this key, or null if there is none.</summary>
    public TRow? Get(TKey key) => rows.GetValueOrDefault(key);
}

/// <summary>A row of a table. It has a property for each column.</summary>
public abstract class Row
{
    public static PropertyInfo[] ColumnsOf(Type row) => row.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly);

    public override string ToString() =>
        $"[{GetType().Name}]{{{string.Join(", ", ColumnsOf(GetType()).Select(column => $"{column.Name}:{Show(column.GetValue(this))}"))}}}";

    static string Show(object? value) =>
        value is Array list ? $"[{string.Join(", ", list.Cast<object>().Select(Show))}]" : FormattableString.Invariant($"{value}");
}
