namespace Vornic.Content;

/// <summary>Holds the gun in front of the body with the muzzle up, so that the menu shows its side.</summary>
public sealed class PortArms : Component
{
    static readonly Vector3 Along = new(-.9f, .42f, .12f);

    public Node Figure = null!;

    protected override void OnLateUpdate() => Node.Rotation = Figure.Rotation * Rotations.LookAlong(Along, Vector3.UnitY);
}
