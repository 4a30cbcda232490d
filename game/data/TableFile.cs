/*
 * Turns the text of a CSV file into rows. TableFile.Read compares the header with the row type's
 * properties, then passes each line through one shared ListCells to a function that makes the row.
 * That function must read the cells in the order of the properties, since each call moves on by
 * one column. Wrong cells and lines add to Faults and reading goes on, so one pass finds them all.
 */
using nietras.SeparatedValues;

namespace Vornic.Data;

/// <summary>Reads a CSV file. Wrong cells are collected in <see cref="Faults"/>, so that all of them can be reported at once.</summary>
public sealed class TableFile(string name, string? text)
{
    public string Name => name + ".csv";
    public List<string> Faults { get; } = [];
    public bool IsMissing => text == null;

    /// <summary>
    /// A missing file gives null text, which Read turns into no rows without a fault; IsMissing
    /// tells it from an empty file.
    /// </summary>
    public static TableFile From(string folder, string name)
    {
        string path = Path.Combine(folder, name + ".csv");
        return new(name, File.Exists(path) ? File.ReadAllText(path) : null);
    }

    public List<TRow> Read<TRow>(Func<ListCells, TRow> make)
        where TRow : Row
    {
        var rows = new List<TRow>();
        if (text == null)
            return rows;

        // Sep's own column check would throw at the first uneven line; Take reports such lines
        // instead.
        using var reader = Sep.New(',').Reader(o => o with { Unescape = true, DisableColCountCheck = true }).FromText(text);
        string[] found = [.. reader.Header.ColNames],
            columns = [.. Row.ColumnsOf(typeof(TRow)).Select(column => column.Name)];
        var unknown = found.Except(columns).ToList();
        if (typeof(TRow).IsSubclassOf(typeof(WeaponRow)))
        {
            // Weapon rows may have extra columns. They go behind the properties, where Rest finds
            // them.
            columns = [.. columns, .. unknown];
            unknown.Clear();
        }
        var missing = columns.Except(found).ToList();
        Faults.AddRange(missing.Select(column => $"{Name}, first line: the column {column} is missing"));
        Faults.AddRange(unknown.Select(column => $"{Name}, first line: {typeof(TRow).Name} has no property for the column {column}"));
        // Cells are read by position, so a wrong header would shift or lose values in every row.
        if (missing.Count + unknown.Count > 0)
            return rows;
        // For the columns id, name and a file that starts with name,id the places are 1, 0.
        var cells = new ListCells(this, columns, [.. columns.Select(column => Array.IndexOf(found, column))]);
        foreach (var line in reader)
            if (cells.Take(line))
                rows.Add(make(cells));
        return rows;
    }
}

/// <summary>The cells of a line. Each call reads the next one of <paramref name="columns"/>, wherever it stands in the file.</summary>
/// <param name="places">Where each of the columns stands in the file.</param>
public sealed class ListCells(TableFile file, string[] columns, int[] places)
{
    /// <summary>
    /// Overwritten by each Take, and in the order of the columns, not of the file.
    /// </summary>
    readonly string[] cells = new string[columns.Length];
    int line,
        next;

    internal bool Take(SepReader.Row row)
    {
        line = row.LineNumberFrom;
        next = 0;
        // A blank line is skipped without a fault.
        if (row.ColCount == 1 && row[0].Span.IsEmpty)
            return false;
        if (row.ColCount != cells.Length)
        {
            file.Faults.Add($"{file.Name}, line {line} ({row[0]}): {row.ColCount} cells instead of {cells.Length}");
            return false;
        }
        for (int i = 0; i < cells.Length; i++)
            cells[i] = row[places[i]].ToString();
        return true;
    }

    public string Text() => cells[next++];

    public int Int() => One(Parse.IsInt, Parse.Int);

    public float Float() => One(Parse.IsNumber, Parse.Float);

    public double Double() => One(Parse.IsNumber, Parse.Double);

    /// <summary>
    /// "a;b" gives two texts, an empty cell none, but "a;" gives "a" and an empty text.
    /// </summary>
    public string[] Texts() => cells[next++] is { Length: > 0 } text ? text.Split(';') : [];

    public int[] Ints() => Many(Parse.IsInt, Parse.Int);

    public float[] Floats() => Many(Parse.IsNumber, Parse.Float);

    /// <summary>
    /// "1;;3" gives 1, 0, 3 and a fault, since an empty part is no number, unlike an empty cell in
    /// One.
    /// </summary>
    public double[] Doubles() => Many(Parse.IsNumber, Parse.Double);

    /// <summary>The remaining cells of the line, by the names of their columns.</summary>
    public Dictionary<string, double[]> Rest()
    {
        var rest = new Dictionary<string, double[]>();
        // The name is looked up before Doubles moves next on, so it belongs to the cell being
        // read. Call this last: it uses up the line.
        while (next < columns.Length)
            rest[columns[next]] = Doubles();
        return rest;
    }

    // An empty cell is 0.
    T One<T>(Func<string, bool> fits, Func<string, T> read)
        where T : struct
    {
        string text = cells[next++];
        return text.Length == 0 ? default : Checked(text, fits, read);
    }

    T[] Many<T>(Func<string, bool> fits, Func<string, T> read)
        where T : struct => [.. Texts().Select(text => Checked(text, fits, read))];

    T Checked<T>(string text, Func<string, bool> fits, Func<string, T> read)
        where T : struct
    {
        if (fits(text))
            return read(text);
        // The caller has already moved next on, hence the minus 1. The row is named by its first
        // column.
        file.Faults.Add($"{file.Name}, row {cells[0]}, column {columns[next - 1]}: \"{text}\" is no {(typeof(T) == typeof(int) ? "whole number" : "number")}");
        return default;
    }
}
