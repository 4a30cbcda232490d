namespace Vornic.Engine;

/// <summary>Requests paths, which are found in the next frame. A <see cref="PathFollower"/> on the same node then walks along them.</summary>
public sealed class PathRequester : Component
{
    readonly List<Vector2> points = [];
    Vector2 from,
        to;

    /// <summary>Whether every request for a path has been answered.</summary>
    [NotCopied]
    public bool IsDone { get; private set; } = true;

    /// <summary>Raised for every path that was requested: its waypoints from start to end, or none when there is no way. The list is reused for the next path.</summary>
    public event Action<IReadOnlyList<Vector2>>? PathFound;

    /// <summary>Requests a path. A second request before the answer replaces the first.</summary>
    public void RequestPath(Vector2 from, Vector2 to)
    {
        (this.from, this.to) = (from, to);
        if (!IsDone)
            return;
        IsDone = false;
        PathFollowers.QueueRequest(this);
    }

    internal void FindPath()
    {
        IsDone = true;
        var follower = Node.Get<PathFollower>();
        Pathfinder.Find(from, to, follower?.Clearance ?? 0, points);
        follower?.SetPath(points);
        PathFound?.Invoke(points);
    }
}
