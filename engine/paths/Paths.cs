namespace Vornic.Engine;

/// <summary>The walkable ground, worked out from the standing colliders on the wall layers.</summary>
public static class Ground
{
    /// <summary>Layers that nobody walks through, as a mask.</summary>
    public static int WallMask { get; set; }
    /// <summary>Works the ground out anew, for a map that has just been opened.</summary>
    public static void Scan(Vector2 low, Vector2 high, float cell = .5f, float bodyRadius = .4f) { }
    public static bool IsWalkable(Vector2 place) => true;
    /// <summary>The nearest place where one can stand.</summary>
    public static Vector2 Nearest(Vector2 place) => place;
    /// <summary>Whether one can walk straight from here to there.</summary>
    public static bool Clear(Vector2 from, Vector2 to) => true;
}

/// <summary>Finds paths. The answer comes on the game's thread by the next frame.</summary>
public sealed class Seeker : Component
{
    /// <summary>Nothing is being worked out.</summary>
    [NotCopied] public bool IsDone { get; private set; } = true;
    /// <summary>Hears of every path found: its waypoints, none when there is no way.</summary>
    public event Action<IReadOnlyList<Vector2>>? Found;
    public void StartPath(Vector2 from, Vector2 to) => Found?.Invoke([from, to]);
}

/// <summary>Leads its body along paths toward a destination, planning anew now and then, and around others where the node has an <see cref="Avoidance"/>.</summary>
public sealed class PathFollower : Component
{
    [NotCopied] public Vector2 Destination { get; set; }
    public float ReplanSeconds { get; set; } = .5f;
    public float MaxSpeed { get; set; } = 1;
    public float Radius { get; set; } = .5f;
    /// <summary>How near the destination counts as there.</summary>
    public float EndDistance { get; set; } = .2f;
    public float NextPointDistance { get; set; } = 1;
    /// <summary>Degrees a second at which it turns its node's y axis into its way; 0 leaves the turn alone.</summary>
    public float TurnSpeed { get; set; }
    [NotCopied] public Vector2 Velocity { get; set; }
    [NotCopied] public bool Arrived { get; private set; }
}

/// <summary>Keeps a body from walking into others of its kind.</summary>
public sealed class Avoidance : Component
{
    public float Radius { get; set; } = .5f;
    public int MaxNeighbours { get; set; } = 2;
    public float LookAhead { get; set; } = .4f;
    public float WallLookAhead { get; set; } = .6f;
    /// <summary>Others give way to it; it gives way to nobody.</summary>
    public bool Locked { get; set; }
}
