namespace Vornic.Engine;

/// <summary>An invisible renderer. With a large radius it comes into view before the things around it do, so that they can prepare for it.</summary>
public sealed class VisibilityProbe : Renderer
{
    public float Radius { get; set; } = 1;
    internal override (Vector3, float) BoundingSphere => (default, Radius);
}
