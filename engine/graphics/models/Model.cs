namespace Vornic.Engine;

/// <summary>A sculpted model by name. With an <see cref="Animator"/> on its node or above it, it moves.</summary>
public sealed class Model : Renderer
{
    /// <summary>Follows these values: the speed of a white blinking, the share of night light, and the colour of its rim.</summary>
    public const string Blink = "_Speed",
        Night = "_LightRange",
        Rim = "_OutlineColor";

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

    /// <summary>Made fine enough to fill the screen.</summary>
    public bool Fine { get; set; }
    public bool CastsShadow { get; set; } = true;

    /// <summary>1 right after a hit, 0 at rest: turns the model toward red.</summary>
    [NotCopied]
    public float Flash { get; set; }

    /// <summary>Light of its own added to the model's colours.</summary>
    public float Glow { get; set; }

    /// <summary>Bosses and what hangs in windows are seen from near too.</summary>
    internal bool IsNear => Fine || MathF.Abs(Node.WorldScale.X) >= 1.8f || Node.GetAbove<Area>() != null;

    ModelAsset? asset;
    internal ModelAsset? Asset => asset ??= Models.Find(shape);

    private protected override bool UsesValue(string name) => name is Blink or Night or Rim;

    internal override (Vector3, float) BoundingSphere => Asset?.BoundingSphere ?? default;
}
