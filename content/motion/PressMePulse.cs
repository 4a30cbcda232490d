namespace Vornic.Content;

/// <summary>Pulses to invite a press. A button that can't be pressed doesn't.</summary>
public sealed class PressMePulse : Component
{
    protected override void OnUpdate() => Node.LocalScale = new(Node.Get<Button>() is { Usable: false } ? 1 : 1 + .022f * MathF.Sin((float)Time.Total * 5));
}
