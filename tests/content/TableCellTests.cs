using Vornic.Data;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>
/// Breaks a cell of every column, in each kind of row, and expects <see cref="ContentCheck"/> to name it. The columns are taken from the row
/// classes. So a new column makes this test fail until it has a rule in the check or, if any value is allowed, an entry in <see cref="Free"/>.
/// </summary>
public class TableCellTests
{
    /// <summary>Columns in which any amount or any text is allowed. Numbers with a fraction needn't be listed.</summary>
    static readonly Dictionary<Type, string[]> Free = new()
    {
        [typeof(PassItem)] = ["dropRate", "coinNum", "stepUpFallTimes", "garbageFallTimes"],
        [typeof(WaveItem)] = ["enemyNum", "NumTime"],
        [typeof(DropItem)] = ["rate"],
        [typeof(ItemItem)] = ["showorder", "gamename", "for13BaseLv", "for13BaseQual"],
        [typeof(MonsterItem)] = ["name", "dropCoinCount"],
        [typeof(TipsItem)] = ["txtcontent", "zh", "zh_tw", "de", "ja", "ko", "fr", "ru"],
        [typeof(ShopItem)] = ["effectNum"],
        [typeof(SkillItem)] = ["weight", "init"],
        [typeof(SkillStepUpItem)] = ["maxLevel"],
        [typeof(GunsStepUpItem)] = ["maxLevel"],
        [typeof(SceneItem)] = ["sceneNum", "missionInterval", "missionLimit"],
        [typeof(FallBox_dataItem)] = ["energy"],
        [typeof(GunsSub_dataItem)] = ["base_params_1", "base_params_2"],
        [typeof(CampNpcItem)] = ["FallDurTime"],
        [typeof(CampTasksItem)] = ["kind", "taskWeight", "detailWeight"],
        [typeof(CampShopItem)] = ["propName", "propNum", "limitButTimes", "showOrder"],
        [typeof(CampBuffItem)] = ["unlockCost", "initValue"],
        [typeof(Shop_gaming_dataItem)] = ["incVal", "keepTime"],
    };

    /// <summary>The column that says what kind of row it is, for tables whose other columns depend on that.</summary>
    static readonly Dictionary<Type, string> KindOfRow = new()
    {
        [typeof(ItemItem)] = "showtype",
        [typeof(PassItem)] = "passType",
        [typeof(QuestItem)] = "type",
        [typeof(ShopItem)] = "type",
        [typeof(Shop_gaming_dataItem)] = "SkillType",
        [typeof(EffectItem)] = "id",
        [typeof(GeneralConfigItem)] = "id",
    };

    /// <summary>Columns that are free only in some kinds of row: nothing looks for the name of a currency, a badge or a skin, and healing needs no id.</summary>
    static readonly Dictionary<(Type, string), string[]> FreeIn = new()
    {
        [(typeof(ItemItem), "name")] = ["7", "8", "9", "11", "12", "13", "18", "103", "104", "105", "107"],
        [(typeof(Shop_gaming_dataItem), "skillId")] = ["1"],
        [(typeof(GeneralConfigItem), "contents")] = ["LanguageList"],
    };

    sealed record Cell(Type Table, string Key, string Column, string Was, string Now, string Text)
    {
        public bool IsNamed(IReadOnlyList<string> slips) => slips.Any(slip => slip.StartsWith($"{Table.Name}.csv, row {Key}, column {Column}"));

        public override string ToString() => $"{Table.Name}.csv, row {Key}, column {Column}: {Was} became {Now}";
    }

    [Fact]
    public void AWrongCellIsNamed()
    {
        Content.GameContent.Register();
        var whole = new Tables(TemplateHelper.Folder);
        var left = Tables.Kinds.Select(table => new Queue<Cell>(Cells(table, whole))).ToList();
        var silent = new List<Cell>();
        // To save time, a cell of each table is broken at once. If one isn't named, another may have hidden it, so it is tried alone.
        while (left.RemoveAll(cells => cells.Count == 0) >= 0 && left.Count > 0)
        {
            Cell[] broken = [.. left.Select(cells => cells.Dequeue())];
            var slips = ContentCheck.Run(broken.Aggregate(whole, (tables, cell) => tables.With(cell.Table, cell.Text)));
            silent.AddRange(broken.Where(cell => !cell.IsNamed(slips) && !cell.IsNamed(ContentCheck.Run(whole.With(cell.Table, cell.Text)))));
        }
        Assert.Empty(silent);
    }

    static IEnumerable<Cell> Cells(Type table, Tables whole)
    {
        string[] lines = File.ReadAllLines(Path.Combine(TemplateHelper.Folder, table.Name + ".csv")),
            names = lines[0].Split(',');
        var row = table.BaseType!.GetGenericArguments()[1];
        int kind = KindOfRow.TryGetValue(row, out string? by) ? Array.IndexOf(names, by) : -1;
        foreach (var (at, column) in Row.ColumnsOf(row).Index().Skip(1))
        {
            if (
                column.IsDefined(typeof(KeptAttribute), false)
                || IsAmount(column.PropertyType, column.Name, whole)
                || Free.GetValueOrDefault(row)?.Contains(column.Name) == true
            )
                continue;
            var free = FreeIn.GetValueOrDefault((row, column.Name), []);
            // Rows with a comma in a cell are left out.
            var rows = lines
                .Index()
                .Skip(1)
                .Select(line => (line.Index, Cells: line.Item.Split(',')))
                .Where(line => line.Cells.Length == names.Length)
                .ToList();
            var filled = rows.Where(line => line.Cells[at] is not ("" or "0")).DistinctBy(line => kind < 0 ? "" : line.Cells[kind]);
            foreach (var (index, cells) in filled.DefaultIfEmpty(rows[0]))
            {
                if (kind >= 0 && free.Contains(cells[kind]))
                    continue;
                string[] parts = column.PropertyType.IsArray ? cells[at].Split(';') : [cells[at]];
                parts[0] = column.PropertyType == typeof(string) || column.PropertyType == typeof(string[]) ? "nosuch" : "98765432";
                string was = cells[at];
                cells[at] = string.Join(';', parts);
                string now = string.Join(',', cells);
                yield return new(table, cells[0], column.Name, was, cells[at], string.Join('\n', lines.Select((line, i) => i == index ? now : line)));
            }
        }
    }

    /// <summary>Numbers with a fraction, and the columns that tables have for each gun, pet, skill and buff.</summary>
    static bool IsAmount(Type type, string column, Tables tables) =>
        type == typeof(float)
        || type == typeof(double)
        || type == typeof(double[]) && !column.Contains("_cost")
        || tables.Get<Skill>().Get(column) != null
        || column.StartsWith("buff_");
}
