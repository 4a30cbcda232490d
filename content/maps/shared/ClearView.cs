namespace Vornic.Content;

/// <summary>Nothing hides the hero: scenery before him is cut away, and he shows through the rest.</summary>
public sealed class ClearView : Component
{
    const float Waist = 1;

    protected override void OnLateUpdate()
    {
        var camera = Node.Get<Camera>()!;
        var hero = General.autoCameraHelper.Target is { } target && target.IsAlive() ? target : null;
        camera.Subject = hero?.Position - new Vector3(0, 0, Waist);
        if (hero == null || !camera.Figure.IsAlive())
            camera.Figure = hero?.Find("ModelNode/hero");
    }
}
