using nkast.Aether.Physics2D.Dynamics;
using Point = nkast.Aether.Physics2D.Common.Vector2;

namespace Vornic.Engine;

/// <summary>Keeps a fast body from passing through what doesn't give way.</summary>
static class Leaps
{
    // In a corner it slides from one wall into the next.
    const int MostWalls = 3;

    static Fixture leaper = null!;
    static (Vector2 Place, Vector2 Normal)? wall;

    /// <summary>Its way in this step, less what lies behind a wall: it slides along there.</summary>
    public static Vector2 Shortened(nkast.Aether.Physics2D.Dynamics.Body body, Vector2 way)
    {
        leaper = body.FixtureList[0];
        var from = new Vector2(body.WorldCenter.X, body.WorldCenter.Y);
        float radius = leaper.Shape.Radius;
        for (int i = 0; i < MostWalls && way != default; i++)
        {
            var to = from + way + Vector2.Normalize(way) * radius;
            wall = null;
            body.World.RayCast(Meet, body.WorldCenter, new Point(to.X, to.Y));
            if (wall is not var (place, normal))
                break;
            // One that leans on the wall already is left to the solver, and not thrown back.
            float room = MathF.Max(0, Vector2.Dot(from - place, normal) - radius);
            way += normal * MathF.Max(0, -Vector2.Dot(way, normal) - room);
        }
        return way;
    }

    // Answers how much of the ray is still of interest; below 0 for what is passed over.
    static float Meet(Fixture other, Point place, Point normal, float part)
    {
        if (other.Body.BodyType == BodyType.Dynamic || (other.CollisionCategories & leaper.CollidesWith) == 0)
            return -1;
        wall = (new(place.X, place.Y), new(normal.X, normal.Y));
        return part;
    }
}
