namespace Vornic.Content;

/// <summary>Makes a node tumble about two axes all the time.</summary>
public sealed class Tumbling : Component
{
    protected override void OnUpdate() => Node.LocalAngles = new((float)Time.Total * 420 % 360, (float)Time.Total * 560 % 360, 0);
}
