namespace Vornic.Content;

/// <summary>Turns over and over in flight.</summary>
public sealed class Tumbling : Component
{
    protected override void OnUpdate() => Node.LocalAngles = new((float)Time.Total * 420 % 360, (float)Time.Total * 560 % 360, 0);
}
