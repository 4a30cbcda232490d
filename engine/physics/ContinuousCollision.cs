using nkast.Aether.Physics2D.Dynamics;
using Point = nkast.Aether.Physics2D.Common.Vector2;

namespace Vornic.Engine;

/// <summary>Continuous collision detection: keeps fast bodies from passing through walls.</summary>
static class ContinuousCollision
{
    // How many walls a body can meet in one step: in a corner it slides along one wall into the next.
    const int MaxWalls = 3;
    const float Tolerance = .001f;

    static Fixture movingFixture = null!;
    static (Point Place, Point Normal)? wallHit;

    static ContinuousCollision() => Host.Ended += static () => movingFixture = null!;

    /// <summary>Casts a ray along the way that the body has moved in the last step. If there is a wall, the body is put back in front of it and slides along it.</summary>
    public static void StopAtWalls(nkast.Aether.Physics2D.Dynamics.Body body, Point from)
    {
        movingFixture = body.FixtureList[0];
        float radius = movingFixture.Shape.Radius;
        var middle = from + body.WorldCenter - body.Position;
        for (int i = 0; i < MaxWalls && body.Position != from; i++)
        {
            var step = body.Position - from;
            wallHit = null;
            body.World.RayCast(OnHit, middle, middle + step * (1 + radius / step.Length()));
            if (wallHit is not var (point, normal))
                return;
            // If the body has hardly gone into the wall, the solver pushes it out.
            float room = MathF.Max(0, Dot(middle - point, normal) - radius),
                beyond = -Dot(step, normal) - room;
            if (beyond < Tolerance)
                return;
            var at = body.Position + normal * beyond;
            body.SetTransformIgnoreContacts(ref at, body.Rotation);
            body.LinearVelocity -= normal * MathF.Min(0, Dot(body.LinearVelocity, normal));
        }
    }

    static float Dot(Point a, Point b) => a.X * b.X + a.Y * b.Y;

    // Called for each fixture on the ray. Returns the part of the ray that is still to be searched, or −1 to ignore the fixture.
    static float OnHit(Fixture other, Point point, Point normal, float fraction)
    {
        if (other.Body.BodyType == BodyType.Dynamic || (other.CollisionCategories & movingFixture.CollidesWith) == 0)
            return -1;
        wallHit = (point, normal);
        return fraction;
    }
}
