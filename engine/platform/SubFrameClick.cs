using Raylib_cs;

namespace Vornic.Engine;

/// <summary>
/// Detects a click that starts and ends between two frames, like a tap on a touchpad. The library only tells whether the button is down now.
/// But each press and release also overwrites the library's current gesture. So this class sets a gesture there that a mouse can't make:
/// if it is gone in the next frame, there was a click.
/// </summary>
static class SubFrameClick
{
    const uint SetGestureEvent = 17;
    const Gesture MarkerGesture = Gesture.PinchOut;
    static bool hasMarker;

    /// <summary>Whether a click has started and ended since the last frame. To be called once a frame.</summary>
    public static unsafe bool Happened()
    {
        bool broken = hasMarker && Raylib.GetGestureDetected() != MarkerGesture;
        var seal = new AutomationEvent { Type = SetGestureEvent };
        seal.Params[0] = (int)MarkerGesture;
        Raylib.PlayAutomationEvent(seal);
        hasMarker = Raylib.GetGestureDetected() == MarkerGesture;
        for (var button = MouseButton.Left; broken && button <= MouseButton.Back; button++)
            broken = !Raylib.IsMouseButtonDown(button) && !Raylib.IsMouseButtonReleased(button);
        return broken;
    }

    static SubFrameClick() => Host.Ended += static () => hasMarker = false;
}
