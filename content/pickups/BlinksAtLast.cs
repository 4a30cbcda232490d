namespace Vornic.Content;

/// <summary>Lets a pickup blink in its last seconds, so that nobody runs for one that disappears before he is there.</summary>
public sealed class BlinksAtLast : Component
{
    const float Seconds = 3,
        Blink = .3f;

    // It can be seen in a pause, even if that begins in a dark moment.
    protected override void OnUpdate()
    {
        if (Node.GetAbove<TimedProp>() is { } prop)
            Node.Children[0].Active = BaseScene.TimeScale == 0 || prop.SecondsLeft > Seconds || prop.SecondsLeft % Blink > Blink / 3;
    }
}
