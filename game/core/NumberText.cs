using System.Globalization;

namespace Vornic;

/// <summary>Writes numbers as the player's language does: 12.5% in English, 12,5 % in German and French, 12,5% in Russian.</summary>
public static class NumberText
{
    static readonly NumberFormatInfo point = NumberFormatInfo.InvariantInfo,
        comma = new() { NumberDecimalSeparator = "," };

    /// <summary>The number format of the player's language, for all decimals that the player sees.</summary>
    public static NumberFormatInfo Format => TemplateHelper.Language is "de" or "fr" or "ru" ? comma : point;

    /// <summary>Writes a number with at most one decimal.</summary>
    public static string Short(double number) => number.ToString("0.#", Format);

    public static string Percent(double percent, string format = "0.##") =>
        percent.ToString(format, Format) + (TemplateHelper.Language is "de" or "fr" ? " %" : "%");
}
