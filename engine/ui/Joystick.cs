namespace Vornic.Engine;

/// <summary>
/// A virtual joystick. Its base moves to where the thumb touches this widget, and back when the thumb is lifted.
/// The arrow keys and W, A, S, D work too.
/// </summary>
public sealed class Joystick : Component
{
    static readonly List<Joystick> enabledJoysticks = [];

    /// <summary>The enabled joystick; if there are several, the one that was enabled last. Null if there is none.</summary>
    public static Joystick? Main => enabledJoysticks.Count > 0 ? enabledJoysticks[^1] : null;

    // The first finger steers. When it is lifted, the next one does.
    readonly List<(int Id, Vector2 Start, Vector2 Place)> fingers = [];
    Vector2 baseRestOffset;
    bool hasBaseMoved;

    /// <summary>The direction in which the joystick is pushed. Its length is at most 1, at full deflection.</summary>
    [NotCopied]
    public Vector2 Axis { get; private set; }

    /// <summary>How many fingers are on the joystick. Held keys count as one.</summary>
    [NotCopied]
    public int FingerCount { get; private set; }
    public Node? Base { get; set; }

    /// <summary>The joystick's knob, a child of <see cref="Base"/>.</summary>
    public Node? Knob { get; set; }

    /// <summary>How far the joystick's knob can move from its centre, in widget units.</summary>
    public float KnobReach { get; set; } = 120;

    internal bool Holds(int finger) => IndexOf(finger) >= 0;

    int IndexOf(int finger)
    {
        for (int i = 0; i < fingers.Count; i++)
            if (fingers[i].Id == finger)
                return i;
        return -1;
    }

    internal void AddFinger(int finger, Vector2 screen)
    {
        var place = Widgets.ScreenToLocal(Area, screen);
        fingers.Add((finger, place, place));
        MoveBase();
    }

    internal void Drag(int finger, Vector2 screen)
    {
        if (IndexOf(finger) is >= 0 and var i)
            fingers[i] = fingers[i] with { Place = Widgets.ScreenToLocal(Area, screen) };
    }

    internal void RemoveFinger(int finger)
    {
        if (IndexOf(finger) is >= 0 and var i)
            fingers.RemoveAt(i);
        if (fingers.Count > 0)
            MoveBase();
        else
            MoveBaseBack();
    }

    void MoveBase()
    {
        if (Base?.Area is not { } area)
            return;
        if (!hasBaseMoved)
            baseRestOffset = area.Offset;
        hasBaseMoved = true;
        Base.Position = Node.ToWorld(new(fingers[0].Start, 0)) with { Z = Base.Position.Z };
    }

    void MoveBaseBack()
    {
        if (hasBaseMoved && Base?.Area is { } area)
            area.Offset = baseRestOffset;
        hasBaseMoved = false;
    }

    internal static void UpdateAxes()
    {
        for (int i = 0; i < enabledJoysticks.Count; i++)
            enabledJoysticks[i].UpdateAxis();
    }

    void UpdateAxis()
    {
        var axis = fingers.Count > 0 ? (fingers[0].Place - fingers[0].Start) / MathF.Max(1, KnobReach) : GetKeyAxis();
        FingerCount =
            fingers.Count > 0 ? fingers.Count
            : axis != default ? 1
            : 0;
        if (axis.LengthSquared() > 1)
            axis = Vector2.Normalize(axis);
        Axis = axis;
        if (Knob?.Area is { } knob)
            knob.Offset = axis * KnobReach;
    }

    static Vector2 GetKeyAxis()
    {
        if (InputField.Focused != null)
            return default;
        static float OneIfHeld(Key a, Key b) => Input.IsHeld(a) || Input.IsHeld(b) ? 1 : 0;
        return new(OneIfHeld(Key.D, Key.Right) - OneIfHeld(Key.A, Key.Left), OneIfHeld(Key.W, Key.Up) - OneIfHeld(Key.S, Key.Down));
    }

    private protected override void BeforeEnable() => enabledJoysticks.Add(this);

    private protected override void BeforeDisable()
    {
        enabledJoysticks.Remove(this);
        fingers.Clear();
        MoveBaseBack();
        Axis = default;
        FingerCount = 0;
    }

    static Joystick() => Host.Ended += enabledJoysticks.Clear;
}
