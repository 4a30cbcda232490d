namespace Vornic.Engine;

/// <summary>Finds paths. The answer comes by the next frame; a <see cref="PathFollower"/> on the same node walks along it.</summary>
public sealed class Seeker : Component
{
    readonly List<Vector2> points = [];
    Vector2 from,
        to;

    /// <summary>Nothing is being worked out.</summary>
    [NotCopied]
    public bool IsDone { get; private set; } = true;

    /// <summary>Hears of every path found: its corners from start to end, none when there is no way. The list is good until the next path.</summary>
    public event Action<IReadOnlyList<Vector2>>? Found;

    /// <summary>Asks for a path. Asking again before the answer has come replaces the question.</summary>
    public void StartPath(Vector2 from, Vector2 to)
    {
        (this.from, this.to) = (from, to);
        if (!IsDone)
            return;
        IsDone = false;
        PathFollowers.Ask(this);
    }

    internal void Answer()
    {
        IsDone = true;
        var follower = Node.Get<PathFollower>();
        Pathfinder.Find(from, to, follower?.Clearance ?? 0, points);
        follower?.SetPath(points);
        Found?.Invoke(points);
    }
}
