namespace Vornic.Engine;

/// <summary>A circle or a convex polygon on the ground plane. It can be tested for overlaps and against rays.</summary>
struct ConvexShape
{
    public Vector2 Center,
        BoundsMin,
        BoundsMax;

    /// <summary>The circle's radius. Polygons don't use it.</summary>
    public float Radius;

    /// <summary>The polygon's corners, counter-clockwise. Null if the shape is a circle.</summary>
    public Vector2[]? Corners;

    /// <summary>Whether the shape has no area or no finite position. It then touches nothing.</summary>
    public bool IsEmpty;

    public void SetCircle(Vector2 center, float radius)
    {
        Corners = null;
        Center = center;
        Radius = radius;
        BoundsMin = center - new Vector2(radius);
        BoundsMax = center + new Vector2(radius);
        IsEmpty = !(radius > 1e-6f) || !IsFinite();
    }

    public void SetCorners(ReadOnlySpan<Vector2> corners)
    {
        if (corners.Length < 3)
        {
            IsEmpty = true;
            return;
        }
        if (Corners?.Length != corners.Length)
            Corners = new Vector2[corners.Length];
        corners.CopyTo(Corners);
        BoundsMin = BoundsMax = Center = corners[0];
        for (int i = 1; i < corners.Length; i++)
        {
            BoundsMin = Vector2.Min(BoundsMin, corners[i]);
            BoundsMax = Vector2.Max(BoundsMax, corners[i]);
            Center += corners[i];
        }
        Center /= corners.Length;
        float area = 0;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
            area += Cross(corners[j] - Center, corners[i] - Center);
        if (area < 0)
            Array.Reverse(Corners);
        IsEmpty = !(MathF.Abs(area) > 1e-7f) || !IsFinite();
    }

    readonly bool IsFinite() => float.IsFinite(BoundsMin.X + BoundsMin.Y + BoundsMax.X + BoundsMax.Y);

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>Whether two shapes overlap. With a gap, shapes that are no farther apart than that count too.</summary>
    public static bool Overlaps(in ConvexShape a, in ConvexShape b, float gap = 0)
    {
        if (
            a.BoundsMin.X > b.BoundsMax.X + gap
            || b.BoundsMin.X > a.BoundsMax.X + gap
            || a.BoundsMin.Y > b.BoundsMax.Y + gap
            || b.BoundsMin.Y > a.BoundsMax.Y + gap
        )
            return false;
        if (a.Corners == null)
            return b.IsWithin(a.Center, a.Radius + gap);
        if (b.Corners == null)
            return a.IsWithin(b.Center, b.Radius + gap);
        return !HasSeparatingEdge(a.Corners, b.Corners, gap) && !HasSeparatingEdge(b.Corners, a.Corners, gap);
    }

    /// <summary>Whether the shape is at most this far from a point, or contains it.</summary>
    public readonly bool IsWithin(Vector2 point, float reach)
    {
        if (Corners == null)
        {
            reach += Radius;
            return Vector2.DistanceSquared(point, Center) <= reach * reach;
        }
        bool inside = true;
        float nearest = float.MaxValue;
        for (int i = 0, j = Corners.Length - 1; i < Corners.Length; j = i++)
        {
            Vector2 edge = Corners[i] - Corners[j],
                to = point - Corners[j];
            if (Cross(edge, to) < 0)
                inside = false;
            float along = Math.Clamp(Vector2.Dot(to, edge) / edge.LengthSquared(), 0, 1);
            nearest = MathF.Min(nearest, (to - edge * along).LengthSquared());
        }
        return inside || nearest <= reach * reach;
    }

    /// <summary>Whether polygon <paramref name="b"/> lies entirely outside one edge of polygon <paramref name="a"/>, and farther from it than the gap.</summary>
    static bool HasSeparatingEdge(Vector2[] a, Vector2[] b, float gap)
    {
        for (int i = 0, j = a.Length - 1; i < a.Length; j = i++)
        {
            var edge = a[i] - a[j];
            var outward = new Vector2(edge.Y, -edge.X) / edge.Length();
            float nearest = float.MaxValue;
            foreach (var corner in b)
                nearest = MathF.Min(nearest, Vector2.Dot(corner - a[j], outward));
            if (nearest > gap)
                return true;
        }
        return false;
    }

    /// <summary>Whether a ray hits the shape, and where it enters. If the ray starts inside, the distance is 0.</summary>
    public readonly bool RayCast(Vector2 from, Vector2 direction, float length, out float distance, out Vector2 normal)
    {
        (distance, normal) = (0, -direction);
        if (Corners == null)
        {
            var to = from - Center;
            float outside = to.LengthSquared() - Radius * Radius;
            if (outside <= 0)
                return true;
            float along = Vector2.Dot(to, direction),
                root = along * along - outside;
            if (along > 0 || root < 0)
                return false;
            distance = -along - MathF.Sqrt(root);
            normal = (from + direction * distance - Center) / Radius;
            return distance <= length;
        }
        float enter = 0,
            leave = length;
        for (int i = 0, j = Corners.Length - 1; i < Corners.Length; j = i++)
        {
            var edge = Corners[i] - Corners[j];
            var outward = new Vector2(edge.Y, -edge.X);
            float toward = Vector2.Dot(direction, outward),
                gap = Vector2.Dot(Corners[j] - from, outward);
            if (toward == 0)
            {
                if (gap < 0)
                    return false;
                continue;
            }
            float at = gap / toward;
            if (toward < 0)
            {
                if (at > enter)
                {
                    enter = at;
                    normal = Vector2.Normalize(outward);
                }
            }
            else
                leave = MathF.Min(leave, at);
            if (enter > leave)
                return false;
        }
        distance = enter;
        return true;
    }
}
