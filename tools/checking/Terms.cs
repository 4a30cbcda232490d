using System.Text.RegularExpressions;
using Vornic.Data;

namespace Vornic.Tools;

/// <summary>What a thing is called in each language, for translators and for <see cref="ContentCheck"/>.</summary>
sealed class Terms(Data.TableFile file) : Table<string, TermsItem>(file, cells => new(cells), row => row.en[0]);

/// <summary>
/// Each language has a list of words. Letters in brackets can be missing, as in gadget(s); a word after "not" is one that no text uses for this thing.
/// </summary>
sealed class TermsItem(ListCells cells) : Row
{
    public string[] en { get; } = cells.Texts();
    public string meaning { get; } = cells.Text();
    public string[] zh { get; } = cells.Texts();
    public string[] zh_tw { get; } = cells.Texts();
    public string[] de { get; } = cells.Texts();
    public string[] ja { get; } = cells.Texts();
    public string[] ko { get; } = cells.Texts();
    public string[] fr { get; } = cells.Texts();
    public string[] ru { get; } = cells.Texts();
    public string[] except { get; } = cells.Texts(); // texts that may do without the word: rows of Tips.csv, or all

    const string Not = "not ";

    public bool Excepts(int text) => except.Contains("all") || except.Contains($"{text}");

    public string[] Words(string language) => [.. Cell(language).Where(word => !word.StartsWith(Not))];

    /// <summary>Finds the words that a language uses for the thing wherever they stand, also in a compound.</summary>
    public Regex Used(string language) => new(Any(Words(language)), RegexOptions.IgnoreCase);

    /// <summary>Finds the English words for the thing, but not in other ones: a pet isn't in petrol.</summary>
    public Regex Named() => new(Alone(Words(nameof(en))), RegexOptions.IgnoreCase);

    /// <summary>Finds the words that no text uses for the thing, or null if there are none.</summary>
    public Regex? Unused(string language) =>
        Cell(language).Where(word => word.StartsWith(Not)).Select(word => word[Not.Length..]).ToArray() is { Length: > 0 } words
            ? new(Alone(words), RegexOptions.IgnoreCase)
            : null;

    string[] Cell(string language) => (string[])GetType().GetProperty(language)!.GetValue(this)!;

    static string Any(string[] words) => string.Join('|', words.Select(word => Regex.Escape(word).Replace(@"\(", "(?:").Replace(@"\)", ")?")));

    // Only scripts with capitals have spaces between all words.
    static string Alone(string[] words) => $@"(?<![\p{{Lu}}\p{{Ll}}])(?:{Any(words)})(?![\p{{Lu}}\p{{Ll}}])";
}
