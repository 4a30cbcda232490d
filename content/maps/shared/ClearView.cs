namespace Vornic.Content;

/// <summary>Nothing hides the hero: what stands before him is cut away.</summary>
public sealed class ClearView : Component
{
    const float Waist = .85f;

    protected override void OnLateUpdate() =>
        Node.Get<Camera>()!.Subject = General.autoCameraHelper is { Target: { } hero } && hero.IsAlive() ? hero.Position - new Vector3(0, 0, Waist) : null;
}
