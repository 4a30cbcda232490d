namespace Vornic.Content;

/// <summary>Shows the hero through everything that is in front of him.</summary>
public sealed class ClearView : Component
{
    protected override void OnLateUpdate()
    {
        var camera = Node.Get<Camera>()!;
        if (!camera.NodeShownThroughWalls.IsAlive() && General.autoCameraHelper.Target is { } hero && hero.IsAlive())
            camera.NodeShownThroughWalls = hero.Find("ModelNode/hero");
    }
}
