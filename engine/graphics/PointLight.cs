namespace Vornic.Engine;

/// <summary>A point light: a lamp, or a flash that fades. A picture is lit by the twelve nearest and strongest.</summary>
public sealed class PointLight : Component
{
    internal static readonly List<PointLight> Shown = [];

    static PointLight() => Host.Ended += Shown.Clear;

    public uint Color { get; set; } = 0xffc070;
    public float Strength { get; set; } = 3;

    /// <summary>The distance in units at which about half the light is left.</summary>
    public float Range { get; set; } = 1;

    /// <summary>Seconds in which the light fades out each time it is enabled; 0 for a steady light.</summary>
    public float FadeSeconds { get; set; }

    double since;
    internal float CurrentStrength => FadeSeconds <= 0 ? Strength : Strength * Math.Clamp(1 - (float)(Time.Total - since) / FadeSeconds, 0, 1);

    private protected override void SwitchedOn()
    {
        since = Time.Total;
        Shown.Add(this);
    }

    private protected override void SwitchedOff() => Shown.Remove(this);
}
