using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>Moves all path followers. Each frame it finds the paths that were requested, and steers the path followers around each other.</summary>
static class PathFollowers
{
    const float CellSize = 2;
    const int BucketCount = 1024,
        MaxNeighbours = 8;

    static readonly List<PathFollower> followers = [];
    static List<PathRequester> requests = [],
        currentRequests = [];

    // A hash grid whose buckets are linked lists: for each bucket its first path follower, and for each path follower the next in the same bucket.
    static readonly int[] firstInBucket = new int[BucketCount];
    static int[] nextInBucket = [];
    static int assignedPhaseCount;

    public static void Add(PathFollower follower) => followers.Add(follower);

    public static void Remove(PathFollower follower) => followers.Remove(follower);

    /// <summary>Returns 0, 1/8, 2/8 and so on in turn. A new path follower waits less for its second search by this part of the interval, so that not all search in the same frame.</summary>
    public static float NextReplanPhase() => assignedPhaseCount++ % 8 / 8f;

    public static void QueueRequest(PathRequester requester) => requests.Add(requester);

    public static void Advance(float delta)
    {
        for (int i = 0; i < followers.Count; i++)
        {
            followers[i].ReadPositionAndAvoidance();
            followers[i].RequestPathIfDue(delta);
        }
        (requests, currentRequests) = (currentRequests, requests);
        foreach (var requester in currentRequests)
            if (requester.IsAlive())
                ExceptionGuard.Call(requester, static s => s.AnswerRequest());
        currentRequests.Clear();
        var all = CollectionsMarshal.AsSpan(followers);
        foreach (var follower in all)
            follower.ComputeDesiredVelocity(delta);
        FillBuckets(all);
        for (int i = 0; i < all.Length; i++)
            all[i].Move(AvoidNeighbours(all, i), delta);
    }

    static int BucketOf(int x, int y) => (x * 31 + y * 97) & (BucketCount - 1);

    static (int X, int Y) CellOf(Vector2 position) => ((int)MathF.Floor(position.X / CellSize), (int)MathF.Floor(position.Y / CellSize));

    static void FillBuckets(ReadOnlySpan<PathFollower> all)
    {
        Array.Fill(firstInBucket, -1);
        if (nextInBucket.Length < all.Length)
            nextInBucket = new int[all.Length * 2];
        for (int i = 0; i < all.Length; i++)
        {
            var (x, y) = CellOf(all[i].Position);
            ref int head = ref firstInBucket[BucketOf(x, y)];
            nextInBucket[i] = head;
            head = i;
        }
    }

    /// <summary>Returns a path follower's desired velocity, turned aside if it would soon lead to a collision with a neighbour, unless there is a wall on that side.</summary>
    static Vector2 AvoidNeighbours(ReadOnlySpan<PathFollower> all, int self)
    {
        var me = all[self];
        if (me.Avoidance is not { MaxNeighbours: > 0 } avoidance || me.DesiredVelocity == default)
            return me.DesiredVelocity;
        Span<(float Distance, int Who)> nearest = stackalloc (float, int)[Math.Min(avoidance.MaxNeighbours, MaxNeighbours)];
        int found = FindNearest(all, self, me.MaxSpeed * avoidance.LookAheadSeconds * 2 + me.Radius, nearest);
        var aside = Vector2.Zero;
        for (int i = 0; i < found; i++)
        {
            var other = all[nearest[i].Who];
            Vector2 between = other.Position - me.Position,
                toward = me.DesiredVelocity - other.Velocity;
            float room = me.Radius + other.Radius,
                speed2 = toward.LengthSquared();
            float soon = speed2 < 1e-6f ? 0 : Math.Clamp(Vector2.Dot(between, toward) / speed2, 0, avoidance.LookAheadSeconds);
            var miss = between - toward * soon;
            float gap = miss.Length();
            if (gap >= room)
                continue;
            // If two path followers meet head-on, both turn to the same side, so that they don't block each other again.
            var off = gap > .05f * room ? -miss / gap : Vector2.Normalize(new(between.Y, -between.X + 1e-6f));
            aside += off * ((room - gap) / room * (other.Avoidance != null ? 1 : 2));
        }
        if (aside == default)
            return me.DesiredVelocity;
        float speed = me.DesiredVelocity.Length();
        var bent = me.DesiredVelocity + aside * speed;
        float size = bent.Length();
        if (size > speed)
            bent *= speed / size;
        return NavGrid.IsWalkable(me.Position + bent * avoidance.WallLookAheadSeconds) ? bent : me.DesiredVelocity;
    }

    static int FindNearest(ReadOnlySpan<PathFollower> all, int self, float reach, Span<(float Distance, int Who)> into)
    {
        int found = 0;
        var position = all[self].Position;
        var (column, row) = CellOf(position);
        for (int y = row - 1; y <= row + 1; y++)
        for (int x = column - 1; x <= column + 1; x++)
        for (int i = firstInBucket[BucketOf(x, y)]; i >= 0; i = nextInBucket[i])
        {
            float distance = Vector2.Distance(all[i].Position, position);
            if (i == self || distance > reach + all[i].Radius || found == into.Length && distance >= into[^1].Distance)
                continue;
            int at = found < into.Length ? found++ : found - 1;
            for (; at > 0 && into[at - 1].Distance > distance; at--)
                into[at] = into[at - 1];
            into[at] = (distance, i);
        }
        return found;
    }

    static PathFollowers() => Host.Ended += Reset;

    static void Reset()
    {
        followers.Clear();
        requests.Clear();
        currentRequests.Clear();
        assignedPhaseCount = 0;
    }
}
