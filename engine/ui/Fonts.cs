using SkiaSharp;

namespace Vornic.Engine;

/// <summary>A typeface. It paints its glyphs and knows their widths, in fractions of the font size.</summary>
sealed class FontFace(SKTypeface type)
{
    readonly SKFont measuringFont = new(type, 200)
    {
        Hinting = SKFontHinting.None,
        LinearMetrics = true,
        Subpixel = true,
    };
    readonly Dictionary<ushort, float> glyphWidths = [];

    public ushort GetGlyphId(int rune) => measuringFont.GetGlyph(rune);

    public float GetGlyphWidth(ushort glyph)
    {
        if (!glyphWidths.TryGetValue(glyph, out float width))
            glyphWidths[glyph] = width = measuringFont.GetGlyphWidths([glyph])[0] / 200;
        return width;
    }

    /// <summary>Where a glyph's baseline starts in its bitmap, in pixels from the upper left corner. There is room for the outline around the glyph.</summary>
    public static (float X, float Y) GetBaselineStart(float size, float outline) =>
        (MathF.Ceiling(size * .2f + outline + 1), MathF.Ceiling(size * 1.05f + outline + 1));

    public SKBitmap? PaintGlyph(ushort glyph, float size, float outline)
    {
        using var sized = new SKFont(type, size)
        {
            Hinting = SKFontHinting.None,
            Subpixel = true,
            Edging = SKFontEdging.Antialias,
        };
        using var shape = sized.GetGlyphPath(glyph);
        if (shape == null || shape.IsEmpty)
            return null;
        var (x, y) = GetBaselineStart(size, outline);
        var bitmap = new SKBitmap(
            new SKImageInfo(
                (int)MathF.Ceiling(x * 2 + GetGlyphWidth(glyph) * size),
                (int)MathF.Ceiling(y + size * .4f + outline * 1.7f),
                SKColorType.Rgba8888,
                SKAlphaType.Premul
            )
        );
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(x, y);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = SKColors.White,
            StrokeJoin = SKStrokeJoin.Round,
        };
        if (outline > 0)
        {
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = outline * 2;
            canvas.DrawPath(shape, paint);
            canvas.Translate(0, outline * .6f); // drawn again a little lower, so that the outline is thicker below, like a shadow
        }
        canvas.DrawPath(shape, paint);
        return bitmap;
    }
}

/// <summary>Finds the glyph for a character in the typeface of the text's language, or in another typeface if that one lacks it.</summary>
[OutlivesHost]
static class Fonts
{
    // Chinese, Japanese and Korean draw some characters differently, so each language has its own typefaces. The first that is installed is used.
    static readonly Dictionary<string, (string Tag, string[] Families)> familiesByLanguage = new()
    {
        ["zh"] = ("zh-Hans", ["Noto Sans CJK SC", "Source Han Sans SC", "Microsoft YaHei", "PingFang SC"]),
        ["zh_tw"] = ("zh-Hant", ["Noto Sans CJK TC", "Source Han Sans TC", "Microsoft JhengHei", "PingFang TC"]),
        ["ja"] = ("ja", ["Noto Sans CJK JP", "Source Han Sans", "Yu Gothic", "Hiragino Sans"]),
        ["ko"] = ("ko", ["Noto Sans CJK KR", "Source Han Sans K", "Malgun Gothic", "Apple SD Gothic Neo"]),
        // Western texts use the Japanese typeface too, because the Chinese typefaces have quotation marks as wide as a Chinese character.
        [""] = ("en", ["Noto Sans CJK JP", "Noto Sans", "Segoe UI", "Helvetica Neue", "DejaVu Sans"]),
    };

    static readonly Dictionary<string, FontFace> facesByLanguage = [];
    static readonly Dictionary<(string, int), (FontFace, ushort)> glyphsByCharacter = [];
    static readonly Dictionary<string, FontFace> fallbackFacesByFamily = [];

    public static (FontFace Face, ushort Glyph) FindGlyph(string language, int rune)
    {
        if (glyphsByCharacter.TryGetValue((language, rune), out var found))
            return found;
        string fontLanguage = familiesByLanguage.ContainsKey(language) ? language : "";
        if (!facesByLanguage.TryGetValue(fontLanguage, out var face))
            facesByLanguage[fontLanguage] = face = new(FindTypeface(fontLanguage));
        ushort glyph = face.GetGlyphId(rune);
        if (glyph == 0 && SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, [familiesByLanguage[fontLanguage].Tag], rune) is { } spare)
        {
            if (!fallbackFacesByFamily.TryGetValue(spare.FamilyName, out var other))
                fallbackFacesByFamily[spare.FamilyName] = other = new(spare);
            if (other.GetGlyphId(rune) is var instead && instead != 0)
                (face, glyph) = (other, instead);
        }
        return glyphsByCharacter[(language, rune)] = (face, glyph);
    }

    static SKTypeface FindTypeface(string language)
    {
        foreach (var family in familiesByLanguage[language].Families)
            if (
                SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold) is { } type
                && type.FamilyName.StartsWith(family[..4], StringComparison.OrdinalIgnoreCase)
            )
                return type;
        return SKFontManager.Default.MatchFamily(null, SKFontStyle.Bold) ?? SKTypeface.Default;
    }
}
