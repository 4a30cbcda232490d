namespace Vornic.Content;

/// <summary>Keeps the gun in the hand level and pointed where the body faces, however the arm sways.</summary>
public sealed class GunHold : Component
{
    /// <summary>The gun lies beside the body; this far ahead its barrel meets the line that he looks along.</summary>
    const float Sighted = 4.5f;

    protected override void OnLateUpdate()
    {
        if (Node.Parent?.Parent is { } turning)
            Node.Rotation = Rotations.LookAlong((turning.Position + turning.Up * Sighted - Node.Position) with { Z = 0 }, -Vector3.UnitZ);
    }
}
