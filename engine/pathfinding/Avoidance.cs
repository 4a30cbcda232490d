namespace Vornic.Engine;

/// <summary>Makes a <see cref="PathFollower"/> on the same node steer around other path followers.</summary>
public sealed class Avoidance : Component
{
    /// <summary>How many of the nearest path followers are avoided, at most 8.</summary>
    public int MaxNeighbours { get; set; } = 2;

    /// <summary>How many seconds ahead the path follower looks for collisions with others.</summary>
    public float LookAheadSeconds { get; set; } = .4f;

    /// <summary>How many seconds ahead the path follower looks for walls. It doesn't avoid others if that would lead it into a wall.</summary>
    public float WallLookAheadSeconds { get; set; } = .6f;
}
