namespace Vornic;

/// <summary>Makes the camera follow its target. Disabled while <see cref="MoveToBoss"/> moves the camera.</summary>
public sealed class CameraFollow : Component
{
    /// <summary>How closely the camera keeps to its target: higher is closer.</summary>
    const float Stiffness = 8;

    public Node? Target;

    protected override void OnLateUpdate()
    {
        if (!Target.IsAlive())
            return;
        var (here, there) = (Node.Position, Target.Position);
        var next = Vector3.Lerp(here, there, 1 - MathF.Exp(-Stiffness * Time.Delta));
        Node.Position = new(next.X, next.Y, here.Z);
    }

    /// <summary>Moves the camera to its target at once.</summary>
    public void Snap()
    {
        if (Target.IsAlive())
            Node.Position = new(Target.Position.X, Target.Position.Y, Node.Position.Z);
    }
}
