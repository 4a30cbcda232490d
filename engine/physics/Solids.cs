using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Plane = nkast.Aether.Physics2D.Dynamics.World;
using Point = nkast.Aether.Physics2D.Common.Vector2;
using Vector2 = System.Numerics.Vector2;

namespace Vornic.Engine;

/// <summary>What a body, or a collider that stands by itself, is to the solver. It is there only while something solid hangs on it.</summary>
sealed class Solid
{
    public nkast.Aether.Physics2D.Dynamics.Body? Body;
    public Vector2 Place;
    public float Angle,
        Mass;

    /// <summary>A circle around its node that nothing spins. The solver isn't told how it turns, which spares it a sine for every contact.</summary>
    public bool Round;

    public float AngleOf(Node node) => Round ? 0 : node.AngleOnPlane;
}

/// <summary>Moves bodies. Those with solid colliders push each other; the solver knows nothing of triggers.</summary>
static class Solids
{
    // Beyond this things are parked, not played with.
    const float Edge = 5000;

    // Who moves farther in a step might leap over a wall.
    const float Leap = .35f;

    // So much drag leaves no motion at all.
    const float Holding = 1000;

    // Contacts from which on a crowd counts as a heap.
    const int Heap = 1800;

    static Plane plane = NewPlane();

    // Things turn from solid to trigger and back all the time.
    static readonly Stack<nkast.Aether.Physics2D.Dynamics.Body> spares = [];

    // Nothing here is stacked: a crowd on the flat ground needs half the usual rounds.
    static readonly SolverIterations care = new() { VelocityIterations = 4, PositionIterations = 2 };

    static Plane NewPlane() => new(new Sweep()) { Gravity = Point.Zero };

    static Point P(Vector2 v) => new(v.X, v.Y);

    static Vector2 V(Point p) => new(p.X, p.Y);

    public static void Reset()
    {
        plane = NewPlane();
        spares.Clear();
    }

    public static void Step(float seconds)
    {
        if (seconds <= 0)
            return;
        nkast.Aether.Physics2D.Settings.ContinuousPhysics = false; // it would look out for the whole crowd when one of them leaps
        foreach (var body in Physics.Bodies)
            if (body.Simulated)
                Prepare(body, seconds);
        // In a heap each pushes several others: half the rounds do as well there, and the cost stays in line with the number.
        var rounds = plane.ContactCount > Heap ? care with { VelocityIterations = 2, PositionIterations = 1 } : care;
        plane.Step(seconds, ref rounds);
        foreach (var body in Physics.Bodies)
            if (body.Simulated && body.Solid.Body is { Awake: true, BodyType: not BodyType.Static })
                Follow(body, seconds);
    }

    static void Prepare(Body body, float seconds)
    {
        bool held = body.Kind == BodyKind.Static || body.Kind == BodyKind.Dynamic && (body.FixedPlace || body.Drag >= Holding);
        if (body.Solid.Body is not { } solid)
        {
            if (held)
            {
                body.Settle(default);
                return;
            }
            if (body.Kind == BodyKind.Dynamic)
            {
                body.Settle(body.Velocity / (1 + body.Drag * seconds));
                body.Spin /= 1 + body.SpinDrag * seconds;
            }
            if (body.Velocity != default)
                body.Node.MoveOnPlane(body.Velocity * seconds);
            if (body.Spin != 0 && !body.FixedTurn)
                body.Node.Rotate(new(0, 0, body.Spin * seconds), ownAxes: false);
            return;
        }
        var type =
            held ? BodyType.Static
            : body.Kind == BodyKind.Kinematic ? BodyType.Kinematic
            : BodyType.Dynamic;
        if (solid.BodyType != type)
        {
            solid.BodyType = type;
            body.Solid.Mass = 0;
        }
        if (solid.FixedRotation != body.FixedTurn)
        {
            solid.FixedRotation = body.FixedTurn;
            body.Solid.Mass = 0;
        }
        if (body.Solid.Mass != body.Mass && type == BodyType.Dynamic)
            solid.Mass = body.Solid.Mass = body.Mass;
        Put(body.Solid, body.Node);
        if (held)
        {
            body.Settle(default);
            return;
        }
        solid.LinearDamping = body.Drag;
        solid.AngularDamping = body.SpinDrag;
        solid.LinearVelocity = P(body.Velocity);
        if (!body.FixedTurn)
            solid.AngularVelocity = body.Spin * MathF.PI / 180;
    }

    // The node has been moved or turned since the last step.
    static void Put(Solid solid, Node node)
    {
        var place = node.OnPlane(default);
        float angle = solid.AngleOf(node);
        if (place == solid.Place && angle == solid.Angle)
            return;
        solid.Place = place;
        solid.Angle = angle;
        var at = P(place);
        solid.Body!.SetTransformIgnoreContacts(ref at, angle);
        solid.Body.Awake = true;
    }

    static void Follow(Body body, float seconds)
    {
        var solid = body.Solid;
        float farthest = MathF.Max(body.Velocity.Length() * seconds, Vector2.Distance(V(solid.Body!.Position), solid.Place));
        if (farthest > Leap && solid.Body.BodyType == BodyType.Dynamic)
            Leaps.StopAtWalls(solid.Body, P(solid.Place));
        body.Settle(V(solid.Body.LinearVelocity));
        var by = V(solid.Body.Position) - solid.Place;
        if (by != default)
            body.Node.MoveOnPlane(by);
        if (!body.FixedTurn)
        {
            body.Spin = solid.Body.AngularVelocity * 180 / MathF.PI;
            float turn = solid.Body.Rotation - solid.Angle;
            if (turn != 0)
                body.Node.Rotate(new(0, 0, turn * 180 / MathF.PI), ownAxes: false);
        }
        solid.Place = body.Node.OnPlane(default);
        solid.Angle = solid.AngleOf(body.Node);
    }

    // ---- fixtures ----

    /// <summary>Gives a collider the fixture that suits it now, or none.</summary>
    public static void Refresh(Collider c)
    {
        if (c.IsTrigger || !c.Touches || MathF.Abs(c.Outline.Center.X) > Edge || MathF.Abs(c.Outline.Center.Y) > Edge)
        {
            Remove(c);
            return;
        }
        var node = c.Owner?.Node ?? c.Node;
        var solid = c.Owner?.Solid ?? (c.Standing ??= new());
        var origin = node.OnPlane(default);
        if (solid.Body == null)
            solid.Round = c.Owner is { FixedTurn: true } && c.Outline.Corners == null && c.Outline.Center == origin;
        var frame = new Frame(origin, solid.AngleOf(node));
        if (c.Fixture != null && (c.Fixture.Body != solid.Body || !Fits(c.Fixture.Shape, c.Outline, frame)))
            Remove(c);
        if (c.Fixture == null)
        {
            if (solid.Body == null)
            {
                solid.Body = NewBody(frame);
                solid.Body.Tag = solid;
                (solid.Place, solid.Angle) = (frame.Origin, frame.Angle);
            }
            c.Fixture = c.LastFixture is { } last && Fits(last.Shape, c.Outline, frame) ? last : new(Shape(c.Outline, frame));
            solid.Body.Add(c.Fixture);
            c.Fixture.Tag = c;
            c.Fixture.Friction = 0;
            solid.Mass = 0;
        }
        if (c.Owner == null)
            Put(solid, node);
        SetLayer(c);
    }

    static nkast.Aether.Physics2D.Dynamics.Body NewBody(in Frame frame)
    {
        if (!spares.TryPop(out var body))
            return plane.CreateBody(P(frame.Origin), frame.Angle);
        plane.Add(body);
        (body.BodyType, body.FixedRotation, body.Awake) = (BodyType.Static, false, true);
        var at = P(frame.Origin);
        body.SetTransformIgnoreContacts(ref at, frame.Angle);
        return body;
    }

    static void SetLayer(Collider c)
    {
        var (own, meets) = ((Category)(1 << c.Layer), (Category)Physics.MaskOf(c.Layer));
        if (c.Fixture!.CollisionCategories != own)
            c.Fixture.CollisionCategories = own;
        if (c.Fixture.CollidesWith != meets)
            c.Fixture.CollidesWith = meets;
    }

    /// <summary>The space of a body, in which its fixtures lie.</summary>
    readonly struct Frame(Vector2 origin, float angle)
    {
        public readonly Vector2 Origin = origin;
        public readonly float Angle = angle;
        readonly (float Sin, float Cos) turn = MathF.SinCos(angle);

        public Point Local(Vector2 at)
        {
            at -= Origin;
            return new(at.X * turn.Cos + at.Y * turn.Sin, at.Y * turn.Cos - at.X * turn.Sin);
        }
    }

    static Shape Shape(in Outline outline, in Frame frame)
    {
        if (outline.Corners == null)
            return new CircleShape(outline.Radius, 1) { Position = frame.Local(outline.Center) };
        var corners = new Vertices(outline.Corners.Length);
        foreach (var corner in outline.Corners)
            corners.Add(frame.Local(corner));
        return new PolygonShape(corners, 1);
    }

    static bool Fits(Shape shape, in Outline outline, in Frame frame)
    {
        const float close = 2e-3f;
        if (shape is CircleShape circle)
            return outline.Corners == null
                && MathF.Abs(circle.Radius - outline.Radius) < close
                && (circle.Position - frame.Local(outline.Center)).LengthSquared() < close * close;
        var corners = ((PolygonShape)shape).Vertices;
        if (outline.Corners?.Length != corners.Count)
            return false;
        // The solver may begin with another corner.
        var first = frame.Local(outline.Corners[0]);
        int shift = 0;
        while (shift < corners.Count && (corners[shift] - first).LengthSquared() > close * close)
            shift++;
        for (int i = 0; i < corners.Count; i++)
            if (shift == corners.Count || (corners[(i + shift) % corners.Count] - frame.Local(outline.Corners[i])).LengthSquared() > close * close)
                return false;
        return true;
    }

    public static void LayersChanged()
    {
        foreach (var body in plane.BodyList)
        foreach (var fixture in body.FixtureList)
            SetLayer((Collider)fixture.Tag);
    }

    public static void Remove(Collider c)
    {
        if (c.Fixture is not { } fixture)
            return;
        (c.LastFixture, c.Fixture) = (fixture, null);
        var body = fixture.Body;
        body.Remove(fixture);
        if (body.FixtureList.Count > 0)
            return;
        plane.Remove(body);
        ((Solid)body.Tag).Body = null;
        spares.Push(body);
    }

    public static void Remove(Body body)
    {
        for (int i = body.Colliders.Count - 1; i >= 0; i--)
            Remove(body.Colliders[i]);
    }
}
