namespace Vornic.Engine;

/// <summary>Models that stand near each other and never move. They are joined into one mesh, so that it doesn't matter how many and how different they are.</summary>
public sealed class StaticBatchRenderer : Renderer
{
    /// <summary>Shared by all copies.</summary>
    public StaticBatch? Batch { get; set; }

    internal override (Vector3, float) BoundingSphere => Batch?.BoundingSphere ?? default;

    private protected override void SwitchedOff()
    {
        base.SwitchedOff();
        Batch?.Unload();
    }
}
