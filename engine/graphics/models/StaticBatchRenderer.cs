namespace Vornic.Engine;

/// <summary>Shows a <see cref="StaticBatch"/>: models that never move, merged into a few meshes, so that many of them need only a few draw calls.</summary>
public sealed class StaticBatchRenderer : Renderer
{
    /// <summary>The merged models that this renderer shows. Its copies share them.</summary>
    public StaticBatch? Batch { get; set; }

    internal override (Vector3, float) BoundingSphere => Batch?.BoundingSphere ?? default;
}
