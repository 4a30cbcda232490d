/*
 * Checks that the texts in Tips exist in every language and that their numbered places, such as
 * {0}, match what the game fills in. Tips first compares each translation with the English text.
 * It then holds the English text against the counts that attributes, skills, buffs, shop rows,
 * camp tasks and guns ask for. Places wants an exact match, while the local SomePlaces lets a
 * gun's text leave numbers out.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Vornic.Data;
using Vornic.Weapon;

namespace Vornic.Tools;

// Texts: there in every language, and with exactly the places that the rules fill.
public sealed partial class ContentCheck
{
    static IReadOnlyDictionary<string, Func<TipsItem, string>> Languages => TemplateHelper.Languages;

    void Tips()
    {
        foreach (var row in Table<Tips>().items.Where(row => row.id != 0))
        foreach (var (language, read) in Languages)
        {
            string column = language == "en" ? "txtcontent" : language,
                content = read(row);
            // The first failing test wins, so each language of a row gets one slip at most.
            // English is compared with itself here, so only an empty text or stray braces can fail
            // it.
            if (content == "")
                Slip("Tips", row.id, column, "the text is missing");
            else if (!PlacesOf(content).SetEquals(PlacesOf(row.txtcontent)))
                Slip("Tips", row.id, column, "it has other places than the English text");
            else if (Place().Replace(content, "").AsSpan().IndexOfAny('{', '}') >= 0)
                Slip("Tips", row.id, column, "braces may only hold the number of a place");
        }

        foreach (var asker in typeof(Game).Assembly.GetTypes())
        foreach (var asked in asker.GetCustomAttributes<AsksForTipsAttribute>(inherit: false))
        foreach (int id in asked.Ids)
            if (Table<Tips>().Get(id) is null)
                Slip("Tips", id, "id", $"{asker.Name} asks for this text, with {asked.Places} places");
            else
                Places(id, asked.Places);

        foreach (var row in Table<Skill>().items)
        {
            Places(row.desc, 2);
            Places(row.desc_nolearn, 1);
            Places(row.max_desc, 1);
        }
        foreach (var row in Table<CampBuff>().items)
        {
            Places(row.desc, 2);
            Places(row.desc_nolearn, 1);
            Places(row.max_desc, 1);
        }
        foreach (var row in Table<Shop_gaming_data>().items)
            Places(row.skillDec, row.keepTime > 0 ? 1 : 0);
        foreach (var row in Table<CampTasks>().items)
            Places(row.describe, row.taskCondition is [11 or 14, ..] ? 1 : 0);
        foreach (var gun in OfType(ItemTypeConstVal.BASE_MAIN_WEAPON))
            if (MainGun.Find(gun.name)?.Numbers is { } numbers)
            {
                SomePlaces(gun.skillDec1, numbers.Normal(0).Length);
                SomePlaces(gun.skillDec2, numbers.Super.Length);
                SomePlaces(gun.mixSkillDec, numbers.Inlaid.Length);
            }

        // Of several numbers a text may leave some out.
        void SomePlaces(int id, int count)
        {
            // With a count of 3, {0} and {2} pass, whereas {3} or no place at all goes on to
            // Places, which reports it. With a count of 0, a text without places goes there too
            // and passes.
            if (
                Table<Tips>().Get(id) is { } row
                && !(PlacesOf(row.txtcontent) is { Count: > 0 } used && used.IsSubsetOf(Enumerable.Range(0, count).Select(i => $"{{{i}}}")))
            )
                Places(id, count);
        }
    }

    void Places(int id, int count)
    {
        // An id without a row passes silently, so a caller that needs the text must test for it
        // first, as the attribute loop does. A count of 2 demands exactly {0} and {1}.
        if (Table<Tips>().Get(id) is { } row && !PlacesOf(row.txtcontent).SetEquals(Enumerable.Range(0, count).Select(i => $"{{{i}}}")))
            Slip(
                "Tips",
                id,
                "txtcontent",
                count == 0
                    ? "nothing is filled in, so it may have no places"
                    : $"it needs the places {string.Join(" and ", Enumerable.Range(0, count).Select(i => $"{{{i}}}"))}"
            );
    }

    /// <summary>
    /// As a set, it lets translations reorder or repeat places.
    /// </summary>
    static HashSet<string> PlacesOf(string text) => [.. Place().Matches(text).Select(match => match.Value)];

    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Place();
}
