namespace Vornic.Engine;

/// <summary>The scene's directional light, which shines along the node's z axis, with the colours of sky and fog.</summary>
public sealed class Sun : Component
{
    internal static readonly List<Sun> EnabledSuns = [];

    static Sun() => Host.Ended += EnabledSuns.Clear;

    public uint Color { get; set; } = 0xffe2b8;
    public float Strength { get; set; } = 1;
    public uint SkyColor { get; set; } = 0x8fa6c8;

    /// <summary>The colour of the fog, and of the background where nothing is drawn.</summary>
    public uint FogColor { get; set; } = 0x68647c;

    /// <summary>The distance from the camera at which the fog begins.</summary>
    public float FogStart { get; set; } = 22;

    /// <summary>The distance from the camera at which the fog hides everything.</summary>
    public float FogEnd { get; set; } = 46;

    /// <summary>The greatest width in units of the area around the middle of the view that gets shadows; 0 for no shadows.</summary>
    public float ShadowAreaWidth { get; set; } = 26;

    private protected override void BeforeEnable() => EnabledSuns.Add(this);

    private protected override void BeforeDisable() => EnabledSuns.Remove(this);
}
