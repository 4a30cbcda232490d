namespace Vornic.Engine;

public enum TouchPhase { Began, Moved, Still, Ended }
/// <summary>A finger on the screen, or the mouse with its button down. Pixels from the lower left corner.</summary>
public readonly record struct Touch(int Id, Vector2 Place, Vector2 Moved, TouchPhase Phase);

public enum Key { None, W, A, S, D, Up, Down, Left, Right, Space, Enter, Escape, Backspace, Tab, Q, E, R, F, One, Two, Three, Four }

public static class Input
{
    public static IReadOnlyList<Touch> Touches { get; private set; } = [];
    public static bool Pressed(Key key) => false;
    public static bool Held(Key key) => false;
    public static bool AnyHeld => false;
    /// <summary>The back key went down in this frame; on a desktop it is Escape.</summary>
    public static bool Back => Pressed(Key.Escape);
    /// <summary>What was typed in this frame.</summary>
    public static string Typed => "";

    // Input as a test or the pilot gives it; it counts from the next frame on.
    public static void PutFinger(int id, Vector2 place) { }
    public static void LiftFinger(int id) { }
    public static void PressKey(Key key, bool down) { }
    public static void Type(string text) { }

    internal static void Advance() { }
}
