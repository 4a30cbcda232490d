/*
 * Turns Objectives.csv into objective components. The table is read once, when the class is first
 * used; MapBuilder's constructor then takes its stage's rows from Of and passes each to Add, which
 * finds the type by name and fills its fields by reflection.
 */
using System.Reflection;

namespace Vornic.Content;

/// <summary>The objectives of the stages, as the table beside the maps has them: its columns are the fields of their kinds.</summary>
static class Objectives
{
    static readonly Dictionary<string, string>[] rows = Read();

    static Dictionary<string, string>[] Read()
    {
        // Cells are cut at every comma, even inside quotes, so a list within a cell is parted by
        // semicolons.
        string[][] lines = [.. File.ReadLines(Path.Combine(AppContext.BaseDirectory, "maps", "Objectives.csv")).Select(line => line.Split(','))];
        return [.. lines.Skip(1).Select(cells => lines[0].Zip(cells).ToDictionary(pair => pair.First, pair => pair.Second))];
    }

    public static IEnumerable<Dictionary<string, string>> Of(int stage) => rows.Where(row => row["stage"] == stage.ToString());

    public static void Add(Dictionary<string, string> row, Node parent)
    {
        var kind = typeof(BaseTaskMode).Assembly.GetType("Vornic." + row["kind"]) ?? throw new InvalidDataException($"Objectives.csv: there is no kind {row["kind"]}");
        var objective = new Node(row["kind"], parent).Add(kind);
        // An empty cell leaves the field's own default, and a column with no public field of that
        // name is passed over.
        foreach (var (column, cell) in row)
            if (cell.Length > 0 && kind.GetField(column) is { } field) field.SetValue(objective, Value(field, cell));
    }

    /// <summary>
    /// A field that is no int, float or enum is taken as a list of int: 3;5 gives 3 and 5.
    /// </summary>
    static object Value(FieldInfo field, string cell) =>
        field.FieldType == typeof(int) ? Parse.Int(cell)
        : field.FieldType == typeof(float) ? Parse.Float(cell)
        : field.FieldType.IsEnum ? Enum.Parse(field.FieldType, cell)
        : cell.Split(';').Select(Parse.Int).ToList();
}
