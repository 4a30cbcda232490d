namespace Vornic.Engine;

/// <summary>Moves its node along a path to a destination, and regularly searches for a new path. If the node also has an <see cref="Avoidance"/>, it steers around other path followers.</summary>
public sealed class PathFollower : Component
{
    const float NearDestinationDistance = 4;

    // A path follower next to a wall is stuck if it has moved less than StuckDistance in StuckSeconds and isn't near its destination. It then walks sideways for half of that time.
    const float StuckDistance = .25f,
        StuckSeconds = 1;

    // A wide path follower is wedged if it has got no further in this time than it can walk in a quarter of it, in spite of its side steps.
    const float WedgedSeconds = 4;

    readonly List<Vector2> path = [];
    int nextWaypoint;
    float secondsSincePlanned = float.MaxValue;
    PathRequester? requester;
    Vector2 positionAtStuckCheck;
    float secondsSinceStuckCheck;
    int sideStepSign = 1;
    bool isStuck;
    Vector2 heldAt;
    float secondsHeld;

    [NotCopied]
    public Vector2 Destination { get; set; }

    /// <summary>How many seconds pass between two searches for a new path.</summary>
    public float ReplanSeconds { get; set; } = .5f;

    /// <summary>The path follower's highest speed, in units per second. With 0 it stops at once.</summary>
    public float MaxSpeed { get; set; } = 1;

    /// <summary>How fast the path follower can speed up, in units per second squared. Braking isn't limited.</summary>
    public float MaxAcceleration { get; set; } = 100;

    /// <summary>The path follower's radius. Others avoid it by this distance, and if it is wide, its paths avoid narrow gaps where they can.</summary>
    public float Radius { get; set; } = .5f;

    /// <summary>The path follower has arrived when it is this close to its destination.</summary>
    public float ArrivalDistance { get; set; } = .2f;

    /// <summary>Whether the path follower walks on to the exact destination after it has arrived nearby.</summary>
    public bool WalksToExactPoint { get; set; } = true;

    /// <summary>The path follower slows down when it is this close to its destination.</summary>
    public float SlowdownDistance { get; set; }

    /// <summary>When the path follower is this close to a waypoint, it heads for the next one if no wall is in between.</summary>
    public float WaypointArrivalDistance { get; set; } = 1;

    /// <summary>How fast the node's y axis turns towards the direction of movement, in degrees per second. With 0 the node doesn't turn.</summary>
    public float TurnSpeed { get; set; }

    /// <summary>The path follower's current velocity. It can be set to let the path follower start at full speed.</summary>
    [NotCopied]
    public Vector2 Velocity { get; set; }

    [NotCopied]
    public bool HasArrived { get; private set; }

    /// <summary>Whether a wide path follower is held fast in a gap that is too narrow for it, for example beside an obstacle that isn't on the grid. It stays true until it has left the place.</summary>
    public bool IsWedged => secondsHeld >= WedgedSeconds;

    /// <summary>The clearance that the path follower needs, in steps of <see cref="NavGrid"/>.</summary>
    internal int Clearance => NavGrid.ClearanceFor(Radius);
    internal Avoidance? Avoidance;
    internal Vector2 Position,
        DesiredVelocity;

    private protected override void BeforeEnable()
    {
        secondsSincePlanned = float.MaxValue;
        path.Clear();
        HasArrived = isStuck = false;
        secondsHeld = 0;
        PathFollowers.Add(this);
    }

    private protected override void BeforeDisable()
    {
        PathFollowers.Remove(this);
        // Stops the body, unless other code has set its velocity in the meantime.
        if (Node.Body is { IsDrivenByPath: true } body)
            body.Velocity = default;
        Velocity = default;
    }

    internal void SetPath(List<Vector2> points)
    {
        path.Clear();
        path.AddRange(points);
        nextWaypoint = points.Count > 0 && Vector2.DistanceSquared(Position, points[0]) > .01f ? 0 : 1;
    }

    internal void ReadPositionAndAvoidance()
    {
        Position = Node.ToGroundPlane(default);
        Avoidance = Node.Get<Avoidance>() is { IsEnabledInScene: true } avoidance ? avoidance : null;
    }

    internal void RequestPathIfDue(float delta)
    {
        secondsSincePlanned += delta;
        if (secondsSincePlanned < ReplanSeconds || MaxSpeed <= 0)
            return;
        // After the first search the time until the next one differs, so that path followers that start together don't go on searching in the same frame.
        secondsSincePlanned = secondsSincePlanned > 1e9f ? ReplanSeconds * PathFollowers.NextReplanPhase() : 0;
        requester ??= Node.Get<PathRequester>() ?? Node.Add<PathRequester>();
        if (requester.IsDone)
            requester.RequestPath(Position, Destination);
    }

    /// <summary>Computes the velocity that the path follower aims at before it avoids others, and whether it has arrived.</summary>
    internal void ComputeDesiredVelocity(float delta)
    {
        while (
            nextWaypoint < path.Count - 1
            && Vector2.Distance(Position, path[nextWaypoint]) < WaypointArrivalDistance
            && NavGrid.HasStraightWay(Position, path[nextWaypoint + 1], Clearance)
        )
            nextWaypoint++;
        bool last = nextWaypoint >= path.Count - 1;
        var aim = path.Count == 0 ? Destination : path[Math.Min(nextWaypoint, path.Count - 1)];
        // The destination may have moved since the path was found. Only a path follower that is near needs to notice at once.
        if (
            last
            && aim != Destination
            && Vector2.DistanceSquared(Position, aim) < NearDestinationDistance * NearDestinationDistance
            && NavGrid.HasStraightWay(Position, Destination)
        )
            aim = Destination;
        var toAim = aim - Position;
        float distance = toAim.Length();
        HasArrived = last && distance <= ArrivalDistance;
        float speed = MaxSpeed;
        if (last && distance < SlowdownDistance)
            speed *= distance / SlowdownDistance;
        if (last && delta > 0)
            speed = MathF.Min(speed, distance / delta);
        if (HasArrived && !WalksToExactPoint || distance < 1e-4f)
            speed = 0;
        DesiredVelocity = speed == 0 ? default : toAim * (speed / distance);
        if (speed > 0 && !HasArrived)
            StepAsideWhenStuck(delta);
    }

    // A path follower can get stuck, because the grid's cells are coarser than the walls and because several may want to pass the same gap.
    void StepAsideWhenStuck(float delta)
    {
        if ((secondsSinceStuckCheck += delta) >= StuckSeconds)
        {
            isStuck =
                Vector2.Distance(Position, positionAtStuckCheck) < StuckDistance
                && Vector2.Distance(Position, Destination) > NearDestinationDistance
                && NavGrid.HasWallWithin(Position, Radius + StuckDistance);
            (positionAtStuckCheck, secondsSinceStuckCheck) = (Position, 0);
            if (isStuck)
                sideStepSign = -sideStepSign;
            if (
                Clearance == 0
                || Vector2.Distance(Position, heldAt) > (IsWedged ? 2 * Radius : MaxSpeed * WedgedSeconds / 4)
                || Vector2.Distance(Position, Destination) < NearDestinationDistance
            )
                (heldAt, secondsHeld) = (Position, 0);
            else
                secondsHeld += StuckSeconds;
        }
        if (isStuck && !IsWedged && secondsSinceStuckCheck < StuckSeconds / 2)
            DesiredVelocity = new Vector2(-DesiredVelocity.Y, DesiredVelocity.X) * sideStepSign;
    }

    internal void Move(Vector2 wish, float delta)
    {
        var change = wish - Velocity;
        float most = MaxAcceleration * delta,
            size = change.Length();
        var velocity = size > most ? Velocity + change * (most / size) : wish;
        // Only speeding up is limited. If braking were too, the path follower would overshoot its destination.
        float speed = velocity.Length(),
            limit = wish.Length();
        Velocity = speed > limit ? velocity * (limit / speed) : velocity;
        if (Node.Body is { } body)
            body.SetPathVelocity(Velocity);
        else if (Velocity != default)
            Node.MoveOnGroundPlane(Velocity * delta);
        if (TurnSpeed <= 0 || speed < .01f)
            return;
        float angle = Node.Angles.Z,
            turn = Rotations.WrapDegrees(MathF.Atan2(-velocity.X, velocity.Y) * 180 / MathF.PI - angle + 180) - 180;
        Node.Angles = new(0, 0, angle + Math.Clamp(turn, -TurnSpeed * delta, TurnSpeed * delta));
    }
}
