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

/// <summary>A finger on the screen, or the mouse while its button is down. The position is in pixels from the lower left corner of the picture.</summary>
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

/// <summary>Touches, keys and typed text, from the player's devices or simulated.</summary>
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
    static readonly bool[] simulatedKeys = new bool[keyCodes.Length],
        heldKeys = new bool[keyCodes.Length],
        pressedKeys = new bool[keyCodes.Length],
        keysPressedBetweenFrames = new bool[keyCodes.Length];
    static readonly StringBuilder nextTypedText = new();
    static readonly HashSet<int> deviceFingers = [];
    static double lastTouchTime = double.NegativeInfinity;

    /// <summary>The touches in this frame, including those that have just ended.</summary>
    public static IReadOnlyList<Touch> Touches => touches;

    /// <summary>How many seconds ago there was last a finger on the screen or the left mouse button down.</summary>
    public static double SecondsSinceTouch => Time.Total - lastTouchTime;

    /// <summary>Whether the key was pressed in this frame. While it stays down, only <see cref="IsHeld"/> is true.</summary>
    public static bool WasPressed(Key key) => pressedKeys[(int)key];

    public static bool IsHeld(Key key) => heldKeys[(int)key];

    public static bool IsAnyKeyHeld => Array.IndexOf(heldKeys, true) >= 0;

    /// <summary>Whether the key for going back was pressed in this frame, which is Escape.</summary>
    public static bool WasBackPressed => WasPressed(Key.Escape);

    /// <summary>The text that was typed in this frame.</summary>
    public static string TypedText { get; private set; } = "";

    /// <summary>How far the mouse wheel was turned in this frame. Above 0 it was turned away from the player.</summary>
    internal static float MouseWheel { get; private set; }

    /// <summary>The mouse position in pixels, from the lower left corner of the picture.</summary>
    internal static Vector2 MousePosition { get; private set; }

    // ---- simulated input for tests and tools, which takes effect in the next frame ----

    /// <summary>Puts a simulated finger on the screen, or moves it if it is already there. If both happen before the next frame, that one reports where it was put, and the frame after it the movement.</summary>
    public static void PutFinger(int id, Vector2 position)
    {
        if (!fingers.TryGetValue(id, out var finger) || finger.IsLifted)
            fingers[id] = finger = new() { Position = position };
        finger.NextPosition = position;
    }

    /// <summary>Lifts a simulated finger. If it was put down only after the last frame, it still touches the screen for one frame.</summary>
    public static void LiftFinger(int id)
    {
        if (fingers.TryGetValue(id, out var finger))
            finger.IsLifted = true;
    }

    /// <summary>Presses or releases a simulated key. If both happen before the next frame, the key is still down for one frame.</summary>
    public static void SetKeyDown(Key key, bool down)
    {
        simulatedKeys[(int)key] = down;
        if (down)
            keysPressedBetweenFrames[(int)key] = true;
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
            var moved = finger.IsReported ? finger.NextPosition - finger.Position : default;
            finger.Position += moved;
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
            bool down = simulatedKeys[i] || keysPressedBetweenFrames[i] || !Host.Unattended && Raylib.IsKeyDown(keyCodes[i]);
            pressedKeys[i] = down && !heldKeys[i];
            heldKeys[i] = down;
            keysPressedBetweenFrames[i] = false;
        }
        TypedText = nextTypedText.Length == 0 ? "" : nextTypedText.ToString();
        nextTypedText.Clear();
    }

    static void ReadDevices()
    {
        MousePosition = Window.ToGamePixels(Raylib.GetMousePosition());
        MouseWheel = Raylib.GetMouseWheelMoveV().Y; // GetMouseWheelMove would also return a sideways swipe on a touchpad
        var (isMouseDown, wasClicked) = LeftMouseButton.Read();
        // In a slow frame the mouse may be pressed and dragged away. The press counts where it was, or the joystick's centre would follow the thumb.
        if (isMouseDown && !deviceFingers.Contains(MouseFingerId))
            UpdateDeviceFinger(MouseFingerId, true, Window.ToGamePixels(Raylib.GetMousePosition() - GetDragSincePress()));
        UpdateDeviceFinger(MouseFingerId, wasClicked || isMouseDown, MousePosition);
        // The loop starts at 1, because the library already reports the first touch as the mouse.
        int count = Raylib.GetTouchPointCount();
        for (int i = 1; i < 10; i++)
            UpdateDeviceFinger(i, i < count, i < count ? Window.ToGamePixels(Raylib.GetTouchPosition(i)) : default);
        // IsKeyDown misses keys that were pressed and released within one slow frame, but this list contains them.
        for (int code = Raylib.GetKeyPressed(); code > 0; code = Raylib.GetKeyPressed())
            if (Array.IndexOf(keyCodes, (KeyboardKey)code) is > 0 and var key)
                keysPressedBetweenFrames[key] = true;
        for (int code = Raylib.GetCharPressed(); code > 0; code = Raylib.GetCharPressed())
            if (Rune.IsValid(code))
                nextTypedText.Append(new Rune(code));
    }

    // The library measures drags in fractions of the window.
    static Vector2 GetDragSincePress() => Raylib.GetGestureDragVector() * new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());

    // Passes on what a mouse button or a real finger does. Only a finger that came from a device is lifted here, never a simulated one.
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
        Array.Clear(simulatedKeys);
        Array.Clear(heldKeys);
        Array.Clear(pressedKeys);
        Array.Clear(keysPressedBetweenFrames);
        TypedText = "";
        MouseWheel = 0;
    }
}
