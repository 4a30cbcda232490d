namespace Vornic;

/// <summary>Leads the camera after its target over the plane. Switched off while the camera is directed.</summary>
public sealed class CameraFollow : Component
{
    /// <summary>How much of the way it makes up in a second; more is stiffer.</summary>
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

    /// <summary>Stands over the target at once.</summary>
    public void Snap()
    {
        if (Target.IsAlive())
            Node.Position = new(Target.Position.X, Target.Position.Y, Node.Position.Z);
    }
}
