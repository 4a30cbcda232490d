using Raylib_cs;

namespace Vornic.Engine;

/// <summary>
/// Detects clicks that begin and end between two frames, like a tap on a touchpad. The library only tells whether a button is down now, but every
/// press or release also changes its current gesture. So this class sets a gesture that a mouse can't make. If it has changed by the next frame,
/// there was a click.
/// </summary>
static class SubFrameClick
{
    const uint SetGestureEventType = 17;
    const Gesture MarkerGesture = Gesture.PinchOut;
    static bool hasMarker;

    /// <summary>Whether a click has begun and ended since the last call. Must be called once in every frame.</summary>
    public static unsafe bool Happened()
    {
        bool broken = hasMarker && Raylib.GetGestureDetected() != MarkerGesture;
        var seal = new AutomationEvent { Type = SetGestureEventType };
        seal.Params[0] = (int)MarkerGesture;
        Raylib.PlayAutomationEvent(seal);
        hasMarker = Raylib.GetGestureDetected() == MarkerGesture;
        for (var button = MouseButton.Left; broken && button <= MouseButton.Back; button++)
            broken = !Raylib.IsMouseButtonDown(button) && !Raylib.IsMouseButtonReleased(button);
        return broken;
    }

    static SubFrameClick() => Host.Ended += static () => hasMarker = false;
}
