namespace Vornic.Content;

/// <summary>Grows and shrinks a little all the time: press me.</summary>
public sealed class Breath : Component
{
    protected override void OnUpdate() => Node.LocalScale = new(1 + .022f * MathF.Sin((float)Time.Total * 5));
}
