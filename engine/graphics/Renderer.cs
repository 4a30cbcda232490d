namespace Vornic.Engine;

/// <summary>Base class of the components that draw something: models, floors, sprites, texts and effects.</summary>
public abstract class Renderer : Component
{
    internal static readonly List<Renderer> EnabledRenderers = [];

    static Renderer() => Host.Ended += EnabledRenderers.Clear;

    int indexInEnabledRenderers;

    public uint Tint { get; set; } = 0xffffff;
    public float Alpha { get; set; } = 1;

    /// <summary>Whether the renderer is in the view of a camera that draws its layer.</summary>
    [NotCopied]
    public bool IsInView { get; internal set; }

    /// <summary>Whether the renderer isn't drawn. Unlike a disabled one it still counts as being in view, and its effect plays on.</summary>
    [NotCopied]
    public bool IsHidden { get; set; }

    /// <summary>Sprites and effects are drawn in ascending order. A renderer inside a UI canvas is drawn right after that canvas, or if its own order is higher, after all canvases up to that order.</summary>
    public int Order { get; set; }

    /// <summary>What is drawn instead of the renderer until its node's models are ready.</summary>
    internal StandIn? StandIn { get; set; }

    Dictionary<string, Vector4>? shaderValues;

    /// <summary>Sets a value that changes how the renderer is drawn. Types of renderers that use such values have constants for their names.</summary>
    public void SetShaderValue(string name, float value) => SetShaderValue(name, new Vector4(value));

    public void SetShaderValue(string name, Vector4 value) => (shaderValues ??= [])[name] = value;

    public Vector4 GetShaderValue(string name) => shaderValues?.GetValueOrDefault(name) ?? default;

    /// <summary>Whether this type of renderer uses a shader value of that name, or a value of that name has been set.</summary>
    public bool HasShaderValue(string name) => UsesShaderValue(name) || (shaderValues?.ContainsKey(name) ?? false);

    private protected virtual bool UsesShaderValue(string name) => false;

    /// <summary>A sphere around what the renderer draws, in local space. For effects it is only a rough estimate.</summary>
    internal abstract (Vector3 Center, float Radius) BoundingSphere { get; }

    /// <summary>Adds the renderer's flat quads to the <see cref="QuadBatch"/>.</summary>
    internal virtual void AddQuads(CameraPose eye) { }

    /// <summary>Whether the renderer is inside a UI canvas, and so is drawn with the UI and not by a camera.</summary>
    internal bool IsInCanvas => Node.GetAbove<Canvas>() != null;

    private protected override void BeforeEnable()
    {
        indexInEnabledRenderers = EnabledRenderers.Count;
        EnabledRenderers.Add(this);
    }

    private protected override void BeforeDisable()
    {
        IsInView = false;
        var last = EnabledRenderers[^1];
        EnabledRenderers[indexInEnabledRenderers] = last;
        last.indexInEnabledRenderers = indexInEnabledRenderers;
        EnabledRenderers.RemoveAt(EnabledRenderers.Count - 1);
    }
}
