/*
 * Pairs each reader, which throws on text that doesn't fit, with a test that returns false for it,
 * so that a caller can test a cell before reading it.
 */
using System.Globalization;

namespace Vornic;

/// <summary>Parses the tables' numbers and dates, which don't depend on the device's language.</summary>
public static class Parse
{
    public static int Int(string text) => int.Parse(text, Whole, CultureInfo.InvariantCulture);

    public static float Float(string text) => (float)Double(text);

    public static double Double(string text) => double.Parse(text, Decimal, CultureInfo.InvariantCulture);

    public static DateTime Date(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);

    public static bool IsInt(string text) => int.TryParse(text, Whole, CultureInfo.InvariantCulture, out _);

    /// <summary>
    /// "1e39" is a valid double but infinite as a float, so it fails here. Float therefore stays
    /// finite for text that has passed.
    /// </summary>
    public static bool IsNumber(string text) => double.TryParse(text, Decimal, CultureInfo.InvariantCulture, out double value) && float.IsFinite((float)value);

    public static bool IsDate(string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out _);

    /// <summary>
    /// "-5" fits; "1.0", "1,000" and " 5" don't.
    /// </summary>
    const NumberStyles Whole = NumberStyles.AllowLeadingSign;
    const NumberStyles Decimal = NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint | NumberStyles.AllowExponent;
}
