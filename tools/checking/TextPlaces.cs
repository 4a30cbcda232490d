using System.Text.RegularExpressions;

namespace Vornic.Tools;

/// <summary>The places {0}, {1} … in a text, which the rules fill when they show it.</summary>
static partial class TextPlaces
{
    public static HashSet<string> In(string text) => HasBraces(text) ? [.. Place().Matches(text).Select(match => match.Value)] : [];

    public static bool AreWhole(string text) => !HasBraces(text) || !HasBraces(Place().Replace(text, ""));

    /// <summary>What is wrong with a text in which these places are filled, if anything.</summary>
    public static string? Fault(string text, params IEnumerable<int> filled)
    {
        string[] places = [.. filled.Select(place => $"{{{place}}}")];
        return In(text).SetEquals(places) ? null
            : places.Length == 0 ? "nothing is filled in, so it may have no places"
            : $"it needs the places {string.Join(" and ", places)}";
    }

    static bool HasBraces(string text) => text.AsSpan().IndexOfAny('{', '}') >= 0;

    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Place();
}
