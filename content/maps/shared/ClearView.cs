namespace Vornic.Content;

/// <summary>Nothing hides the hero: he shows through whatever stands before him.</summary>
public sealed class ClearView : Component
{
    protected override void OnLateUpdate()
    {
        var camera = Node.Get<Camera>()!;
        if (!camera.SeeThroughTarget.IsAlive() && General.autoCameraHelper.Target is { } hero && hero.IsAlive())
            camera.SeeThroughTarget = hero.Find("ModelNode/hero");
    }
}
