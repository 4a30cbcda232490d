namespace Vornic.Engine;

/// <summary>Shows a 3D model. An <see cref="Animator"/> on its node or above it animates it.</summary>
public sealed class Model : Renderer
{
    /// <summary>The names of three values for <see cref="Renderer.SetShaderValue(string, float)"/>: how fast the model blinks white, how strongly it is lit at night, and the colour of its rim.</summary>
    public const string BlinkSpeed = "_Speed",
        NightLight = "_LightRange",
        RimColor = "_OutlineColor";

    string modelName = "";

    /// <summary>The name under which the model is registered in <see cref="Models"/>.</summary>
    public string ModelName
    {
        get => modelName;
        set
        {
            if (modelName == value)
                return;
            modelName = value;
            asset = null;
        }
    }

    /// <summary>The names of other models that this component may show later. They are prepared together with the one that it shows now.</summary>
    public string[] ModelNamesToPrepare { get; set; } = [];

    /// <summary>Whether the model is always drawn with its detailed mesh, for one that fills the screen.</summary>
    public bool AlwaysDetailed { get; set; }
    public bool CastsShadow { get; set; } = true;

    /// <summary>The red flash after a hit: 1 right after it, 0 when it is over.</summary>
    [NotCopied]
    public float Flash { get; set; }

    /// <summary>How far the model can be seen through where it hides the camera's <see cref="Camera.NodeShownThroughWalls"/> and the ground around it: 0 not at all, 1 as far as possible.</summary>
    [NotCopied]
    public float Openness { get; set; }

    /// <summary>How brightly the model glows by itself; 0 for not at all.</summary>
    public float Glow { get; set; }

    /// <summary>Whether the model is drawn with its detailed mesh. Enlarged models and those on a UI canvas always are, since they are seen from near.</summary>
    internal bool IsDetailed => AlwaysDetailed || MathF.Abs(Node.WorldScale.X) >= 1.8f || Node.GetAbove<WidgetArea>() != null;

    ModelAsset? asset;
    internal ModelAsset? Asset => asset ??= Models.Find(modelName);

    private protected override bool UsesShaderValue(string name) => name is BlinkSpeed or NightLight or RimColor;

    internal override (Vector3, float) BoundingSphere => Asset?.BoundingSphere ?? default;
}
