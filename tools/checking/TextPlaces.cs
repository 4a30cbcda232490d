using System.Text.RegularExpressions;

namespace Vornic.Tools;

/// <summary>The placeholders {0}, {1} … in a text, which the code fills when it shows the text.</summary>
static partial class TextPlaces
{
    public static HashSet<string> In(string text) => HasBraces(text) ? [.. Place().Matches(text).Select(match => match.Value)] : [];

    public static bool AreWhole(string text) => !HasBraces(text) || !HasBraces(Place().Replace(text, ""));

    /// <summary>Returns an error message unless the text has exactly the placeholders that are filled.</summary>
    public static string? Fault(string text, params IEnumerable<int> filled)
    {
        string[] places = [.. filled.Select(place => $"{{{place}}}")];
        return In(text).SetEquals(places) ? null
            : places.Length == 0 ? "no number is filled in, so the text may not contain any {0}"
            : $"the text must contain {string.Join(" and ", places)}, where numbers are filled in";
    }

    static bool HasBraces(string text) => text.AsSpan().IndexOfAny('{', '}') >= 0;

    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Place();
}
