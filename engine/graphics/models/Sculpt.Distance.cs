using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Vornic.Engine;

// Signed distances to the surface, computed for eight points at once. Making a model spends nearly all its time here, so these methods
// are fully optimized from their first call on.
public sealed partial class Sculpt
{
    const MethodImplOptions Fast = MethodImplOptions.AggressiveOptimization,
        Inline = MethodImplOptions.AggressiveInlining;

    const float FarDistance = 1e9f;

    ReadOnlySpan<Shape> ShapeSpan => CollectionsMarshal.AsSpan(shapes);

    /// <summary>A copy of the model with only those shapes that can affect its surface within a radius of a point. With so few shapes, distances are computed much faster.</summary>
    internal Sculpt CopyNear(Vector3 point, float radius)
    {
        var near = new Sculpt(Rig) { CellSize = CellSize, FineCellSize = FineCellSize };
        float reach = radius + MaxBlend;
        foreach (ref readonly var shape in ShapeSpan)
            if (DistanceToBoundingBox(shape, point) < reach)
                near.shapes.Add(shape);
        return near;
    }

    float MaxBlend
    {
        get
        {
            float most = 0;
            foreach (ref readonly var shape in ShapeSpan)
                most = MathF.Max(most, shape.Blend);
            return most;
        }
    }

    [MethodImpl(Inline)]
    static Vector256<float> Distance(in Shape s, in EightPoints points)
    {
        var p = points - s.A;
        if (s.Kind == ShapeKind.Cone)
        {
            var along = s.B - s.A;
            var h = Vector256.Min(Vector256.Max(EightPoints.Dot(p, along) / Vector256.Create(s.Size.Z), default), Vector256<float>.One);
            var beside = new EightPoints(p.X - h * along.X, p.Y - h * along.Y, p.Z - h * along.Z);
            return beside.Length - h * (s.Size.Y - s.Size.X) - Vector256.Create(s.Size.X);
        }
        p = new(EightPoints.Dot(p, s.Right), EightPoints.Dot(p, s.Up), EightPoints.Dot(p, s.Forward));
        switch (s.Kind)
        {
            case ShapeKind.Ball:
                var q = p / s.Size;
                Vector256<float> k0 = q.Length,
                    k1 = (q / s.Size).Length;
                return Vector256.ConditionalSelect(
                    Vector256.LessThan(k1, Vector256.Create(1e-5f)),
                    Vector256.Create(-MathF.Min(s.Size.X, MathF.Min(s.Size.Y, s.Size.Z))),
                    k0 * (k0 - Vector256<float>.One) / k1
                );
            case ShapeKind.Box:
                return DistanceToRoundedBox(EightPoints.Abs(p) - (s.Size - new Vector3(s.Round)), s.Round);
            case ShapeKind.Disc:
                var around = Vector256.Sqrt(p.X * p.X + p.Y * p.Y) - Vector256.Create(s.Size.X - s.Round);
                return DistanceToRoundedBox(new(around, Vector256.Abs(p.Z) - Vector256.Create(s.Size.Y - s.Round), Vector256.Create(-FarDistance)), s.Round);
            default:
                var ring = Vector256.Sqrt(p.X * p.X + p.Y * p.Y) - Vector256.Create(s.Size.X);
                return Vector256.Sqrt(ring * ring + p.Z * p.Z) - Vector256.Create(s.Size.Y);
        }
    }

    // The distance to a box with rounded edges: a smaller box, grown by the rounding. `beyond` is how far the points are beyond the smaller box on each axis.
    [MethodImpl(Inline)]
    static Vector256<float> DistanceToRoundedBox(in EightPoints beyond, float round) =>
        new EightPoints(Vector256.Max(beyond.X, default), Vector256.Max(beyond.Y, default), Vector256.Max(beyond.Z, default)).Length
        + Vector256.Min(Vector256.Max(beyond.X, Vector256.Max(beyond.Y, beyond.Z)), default)
        - Vector256.Create(round);

    [MethodImpl(Inline)]
    static Vector256<float> DistanceToBoundingBox(in Shape s, in EightPoints p)
    {
        var (low, high) = (s.Low, s.High);
        return new EightPoints(
            Vector256.Max(Vector256.Max(Vector256.Create(low.X) - p.X, p.X - Vector256.Create(high.X)), default),
            Vector256.Max(Vector256.Max(Vector256.Create(low.Y) - p.Y, p.Y - Vector256.Create(high.Y)), default),
            Vector256.Max(Vector256.Max(Vector256.Create(low.Z) - p.Z, p.Z - Vector256.Create(high.Z)), default)
        ).Length;
    }

    static float DistanceToBoundingBox(in Shape s, Vector3 p) => Vector3.Max(Vector3.Max(s.Low - p, p - s.High), default).Length();

    internal float Distance(Vector3 p) => Distance(new EightPoints(p)).ToScalar();

    [MethodImpl(Fast)]
    internal Vector256<float> Distance(in EightPoints p)
    {
        var d = Vector256.Create(FarDistance);
        foreach (ref readonly var s in ShapeSpan)
        {
            var blend = Vector256.Create(s.Blend);
            var isFar = Vector256.GreaterThan(DistanceToBoundingBox(s, p), (s.Cuts ? -d : d) + blend);
            if (Vector256.EqualsAll(isFar.AsInt32(), Vector256<int>.AllBitsSet))
                continue;
            var e = Distance(s, p);
            if (s.Cuts)
                e = -e;
            var h = Vector256.Max(blend - Vector256.Abs(d - e), default);
            h = h * h * (.25f / s.Blend);
            d = Vector256.ConditionalSelect(isFar, d, s.Cuts ? Vector256.Max(d, e) + h : Vector256.Min(d, e) - h);
        }
        return d;
    }

    // ---- colours ----

    // The surface takes the colour of the shape for which this distance is the smallest. A shape that is small compared with the mesh's triangles, like
    // an eye or a stripe, colours a larger area than it covers. Otherwise it would disappear.
    [MethodImpl(Inline)]
    static Vector256<float> ColorDistance(in Shape s, in EightPoints p, float cellSize)
    {
        var half = (s.High - s.Low) / 2;
        float small = MathF.Max(MathF.Min(half.X, half.Y), MathF.Max(MathF.Min(half.Y, half.Z), MathF.Min(half.X, half.Z)));
        var distance = Distance(s, p);
        return (s.Cuts ? Vector256.Abs(distance) : distance) - Vector256.Create(MathF.Max(0, cellSize - small) * .45f);
    }

    static bool HaveSamePaint(in Shape a, in Shape b) => a.Color == b.Color && a.Glow == b.Glow;

    /// <summary>The colour of the surface at a point, and how brightly it glows there.</summary>
    internal (uint Color, float Glow) ColorAndGlowAt(Vector3 p, float cellSize) =>
        shapes[NearestShapeIndex(p, cellSize)] is var shape ? (shape.Color, shape.Glow) : default;

    [MethodImpl(Fast)]
    int NearestShapeIndex(Vector3 p, float cellSize)
    {
        var all = ShapeSpan;
        var points = new EightPoints(p);
        float best = FarDistance;
        int near = 0;
        for (int i = 0; i < all.Length; i++)
            if (DistanceToBoundingBox(all[i], p) < best + cellSize * .45f && ColorDistance(all[i], points, cellSize).ToScalar() is var d && d < best)
                (best, near) = (d, i);
        return near;
    }

    /// <summary>Moves a point onto the border between two colours, if one is near, so that the mesh's edges follow it.</summary>
    [MethodImpl(Fast)]
    internal Vector3 SnapToColorBorder(Vector3 p, Vector3 normal, float cellSize)
    {
        var all = ShapeSpan;
        var points = new EightPoints(p);
        ref readonly var near = ref all[NearestShapeIndex(p, cellSize)];
        float own = ColorDistance(near, points, cellSize).ToScalar(),
            next = own + cellSize;
        int other = -1;
        for (int i = 0; i < all.Length; i++)
            if (
                !HaveSamePaint(all[i], near)
                && DistanceToBoundingBox(all[i], p) < next + cellSize * .45f
                && ColorDistance(all[i], points, cellSize).ToScalar() is var d
                && d < next
            )
                (next, other) = (d, i);
        if (other < 0)
            return p;
        float e = cellSize * .1f;
        points = p + EightPoints.AxisOffsets * e;
        var slope = EightPoints.Gradient(ColorDistance(all[other], points, cellSize) - ColorDistance(near, points, cellSize), e);
        slope -= normal * Vector3.Dot(slope, normal);
        float steep = slope.LengthSquared();
        if (steep < .01f)
            return p; // there is no clear border here
        var shift = slope * ((own - next) / steep);
        return shift.Length() < cellSize * .55f ? p + shift : p;
    }

    // ---- bones ----

    /// <summary>Sets the bones and weights of a vertex from the nearest shapes.</summary>
    [MethodImpl(Fast)]
    internal void SetBoneWeights(Vector3 p, ref Vertex vertex)
    {
        if (Rig == null)
        {
            vertex.Weight0 = 255;
            return;
        }
        const float fade = .035f,
            felt = fade * 7;
        var points = new EightPoints(p);
        Span<float> distances = stackalloc float[Rig.BoneCount];
        distances.Fill(FarDistance);
        float best = FarDistance;
        foreach (ref readonly var shape in ShapeSpan)
            if (!shape.Cuts && DistanceToBoundingBox(shape, p) < best + felt)
            {
                float distance = Distance(shape, points).ToScalar();
                best = MathF.Min(best, distance);
                distances[shape.Bone] = MathF.Min(distances[shape.Bone], distance);
            }
        Span<(int Bone, float Pull)> top = stackalloc (int, float)[3];
        float sum = 0;
        for (int k = 0; k < 3; k++)
        {
            int least = 0;
            for (int i = 1; i < distances.Length; i++)
                if (distances[i] < distances[least])
                    least = i;
            top[k] = (least, MathF.Exp((best - distances[least]) / fade));
            sum += top[k].Pull;
            distances[least] = FarDistance;
        }
        (vertex.Bone0, vertex.Bone1, vertex.Bone2) = (Rig.VertexBoneIndex(top[0].Bone), Rig.VertexBoneIndex(top[1].Bone), Rig.VertexBoneIndex(top[2].Bone));
        vertex.Weight1 = (byte)MathF.Round(255 * top[1].Pull / sum);
        vertex.Weight2 = (byte)MathF.Round(255 * top[2].Pull / sum);
        vertex.Weight0 = (byte)(255 - vertex.Weight1 - vertex.Weight2);
    }
}
