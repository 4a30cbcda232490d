/*
 * Checks that walkers find their way over a grid made from wall colliders. A test places boxes
 * with Wall, calls NavGrid.Scan over a square region, then either asks the grid directly or makes
 * a Walker and steps the host for a little longer than the way should take. Walls are placed
 * before the scan, and a wall taken away is followed by a new scan. The wall mask is static, so
 * the constructor sets it ahead of each test, and Dispose fails a test that left an exception
 * behind in ExceptionGuard.
 */
namespace Vornic.Tests;

public sealed class PathTests : IDisposable
{
    const int Walls = 12;
    readonly Host host = new(new() { Seed = 1 });

    public PathTests() => NavGrid.WallMask = 1 << Walls;

    public void Dispose()
    {
        Assert.Null(ExceptionGuard.LastException);
        host.Dispose();
    }

    /// <summary>
    /// The position is the middle of the box, so Wall(0, 0, 8, 8) covers -4 to 4 both ways. The
    /// layer is what makes the scan count it as a wall.
    /// </summary>
    static void Wall(float x, float y, float width, float height) =>
        new Node("wall") { Position = new(x, y, 0), Layer = Walls }.Add<BoxCollider>(b => b.Size = new(width, height));

    /// <summary>
    /// The collider and the follower hold the radius separately, so a test that wants a wider
    /// walker has to change both.
    /// </summary>
    static PathFollower Walker(float x, float y, Vector2 to, float speed = 4)
    {
        var node = new Node("walker") { Position = new(x, y, 0) };
        node.Add<Body>();
        node.Add<CircleCollider>(c => c.Radius = .4f);
        node.Add<Avoidance>();
        return node.Add<PathFollower>(f =>
        {
            f.Destination = to;
            f.MaxSpeed = speed;
            f.Radius = .4f;
        });
    }

    static Vector2 Place(PathFollower f) => new(f.Node.Position.X, f.Node.Position.Y);

    [Fact]
    public void DeepInAWallTheNearestGroundIsFoundEachTimeAnew()
    {
        Wall(0, 0, 8, 8);
        NavGrid.Scan(new(-10), new(10));
        Vector2 left = new(-.2f, .1f),
            right = new(.2f, .1f);
        // The second round shows that an answer does not depend on which point was asked about
        // before it.
        for (int time = 0; time < 2; time++)
        {
            Assert.Equal((-4.75f, .25f), (NavGrid.NearestWalkable(left).X, NavGrid.NearestWalkable(left).Y));
            Assert.Equal((4.75f, .25f), (NavGrid.NearestWalkable(right).X, NavGrid.NearestWalkable(right).Y));
        }
        Scenes.Find("wall")!.DestroyNow();
        NavGrid.Scan(new(-10), new(10));
        // With the wall gone the point is walkable itself and comes back unchanged, not moved to
        // the middle of a cell.
        Assert.Equal(left, NavGrid.NearestWalkable(left));
    }

    [Fact]
    public void APathLeadsAroundWalls()
    {
        Wall(0, 0, 10, 1);
        Wall(4.5f, -3, 1, 6);
        NavGrid.Scan(new(-10), new(10));
        // The wall's face is at y = .5. A point .3 away from it is too close to walk on, one .8
        // away is not.
        Assert.False(NavGrid.IsWalkable(new(0, .8f)));
        Assert.True(NavGrid.IsWalkable(new(0, 1.3f)));
        Assert.False(NavGrid.HasStraightWay(new(0, -3), new(0, 3)));
        Assert.True(NavGrid.HasStraightWay(new(-9, -3), new(-9, 3)));

        var requester = new Node("requester").Add<PathRequester>();
        Vector2[] found = [];
        requester.PathFound += path => found = [.. path];
        requester.RequestPath(new(0, -3), new(0, 3));
        // The request is answered during a step, not inside the call, so the handler must be
        // attached before the host steps.
        Assert.False(requester.IsDone);
        host.Step(1 / 30f);
        Assert.True(requester.IsDone);
        Assert.Equal((new(0, -3), new(0, 3)), (found[0], found[^1]));
        for (int i = 1; i < found.Length; i++)
            Assert.True(NavGrid.HasStraightWay(found[i - 1], found[i]));
        float length = found.Zip(found.Skip(1), Vector2.Distance).Sum();
        // Touching the bare corners at x = -5 would give about 5.6 + 1 + 5.6 = 12.2, so the lower
        // bound also demands some clearance from the wall.
        Assert.InRange(length, 13.7f, 15); // around the left end of the wall; the right one is closed

        var walker = Walker(0, -3, new(0, 3));
        host.Step(1 / 30f);
        // 130 frames at speed 4 allow about 17 units, enough for the longest path accepted above.
        for (int i = 0; i < 130; i++)
            host.Step(1 / 30f);
        Assert.True(walker.HasArrived);
        Assert.Equal(0, Vector2.Distance(Place(walker), new(0, 3)), .05f);
    }

    /// <summary>
    /// The gap runs from x = -1 to 1 and is 2 wide, while this walker is 2.4 across. He must take
    /// the outer end of a wall, for which 180 frames give him 24 units.
    /// </summary>
    [Fact]
    public void AWideWalkerGoesRoundAGapThatWouldHoldHimFast()
    {
        Wall(-3, 0, 4, 1);
        Wall(3, 0, 4, 1);
        NavGrid.Scan(new(-10), new(10));
        var walker = Walker(0, -3, new(0, 3));
        walker.Radius = walker.Get<CircleCollider>()!.Radius = 1.2f;
        for (int i = 0; i < 180; i++)
            host.Step(1 / 30f);
        Assert.True(walker.HasArrived);
    }

    [Fact]
    public void WhoIsWedgedBesideAnObstacleOffTheGridKnowsItUntilHeIsPast()
    {
        Wall(-6.4f, 0, 10, 1);
        Wall(6.4f, 0, 10, 1);
        // The rubble is not on the wall layer, so the scan leaves it out. The grid sees a gap of
        // 2.8, but from the rubble's edge at -.45 to the wall at 1.4 there is 1.85, too little for
        // a walker 2.4 across.
        new Node("rubble") { Position = new(-.9f, 0, 0) }.Add<CircleCollider>(c => c.Radius = .45f);
        NavGrid.Scan(new(-10), new(10));
        var walker = Walker(0, 3, new(0, -7));
        var body = walker.Get<CircleCollider>()!;
        walker.Radius = body.Radius = 1.2f;
        bool wasWedged = false;
        for (int i = 0; i < 360; i++)
        {
            host.Step(1 / 30f);
            // The collider is a trigger for as long as the follower reports being wedged, which
            // lets him slip past and turns him solid again afterwards.
            wasWedged |= body.IsTrigger = walker.IsWedged;
        }
        Assert.Equal((true, false, true), (wasWedged, walker.IsWedged, walker.HasArrived));
    }

    [Fact]
    public void WhoWalksSquareAgainstAnEdgeThatTheCellsMissStepsAside()
    {
        // The box begins at x = .66 and the shifted collider has its middle at .69, so it meets
        // the lower edge squarely and gets no sideways push from a corner.
        Wall(1.16f, 0, 1, 1);
        NavGrid.Scan(new(-10), new(10));
        var walker = Walker(.49f, -3, new(.49f, 6));
        walker.Get<CircleCollider>()!.Offset = new(.2f, 0);
        for (int i = 0; i < 240; i++)
            host.Step(1 / 30f);
        Assert.True(walker.HasArrived);
    }

    [Fact]
    public void AClosedYardIsNotJoinedToTheStreet()
    {
        foreach (var (x, y, w, h) in new[] { (0, 2, 5, 1), (0, -2, 5, 1), (2, 0, 1, 5), (-2, 0, 1, 5) })
            Wall(x, y, w, h);
        NavGrid.Scan(new(-10), new(10));
        Vector2 yard = default,
            street = new(-8, 0);
        Assert.False(NavGrid.AreConnected(yard, street));
        Assert.True(NavGrid.AreConnected(new(8, 0), street));
        // Seen from the street, the nearest reachable point to the yard has to lie outside the
        // walls; seen from within, it is the yard itself, give or take half a unit.
        Assert.True(NavGrid.AreConnected(NavGrid.NearestReachable(yard, from: street), street));
        Assert.Equal(yard, NavGrid.NearestReachable(yard, from: new(.5f, .5f)), (a, b) => Vector2.Distance(a, b) < .5f);
    }

    /// <summary>
    /// The pocket is closed like the yard but 1.3 wide instead of 3, its middle .65 from the walls.
    /// A walker in so tight a place must still be given ways to the outside.
    /// </summary>
    [Fact]
    public void WhoStandsInACrannyIsNotCutOffFromTheStreet()
    {
        foreach (var (x, y, w, h) in new (float, float, float, float)[] { (.25f, 1, 2, .2f), (.25f, -.5f, 2, .2f), (1, .25f, .2f, 2), (-.5f, .25f, .2f, 2) })
            Wall(x, y, w, h);
        NavGrid.Scan(new(-10), new(10));
        Vector2 cranny = new(.25f),
            street = new(-8, 0);
        Assert.True(NavGrid.AreConnected(cranny, street));
        Assert.Equal(street, NavGrid.NearestReachable(street, from: cranny));
    }

    [Fact]
    public void WhereNoWayLeadsItGoesAsNearAsItCan()
    {
        foreach (var (x, y, w, h) in new[] { (0, 2, 5, 1), (0, -2, 5, 1), (2, 0, 1, 5), (-2, 0, 1, 5) })
            Wall(x, y, w, h);
        NavGrid.Scan(new(-10), new(10));
        var walker = Walker(-8, 0, default, speed: 10);
        for (int i = 0; i < 60; i++)
        {
            host.Step(1 / 30f);
        }
        // The yard's outer face is 2.5 from the middle, so the walker stops a little way off it.
        Assert.Equal(3.2f, Place(walker).Length(), .4f);
    }

    [Fact]
    public void SpeedZeroAndSwitchingOffStopAtOnce()
    {
        var walker = Walker(0, 0, new(50, 0));
        for (int i = 0; i < 20; i++)
            host.Step(1 / 30f);
        Assert.Equal(4, walker.Velocity.X, .01f);
        walker.MaxSpeed = 0;
        var place = Place(walker);
        host.Step(1 / 30f);
        Assert.Equal(place, Place(walker));
        walker.MaxSpeed = 4;
        for (int i = 0; i < 20; i++)
            host.Step(1 / 30f);
        walker.Enabled = false;
        place = Place(walker);
        host.Step(1 / 30f);
        Assert.Equal(place, Place(walker));
    }

    [Fact]
    public void TwoWhoMeetHeadOnPassEachOther()
    {
        PathFollower a = Walker(-5, 0, new(5, 0)),
            b = Walker(5, 0, new(-5, 0));
        for (int i = 0; i < 100; i++)
            host.Step(1 / 30f);
        // Rounding leaves room for half a unit of error along x; how far they swerved in y is not
        // checked.
        Assert.Equal((5, -5), (MathF.Round(Place(a).X), MathF.Round(Place(b).X)));
    }

    [Fact]
    public void TheSameSeedGivesTheSameCrowd()
    {
        Assert.Equal(Crowd(), Crowd());

        static string Crowd()
        {
            using var host = new Host(new() { Seed = 5 });
            // Set after the new host is made, so that both runs scan with the same mask whatever
            // happened before.
            NavGrid.WallMask = 1 << Walls;
            for (int i = 0; i < 6; i++)
                Wall(GameRandom.Range(-8f, 8f), GameRandom.Range(-8f, 8f), 3, 1);
            NavGrid.Scan(new(-12), new(12));
            // ToList creates the walkers now and once. A lazy sequence would make none before the
            // steps and new ones when the positions are read.
            var all = Enumerable.Range(0, 60).Select(_ => Walker(GameRandom.Range(-10f, 10f), GameRandom.Range(-10f, 10f), default)).ToList();
            for (int i = 0; i < 90; i++)
                host.Step(1 / 30f);
            return string.Join(' ', all.Select(f => f.Node.Position));
        }
    }
}
