using Raylib_cs;

namespace Vornic.Engine;

/// <summary>
/// Reads the left mouse button, with the clicks that begin and end between two frames, like a tap on a touchpad. The library only tells whether a
/// button is down now. But it keeps each button as a touch too, and every press or release sets both. So while the button is up, this class sets its
/// touch to down. If that is up by the next frame, there was a click.
/// </summary>
static class LeftMouseButton
{
    const uint SetTouchDownEventType = 15;
    static bool hasMarker;

    /// <summary>Whether the button is down, and whether a click has begun and ended since the last call. Must be called once in every frame.</summary>
    public static (bool IsDown, bool WasClicked) Read()
    {
        // To the library a button is down if the button or its touch is, and up if one of them is up.
        bool isDown = !Raylib.IsMouseButtonUp(MouseButton.Left),
            wasClicked = hasMarker && !Raylib.IsMouseButtonDown(MouseButton.Left);
        hasMarker = !isDown;
        if (hasMarker)
            Raylib.PlayAutomationEvent(new() { Type = SetTouchDownEventType }); // for the touch with the number 0, which is the left button's
        return (isDown, wasClicked);
    }

    static LeftMouseButton() => Host.Ended += static () => hasMarker = false;
}
