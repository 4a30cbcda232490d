using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Vornic.Data;

namespace Vornic.Tools;

/// <summary>
/// Checks all content the way the game reads it, and reports every mistake with its file, row and column.
/// A rule is one line: <see cref="Names{TRow}"/> for a column that refers to something else, <see cref="Must{TRow}"/> for any other condition.
/// </summary>
public sealed partial class ContentCheck
{
    readonly Tables tables;
    readonly List<string> slips = [];

    /// <summary>Returns the mistakes in the tables and, with assets, missing templates, pictures and sounds.</summary>
    public static IReadOnlyList<string> Run(Tables tables, bool assets = true)
    {
        // If a file can't be read, most other errors would only follow from that.
        if (tables.Missing.Count > 0 || tables.Faults.Count > 0)
            return [.. tables.Missing.Select(name => $"{name} is missing"), .. tables.Faults];
        var check = new ContentCheck(tables);
        check.slips.AddRange(StartCheck.Faults(tables));
        check.Items();
        check.Arms();
        check.GunSteps();
        check.StageArms();
        check.Hero();
        check.Skills();
        check.Shops();
        check.Stages();
        check.Quests();
        check.Guide();
        check.Dialogues();
        check.EffectRows();
        check.Camp();
        check.Settings();
        check.Tips();
        check.Terms();
        if (assets)
            check.Assets();
        return [.. check.slips.Distinct()];
    }

    ContentCheck(Tables tables)
    {
        this.tables = tables;
        text = new("text", id => Parse.IsInt(id) && Table<Tips>().Get(Parse.Int(id)) != null);
        item = new("item", id => Parse.IsInt(id) && Table<Item>().Get(Parse.Int(id)) != null);
        stage = new("stage", id => Parse.IsInt(id) && Table<Pass>().Get(Parse.Int(id)) != null);
        drop = new("drop", id => Parse.IsInt(id) && Table<Drop>().Get(Parse.Int(id)) != null);
        dialogue = new("dialogue", id => Parse.IsInt(id) && Table<Dialogue>().Get(Parse.Int(id)) != null);
        itemName = new("item called", name => Table<Item>().items.Any(item => item.name == name));
    }

    T Table<T>() => tables.Get<T>();

    readonly Kind text,
        item,
        stage,
        drop,
        dialogue,
        itemName;

    /// <summary>A reference to the row with the same key in another table.</summary>
    static Kind RowIn<TRow>(Table<int, TRow> table)
        where TRow : Row => new($"row in {table.GetType().Name}.csv for", key => table.Get(Parse.Int(key)) != null);

    /// <summary>Checks that a table has the rows that the rules look up by themselves.</summary>
    void Needs<TKey, TRow>(Table<TKey, TRow> table, IEnumerable<TKey> ids)
        where TKey : notnull
        where TRow : Row
    {
        foreach (var id in ids)
            if (table.Get(id) == null)
                Slip(table.GetType().Name, id, "id", "the rules ask for this row");
    }

    /// <summary>Checks that every value of the column refers to something that exists. Empty cells and 0 refer to nothing.</summary>
    void Names<TRow>(IEnumerable<TRow> rows, Func<TRow, object?> column, Kind kind, [CallerArgumentExpression(nameof(column))] string code = "")
        where TRow : Row
    {
        foreach (var row in rows)
        foreach (string name in Values(column(row)))
            if (name is not ("" or "0") && !kind.Knows(name))
                Slip(row, code, kind.Missing(name));
    }

    /// <summary>Checks a condition for every row. The error message is "it must" and these words.</summary>
    void Must<TRow>(IEnumerable<TRow> rows, Func<TRow, bool> rule, string what, [CallerArgumentExpression(nameof(rule))] string code = "")
        where TRow : Row
    {
        foreach (var row in rows)
            if (!rule(row))
                Slip(row, code, $"it must {what}");
    }

    // The reported column is the first one that the rule reads.
    void Slip(Row row, string code, string what)
    {
        var column = ColumnName().Match(code);
        Slip(row.GetType().Name[..^"Item".Length], Row.ColumnsOf(row.GetType())[0].GetValue(row), column.Success ? column.Groups[1].Value : code, what);
    }

    void Slip(string table, object? row, string column, string what) => slips.Add($"{table}.csv, row {row}, column {column}: {what}");

    /// <summary>Reports a mistake for which no single row is to blame.</summary>
    void Slip(string table, string column, string what) => slips.Add($"{table}.csv, column {column}: {what}");

    [GeneratedRegex(@"\brow\.(\w+)")]
    private static partial Regex ColumnName();

    static IEnumerable<string> Values(object? cell) =>
        cell is IEnumerable list and not string ? list.Cast<object?>().SelectMany(Values) : [FormattableString.Invariant($"{cell}")];

    // ---- lists of pairs, stored as a flat list ----

    static IEnumerable<T> Firsts<T>(IReadOnlyList<T> pairs) => pairs.Where((_, i) => i % 2 == 0);

    static IEnumerable<T> Seconds<T>(IReadOnlyList<T> pairs) => pairs.Where((_, i) => i % 2 == 1);

    static bool ArePairs<T>(IReadOnlyList<T> list) => list.Count > 0 && list.Count % 2 == 0;

    static bool IsOnePair<T>(IReadOnlyList<T> list) => list.Count == 2;

    /// <summary>Checks that the keys are 1, 2, 3 … without a gap.</summary>
    void CountsUp<TRow>(Table<int, TRow> table, int from = 1, int atLeast = 1)
        where TRow : Row
    {
        string key = Row.ColumnsOf(typeof(TRow))[0].Name,
            file = typeof(TRow).Name[..^"Item".Length];
        for (int i = 0; i < Math.Max(table.items.Count, atLeast); i++)
            if (table.Get(from + i) == null)
            {
                Slip(file, from + i, key, "there is no such row, though the rows must count up without a gap");
                return;
            }
    }

    /// <summary>Checks a column of prices in a table of levels. A price is an item and an amount, or empty.</summary>
    void Prices<TRow>(IEnumerable<TRow> rows, string name)
        where TRow : Row
    {
        foreach (var (row, cell) in Column(rows, name))
            if (cell is not Array { Length: 0 or 2 } price)
                Slip(row, name, "it must be an item and an amount");
            else if (price.Length == 2 && !item.Knows($"{price.GetValue(0)}"))
                Slip(row, name, item.Missing($"{price.GetValue(0)}"));
    }

    /// <summary>The values of a column whose name comes from another table. The tables of levels have a column for each gun, for example.</summary>
    IEnumerable<(TRow Row, object? Cell)> Column<TRow>(IEnumerable<TRow> rows, string name)
        where TRow : Row
    {
        if (typeof(TRow).GetProperty(name) is { } column)
            return rows.Select(row => (row, column.GetValue(row)));
        bool forWeapons = typeof(TRow).IsSubclassOf(typeof(WeaponRow));
        if (forWeapons && rows.All(row => OfWeapon(row) != null))
            return rows.Select(row => (row, OfWeapon(row)));
        string table = typeof(TRow).Name[..^"Item".Length],
            how = typeof(TRow) == typeof(Guns_dataItem) ? "give the template of a new gun its [Strength], and run tools/balance"
            : forWeapons ? "give a new second weapon or pet its damage in tools/balancing/Balance.cs, and run tools/balance"
            : typeof(TRow) == typeof(SkillStepUpItem) ? $"declare it in game/data/tables/{table}.cs, and write it into the table"
            : $"declare it in game/data/tables/{table}.cs, fill it in tools/balancing and run tools/balance";
        slips.Add($"{table}.csv needs a column {name}: {how}");
        return [];

        object? OfWeapon(Row row) => ((WeaponRow)row).Column(name);
    }
}
