namespace Vornic.Engine;

/// <summary>An invisible sphere for which OnVisible and OnHidden are called. A large one comes into view before the objects in it, so that these can be prepared in time.</summary>
public sealed class VisibilityProbe : Renderer
{
    public float Radius { get; set; } = 1;
    internal override (Vector3, float) BoundingSphere => (default, Radius);
}
