namespace Vornic.Engine;

/// <summary>The scene's directional light, which shines along the node's z axis, with the colours of sky and fog.</summary>
public sealed class Sun : Component
{
    internal static readonly List<Sun> EnabledSuns = [];

    static Sun() => Host.Ended += EnabledSuns.Clear;

    public uint Color { get; set; } = 0xffe2b8;
    public float Strength { get; set; } = 1;
    public uint SkyColor { get; set; } = 0x8fa6c8;
    public uint FogColor { get; set; } = 0x68647c;
    public float FogStart { get; set; } = 22;
    public float FogEnd { get; set; } = 46;

    /// <summary>Objects within this distance of the view's centre cast shadows; 0 for none.</summary>
    public float ShadowDistance { get; set; } = 26;

    private protected override void BeforeEnable() => EnabledSuns.Add(this);

    private protected override void BeforeDisable() => EnabledSuns.Remove(this);
}
