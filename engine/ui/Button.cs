namespace Vornic.Engine;

/// <summary>A button that sinks under the finger and springs back. It needs a graphic that takes touches on its node or below it.</summary>
public sealed class Button : Component
{
    readonly List<Action> clickListeners = [];
    float pressSpeed;

    /// <summary>Whether the button can be clicked. One that can't is dimmed.</summary>
    public bool IsClickable { get; set; } = true;

    /// <summary>Whether only a tap clicks it, and not also a finger that moves before it is lifted. For a button that lies over the joystick.</summary>
    public bool IgnoresSwipes { get; set; }
    public Image? Image => Node.Get<Image>();

    /// <summary>Adds a listener for clicks. Listeners are called in the order in which they were added, and the same one may be added twice.</summary>
    public void AddClickListener(Action action) => clickListeners.Add(action);

    public void ClearClickListeners() => clickListeners.Clear();

    /// <summary>Does what a tap does, even if the button isn't clickable.</summary>
    public void Click()
    {
        if (clickListeners.Count > 0)
            AnyClicked?.Invoke();
        foreach (var click in clickListeners.ToArray())
            if (this.IsAlive() && IsEnabledInScene)
                ExceptionGuard.Call(click);
    }

    /// <summary>Raised when any button with a listener is clicked, for the sound that all buttons share.</summary>
    public static event Action? AnyClicked;

    internal bool IsPressed;

    /// <summary>How far the button is pressed: 0 at rest, 1 fully. It overshoots a little, like a spring.</summary>
    internal float PressDepth;

    static readonly List<Button> animatedButtons = [];

    internal void StartPress()
    {
        IsPressed = true;
        if (!animatedButtons.Contains(this))
            animatedButtons.Add(this);
    }

    internal static void AdvanceAnimations(float delta)
    {
        for (int i = animatedButtons.Count - 1; i >= 0; i--)
            if (!animatedButtons[i].AdvanceSpring(delta))
                animatedButtons.RemoveAt(i);
    }

    // Moves the button down or back up like a spring. Returns false once it is at rest.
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
            return true;
        PressDepth = pressSpeed = 0;
        return false;
    }

    private protected override void BeforeEnable() => Area.Button = this;

    private protected override void BeforeDisable()
    {
        if (Node.Area != null)
            Node.Area.Button = null;
        IsPressed = false;
        PressDepth = pressSpeed = 0;
    }

    static Button() => Host.Ended += ClearStaticState;

    static void ClearStaticState()
    {
        animatedButtons.Clear();
        AnyClicked = null;
    }
}
