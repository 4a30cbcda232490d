namespace Vornic.Engine;

/// <summary>A point light: a lamp, or a flash that fades. At most twelve are drawn. Strong ones, and those near the middle of the view, come first.</summary>
public sealed class PointLight : Component
{
    internal static readonly List<PointLight> EnabledLights = [];

    static PointLight() => Host.Ended += EnabledLights.Clear;

    public uint Color { get; set; } = 0xffc070;
    public float Strength { get; set; } = 3;

    /// <summary>The distance in units at which about half the light is left.</summary>
    public float Range { get; set; } = 1;

    /// <summary>Seconds in which the light fades out each time it is enabled; 0 for a steady light.</summary>
    public float FadeOutSeconds { get; set; }

    double enabledAt;
    internal float CurrentStrength => FadeOutSeconds <= 0 ? Strength : Strength * Math.Clamp(1 - (float)(Time.Total - enabledAt) / FadeOutSeconds, 0, 1);

    private protected override void BeforeEnable()
    {
        enabledAt = Time.Total;
        EnabledLights.Add(this);
    }

    private protected override void BeforeDisable() => EnabledLights.Remove(this);
}
