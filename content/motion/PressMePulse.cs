namespace Vornic.Content;

/// <summary>Grows and shrinks a little all the time: press me. A button that can't be pressed lies still.</summary>
public sealed class PressMePulse : Component
{
    protected override void OnUpdate() => Node.LocalScale = new(Node.Get<Button>() is { Usable: false } ? 1 : 1 + .022f * MathF.Sin((float)Time.Total * 5));
}
