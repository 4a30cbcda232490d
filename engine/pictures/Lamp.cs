namespace Vornic.Engine;

/// <summary>A lamp, or a flash that fades. The twelve that matter most light a picture.</summary>
public sealed class Lamp : Component
{
    internal static readonly List<Lamp> Shown = [];

    public uint Color { get; set; } = 0xffc070;
    public float Strength { get; set; } = 3;

    /// <summary>Units at which about half of it is left.</summary>
    public float Reach { get; set; } = 1;

    /// <summary>Above 0: it fades out in so many seconds each time it is switched on.</summary>
    public float Fade { get; set; }

    double since;
    internal float Now => Fade <= 0 ? Strength : Strength * Math.Clamp(1 - (float)(Time.Total - since) / Fade, 0, 1);

    private protected override void SwitchedOn()
    {
        since = Time.Total;
        Shown.Add(this);
    }

    private protected override void SwitchedOff() => Shown.Remove(this);
}
