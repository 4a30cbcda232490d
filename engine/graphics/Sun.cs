namespace Vornic.Engine;

/// <summary>The sun. It shines along its node's z axis.</summary>
public sealed class Sun : Component
{
    internal static readonly List<Sun> Shown = [];

    public uint Color { get; set; } = 0xffe2b8;
    public float Strength { get; set; } = 1;
    public uint SkyColor { get; set; } = 0x8fa6c8;
    public uint FogColor { get; set; } = 0x68647c;
    public float FogStart { get; set; } = 22;
    public float FogEnd { get; set; } = 46;

    /// <summary>How far around the middle of the view things cast shadows; 0 for none.</summary>
    public float ShadowDistance { get; set; } = 26;

    private protected override void SwitchedOn() => Shown.Add(this);

    private protected override void SwitchedOff() => Shown.Remove(this);
}
