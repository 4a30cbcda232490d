namespace Vornic.Engine;

/// <summary>Makes a <see cref="PathFollower"/> on the same node steer around other path followers.</summary>
public sealed class Avoidance : Component
{
    /// <summary>How many of its nearest neighbours it avoids; with 0 it walks through all.</summary>
    public int MaxNeighbours { get; set; } = 2;

    /// <summary>How many seconds ahead it looks for collisions with neighbours.</summary>
    public float LookAhead { get; set; } = .4f;

    /// <summary>It doesn't step aside where that would lead into a wall within so many seconds.</summary>
    public float WallLookAhead { get; set; } = .6f;

    /// <summary>Whether it never steps aside. The others avoid it all the more.</summary>
    public bool Locked { get; set; }
}
