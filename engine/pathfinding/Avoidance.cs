namespace Vornic.Engine;

/// <summary>Keeps whoever follows a path from walking into others who do.</summary>
public sealed class Avoidance : Component
{
    /// <summary>How many of the nearest it minds; 0 walks through all.</summary>
    public int MaxNeighbours { get; set; } = 2;

    /// <summary>Seconds that it looks ahead for others.</summary>
    public float LookAhead { get; set; } = .4f;

    /// <summary>Seconds ahead in which it won't be pushed into a wall.</summary>
    public float WallLookAhead { get; set; } = .6f;

    /// <summary>Others give way to it; it gives way to nobody.</summary>
    public bool Locked { get; set; }
}
