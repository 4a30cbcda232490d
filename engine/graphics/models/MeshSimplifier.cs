using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>
/// Simplifies a mesh: removes most vertices on flat sides and some on round ones. It collapses one edge after another,
/// as long as the surface moves by less than a tolerance, which is measured with quadric error metrics.
/// </summary>
sealed class MeshSimplifier
{
    // How alike two vertices must be for one to replace the other. Occlusion and weights are out of 255.
    const float MinNormalDot = .8f,
        MaxOcclusionDifference = 32,
        MaxWeightDifference = 110;

    readonly Vertex[] vertices;
    readonly int[] corners; // three vertex indices for each triangle; the first is −1 in a removed one
    readonly int[] firstCorner,
        nextCorner; // a linked list of the corners at each vertex
    readonly bool[] isLocked; // whether the vertex must stay
    readonly bool[] hasChanged; // whether an edge near the vertex has been collapsed in this round
    readonly Quadric[] quadrics;
    readonly double maxError;

    // The neighbours of the two vertices of an edge that may be collapsed.
    readonly List<int> neighbours = [],
        neighboursOfOther = [];

    /// <summary>The sum of a point's squared distances to a set of planes, as a function of the point.</summary>
    struct Quadric
    {
        double xx,
            xy,
            xz,
            xw,
            yy,
            yz,
            yw,
            zz,
            zw,
            ww;

        public void AddPlane(Vector3 n, double w)
        {
            double x = n.X,
                y = n.Y,
                z = n.Z;
            xx += x * x;
            xy += x * y;
            xz += x * z;
            xw += x * w;
            yy += y * y;
            yz += y * z;
            yw += y * w;
            zz += z * z;
            zw += z * w;
            ww += w * w;
        }

        public void Add(in Quadric o)
        {
            xx += o.xx;
            xy += o.xy;
            xz += o.xz;
            xw += o.xw;
            yy += o.yy;
            yz += o.yz;
            yw += o.yw;
            zz += o.zz;
            zw += o.zw;
            ww += o.ww;
        }

        public readonly double ErrorAt(Vector3 p)
        {
            double x = p.X,
                y = p.Y,
                z = p.Z;
            return x * (xx * x + 2 * (xy * y + xz * z + xw)) + y * (yy * y + 2 * (yz * z + yw)) + z * (zz * z + 2 * zw) + ww;
        }
    }

    /// <summary>Simplifies a mesh: returns a copy with fewer vertices.</summary>
    /// <param name="tolerance">How far the surface may move.</param>
    public static Mesh Simplify(Mesh mesh, float tolerance) => new MeshSimplifier(mesh, tolerance).Run();

    MeshSimplifier(Mesh mesh, float tolerance)
    {
        vertices = mesh.Vertices;
        corners = [.. mesh.Indices];
        maxError = tolerance * tolerance;
        firstCorner = new int[vertices.Length];
        nextCorner = new int[corners.Length];
        quadrics = new Quadric[vertices.Length];
        isLocked = new bool[vertices.Length];
        hasChanged = new bool[vertices.Length];
        Array.Fill(firstCorner, -1);
        for (int c = 0; c < corners.Length; c++)
            (nextCorner[c], firstCorner[corners[c]]) = (firstCorner[corners[c]], c);
        for (int t = 0; t < corners.Length; t += 3)
        {
            var normal = Normal(PositionOf(t), PositionOf(t + 1), PositionOf(t + 2));
            if (normal == default)
                continue;
            normal = Vector3.Normalize(normal);
            double w = -Vector3.Dot(normal, PositionOf(t));
            for (int c = t; c < t + 3; c++)
                quadrics[corners[c]].AddPlane(normal, w);
        }
        LockBorders();
    }

    Vector3 PositionOf(int corner) => vertices[corners[corner]].Position;

    // The normal of a triangle. Its length is twice the triangle's area.
    static Vector3 Normal(Vector3 a, Vector3 b, Vector3 c) => Vector3.Cross(b - a, c - a);

    // Locks the vertices on borders between colours. They are duplicated, and the surface would tear if one of the two moved.
    void LockBorders()
    {
        var byPosition = new Dictionary<Vector3, int>(vertices.Length);
        for (int i = 0; i < vertices.Length; i++)
        {
            ref int other = ref CollectionsMarshal.GetValueRefOrAddDefault(byPosition, vertices[i].Position, out bool known);
            if (known)
                isLocked[i] = isLocked[other] = true;
            else
                other = i;
        }
    }

    Mesh Run()
    {
        // The tolerance grows from round to round, so that the flattest places are simplified first.
        foreach (double part in (ReadOnlySpan<double>)[.001, .01, .1, .4, 1, 1, 1])
        {
            Array.Clear(hasChanged);
            for (int i = 0; i < vertices.Length; i++)
                if (!isLocked[i] && !hasChanged[i] && firstCorner[i] >= 0)
                    CollapseCheapestEdge(i, maxError * part);
        }
        return ToMesh();
    }

    void CollapseCheapestEdge(int point, double maxError)
    {
        FindNeighbours(point, neighbours);
        int best = -1;
        double least = maxError;
        foreach (int other in neighbours)
        {
            double error = quadrics[point].ErrorAt(vertices[other].Position);
            if (error < least && AreAlike(vertices[point], vertices[other]) && CanCollapse(point, other))
                (best, least) = (other, error);
        }
        if (best < 0)
            return;
        foreach (int other in neighbours)
            hasChanged[other] = true;
        quadrics[best].Add(quadrics[point]);
        for (int c = firstCorner[point], following; c >= 0; c = following)
        {
            following = nextCorner[c];
            int t = c - c % 3;
            if (corners[t] < 0)
                continue;
            if (corners[t] == best || corners[t + 1] == best || corners[t + 2] == best)
            {
                corners[t] = -1;
                continue;
            }
            corners[c] = best;
            (nextCorner[c], firstCorner[best]) = (firstCorner[best], c);
        }
        firstCorner[point] = -1;
    }

    static bool AreAlike(in Vertex a, in Vertex b) =>
        Vector3.Dot(a.Normal, b.Normal) > MinNormalDot
        && Math.Abs(a.AmbientOcclusion - b.AmbientOcclusion) <= MaxOcclusionDifference
        && WeightDifference(a, b.Bone0, b.Weight0) + WeightDifference(a, b.Bone1, b.Weight1) + WeightDifference(a, b.Bone2, b.Weight2) <= MaxWeightDifference;

    // How much more weight a bone has at another vertex than at this one; 0 if it has less there.
    static int WeightDifference(in Vertex at, byte bone, byte weight) =>
        Math.Max(0, weight - (at.Bone0 == bone ? at.Weight0 : 0) - (at.Bone1 == bone ? at.Weight1 : 0) - (at.Bone2 == bone ? at.Weight2 : 0));

    void FindNeighbours(int point, List<int> into)
    {
        into.Clear();
        for (int c = firstCorner[point]; c >= 0; c = nextCorner[c])
        {
            int t = c - c % 3;
            if (corners[t] < 0)
                continue;
            for (int k = t; k < t + 3; k++)
                if (corners[k] != point && !into.Contains(corners[k]))
                    into.Add(corners[k]);
        }
    }

    /// <summary>Whether an edge can be collapsed without flipping a triangle, leaving a sliver, or joining separate parts of the surface.</summary>
    bool CanCollapse(int point, int into)
    {
        FindNeighbours(into, neighboursOfOther);
        int shared = 0;
        foreach (int other in neighbours)
            if (neighboursOfOther.Contains(other))
                shared++;
        if (shared != 2)
            return false;
        for (int c = firstCorner[point]; c >= 0; c = nextCorner[c])
        {
            int t = c - c % 3;
            if (corners[t] < 0 || corners[t] == into || corners[t + 1] == into || corners[t + 2] == into)
                continue;
            var (a, b, d) = (vertices[into].Position, PositionOf(t + (c + 1) % 3), PositionOf(t + (c + 2) % 3));
            var (before, after) = (Normal(vertices[point].Position, b, d), Normal(a, b, d));
            float longest = MathF.Max(Vector3.DistanceSquared(a, b), MathF.Max(Vector3.DistanceSquared(b, d), Vector3.DistanceSquared(d, a)));
            if (Vector3.Dot(before, after) <= .8f * before.Length() * after.Length() || after.Length() < .08f * longest)
                return false;
        }
        return true;
    }

    // Builds the simplified mesh. Neighbouring triangles follow each other, so that the GPU finds most of their vertices in its vertex cache.
    Mesh ToMesh()
    {
        var newIndices = new int[vertices.Length];
        Array.Fill(newIndices, -1);
        var kept = new List<Vertex>();
        var indices = new List<ushort>();
        var wave = new Queue<int>();
        for (int start = 0; start < vertices.Length; start++)
        {
            if (newIndices[start] < 0 && firstCorner[start] >= 0)
                wave.Enqueue(start);
            while (wave.TryDequeue(out int point))
                for (int c = firstCorner[point]; c >= 0; c = nextCorner[c])
                {
                    int t = c - c % 3;
                    if (corners[t] < 0)
                        continue;
                    for (int k = t; k < t + 3; k++)
                    {
                        ref int index = ref newIndices[corners[k]];
                        if (index < 0)
                        {
                            index = kept.Count;
                            kept.Add(vertices[corners[k]]);
                            wave.Enqueue(corners[k]);
                        }
                        indices.Add((ushort)index);
                    }
                    corners[t] = -1;
                }
        }
        return new() { Vertices = [.. kept], Indices = [.. indices] };
    }
}
