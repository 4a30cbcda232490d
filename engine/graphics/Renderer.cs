namespace Vornic.Engine;

/// <summary>Base class of everything that is drawn in the scene.</summary>
public abstract class Renderer : Component
{
    internal static readonly List<Renderer> Shown = [];

    static Renderer() => Host.Ended += Shown.Clear;

    int place;

    public uint Tint { get; set; } = 0xffffff;
    public float Alpha { get; set; } = 1;

    /// <summary>Whether the renderer is in the view of a camera that draws its layer.</summary>
    [NotCopied]
    public bool InView { get; internal set; }

    /// <summary>Transparent renderers are drawn in this order. In a window, one with a higher order than its canvas is drawn after all canvases up to that order.</summary>
    public int Order { get; set; }

    Dictionary<string, Vector4>? values;

    public void SetValue(string name, float value) => SetValue(name, new Vector4(value));

    public void SetValue(string name, Vector4 value) => (values ??= [])[name] = value;

    public Vector4 GetValue(string name) => values?.GetValueOrDefault(name) ?? default;

    /// <summary>Whether <see cref="SetValue(string, float)"/> has any effect: this type of renderer uses a value of that name, or one has been set.</summary>
    public bool HasValue(string name) => UsesValue(name) || (values?.ContainsKey(name) ?? false);

    private protected virtual bool UsesValue(string name) => false;

    /// <summary>A sphere around everything that the renderer draws, in local space.</summary>
    internal abstract (Vector3 Center, float Radius) BoundingSphere { get; }

    /// <summary>Adds the renderer's flat quads to the <see cref="QuadBatch"/>.</summary>
    internal virtual void AddQuads(CameraPose eye) { }

    /// <summary>Whether the renderer is part of a window and is drawn with it.</summary>
    internal bool InCanvas => Node.GetAbove<Canvas>() != null;

    private protected override void SwitchedOn()
    {
        place = Shown.Count;
        Shown.Add(this);
    }

    private protected override void SwitchedOff()
    {
        InView = false;
        var last = Shown[^1];
        Shown[place] = last;
        last.place = place;
        Shown.RemoveAt(Shown.Count - 1);
    }
}
