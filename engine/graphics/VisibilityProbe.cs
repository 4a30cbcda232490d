namespace Vornic.Engine;

/// <summary>An invisible sphere with visibility callbacks. A large one comes into view before the objects in it, so that they can prepare.</summary>
public sealed class VisibilityProbe : Renderer
{
    public float Radius { get; set; } = 1;
    internal override (Vector3, float) BoundingSphere => (default, Radius);
}
