namespace Vornic.Engine;

/// <summary>Finds paths on request, in the next frame at the latest. A <see cref="PathFollower"/> on the same node then follows the path.</summary>
public sealed class PathRequester : Component
{
    readonly List<Vector2> points = [];
    Vector2 from,
        to;

    /// <summary>Whether no request is waiting for its answer.</summary>
    [NotCopied]
    public bool IsDone { get; private set; } = true;

    /// <summary>Raised when a request has been answered, with the path's waypoints from start to end. The list is empty if there is no path, and is reused for the next answer.</summary>
    public event Action<IReadOnlyList<Vector2>>? PathFound;

    /// <summary>Requests a path. If an earlier request hasn't been answered yet, this one replaces it.</summary>
    public void RequestPath(Vector2 from, Vector2 to)
    {
        (this.from, this.to) = (from, to);
        if (!IsDone)
            return;
        IsDone = false;
        PathFollowers.QueueRequest(this);
    }

    internal void AnswerRequest()
    {
        IsDone = true;
        var follower = Node.Get<PathFollower>();
        Pathfinder.Find(from, to, follower?.Clearance ?? 0, points);
        follower?.SetPath(points);
        PathFound?.Invoke(points);
    }
}
