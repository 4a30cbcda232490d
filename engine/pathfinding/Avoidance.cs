namespace Vornic.Engine;

/// <summary>Makes a <see cref="PathFollower"/> on the same node steer around other path followers.</summary>
public sealed class Avoidance : Component
{
    /// <summary>How many of the nearest path followers this one steers around; with 0 it walks through all.</summary>
    public int MaxNeighbours { get; set; } = 2;

    /// <summary>How many seconds ahead a path follower looks for collisions with others.</summary>
    public float LookAheadSeconds { get; set; } = .4f;

    /// <summary>A path follower doesn't avoid others if that would lead it into a wall within this many seconds.</summary>
    public float WallLookAheadSeconds { get; set; } = .6f;
}
