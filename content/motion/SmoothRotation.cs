namespace Vornic.Content;

/// <summary>Makes a node follow its parent's rotation smoothly, however suddenly that changes.</summary>
public sealed class SmoothRotation : Component
{
    public float Rate = 9;

    Quaternion shown;

    protected override void OnStart() => shown = Node.Parent!.Rotation;

    protected override void OnLateUpdate()
    {
        var goal = Node.Parent!.Rotation;
        bool there = MathF.Abs(Quaternion.Dot(shown, goal)) > .99999f;
        shown = there ? goal : Quaternion.Slerp(shown, goal, MathF.Min(1, Rate * Time.Delta));
        Node.LocalRotation = there ? Quaternion.Identity : Quaternion.Inverse(goal) * shown;
    }
}
