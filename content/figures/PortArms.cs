namespace Vornic.Content;

/// <summary>Keeps the gun across the body, muzzle up, so that the menu shows it from its side.</summary>
public sealed class PortArms : Component
{
    static readonly Vector3 Along = new(-.9f, .42f, .12f);

    public Node Figure = null!;

    protected override void OnLateUpdate() => Node.Rotation = Figure.Rotation * Rotations.LookAlong(Along, Vector3.UnitY);
}
