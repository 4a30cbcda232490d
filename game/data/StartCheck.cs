/*
 * Lists, as readable messages, the table contents on which TemplateHelper's lookups would throw.
 * Faults joins what was found while reading the files with checks of single tables; Arms and
 * Settings add the longer ones. Nothing is thrown or changed here, and the checks use
 * TemplateHelper's own tests, so both agree on which rows count.
 */
namespace Vornic.Data;

/// <summary>Checks what <see cref="TemplateHelper"/> needs to build its lookups. Without it the game couldn't start.</summary>
static class StartCheck
{
    /// <summary>
    /// A missing file is a fault only if its table stands here. Others just have no rows.
    /// </summary>
    static readonly Type[] needed =
    [
        typeof(Item),
        typeof(Shop),
        typeof(Skill),
        typeof(Quest),
        typeof(Pass),
        typeof(Drop),
        typeof(CampNpc),
        typeof(CampTasks),
        typeof(GeneralConfig),
    ];

    /// <summary>
    /// The list is built at once, not while it is read. Empty conditions are faults because the
    /// lookups group by element 0; box cells because they go through Parse.Int.
    /// </summary>
    public static IEnumerable<string> Faults(Tables tables) =>
        [
            .. tables.Faults,
            .. needed.Select(table => table.Name + ".csv").Intersect(tables.Missing).Select(name => $"{name} is missing"),
            .. Arms(tables.Get<Item>()),
            .. from quest in tables.Get<Quest>().items
            where quest.condition.Length == 0
            select $"Quest.csv, row {quest.quest_id}, column condition: it is empty",
            .. from task in tables.Get<CampTasks>().items
            where task.taskCondition.Length == 0
            select $"CampTasks.csv, row {task.id}, column taskCondition: it is empty",
            .. from drop in tables.Get<Drop>().items
            where TemplateHelper.IsBox(drop) && !drop.prop.All(Parse.IsInt)
            select $"Drop.csv, row {drop.id}, column prop: the shop's boxes hold numbers only",
            .. Settings(tables.Get<GeneralConfig>()),
        ];

    static IEnumerable<string> Arms(Item table)
    {
        foreach (int type in TemplateHelper.Arms)
        {
            // The lookups index ItemTypeMapData by each of these types, so a type without rows
            // would throw.
            var items = table.items.Where(item => item.showtype == type).ToList();
            if (items.Count == 0)
                yield return $"Item.csv, column showtype: no row is a {type}";
            // The show order becomes a dictionary key, so it must be unique within a type. Of
            // three equal rows, only the first and last are named.
            foreach (var same in items.GroupBy(item => item.showorder).Where(same => same.Count() > 1))
                yield return $"Item.csv, row {same.Last().id}, column showorder: {same.Key} is taken by row {same.First().id}";

            foreach (var item in items)
                if (item.opencondition.Length < 1 || (TemplateHelper.OpensOnADay(item) && item.opencondition.Length < 2))
                    yield return $"Item.csv, row {item.id}, column opencondition: it is too short";
            // OpenOrder makes its key from the whole day and the type: day 3 gives 400 minus the
            // type. Two items of one type on one day would collide. Rows without a day are
            // skipped, as element 1 would throw.
            foreach (
                var same in items
                    .Where(item => TemplateHelper.OpensOnADay(item) && item.opencondition.Length > 1)
                    .GroupBy(item => (int)item.opencondition[1])
                    .Where(same => same.Count() > 1)
            )
                yield return $"Item.csv, row {same.Last().id}, column opencondition: row {same.First().id} of the same kind opens on day {same.Key} too";
        }
    }

    static IEnumerable<string> Settings(GeneralConfig table)
    {
        // Stage ids are divided by this number, so 0 is a fault too. IsInt comes first because Int
        // would throw.
        if (table.Get(ConfigKey.INIT_PASS_ID) is not { } first || !Parse.IsInt(first.content) || Parse.Int(first.content) <= 0)
            yield return $"GeneralConfig.csv, row {ConfigKey.INIT_PASS_ID}, column content: it must be a whole number";
        // An empty list passes, a missing row doesn't.
        foreach (string key in new[] { ConfigKey.CAMP_MAX_NUM, ConfigKey.CAMP_MAX_SHOW_NUM, ConfigKey.CAMP_MAX_TASK_NUM, ConfigKey.NO_SHOW_WEAPON })
            if (table.Get(key) is not { } row || !row.contents.All(Parse.IsInt))
                yield return $"GeneralConfig.csv, row {key}, column contents: it must hold whole numbers";
    }
}
