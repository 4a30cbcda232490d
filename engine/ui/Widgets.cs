namespace Vornic.Engine;

/// <summary>Draws the widgets below it over the scene, canvases of a higher order over those of a lower one.</summary>
public sealed class Canvas : Component
{
    public int Order { get; set; }
    /// <summary>The camera it is seen by.</summary>
    public Camera? Camera { get; set; }
    public Vector2 Reference { get; set; } = new(1080, 1920);
    /// <summary>0 fits the reference's width to the screen's, 1 its height.</summary>
    public float MatchHeight { get; set; }
    public bool TakesTouches { get; set; } = true;
}

/// <summary>A widget that is drawn.</summary>
public abstract class Graphic : Component
{
    public uint Color { get; set; } = 0xffffff;
    public float Alpha { get; set; } = 1;
    /// <summary>A finger on it goes no further down.</summary>
    public bool TakesTouches { get; set; } = true;
}

public enum Fill { None, FromLeft, FromRight, FromBottom, FromTop, Clockwise }

public sealed class Image : Graphic
{
    /// <summary>None draws nothing.</summary>
    public Sprite? Sprite { get; set; }
    public Fill Fill { get; set; }
    public float FillAmount { get; set; } = 1;
    /// <summary>Keeps the picture's proportions inside the rectangle.</summary>
    public bool KeepsShape { get; set; }
    /// <summary>Takes the picture's own size.</summary>
    public void FitSprite() { if (Sprite != null) Area.Size = new(Sprite.Width, Sprite.Height); }
}

public enum TextAlign { Left, Center, Right }

/// <summary>Text that fits its box: it shrinks, then breaks, and never runs over. Knows &lt;color=#rrggbb&gt; and &lt;size=n&gt;.</summary>
public sealed class Text : Graphic
{
    public string Content { get; set; } = "";
    public string Font { get; set; } = "";
    public float Size { get; set; } = 36;
    public TextAlign Align { get; set; } = TextAlign.Center;
    public float Outline { get; set; } = 3;
    public bool Wraps { get; set; }
    /// <summary>Width and height that the text would take unbroken.</summary>
    public Vector2 Wanted => default;
}

public sealed class Button : Component
{
    readonly List<Action> clicks = [];
    public bool Usable { get; set; } = true;
    public Image? Image => Node.Get<Image>();
    /// <summary>Listeners are called in order; the same one may be added twice.</summary>
    public void AddClick(Action what) => clicks.Add(what);
    public void RemoveClick(Action what) => clicks.Remove(what);
    public void ClearClicks() => clicks.Clear();
    public void Click() { foreach (var click in clicks.ToArray()) if (this.IsAlive() && IsOn) Guard.Call(click); }
}

public sealed class Slider : Component
{
    public float Low { get; set; }
    public float High { get; set; } = 1;
    float value;
    public float Value { get => value; set { value = Math.Clamp(value, Low, High); if (value == this.value) return; this.value = value; Changed?.Invoke(value); } }
    /// <summary>Only when the value really changes.</summary>
    public event Action<float>? Changed;
    public Image? Filled { get; set; }
    public Node? Knob { get; set; }
}

public sealed class InputField : Component
{
    string content = "";
    public Text? Text { get; set; }
    public int Limit { get; set; } = 64;
    public string Content { get => content; set { if (value == content) return; content = value; Changed?.Invoke(value); } }
    public event Action<string>? Changed;
}

/// <summary>A content area that a finger pushes about inside this node's rectangle.</summary>
public sealed class ScrollView : Component
{
    public Node? Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    /// <summary>How much of its speed is left after a second without a finger; 0 stops at once.</summary>
    public float Glide { get; set; } = .135f;
    [NotCopied] public Vector2 Velocity { get; set; }
    /// <summary>0 to 1 along each axis, 1 the top.</summary>
    [NotCopied] public Vector2 Part { get; set; }
    /// <summary>Brings a node below the content into view.</summary>
    public void Show(Node node, bool atOnce = true) { }
}

public enum Flow { Row, Column, Grid }

/// <summary>Puts the shown children in a row, a column or a grid, and may grow to hold them.</summary>
public sealed class Layout : Component
{
    public Flow Flow { get; set; } = Flow.Column;
    public Vector2 Gap { get; set; }
    /// <summary>Left, bottom, right, top.</summary>
    public Vector4 Margin { get; set; }
    /// <summary>Of a grid; of the others where above 0.</summary>
    public Vector2 Cell { get; set; }
    public int Columns { get; set; }
    /// <summary>0 begins at the start, 0.5 centres, 1 ends at the end.</summary>
    public float Align { get; set; }
    /// <summary>Takes the size of what it holds along its flow.</summary>
    public bool Grows { get; set; }
    /// <summary>Lays out now instead of before the next picture.</summary>
    public void Apply() { }
}

/// <summary>Fingers on a widget. Put it beside a graphic that takes touches.</summary>
public sealed class Pointer : Component
{
    public event Action<Vector2>? Down, Up, Enter, Exit, Clicked;
    /// <summary>Place and movement in screen pixels.</summary>
    public event Action<Vector2, Vector2>? Dragged;
    internal void Raise(int kind, Vector2 at, Vector2 by)
    {
        switch (kind) { case 0: Down?.Invoke(at); break; case 1: Up?.Invoke(at); break; case 2: Enter?.Invoke(at); break; case 3: Exit?.Invoke(at); break; case 4: Clicked?.Invoke(at); break; default: Dragged?.Invoke(at, by); break; }
    }
}

/// <summary>A stick under the thumb; keys steer it too.</summary>
public sealed class Stick : Component
{
    [NotCopied] public Vector2 Axis { get; private set; }
    /// <summary>Fingers that steer it now.</summary>
    [NotCopied] public int Touches { get; private set; }
    public Node? Base { get; set; }
    public Node? Knob { get; set; }
    public float Reach { get; set; } = 120;
}

public static class Widgets
{
    /// <summary>Widgets under a screen point that take touches, the topmost first.</summary>
    public static void Under(Vector2 screen, List<Node> into) => into.Clear();
    /// <summary>From a screen point to the widget's own space, and back.</summary>
    public static Vector2 ToLocal(Area area, Vector2 screen) => default;
    public static Vector2 ToScreen(Node widget) => default;
    internal static void Touch() { }
}
