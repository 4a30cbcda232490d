namespace Vornic.Content;

/// <summary>Keeps the gun in a figure's hand horizontal and pointing forward, whatever the arm does.</summary>
public sealed class GunHold : Component
{
    /// <summary>The distance at which the gun's barrel points at the line along which the figure looks, since the gun is beside the body.</summary>
    const float AimDistance = 4.5f;

    protected override void OnLateUpdate()
    {
        if (Node.Parent?.Parent is { } turning)
            Node.Rotation = Rotations.LookAlong((turning.Position + turning.Up * AimDistance - Node.Position) with { Z = 0 }, -Vector3.UnitZ);
    }
}
