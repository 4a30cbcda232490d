namespace Vornic.Engine;

/// <summary>Nothing to look at. It is in view as soon as any of a ball around it is, and so tells beforehand of what is about to come into the picture.</summary>
public sealed class VisibilityProbe : Renderer
{
    public float Radius { get; set; } = 1;
    internal override (Vector3, float) BoundingSphere => (default, Radius);
}
