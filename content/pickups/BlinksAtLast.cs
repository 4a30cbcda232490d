namespace Vornic.Content;

/// <summary>
/// Lets a pickup blink in its last seconds, first slowly and then fast, so that nobody runs for one that disappears before he is there. All of it
/// blinks, with the light on the ground, or nobody would see it in a crowd.
/// </summary>
public sealed class BlinksAtLast : Component
{
    const float Seconds = 4,
        HastySeconds = 2,
        Blink = .5f,
        HastyBlink = .25f;

    // It can be seen in a pause, even if that begins in a dark moment.
    protected override void OnUpdate()
    {
        if (Node.GetAbove<TimedProp>() is { SecondsLeft: var left })
            Node.Children[0].Active = BaseScene.TimeScale == 0 || left > Seconds || IsLit(left, left > HastySeconds ? Blink : HastyBlink);
    }

    static bool IsLit(float left, float blink) => left % blink > blink / 2;
}
