namespace Vornic.Engine;

/// <summary>Shows models that never move. They are merged into a few meshes, so that the number of draw calls doesn't depend on their number.</summary>
public sealed class StaticBatchRenderer : Renderer
{
    /// <summary>The merged models that this renderer shows. Its copies share them.</summary>
    public StaticBatch? Batch { get; set; }

    internal override (Vector3, float) BoundingSphere => Batch?.BoundingSphere ?? default;
}
