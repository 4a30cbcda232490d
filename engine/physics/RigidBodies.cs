using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Point = nkast.Aether.Physics2D.Common.Vector2;
using SolverWorld = nkast.Aether.Physics2D.Dynamics.World;
using Vector2 = System.Numerics.Vector2;

namespace Vornic.Engine;

/// <summary>Links a <see cref="Body"/>, or a collider that belongs to none, to its body in the physics solver. The solver has one only while there is a collider that isn't a trigger.</summary>
sealed class SolverLink
{
    public nkast.Aether.Physics2D.Dynamics.Body? Body;

    // The values last exchanged with the solver. A mass of 0 means that it must be set again.
    public Vector2 Position;
    public float Angle,
        Mass;

    /// <summary>Whether the body's angle is always 0 in the solver. That is so for a circle around the body's centre if its rotation is fixed, and saves time at every contact.</summary>
    public bool IgnoresRotation;

    public float AngleOf(Node node) => IgnoresRotation ? 0 : node.AngleOnGroundPlane;
}

/// <summary>Moves all bodies. The physics solver simulates those that can collide. Bodies that have only triggers are moved without it.</summary>
static class RigidBodies
{
    // The game moves unused objects farther away than this, and the solver ignores them there.
    const float MaxDistanceFromOrigin = 5000;

    // A body that moves farther than this in one step might pass through a wall.
    const float MinTunnellingDistance = .35f;

    // A body with at least this much drag could hardly move, so the solver treats it as static.
    const float ImmovableDrag = 1000;

    // With more contacts than this, the solver does fewer iterations.
    const int CrowdContactCount = 1800;

    static SolverWorld solver = CreateSolver();

    // The solver's bodies that aren't in use. They are reused, because colliders often turn into triggers and back.
    static readonly Stack<nkast.Aether.Physics2D.Dynamics.Body> bodyPool = [];

    // Half the usual iterations are enough, because bodies on a plane are never stacked.
    static readonly SolverIterations iterations = new() { VelocityIterations = 4, PositionIterations = 2 };

    static SolverWorld CreateSolver() => new(new SweepAndPrune()) { Gravity = Point.Zero };

    static Point ToSolver(Vector2 v) => new(v.X, v.Y);

    static Vector2 FromSolver(Point p) => new(p.X, p.Y);

    static RigidBodies() => Host.Ended += Reset;

    static void Reset()
    {
        solver = CreateSolver();
        bodyPool.Clear();
    }

    public static void Step(float seconds)
    {
        if (seconds <= 0)
            return;
        nkast.Aether.Physics2D.Settings.ContinuousPhysics = false; // replaced by ContinuousCollision: the solver would check the whole crowd as soon as one body is fast
        foreach (var body in Physics.Bodies)
            if (body.Simulated)
            {
                if (body.SolverLink.Body == null)
                    MoveWithoutSolver(body, seconds);
                else
                    CopyBodyToSolver(body, body.SolverLink.Body);
            }
        // In a dense crowd half the iterations look the same and save much time.
        var stepIterations = solver.ContactCount > CrowdContactCount ? iterations with { VelocityIterations = 2, PositionIterations = 1 } : iterations;
        solver.Step(seconds, ref stepIterations);
        foreach (var body in Physics.Bodies)
            if (body.Simulated && body.SolverLink.Body is { Awake: true, BodyType: not BodyType.Static })
            {
                StopAtWallsIfFast(body, seconds);
                CopySolverToBody(body);
            }
    }

    static bool IsImmovable(Body body) => body.Kind == BodyKind.Static || body.Kind == BodyKind.Dynamic && (body.FixedPosition || body.Drag >= ImmovableDrag);

    // Moves a body that has only triggers, and so isn't in the solver.
    static void MoveWithoutSolver(Body body, float seconds)
    {
        if (IsImmovable(body))
        {
            body.SetSolvedVelocity(default);
            return;
        }
        if (body.Kind == BodyKind.Dynamic)
        {
            body.SetSolvedVelocity(body.Velocity / (1 + body.Drag * seconds));
            body.AngularVelocity /= 1 + body.AngularDrag * seconds;
        }
        if (body.Velocity != default)
            body.Node.MoveOnGroundPlane(body.Velocity * seconds);
        if (body.AngularVelocity != 0 && !body.FixedRotation)
            body.Node.Rotate(new(0, 0, body.AngularVelocity * seconds), ownAxes: false);
    }

    // Copies to the solver what the game has changed since the last step.
    static void CopyBodyToSolver(Body body, nkast.Aether.Physics2D.Dynamics.Body solverBody)
    {
        bool isStatic = IsImmovable(body);
        var type =
            isStatic ? BodyType.Static
            : body.Kind == BodyKind.Kinematic ? BodyType.Kinematic
            : BodyType.Dynamic;
        if (solverBody.BodyType != type)
        {
            solverBody.BodyType = type;
            body.SolverLink.Mass = 0;
        }
        if (solverBody.FixedRotation != body.FixedRotation)
        {
            solverBody.FixedRotation = body.FixedRotation;
            body.SolverLink.Mass = 0;
        }
        if (body.SolverLink.Mass != body.Mass && type == BodyType.Dynamic)
            solverBody.Mass = body.SolverLink.Mass = body.Mass;
        CopyNodeToSolver(body.SolverLink, body.Node);
        if (isStatic)
        {
            body.SetSolvedVelocity(default);
            return;
        }
        solverBody.LinearDamping = body.Drag;
        solverBody.AngularDamping = body.AngularDrag;
        solverBody.LinearVelocity = ToSolver(body.Velocity);
        if (!body.FixedRotation)
            solverBody.AngularVelocity = body.AngularVelocity * MathF.PI / 180;
    }

    // Moves the solver's body to the node's place and angle, if the game has moved or turned the node since the last step.
    static void CopyNodeToSolver(SolverLink link, Node node)
    {
        var position = node.ToGroundPlane(default);
        float angle = link.AngleOf(node);
        if (position == link.Position && angle == link.Angle)
            return;
        link.Position = position;
        link.Angle = angle;
        var at = ToSolver(position);
        link.Body!.SetTransformIgnoreContacts(ref at, angle);
        link.Body.Awake = true;
    }

    static void StopAtWallsIfFast(Body body, float seconds)
    {
        var link = body.SolverLink;
        float farthest = MathF.Max(body.Velocity.Length() * seconds, Vector2.Distance(FromSolver(link.Body!.Position), link.Position));
        if (farthest > MinTunnellingDistance && link.Body.BodyType == BodyType.Dynamic)
            ContinuousCollision.StopAtWalls(link.Body, ToSolver(link.Position));
    }

    // Moves and turns the body's node as the solver has moved and turned the body, and takes over its velocities.
    static void CopySolverToBody(Body body)
    {
        var link = body.SolverLink;
        body.SetSolvedVelocity(FromSolver(link.Body!.LinearVelocity));
        var by = FromSolver(link.Body.Position) - link.Position;
        if (by != default)
            body.Node.MoveOnGroundPlane(by);
        if (!body.FixedRotation)
        {
            body.AngularVelocity = link.Body.AngularVelocity * 180 / MathF.PI;
            float turn = link.Body.Rotation - link.Angle;
            if (turn != 0)
                body.Node.Rotate(new(0, 0, turn * 180 / MathF.PI), ownAxes: false);
        }
        link.Position = body.Node.ToGroundPlane(default);
        link.Angle = link.AngleOf(body.Node);
    }

    // ---- fixtures ----

    /// <summary>Updates the collider's fixture, which is its shape in the solver: creates, replaces or removes it as needed.</summary>
    public static void UpdateFixture(Collider c)
    {
        if (c.IsTrigger || !c.CanTouch || MathF.Abs(c.Shape.Center.X) > MaxDistanceFromOrigin || MathF.Abs(c.Shape.Center.Y) > MaxDistanceFromOrigin)
        {
            Remove(c);
            return;
        }
        var node = c.AttachedBody?.Node ?? c.Node;
        var link = c.AttachedBody?.SolverLink ?? (c.StaticSolverLink ??= new());
        var origin = node.ToGroundPlane(default);
        if (link.Body == null)
            link.IgnoresRotation = c.AttachedBody is { FixedRotation: true } && c.Shape.Corners == null && c.Shape.Center == origin;
        var space = new BodySpace(origin, link.AngleOf(node));
        if (c.Fixture != null && (c.Fixture.Body != link.Body || !IsSameShape(c.Fixture.Shape, c.Shape, space)))
            Remove(c);
        if (c.Fixture == null)
        {
            if (link.Body == null)
            {
                link.Body = CreateBody(space);
                link.Body.Tag = link;
                (link.Position, link.Angle) = (space.Origin, space.Angle);
            }
            c.Fixture = c.ReusableFixture is { } last && IsSameShape(last.Shape, c.Shape, space) ? last : new(CreateShape(c.Shape, space));
            link.Body.Add(c.Fixture);
            c.Fixture.Tag = c;
            c.Fixture.Friction = 0;
            link.Mass = 0;
        }
        if (c.AttachedBody == null)
            CopyNodeToSolver(link, node);
        UpdateFixtureLayers(c);
    }

    static nkast.Aether.Physics2D.Dynamics.Body CreateBody(in BodySpace space)
    {
        if (!bodyPool.TryPop(out var body))
            return solver.CreateBody(ToSolver(space.Origin), space.Angle);
        solver.Add(body);
        (body.BodyType, body.FixedRotation, body.Awake) = (BodyType.Static, false, true);
        var at = ToSolver(space.Origin);
        body.SetTransformIgnoreContacts(ref at, space.Angle);
        return body;
    }

    static void UpdateFixtureLayers(Collider c)
    {
        var (own, meets) = ((Category)(1 << c.Layer), (Category)Physics.CollisionMask(c.Layer));
        if (c.Fixture!.CollisionCategories != own)
            c.Fixture.CollisionCategories = own;
        if (c.Fixture.CollidesWith != meets)
            c.Fixture.CollidesWith = meets;
    }

    /// <summary>The local space of a body in the solver. The shapes of its fixtures have their coordinates in this space.</summary>
    readonly struct BodySpace(Vector2 origin, float angle)
    {
        public readonly Vector2 Origin = origin;
        public readonly float Angle = angle;
        readonly (float Sin, float Cos) turn = MathF.SinCos(angle);

        public Point ToLocal(Vector2 at)
        {
            at -= Origin;
            return new(at.X * turn.Cos + at.Y * turn.Sin, at.Y * turn.Cos - at.X * turn.Sin);
        }
    }

    static Shape CreateShape(in ConvexShape outline, in BodySpace space)
    {
        if (outline.Corners == null)
            return new CircleShape(outline.Radius, 1) { Position = space.ToLocal(outline.Center) };
        var corners = new Vertices(outline.Corners.Length);
        foreach (var corner in outline.Corners)
            corners.Add(space.ToLocal(corner));
        return new PolygonShape(corners, 1);
    }

    static bool IsSameShape(Shape shape, in ConvexShape outline, in BodySpace space)
    {
        const float tolerance = 2e-3f;
        if (shape is CircleShape circle)
            return outline.Corners == null
                && MathF.Abs(circle.Radius - outline.Radius) < tolerance
                && (circle.Position - space.ToLocal(outline.Center)).LengthSquared() < tolerance * tolerance;
        var corners = ((PolygonShape)shape).Vertices;
        if (outline.Corners?.Length != corners.Count)
            return false;
        // The solver may list the same corners beginning with another one.
        var first = space.ToLocal(outline.Corners[0]);
        int shift = 0;
        while (shift < corners.Count && (corners[shift] - first).LengthSquared() > tolerance * tolerance)
            shift++;
        for (int i = 0; i < corners.Count; i++)
            if (shift == corners.Count || (corners[(i + shift) % corners.Count] - space.ToLocal(outline.Corners[i])).LengthSquared() > tolerance * tolerance)
                return false;
        return true;
    }

    public static void UpdateAllFixtureLayers()
    {
        foreach (var body in solver.BodyList)
        foreach (var fixture in body.FixtureList)
            UpdateFixtureLayers((Collider)fixture.Tag);
    }

    public static void Remove(Collider c)
    {
        if (c.Fixture is not { } fixture)
            return;
        (c.ReusableFixture, c.Fixture) = (fixture, null);
        var body = fixture.Body;
        body.Remove(fixture);
        if (body.FixtureList.Count > 0)
            return;
        solver.Remove(body);
        ((SolverLink)body.Tag).Body = null;
        bodyPool.Push(body);
    }

    public static void Remove(Body body)
    {
        for (int i = body.Colliders.Count - 1; i >= 0; i--)
            Remove(body.Colliders[i]);
    }
}
