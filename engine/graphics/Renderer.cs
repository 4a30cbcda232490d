namespace Vornic.Engine;

/// <summary>Anything drawn in the scene. Values set here are this one's alone.</summary>
public abstract class Renderer : Component
{
    internal static readonly List<Renderer> Shown = [];
    int place;

    public uint Tint { get; set; } = 0xffffff;
    public float Alpha { get; set; } = 1;

    /// <summary>In the view of a camera that draws its layer.</summary>
    [NotCopied]
    public bool InView { get; internal set; }

    /// <summary>What is see-through is drawn in this order, and with canvases in between in the order of theirs.</summary>
    public int Order { get; set; }

    Dictionary<string, Vector4>? values;

    public void SetValue(string name, float value) => SetValue(name, new Vector4(value));

    public void SetValue(string name, Vector4 value) => (values ??= [])[name] = value;

    public Vector4 GetValue(string name) => values?.GetValueOrDefault(name) ?? default;

    /// <summary>It has been set, or this kind of thing follows it.</summary>
    public bool HasValue(string name) => UsesValue(name) || (values?.ContainsKey(name) ?? false);

    private protected virtual bool UsesValue(string name) => false;

    /// <summary>A ball around all that it draws, in the node's own space.</summary>
    internal abstract (Vector3 Center, float Radius) BoundingSphere { get; }

    /// <summary>Gives its flat pieces to the picture.</summary>
    internal virtual void AddQuads(CameraPose eye) { }

    /// <summary>It hangs in a window and is drawn with it.</summary>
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
