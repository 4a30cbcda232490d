/*
 * Checks overlaps, collisions and queries by writing down what colliders are told. Thing builds a
 * node with a circle and an Ear, and the Ear puts a short note into the shared list heard for each
 * callback. Step clears that list, runs some frames and returns the new notes as one string,
 * whereas calling host.Step directly lets notes pile up across frames. Tests that push bodies set
 * the velocity again before each frame, because contacts may change it. Dispose fails a test that
 * left an exception behind in ExceptionGuard.
 */
namespace Vornic.Tests;

public sealed class PhysicsTests : IDisposable
{
    readonly Host host = new(new() { Seed = 1 });
    readonly List<string> heard = [];

    public void Dispose()
    {
        Assert.Null(ExceptionGuard.LastException);
        host.Dispose();
    }

    /// <summary>
    /// Notes read "a+b" when a is told that b came in, "a-b" when it is told that b left, and "a!b"
    /// for a solid collision.
    /// </summary>
    sealed class Ear : Component
    {
        /// <summary>
        /// Has no usable value until Thing sets it, so an Ear added in any other way would fail at
        /// its first callback.
        /// </summary>
        public List<string> Into = null!;
        public Action<Collider>? OnTouch;

        protected internal override void OnTriggerEnter(Collider other)
        {
            Into.Add($"{Node.Name}+{other.Node.Name}");
            OnTouch?.Invoke(other);
        }

        /// <summary>
        /// Reads the other's tag and its Ear on purpose, to show that these still work when the
        /// other is being destroyed. When a leaves b, b notes "b-a taga": the tag "tag", then the
        /// name found through a's Ear.
        /// </summary>
        protected internal override void OnTriggerExit(Collider other) =>
            Into.Add($"{Node.Name}-{other.Node.Name} {other.Tag}{other.Node.Get<Ear>()?.Node.Name}");

        protected internal override void OnCollisionEnter(Collider other) => Into.Add($"{Node.Name}!{other.Node.Name}");
    }

    /// <summary>
    /// By default a kinematic trigger of radius .5, so two of them overlap when their middles are
    /// less than 1 apart. A null body adds no Body at all, leaving a bare collider.
    /// </summary>
    Node Thing(string name, float x, float y = 0, bool trigger = true, BodyKind? body = BodyKind.Kinematic, float radius = .5f)
    {
        var node = new Node(name) { Position = new(x, y, 0), Tag = "tag" };
        if (body is { } kind)
            node.Add<Body>(b => b.Kind = kind);
        node.Add<CircleCollider>(c =>
        {
            c.IsTrigger = trigger;
            c.Radius = radius;
        });
        node.Add<Ear>(e => e.Into = heard);
        return node;
    }

    string Step(int frames = 1)
    {
        heard.Clear();
        for (int i = 0; i < frames; i++)
            host.Step(1 / 30f);
        return string.Join(", ", heard);
    }

    const string Met = "a+b, b+a";

    /// <summary>
    /// Before each of these, a is at x = 10 through its parent and b is at 0. Growing works because
    /// radius 20 spans the distance, scaling because .5 * 30 = 15 does; dropping the parent while
    /// keeping the local position puts a at 0.
    /// </summary>
    public static TheoryData<string, Action<Node, Node>> WaysIn =>
        new()
        {
            { "moved", (a, b) => a.Position = new(0, 0, 0) },
            { "parent moved", (a, b) => a.Parent!.Position -= new Vector3(10, 0, 0) },
            { "grown", (a, b) => a.Get<CircleCollider>()!.Radius = 20 },
            { "scaled", (a, b) => a.LocalScale = new(30) },
            { "offset", (a, b) => a.Get<CircleCollider>()!.Offset = new(-10, 0) },
            { "reparented", (a, b) => a.SetParent(null, keepWorldTransform: false) },
        };

    [Theory, MemberData(nameof(WaysIn))]
    public void AnOverlapIsToldToBothOnce(string _, Action<Node, Node> bring)
    {
        var above = new Node("above") { Position = new(10, 0, 0) };
        var b = Thing("b", 0, body: null);
        var a = Thing("a", 0);
        // a was made on top of b, but no step has run yet, so the overlap is gone before anything
        // could be told.
        a.SetParent(above, keepWorldTransform: false);
        Assert.Equal("", Step(2));
        bring(a, b);
        // Three frames must give one note to each side, not one per frame. The notes are sorted
        // because their order is not part of the rule.
        Assert.Equal(Met, string.Join(", ", Step(3).Split(", ").Order()));
    }

    /// <summary>
    /// Each row has a way to take a out of the overlap and the way that undoes it.
    /// </summary>
    public static TheoryData<string, Action<Node>, Action<Node>> Switches =>
        new()
        {
            { "collider", n => n.Get<CircleCollider>()!.Enabled = false, n => n.Get<CircleCollider>()!.Enabled = true },
            { "body", n => n.Get<Body>()!.Simulated = false, n => n.Get<Body>()!.Simulated = true },
            { "node", n => n.Active = false, n => n.Active = true },
            { "size", n => n.LocalScale = new(1, 0, 1), n => n.LocalScale = Vector3.One },
            { "far away", n => n.Position = new(1000, 100000, 0), n => n.Position = default },
        };

    [Theory, MemberData(nameof(Switches))]
    public void GoingEndsAnOverlapAndComingBackBeginsItAnew(string _, Action<Node> off, Action<Node> on)
    {
        var a = Thing("a", 0);
        Thing("b", .3f);
        Assert.Equal(Met, Step(3));
        off(a);
        // Looks for b's note within the text, since a may or may not hear of its own going.
        Assert.Contains("b-a taga", Step(3));
        on(a);
        Assert.Equal(Met, Step(3));
    }

    [Fact]
    public void OffAndOnBetweenTwoStepsBeginsAnew()
    {
        var a = Thing("a", 0);
        Thing("b", .3f);
        Step();
        a.Get<CircleCollider>()!.Enabled = false;
        a.Get<CircleCollider>()!.Enabled = true;
        // The quick switch must not go unnoticed: whatever exits are told first, both enters have
        // to come again at the end.
        Assert.EndsWith(Met, Step());
    }

    [Fact]
    public void TheDestroyedCanStillBeReadAtTheExit()
    {
        var a = Thing("a", 0);
        Thing("b", .3f);
        Step();
        a.Destroy();
        host.Step(.02f);
        // Stepping the host directly keeps the first two notes in the list. The exact text also
        // shows that the destroyed a is not told of an exit itself.
        Assert.Equal("a+b, b+a, b-a taga", string.Join(", ", heard));
    }

    [Fact]
    public void LayerTriggerAndKindMayChangeDuringAnOverlap()
    {
        Physics.SetLayersCollide(1, 2, false);
        var a = Thing("a", 0);
        var b = Thing("b", .3f);
        (a.Layer, b.Layer) = (1, 3);
        Assert.Equal(Met, Step());
        // From here on the pair stays in place while its settings change. None of the changes may
        // end the overlap or begin it again, even layers 1 and 2, which do not collide.
        a.Layer = 4;
        Assert.Equal("", Step());
        (a.Layer, b.Layer) = (1, 2);
        Assert.Equal("", Step());
        a.Get<CircleCollider>()!.IsTrigger = false;
        Assert.Equal("", Step());
        b.Get<CircleCollider>()!.IsTrigger = false;
        Assert.Equal("", Step());
        a.Get<Body>()!.Kind = BodyKind.Static;
        Assert.Equal("", Step());
        // Moving apart does end it, and it is still reported as a trigger exit although neither
        // collider is a trigger any more.
        a.Position = new(5, 0, 0);
        Assert.Contains("a-b", Step());
    }

    [Fact]
    public void LayersThatDoNotMeetPassThroughEachOther()
    {
        Physics.SetLayersCollide(1, 2, false);
        var a = Thing("a", 0, trigger: false, body: BodyKind.Dynamic);
        var b = Thing("b", 1.2f, trigger: false, body: BodyKind.Dynamic);
        (a.Layer, b.Layer) = (1, 2);
        a.Get<Body>()!.Velocity = new(6, 0);
        Assert.Equal("", Step(15));
        // 15 frames are half a second, so a goes 3 units at speed 6, straight through b at 1.2. b
        // must not have moved at all.
        Assert.Equal(3, a.Position.X, .01f);
        Assert.Equal(1.2f, b.Position.X);
    }

    [Fact]
    public void TheFirstContactMaySwitchOffTheCollider()
    {
        var bullet = Thing("bullet", 0);
        Thing("a", .2f);
        Thing("b", .3f);
        bullet.Get<Ear>()!.OnTouch = _ => bullet.Get<CircleCollider>()!.Enabled = false;
        // The contact being told is finished for both sides, a+bullet included. The bullet's
        // overlap with b is then dropped, while a and b still meet.
        Assert.Equal("bullet+a, a+bullet, a+b, b+a", Step());
    }

    /// <summary>
    /// Has no assertion of its own. It passes if destroying, creating, moving and querying from
    /// inside a callback leave no exception for Dispose to find.
    /// </summary>
    [Fact]
    public void CallbacksMayDoAnything()
    {
        var a = Thing("a", 0);
        for (int i = 0; i < 5; i++)
            Thing("b" + i, .1f * i);
        a.Get<Ear>()!.OnTouch = other =>
        {
            other.Node.DestroyNow();
            Thing("new", 0).SetParent(a);
            a.Position += new Vector3(3, 0, 0);
            Physics.FindCollidersInCircle(default, 5, -1, []);
        };
        Step(5);
    }

    [Fact]
    public void SolidBodiesStopAtWallsAndPushByMass()
    {
        var wall = new Node("wall") { Position = new(3, 0, 0), LocalScale = new(.5f, 4, 1) };
        // Size times scale gives a wall 1 wide and 8 high. Its face is at 2.5, so a circle of
        // radius .5 comes to rest at x = 2.
        wall.Add<BoxCollider>(b => b.Size = new(2, 2));
        var a = Thing("a", 0, trigger: false, body: BodyKind.Dynamic);
        for (int i = 0; i < 30; i++)
        {
            a.Get<Body>()!.Velocity = new(8, 1);
            host.Step(1 / 30f);
        }
        Assert.Equal(2, a.Position.X, .03f);
        Assert.InRange(a.Position.Y, .8f, 1.1f); // slides along it
        // Thirty frames of pressing count as one collision. The wall has no Ear and adds no note.
        Assert.Single(heard, "a!wall");

        a.Position = new(-5, 0, 0);
        var heavy = Thing("heavy", -4, trigger: false, body: BodyKind.Dynamic);
        // The two start out just touching. Against such a mass ten frames of pushing may move it
        // by no more than a hundredth.
        heavy.Get<Body>()!.Mass = 1e9f;
        for (int i = 0; i < 10; i++)
        {
            a.Get<Body>()!.Velocity = new(8, 0);
            host.Step(1 / 30f);
        }
        Assert.Equal(-4, heavy.Position.X, .01f);
    }

    [Fact]
    public void ACrowdKeepsApartWhoeverLeavesItAndComesBack()
    {
        var crowd = Enumerable.Range(0, 30).Select(i => Thing("one", i % 6 * 1.5f, i / 6 * 1.5f, trigger: false, body: BodyKind.Dynamic)).ToList();
        Physics.SetLayersCollide(0, 1, collide: false);
        // Three ways of no longer being solid to the others: as a trigger, on a layer that does
        // not collide with theirs, or inactive.
        Action<Node, bool>[] ways =
        [
            (one, away) => one.Get<Collider>()!.IsTrigger = away,
            (one, away) => one.Layer = away ? 1 : 0,
            (one, away) => one.Active = !away,
        ];
        for (int frame = 0; frame < 180; frame++)
        {
            // Every third of the first 27 bodies leaves at frame 60 and returns at 70, three by
            // each way. By then the crowd may have closed over their places, so they have to be
            // pushed apart again.
            if (frame is 60 or 70)
                for (int i = 0; i < 9; i++)
                    ways[i % ways.Length](crowd[i * 3], frame == 60);
            foreach (var one in crowd)
                one.Get<Body>()!.Velocity = new Vector2(4 - one.Position.X, 3 - one.Position.Y) * .2f;
            Step();
        }
        // The bodies are 1 across. The nearest neighbour may be neither much closer, which would
        // be an overlap, nor much farther, which would be a gap.
        Assert.All(crowd, one => Assert.InRange(crowd.Except([one]).Min(other => Vector3.Distance(one.Position, other.Position)), .9f, 1.1f));
    }

    [Fact]
    public void MuchDragHoldsABody()
    {
        var a = Thing("a", 0, trigger: false, body: BodyKind.Dynamic);
        a.Get<Body>()!.Drag = 10000;
        var b = Thing("b", -1.5f, trigger: false, body: BodyKind.Dynamic);
        for (int i = 0; i < 30; i++)
        {
            a.Get<Body>()!.Velocity = new(5, 5);
            b.Get<Body>()!.Velocity = new(8, 0);
            host.Step(1 / 30f);
        }
        // Exactly zero: neither its own velocity nor the push from b moves the body while the drag
        // is this high.
        Assert.Equal(default, a.Position);
        a.Get<Body>()!.Drag = 0;
        a.Get<Body>()!.Velocity = new(0, 3);
        host.Step(1 / 30f);
        // One frame at speed 3 is .1, so the body moves freely as soon as the drag is gone.
        Assert.True(a.Position.Y > .09f);
    }

    [Fact]
    public void AColliderBelongsToTheNearestBodyAbove()
    {
        var car = Thing("car", 0, trigger: false, body: BodyKind.Dynamic);
        var rider = Thing("rider", 0);
        rider.SetParent(car);
        Thing("b", 2, body: null);
        rider.Get<Body>()!.Simulated = false;
        car.Get<Body>()!.Velocity = new(0, 3);
        // The rider sits right on the car, yet with its own body not simulated nothing is told. It
        // is still carried along, 3 units a second for a third of a second.
        Assert.Equal("", Step(10));
        Assert.Equal(1, rider.Position.Y, .01f);
        rider.Get<Body>()!.Simulated = true;
        // Far enough from the car, now at y = 1, that the overlap with b is the one thing to hear.
        rider.Position = new(2, 0, 0);
        Assert.Equal("b+rider, rider+b", string.Join(", ", Step().Split(", ").Order()));
    }

    [Fact]
    public void RaysAndCirclesSeeWhatStandsThereNow()
    {
        var near = Thing("near", 4, trigger: false);
        var far = Thing("far", 8, trigger: false);
        Thing("ghost", 2);
        far.Layer = 5;
        // The direction has length 2, yet the distance comes out in world units: 4 less the radius
        // .5. The ghost at 2 is a trigger and is passed over by default.
        Assert.Equal((near.Get<Collider>(), 3.5f), Physics.RayCast(default, new(2, 0), 20) is { } hit ? (hit.Collider, hit.Distance) : default);
        Assert.Same(far, Physics.RayCast(default, new(1, 0), 20, 1 << 5)!.Value.Collider.Node);
        Assert.Equal("ghost", Physics.RayCast(default, new(1, 0), 20, includeTriggers: true)!.Value.Collider.Node.Name);
        Assert.Null(Physics.RayCast(default, new(1, 0), 3));
        // No step runs anywhere in this test, so queries must notice moves and destruction by
        // themselves.
        near.Position = new(0, 5, 0);
        Assert.Same(far, Physics.RayCast(default, new(1, 0), 20)!.Value.Collider.Node);
        List<Collider> round = [];
        Physics.FindCollidersInCircle(new(0, 5), 1, -1, round);
        Assert.Equal([near.Get<Collider>()!], round);
        far.Destroy();
        Assert.Null(Physics.RayCast(default, new(1, 0), 20));
    }

    /// <summary>
    /// The beam runs from the origin to 10 units out along the diagonal, through (5, 5). Were the
    /// angle ignored it would lie along the x axis and the results would be swapped.
    /// </summary>
    [Fact]
    public void BoxesTurnWithTheirNode()
    {
        var beam = new Node("beam") { Angles = new(0, 0, 45) };
        beam.Add<BoxCollider>(b =>
        {
            b.Size = new(10, .2f);
            b.Offset = new(5, 0);
            b.IsTrigger = true;
        });
        Thing("hit", 5, 5, radius: .1f);
        Thing("missed", 5, 0, radius: .1f);
        Assert.Equal("hit+beam", Step());
    }

    /// <summary>
    /// The slanted side is the line x + y = 4. (1.5, 1.5) adds up to 3 and is inside; (2.5, 2.5)
    /// adds up to 5 and is outside, though still within the box around the corners.
    /// </summary>
    [Fact]
    public void APolygonEndsWhereItsCornersSay()
    {
        new Node("wedge").Add<PolygonCollider>(p =>
        {
            p.Points = [new(0, 0), new(4, 0), new(0, 4)];
            p.IsTrigger = true;
        });
        Thing("hit", 1.5f, 1.5f, radius: .1f);
        Thing("missed", 2.5f, 2.5f, radius: .1f);
        Assert.Equal("hit+wedge", Step());
    }

    [Fact]
    public void AFastBodyDoesNotJumpThroughAWallNorOutOfACrowd()
    {
        new Node("wall") { Position = new(3, 0, 0) }.Add<BoxCollider>(b => b.Size = new(.5f, 100));
        // Rows of ten reach back from x = 0 to -9, one unit apart, so those behind press on those
        // in front.
        var all = Enumerable.Range(0, 60).Select(i => Thing("a", -i % 10, i / 10, trigger: false, body: BodyKind.Dynamic, radius: .4f)).ToList();
        for (int i = 0; i < 60; i++)
        {
            // Speed 30 is a whole unit per frame, twice the thickness of the wall.
            foreach (var one in all)
                one.Get<Body>()!.Velocity = new(30, 0);
            host.Step(1 / 30f);
        }
        // Contact with the wall's face at 2.75 is at 2.35; the rest is allowance for the pressure
        // of the crowd.
        Assert.All(all, one => Assert.True(one.Position.X < 2.5f, one.Position.ToString()));
    }

    [Fact]
    public void AMovedWallStopsBodiesWhereItIsNow()
    {
        var wall = new Node("wall") { Position = new(30, 0, 0) };
        wall.Add<BoxCollider>(b => b.Size = new(1, 10));
        var a = Thing("a", 0, trigger: false, body: BodyKind.Dynamic);
        // Lets physics take in the wall at its old place first, so that the move afterwards is
        // what gets tested.
        Step();
        wall.Position = new(3, 0, 0);
        for (int i = 0; i < 30; i++)
        {
            a.Get<Body>()!.Velocity = new(8, 0);
            host.Step(1 / 30f);
        }
        Assert.Equal(2, a.Position.X, .03f);
    }
}
