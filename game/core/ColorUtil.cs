using System.Globalization;

namespace Vornic;

/// <summary>A colour as 0xRRGGBB, and its opacity from 0 to 1.</summary>
public readonly record struct Shade(uint Color, float Alpha);

/// <summary>Colours written as #RRGGBB or #RRGGBBAA.</summary>
public static class ColorUtil
{
    public const string m_DeaultColor = "#FFFFFF",
        m_HalfColor = "#FFFFFF80",
        m_BlackColor = "#000000A0",
        m_WhiteColor = "#8D8D8DA0",
        m_YellowColor = "#FFE96DFF",
        m_GreyColor = "#26262680";

    [OutlivesHost]
    static readonly Dictionary<string, Shade> m_ColorMap = [];

    /// <summary>Reads a colour. White if the text isn't one.</summary>
    public static Shade GetColor(string colorStr)
    {
        if (!m_ColorMap.TryGetValue(colorStr, out var shade))
            m_ColorMap[colorStr] = shade = Parse(colorStr);
        return shade;
    }

    static Shade Parse(string text)
    {
        if (
            text.Length is not (7 or 9)
            || text[0] != '#'
            || !uint.TryParse(text.AsSpan(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint value)
        )
            return new(0xffffff, 1);
        return text.Length == 7 ? new(value, 1) : new(value >> 8, (value & 0xff) / 255f);
    }

    /// <summary>The colour of a price: red if it can't be paid, else the given colour or the default one.</summary>
    public static Shade GetTextColor(bool isRed, string? dftColor = null) =>
        GetColor(isRed ? Config.Text(ConfigKey.RED_COLOR) : dftColor ?? Config.Text(ConfigKey.DEFAULT_COLOR));

    public static Shade GetSpecialColor(bool isSpecial, string redColor) => GetColor(isSpecial ? redColor : m_DeaultColor);

    [Kept]
    public static Shade GetHalfA(Shade color) => color with { Alpha = color.Alpha / 2 };

    public static void SetColor(this Graphic graphic, Shade shade) => (graphic.Color, graphic.Alpha) = (shade.Color, shade.Alpha);
}
