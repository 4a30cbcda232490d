namespace Vornic.Engine;

public enum TextAlignment
{
    Left,
    Center,
    Right,
}

/// <summary>
/// A text that fits its rectangle: it shrinks a little, then breaks into lines, then shrinks further. A rectangle without a width or height
/// doesn't limit it. The tags &lt;color=#rrggbb&gt;, &lt;color=red&gt; and &lt;size=n&gt; change the text up to their end tags.
/// </summary>
public sealed class Text : Graphic
{
    string content = "",
        fontLanguage = "";
    float fontSize = 36;
    bool wrapsBeforeShrinking;
    TextLayout? layout;
    Vector2 fittedSize; // the size of the rectangle for which the layout was made
    float rasterScale,
        lastDrawnScale;

    public Text() => TakesTouches = false;

    public string Content
    {
        get => content;
        set
        {
            if (content == value)
                return;
            content = value ?? "";
            layout = null;
            FitWidthToText();
        }
    }

    /// <summary>The language whose typeface is used, since some characters look different in each: "zh", "zh_tw", "ja" or "ko". All other values use the same typeface.</summary>
    public string FontLanguage
    {
        get => fontLanguage;
        set
        {
            if (fontLanguage == value)
                return;
            fontLanguage = value ?? "";
            layout = null;
            FitWidthToText();
        }
    }
    public float FontSize
    {
        get => fontSize;
        set
        {
            if (fontSize == value)
                return;
            fontSize = value;
            layout = null;
            FitWidthToText();
        }
    }
    public TextAlignment Alignment { get; set; } = TextAlignment.Center;

    /// <summary>Whether the text stands at the top of its rectangle. Otherwise it is centred vertically.</summary>
    public bool AlignsToTop { get; set; }

    /// <summary>The width of the text's dark outline; 0 for none.</summary>
    public float OutlineWidth { get; set; } = 3;

    /// <summary>Whether the text breaks into lines before it shrinks. Otherwise it shrinks a little first, and breaks only if that isn't enough.</summary>
    public bool WrapsBeforeShrinking
    {
        get => wrapsBeforeShrinking;
        set
        {
            if (wrapsBeforeShrinking == value)
                return;
            wrapsBeforeShrinking = value;
            layout = null;
        }
    }

    float maxAutoWidth;

    /// <summary>If above 0, the rectangle always becomes as wide as the text, up to this limit, so that neighbours in a row move closer. With 0 its width is fixed.</summary>
    public float MaxAutoWidth
    {
        get => maxAutoWidth;
        set
        {
            maxAutoWidth = value;
            FitWidthToText();
        }
    }

    void FitWidthToText()
    {
        if (maxAutoWidth <= 0 || Node?.Area is not { } area)
            return;
        area.Size = area.Size with { X = MathF.Min(maxAutoWidth, MathF.Ceiling(PreferredSize.X + OutlineWidth * 2)) };
    }

    /// <summary>The size that the text would have without being wrapped or shrunk.</summary>
    public Vector2 PreferredSize => new TextLayout(content, fontLanguage, fontSize).UnwrappedSize;

    internal TextLayout FittedLayout
    {
        get
        {
            var now = Area.ActualSize;
            if (layout != null && fittedSize == now)
                return layout;
            layout ??= new(content, fontLanguage, fontSize);
            layout.FitInto(fittedSize = now, wrapsBeforeShrinking);
            return layout;
        }
    }

    internal override void Draw(UIRenderer renderer)
    {
        if (content.Length > 0)
            renderer.DrawText(this);
    }

    /// <summary>The scale at which the text's glyphs are painted. While the text is being scaled, they are only stretched; they are painted anew when that stops or has gone too far.</summary>
    internal float UpdateRasterScale(float drawnScale)
    {
        if (
            MathF.Abs(drawnScale - lastDrawnScale) < lastDrawnScale * .002f
            || rasterScale == 0
            || drawnScale > rasterScale * 1.6f
            || drawnScale < rasterScale * .5f
        )
            rasterScale = drawnScale;
        lastDrawnScale = drawnScale;
        return rasterScale;
    }
}
