/*
 * Compares every text with the numbers that code and tables fill into it, and with the agreed
 * names in Terms.csv. Tips first tests each text in all languages against the English one, then
 * looks up the texts that attributes, constants and table columns ask for. Places compares only
 * the English text with the expected count, because the other languages have already been held
 * against English. Terms is a pass of its own over the same table. All findings become slips under
 * the text's id and the column of its language.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Vornic.Data;
using Vornic.Weapon;

namespace Vornic.Tools;

// Checks that texts exist in every language, and have exactly the placeholders {0}, {1} … that the code fills.
public sealed partial class ContentCheck
{
    /// <summary>
    /// Maps the code of a language to the function that reads its text from a row. The check of
    /// LANGUAGE_LIST accepts only these codes.
    /// </summary>
    static IReadOnlyDictionary<string, Func<TipsItem, string>> Languages => TemplateHelper.Languages;

    /// <summary>
    /// Must stay above asked and constants: static fields are set in the order of the text, and
    /// both read this one. Placed after them it would still be null.
    /// </summary>
    static readonly Type[] classes = [.. typeof(Game).Assembly.GetTypes(), .. typeof(Content.GameContent).Assembly.GetTypes()];

    /// <summary>The texts that the code uses, by the class that uses them.</summary>
    static readonly (string Asker, AsksForTipsAttribute Asked)[] asked =
    [
        .. classes.SelectMany(type => type.GetCustomAttributes<AsksForTipsAttribute>(inherit: false).Select(mark => (type.Name, mark))),
    ];

    /// <summary>Constants whose names end with "Tip" hold the id of a text.</summary>
    static readonly FieldInfo[] constants =
    [
        .. classes
            .SelectMany(type => type.GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.DeclaredOnly))
            .Where(field => field.IsLiteral && field.FieldType == typeof(int) && field.Name.EndsWith("Tip")),
    ];

    /// <summary>
    /// Finds a sign that directly follows a word, a digit or a closing bracket. "Non!" and "{0}%"
    /// match, "Non !" doesn't. A colon counts only after a word character.
    /// </summary>
    [GeneratedRegex(@"[\w})][%!?;]|\w:")]
    private static partial Regex CrampedSign();

    /// <summary>
    /// The row with id 0 is left out of the comparison of languages.
    /// </summary>
    void Tips()
    {
        foreach (var row in Table<Tips>().items.Where(row => row.id != 0))
        {
            // The English text sets the standard. The tests below form one chain, so each text
            // gets one slip at most, and a missing text isn't also blamed for its placeholders.
            var places = TextPlaces.In(row.txtcontent);
            foreach (var (language, read) in Languages)
            {
                string column = ColumnOf(language),
                    content = read(row);
                if (content == "")
                    Slip("Tips", row.id, column, "the text is missing");
                else if (!TextPlaces.In(content).SetEquals(places))
                    Slip("Tips", row.id, column, "it must contain the same {0}, {1} … as the English text");
                else if (!TextPlaces.AreWhole(content))
                    Slip("Tips", row.id, column, "braces may only hold a number, as in {0}");
                else if (language == "fr" && CrampedSign().IsMatch(content))
                    Slip("Tips", row.id, column, "French has a space before % : ! ? ;");
            }
        }

        // Places passes over a missing text, so this loop has to report it first.
        foreach (var (asker, asked) in asked)
        foreach (int id in asked.Ids)
            if (Table<Tips>().Get(id) is null)
                Slip("Tips", id, "id", $"{asker} asks for this text, with {asked.Places} numbers filled in");
            else
                Places(id, asked.Places);

        foreach (var constant in constants)
            if (Table<Tips>().Get((int)constant.GetRawConstantValue()!) is null)
                Slip("Tips", constant.GetRawConstantValue(), "id", $"{constant.DeclaringType!.Name}.{constant.Name} asks for this text");

        // The counts are those of the numbers filled into each text: two into desc, one into each
        // of the others.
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
        // The only number is for the time, so a text without a keepTime must have no placeholder.
        foreach (var row in Table<Shop_gaming_data>().items)
            Places(row.skillDec, row.keepTime > 0 ? 1 : 0);
        // Only conditions that begin with 11 or 14 have a number in their text.
        foreach (var row in Table<CampTasks>().items)
            Places(row.describe, row.taskCondition is [11 or 14, ..] ? 1 : 0);
        // The expected counts come from the gun's own lists of numbers, so a longer list allows
        // more placeholders. Guns that MainGun doesn't find, or that have no Numbers, are skipped.
        foreach (var gun in OfType(ItemTypeConstVal.BASE_MAIN_WEAPON))
            if (MainGun.Find(gun.name)?.Numbers is { } numbers)
            {
                SomePlaces(gun.skillDec1, numbers.Normal(0).Length);
                SomePlaces(gun.skillDec2, numbers.Super.Length);
                SomePlaces(gun.mixSkillDec, numbers.Inlaid.Length);
            }

        // A text doesn't have to use all of its numbers.
        void SomePlaces(int id, int count)
        {
            // With a count of 3, a text with {0} and {2} is accepted. One that uses {3}, or no
            // placeholder at all, goes on to Places for the strict test.
            if (
                Table<Tips>().Get(id) is { } row
                && !(TextPlaces.In(row.txtcontent) is { Count: > 0 } used && used.IsSubsetOf(Enumerable.Range(0, count).Select(i => $"{{{i}}}")))
            )
                Places(id, count);
        }
    }

    /// <summary>Checks that each thing has one name in a language.</summary>
    void Terms()
    {
        // Kept in a variable because the faults of the file itself are added to the slips at the
        // end.
        var file = Data.TableFile.From(SourceTables.Folder, nameof(Terms));
        foreach (var term in new Terms(file).items)
        {
            var english = term.Named();
            // The English text decides once for each term which rows speak of it. The same rows
            // must then use the term's word in every language, except those that the term excepts.
            var naming = Table<Tips>().items.Where(row => english.IsMatch(row.txtcontent) && !term.Excepts(row.id)).ToHashSet();
            foreach (var (language, read) in Languages)
            {
                var (used, unused) = (term.Used(language), term.Unused(language));
                string name = string.Join(" or ", term.Words(language));
                // Words that the term rules out are searched in all rows, the required word only
                // in the rows of naming. A row gets one slip at most for each term and language.
                foreach (var row in Table<Tips>().items)
                    if (unused?.Match(read(row)) is { Success: true } found)
                        Slip("Tips", row.id, ColumnOf(language), $"it says \"{found}\" where Terms.csv has {name}");
                    else if (naming.Contains(row) && !used.IsMatch(read(row)))
                        Slip("Tips", row.id, ColumnOf(language), $"{term.en[0]} is called {name}, says Terms.csv");
            }
        }
        slips.AddRange(file.Faults);
    }

    /// <summary>
    /// English stands in txtcontent; every other column is named after its language code.
    /// </summary>
    static string ColumnOf(string language) => language == "en" ? nameof(TipsItem.txtcontent) : language;

    /// <summary>
    /// A count of 2 asks for {0} and {1}. An id without a text is passed over.
    /// </summary>
    void Places(int id, int count)
    {
        if (Table<Tips>().Get(id) is { } row && TextPlaces.Fault(row.txtcontent, Enumerable.Range(0, count)) is { } fault)
            Slip("Tips", id, "txtcontent", fault);
    }
}
