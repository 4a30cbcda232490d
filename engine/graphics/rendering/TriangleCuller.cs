namespace Vornic.Engine;

/// <summary>
/// Finds the triangles of a mesh that are in view and face the camera: in a street with houses that is only one in ten.
/// Without a GPU this test costs far less than lighting all vertices.
/// </summary>
sealed class TriangleCuller(Mesh mesh)
{
    // The vertices in clip space: x, y and w.
    static readonly Vector3[] clipPositions = new Vector3[ushort.MaxValue + 1];

    // For each vertex a bit for every side of the view on which it is outside.
    static readonly byte[] outsideBits = new byte[clipPositions.Length];

    [OutlivesHost]
    static ushort[] visibleIndices = [];

    readonly Vector3[] positions = Array.ConvertAll(mesh.Vertices, vertex => vertex.Position);
    readonly ushort[] indices = mesh.Indices;

    public ReadOnlySpan<ushort> AllIndices => indices;

    /// <summary>The indices of the visible triangles, valid until the next call.</summary>
    public ReadOnlySpan<ushort> FindVisibleTriangles(in Matrix4x4 toView)
    {
        if (visibleIndices.Length < indices.Length)
            visibleIndices = new ushort[indices.Length];
        for (int i = 0; i < positions.Length; i++)
        {
            var p = Vector4.Transform(positions[i], toView);
            clipPositions[i] = new(p.X, p.Y, p.W);
            outsideBits[i] = (byte)((p.X < -p.W ? 1 : 0) | (p.X > p.W ? 2 : 0) | (p.Y < -p.W ? 4 : 0) | (p.Y > p.W ? 8 : 0));
        }
        int count = 0;
        for (int i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (indices[i], indices[i + 1], indices[i + 2]);
            if (
                (outsideBits[a] & outsideBits[b] & outsideBits[c]) != 0
                || Vector3.Dot(clipPositions[a], Vector3.Cross(clipPositions[b] - clipPositions[a], clipPositions[c] - clipPositions[a])) <= 0
            )
                continue;
            (visibleIndices[count], visibleIndices[count + 1], visibleIndices[count + 2]) = (a, b, c);
            count += 3;
        }
        return visibleIndices.AsSpan(0, count);
    }
}
