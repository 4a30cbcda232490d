using System.Globalization;

namespace Vornic.Tools;

/// <summary>A table in which the balance script writes some cells and people the others. Its keys are whole numbers, and no cell contains a comma.</summary>
sealed class TableFile
{
    readonly string file;
    readonly string[] columns;
    readonly SortedDictionary<int, string[]> rows = [];

    public TableFile(string folder, string table)
    {
        file = table + ".csv";
        var lines = File.ReadAllLines(Path.Combine(folder, file)).Where(line => line != "").Select(line => line.Split(',')).ToList();
        columns = lines[0];
        foreach (string[] row in lines.Skip(1))
            rows.Add(int.Parse(row[0], CultureInfo.InvariantCulture), row);
    }

    public string this[int key, string column]
    {
        get => Row(key)[Array.IndexOf(columns, column)];
        set => Row(key)[Array.IndexOf(columns, column)] = value;
    }

    string[] Row(int key) =>
        rows.TryGetValue(key, out string[]? row) ? row : throw new InvalidDataException($"{file} has no row {key}. tools/check says who asks for it.");

    public int[] Keys => [.. rows.Keys];

    public int Find(string column, string cell) => rows.Keys.First(key => this[key, column] == cell);

    /// <summary>Sets cells of the row with this key. Adds the row if there is none.</summary>
    public void Set(int key, params (string Column, string Cell)[] cells)
    {
        rows.TryAdd(key, [$"{key}", .. columns.Skip(1).Select(_ => "")]);
        foreach (var (column, cell) in cells)
            this[key, column] = cell;
    }

    public void Copy(int key, int to) => rows[to] = [$"{to}", .. rows[key][1..]];

    /// <summary>Removes all rows between the two keys.</summary>
    public void Remove(int above, int below) => Array.ForEach([.. rows.Keys.Where(key => key > above && key < below)], key => rows.Remove(key));

    public void Save(string folder) =>
        File.WriteAllText(Path.Combine(folder, file), string.Concat(rows.Values.Prepend(columns).Select(row => string.Join(',', row) + '\n')));
}
