namespace Vornic.Content;

/// <summary>Makes a button pulse to invite a press, unless it can't be pressed.</summary>
public sealed class PressMePulse : Component
{
    protected override void OnUpdate() =>
        Node.LocalScale = new(Node.Get<Button>() is { IsClickable: false } ? 1 : 1 + .022f * MathF.Sin((float)Time.Total * 5));
}
