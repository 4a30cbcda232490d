using System.Text;
using Raylib_cs;

namespace Vornic.Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Still,
    Ended,
}

/// <summary>A finger on the screen, or the mouse with its button down. The position is in pixels from the lower left corner.</summary>
public readonly record struct Touch(int Id, Vector2 Position, Vector2 Movement, TouchPhase Phase);

public enum Key
{
    None,
    W,
    A,
    S,
    D,
    Up,
    Down,
    Left,
    Right,
    Space,
    Enter,
    Escape,
    Backspace,
    Tab,
    Q,
    E,
    R,
    F,
    One,
    Two,
    Three,
    Four,
}

public static class Input
{
    sealed class Finger
    {
        public Vector2 Position,
            NextPosition;
        public bool IsReported,
            IsLifted;
    }

    const int MouseFingerId = 0;
    static readonly KeyboardKey[] keyCodes =
    [
        KeyboardKey.Null,
        KeyboardKey.W,
        KeyboardKey.A,
        KeyboardKey.S,
        KeyboardKey.D,
        KeyboardKey.Up,
        KeyboardKey.Down,
        KeyboardKey.Left,
        KeyboardKey.Right,
        KeyboardKey.Space,
        KeyboardKey.Enter,
        KeyboardKey.Escape,
        KeyboardKey.Backspace,
        KeyboardKey.Tab,
        KeyboardKey.Q,
        KeyboardKey.E,
        KeyboardKey.R,
        KeyboardKey.F,
        KeyboardKey.One,
        KeyboardKey.Two,
        KeyboardKey.Three,
        KeyboardKey.Four,
    ];

    static readonly SortedList<int, Finger> fingers = [];
    static readonly List<Touch> touches = [];
    static readonly bool[] simulated = new bool[keyCodes.Length],
        held = new bool[keyCodes.Length],
        pressed = new bool[keyCodes.Length],
        tapped = new bool[keyCodes.Length];
    static readonly StringBuilder nextTypedText = new();
    static readonly HashSet<int> deviceFingers = [];
    static double lastTouchTime = double.NegativeInfinity;

    public static IReadOnlyList<Touch> Touches => touches;

    /// <summary>Seconds since a finger was last on the screen.</summary>
    public static double SecondsSinceTouch => Time.Total - lastTouchTime;

    /// <summary>Whether the key went down in this frame.</summary>
    public static bool Pressed(Key key) => pressed[(int)key];

    public static bool Held(Key key) => held[(int)key];

    public static bool AnyKeyHeld => Array.IndexOf(held, true) >= 0;

    /// <summary>Whether the back key went down in this frame: Escape on a desktop.</summary>
    public static bool BackPressed => Pressed(Key.Escape);

    /// <summary>The text that was typed in this frame.</summary>
    public static string TypedText { get; private set; } = "";

    /// <summary>How far the mouse wheel was turned in this frame (above 0 is away from the player), and the position of the mouse.</summary>
    internal static float Wheel { get; private set; }
    internal static Vector2 Mouse { get; private set; }

    // ---- simulated input for tests and the pilot, which takes effect in the next frame ----

    /// <summary>Simulates a finger: puts it on the screen, or moves it if it is there already.</summary>
    public static void PutFinger(int id, Vector2 position)
    {
        if (!fingers.TryGetValue(id, out var finger) || finger.IsLifted)
            fingers[id] = finger = new() { Position = position };
        finger.NextPosition = position;
    }

    /// <summary>Lifts a simulated finger. A finger that was put down since the last frame still touches the screen for one frame.</summary>
    public static void LiftFinger(int id)
    {
        if (fingers.TryGetValue(id, out var finger))
            finger.IsLifted = true;
    }

    public static void SetKeyDown(Key key, bool down)
    {
        simulated[(int)key] = down;
        if (down)
            tapped[(int)key] = true;
    }

    public static void TypeText(string text) => nextTypedText.Append(text);

    internal static void Advance()
    {
        if (!Host.Unattended)
            ReadDevices();
        touches.Clear();
        for (int i = fingers.Count - 1; i >= 0; i--)
        {
            var (id, finger) = (fingers.Keys[i], fingers.Values[i]);
            var moved = finger.NextPosition - finger.Position;
            finger.Position = finger.NextPosition;
            var phase =
                !finger.IsReported ? TouchPhase.Began
                : finger.IsLifted ? TouchPhase.Ended
                : moved != default ? TouchPhase.Moved
                : TouchPhase.Still;
            touches.Add(new(id, finger.Position, moved, phase));
            finger.IsReported = true;
            if (phase == TouchPhase.Ended)
                fingers.RemoveAt(i);
        }
        touches.Reverse();
        if (touches.Count > 0)
            lastTouchTime = Time.Total;
        for (int i = 1; i < keyCodes.Length; i++)
        {
            bool down = simulated[i] || tapped[i] || !Host.Unattended && Raylib.IsKeyDown(keyCodes[i]);
            pressed[i] = down && !held[i];
            held[i] = down;
            tapped[i] = false;
        }
        TypedText = nextTypedText.Length == 0 ? "" : nextTypedText.ToString();
        nextTypedText.Clear();
    }

    static void ReadDevices()
    {
        Mouse = Window.ToPicture(Raylib.GetMousePosition());
        Wheel = Raylib.GetMouseWheelMove();
        UpdateDeviceFinger(MouseFingerId, SubFrameClick.Happened() || Raylib.IsMouseButtonDown(MouseButton.Left), Mouse);
        // The library reports the first touch as the mouse too.
        int count = Raylib.GetTouchPointCount();
        for (int i = 1; i < 10; i++)
            UpdateDeviceFinger(i, i < count, i < count ? Window.ToPicture(Raylib.GetTouchPosition(i)) : default);
        // This catches keys that went down and up again within one slow frame.
        for (int code = Raylib.GetKeyPressed(); code > 0; code = Raylib.GetKeyPressed())
            if (Array.IndexOf(keyCodes, (KeyboardKey)code) is > 0 and var key)
                tapped[key] = true;
        for (int code = Raylib.GetCharPressed(); code > 0; code = Raylib.GetCharPressed())
            if (Rune.IsValid(code))
                nextTypedText.Append(new Rune(code));
    }

    // Simulated fingers aren't changed by the real devices.
    static void UpdateDeviceFinger(int id, bool down, Vector2 place)
    {
        if (down)
        {
            deviceFingers.Add(id);
            PutFinger(id, place);
        }
        else if (deviceFingers.Remove(id))
            LiftFinger(id);
    }

    static Input() => Host.Ended += Reset;

    static void Reset()
    {
        fingers.Clear();
        touches.Clear();
        lastTouchTime = double.NegativeInfinity;
        deviceFingers.Clear();
        nextTypedText.Clear();
        Array.Clear(simulated);
        Array.Clear(held);
        Array.Clear(pressed);
        Array.Clear(tapped);
        TypedText = "";
        Wheel = 0;
    }
}
