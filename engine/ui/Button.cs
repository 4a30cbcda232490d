namespace Vornic.Engine;

/// <summary>A button that sinks under the finger and springs back. It needs a graphic that takes touches on its node or below it.</summary>
public sealed class Button : Component
{
    readonly List<Action> clicks = [];
    float pressSpeed;

    /// <summary>Whether the button can be clicked. Otherwise it is dimmed.</summary>
    public bool Usable { get; set; } = true;
    public Image? Image => Node.Get<Image>();

    /// <summary>Adds a listener for clicks. Listeners are called in the order in which they were added, and the same one may be added twice.</summary>
    public void AddClick(Action action) => clicks.Add(action);

    public void ClearClicks() => clicks.Clear();

    public void Click()
    {
        if (clicks.Count > 0)
            AnyClicked?.Invoke();
        foreach (var click in clicks.ToArray())
            if (this.IsAlive() && IsEnabledInScene)
                ExceptionGuard.Call(click);
    }

    /// <summary>Raised when any button with a listener is clicked: all buttons share one sound.</summary>
    public static event Action? AnyClicked;

    internal bool IsPressed;

    /// <summary>How far the button is pressed: 0 at rest, 1 pressed. The spring overshoots a little.</summary>
    internal float PressDepth;

    static readonly List<Button> animated = [];

    internal void Press()
    {
        IsPressed = true;
        if (!animated.Contains(this))
            animated.Add(this);
    }

    internal static void Advance(float delta)
    {
        for (int i = animated.Count - 1; i >= 0; i--)
            if (animated[i].AdvanceSpring(delta))
                animated.RemoveAt(i);
    }

    bool AdvanceSpring(float delta)
    {
        float goal = IsPressed ? 1 : 0;
        for (float left = delta; left > 0; left -= .008f)
        {
            float step = MathF.Min(left, .008f);
            pressSpeed += ((goal - PressDepth) * 1400 - pressSpeed * 42) * step;
            PressDepth += pressSpeed * step;
        }
        if (IsPressed || MathF.Abs(PressDepth) > .004f || MathF.Abs(pressSpeed) > .05f)
            return false;
        PressDepth = pressSpeed = 0;
        return true;
    }

    private protected override void BeforeEnable() => Area.Button = this;

    private protected override void BeforeDisable()
    {
        if (Node.Area != null)
            Node.Area.Button = null;
        IsPressed = false;
        PressDepth = pressSpeed = 0;
    }

    static Button() => Host.Ended += Reset;

    static void Reset()
    {
        animated.Clear();
        AnyClicked = null;
    }
}
