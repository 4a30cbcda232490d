namespace Vornic.Content;

/// <summary>Keeps the gun in the hand level and pointed where the body faces, however the arm sways.</summary>
public sealed class GunHold : Component
{
    protected override void OnLateUpdate()
    {
        if (Node.Parent?.Parent is { } turning)
            Node.Rotation = Turn.Look(turning.Up, -Vector3.UnitZ);
    }
}
