namespace Vornic.Content;

/// <summary>Rocks a widget from side to side.</summary>
public sealed class Rocking : Component
{
    protected override void OnUpdate() => Node.LocalAngles = new(0, 0, 7 * MathF.Sin((float)Time.Total * 2.4f));
}
