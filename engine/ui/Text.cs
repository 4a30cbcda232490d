namespace Vornic.Engine;

public enum TextAlign
{
    Left,
    Center,
    Right,
}

/// <summary>
/// Text that fits its box: it shrinks a little, then breaks into lines, then shrinks on, and never runs over. A box of no width
/// binds nothing. Knows &lt;color=#rrggbb&gt;, &lt;color=red&gt; and &lt;size=n&gt;, each closed by its end tag.
/// </summary>
public sealed class Text : Graphic
{
    string content = "",
        font = "";
    float size = 36;
    bool wraps;
    TextLayout? layout;
    Vector2 box;
    float settledScale,
        lastScale;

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
            FitRectangle();
        }
    }

    /// <summary>The language whose letters are meant ("zh", "zh_tw", "ja", "ko"); anything else is drawn alike.</summary>
    public string Font
    {
        get => font;
        set
        {
            if (font == value)
                return;
            font = value ?? "";
            layout = null;
            FitRectangle();
        }
    }
    public float Size
    {
        get => size;
        set
        {
            if (size == value)
                return;
            size = value;
            layout = null;
            FitRectangle();
        }
    }
    public TextAlign Align { get; set; } = TextAlign.Center;

    /// <summary>Starts at the top of its box instead of standing in its middle.</summary>
    public bool FromTop { get; set; }

    /// <summary>Width of the dark edge; 0 has none.</summary>
    public float Outline { get; set; } = 3;

    /// <summary>Breaks into lines at its full size before it shrinks.</summary>
    public bool Wraps
    {
        get => wraps;
        set
        {
            if (wraps == value)
                return;
            wraps = value;
            layout = null;
        }
    }

    float fitWidth;

    /// <summary>Above 0 its rectangle is as wide as its words, up to this width, so that a row can close up around it.</summary>
    public float FitWidth
    {
        get => fitWidth;
        set
        {
            fitWidth = value;
            FitRectangle();
        }
    }

    void FitRectangle()
    {
        if (fitWidth <= 0 || Node?.Area is not { } area)
            return;
        area.Size = area.Size with { X = MathF.Min(fitWidth, MathF.Ceiling(PreferredSize.X + Outline * 2)) };
    }

    /// <summary>Width and height that the text would take unbroken.</summary>
    public Vector2 PreferredSize => new TextLayout(content, font, size).Natural;

    internal TextLayout FittedLayout
    {
        get
        {
            var now = Area.ActualSize;
            if (layout != null && box == now)
                return layout;
            layout ??= new(content, font, size);
            layout.Fit(box = now, wraps);
            return layout;
        }
    }

    internal override void Draw(Painter painter)
    {
        if (content.Length > 0)
            painter.Text(this);
    }

    /// <summary>While a text grows or shrinks its letters are stretched; they are painted anew when it rests.</summary>
    internal float PaintedScale(float now)
    {
        if (MathF.Abs(now - lastScale) < lastScale * .002f || settledScale == 0 || now > settledScale * 1.6f || now < settledScale * .5f)
            settledScale = now;
        lastScale = now;
        return settledScale;
    }
}
