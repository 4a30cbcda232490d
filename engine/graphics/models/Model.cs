namespace Vornic.Engine;

/// <summary>Shows a model. An <see cref="Animator"/> on its node or above it animates it.</summary>
public sealed class Model : Renderer
{
    /// <summary>The names of three values for <see cref="Renderer.SetValue(string, float)"/>: how fast the model blinks white, how strongly it is lit at night, and the colour of its rim.</summary>
    public const string BlinkSpeed = "_Speed",
        NightLight = "_LightRange",
        RimColor = "_OutlineColor";

    string shape = "";
    public string Shape
    {
        get => shape;
        set
        {
            if (shape == value)
                return;
            shape = value;
            asset = null;
        }
    }

    /// <summary>Other models that this component may show later. They are prepared together with the first.</summary>
    public string[] Alternatives { get; set; } = [];

    /// <summary>Whether the detailed mesh is always used, as for a model that fills the screen.</summary>
    public bool AlwaysDetailed { get; set; }
    public bool CastsShadow { get; set; } = true;

    /// <summary>The red flash after a hit: 1 right after it, 0 when it is over.</summary>
    [NotCopied]
    public float Flash { get; set; }

    /// <summary>Adds light to the model's colours, as if it glowed.</summary>
    public float Glow { get; set; }

    /// <summary>Whether the detailed mesh is used. Large models and those on a UI canvas always use it, since they are seen from near.</summary>
    internal bool IsDetailed => AlwaysDetailed || MathF.Abs(Node.WorldScale.X) >= 1.8f || Node.GetAbove<Area>() != null;

    ModelAsset? asset;
    internal ModelAsset? Asset => asset ??= Models.Find(shape);

    private protected override bool UsesValue(string name) => name is BlinkSpeed or NightLight or RimColor;

    internal override (Vector3, float) BoundingSphere => Asset?.BoundingSphere ?? default;
}
