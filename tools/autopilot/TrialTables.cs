namespace Vornic.Tools;

public static class TrialTables
{
    /// <summary>A copy of the game's tables in a new folder, which may be changed while other processes read the real ones.</summary>
    public static string Copy()
    {
        string folder = Directory.CreateTempSubdirectory("tables").FullName;
        foreach (string file in Directory.GetFiles(TemplateHelper.Folder))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
        return folder;
    }

    /// <summary>Changes one cell in a copy of the tables. The row must have no comma inside a cell.</summary>
    public static void Change(string folder, string table, string key, string column, string cell)
    {
        string file = Path.Combine(folder, table + ".csv");
        string[] lines = File.ReadAllLines(file),
            columns = lines[0].Split(',');
        int at = Array.FindIndex(lines, line => line.StartsWith(key + ","));
        string[] cells = lines[at].Split(',');
        if (cells.Length != columns.Length)
            throw new ArgumentException($"Row {key} of {table} has a comma in a cell.");
        cells[Array.IndexOf(columns, column)] = cell.Contains(',') ? $"\"{cell}\"" : cell;
        lines[at] = string.Join(',', cells);
        File.WriteAllLines(file, lines);
    }
}
