using System.Text.RegularExpressions;
using Vornic.Data;

namespace Vornic.Tools;

// Texts: there in every language, and with exactly the places that the rules fill.
public sealed partial class ContentCheck
{
    static IReadOnlyDictionary<string, Func<TipsItem, string>> Languages => TemplateHelper.Languages;

    // Texts that the rules name themselves, by the number of their places.
    static readonly int[][] named =
    [
        [
            1001, 1002, 1003, 1004, 1005, 1006, 1007, 2021, 3036, 3037, 3040, 3042, 3044, 3046, 3065, 3066, 3079, 3081, 3083, 3084, 3085, 3086, 3091, 3092, 3093, 3106,
            4116, 4177, 4196, 4198, 4201, 4226, 4230, 4254, 4255, 4262, 4265, 4268, 4335, 4383, 4867, 4929, 4930, 4931, 4932, 4933, 4934, 4964, 4975, 5228, 5229, 5427, 5432,
        ],
        [
            1008, 3018, 3019, 3020, 3021, 3022, 3023, 3025, 3043, 3045, 3047, 3048, 3049, 3059, 3061, 3062, 3063, 3064, 3080, 4186, 4194, 4260, 4378, 4391, 4392, 4393, 4477, 4484,
            4963, 5109, 5317, 5335, 5371, 5421, 5433,
        ],
        [3087, 3088, 3089, 4521, 5330, 5331, 5342, 5424],
        [4188],
    ];

    void Tips()
    {
        foreach (var row in Table<Tips>().items.Where(row => row.id != 0))
            foreach (var (language, read) in Languages)
            {
                string column = language == "en" ? "txtcontent" : language, content = read(row);
                if (content == "") Slip("Tips", row.id, column, "the text is missing");
                else if (!PlacesOf(content).SetEquals(PlacesOf(row.txtcontent))) Slip("Tips", row.id, column, "it has other places than the English text");
                else if (Place().Replace(content, "").AsSpan().IndexOfAny('{', '}') >= 0) Slip("Tips", row.id, column, "braces may only hold the number of a place");
            }

        for (int places = 0; places < named.Length; places++)
            foreach (int id in named[places])
                if (Table<Tips>().Get(id) is null) Slip("Tips", id, "id", $"the rules ask for this text, with {places} places");
                else Places(id, places);

        foreach (var row in Table<Skill>().items) { Places(row.desc, 2); Places(row.desc_nolearn, 1); Places(row.max_desc, 1); }
        foreach (var row in Table<CampBuff>().items) { Places(row.desc, 2); Places(row.desc_nolearn, 1); Places(row.max_desc, 1); }
        foreach (var row in Table<CampTasks>().items) Places(row.describe, row.taskCondition is [11 or 14, ..] ? 1 : 0);
        foreach (var gun in OfType(ItemTypeConstVal.BASE_MAIN_WEAPON))
            if (WeaponSkillConfig.Places(gun.name) is { } texts) { Places(gun.skillDec1, texts.Normal); Places(gun.skillDec2, texts.Super); Places(gun.mixSkillDec, texts.Inlaid); }
            else Slip("Item", gun.id, "name", "the rules know no such gun");
    }

    void Places(int id, int count)
    {
        if (Table<Tips>().Get(id) is { } row && !PlacesOf(row.txtcontent).SetEquals(Enumerable.Range(0, count).Select(i => $"{{{i}}}")))
            Slip("Tips", id, "txtcontent", count == 0 ? "nothing is filled in, so it may have no places" : $"it needs the places {string.Join(" and ", Enumerable.Range(0, count).Select(i => $"{{{i}}}"))}");
    }

    static HashSet<string> PlacesOf(string text) => [.. Place().Matches(text).Select(match => match.Value)];

    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Place();
}
