using Raylib_cs;

namespace Vornic.Engine;

/// <summary>
/// A click that begins and ends between two frames, as a tap on a touchpad does. The library only says how the button stands now.
/// But each press and release overwrites its current gesture, so one that no mouse can make is left there as a seal.
/// </summary>
static class BriefClick
{
    const uint SetsGesture = 17;
    const Gesture Seal = Gesture.PinchOut;
    static bool isSealed;

    /// <summary>To be asked once a frame.</summary>
    public static unsafe bool Happened()
    {
        bool broken = isSealed && Raylib.GetGestureDetected() != Seal;
        var seal = new AutomationEvent { Type = SetsGesture };
        seal.Params[0] = (int)Seal;
        Raylib.PlayAutomationEvent(seal);
        isSealed = Raylib.GetGestureDetected() == Seal;
        for (var button = MouseButton.Left; broken && button <= MouseButton.Back; button++)
            broken = !Raylib.IsMouseButtonDown(button) && !Raylib.IsMouseButtonReleased(button);
        return broken;
    }

    static BriefClick() => Host.Ended += static () => isSealed = false;
}
