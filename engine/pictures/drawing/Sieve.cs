namespace Vornic.Engine;

/// <summary>
/// Picks the triangles of a mesh that lie in the view and face it, which of a street's houses and things is one in ten.
/// Without a graphics card, to ask that costs far less than to light their points.
/// </summary>
sealed class Sieve(Mesh mesh)
{
    static readonly Vector3[] seen = new Vector3[ushort.MaxValue + 1];
    static readonly byte[] beyond = new byte[seen.Length];
    static ushort[] picked = [];

    readonly Vector3[] places = Array.ConvertAll(mesh.Vertices, vertex => vertex.Place);
    readonly ushort[] indices = mesh.Indices;

    public ReadOnlySpan<ushort> All => indices;

    /// <summary>Their indices, which hold until the next call.</summary>
    public ReadOnlySpan<ushort> Pick(in Matrix4x4 toView)
    {
        if (picked.Length < indices.Length)
            picked = new ushort[indices.Length];
        for (int i = 0; i < places.Length; i++)
        {
            var p = Vector4.Transform(places[i], toView);
            seen[i] = new(p.X, p.Y, p.W);
            beyond[i] = (byte)((p.X < -p.W ? 1 : 0) | (p.X > p.W ? 2 : 0) | (p.Y < -p.W ? 4 : 0) | (p.Y > p.W ? 8 : 0));
        }
        int count = 0;
        for (int i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (indices[i], indices[i + 1], indices[i + 2]);
            if ((beyond[a] & beyond[b] & beyond[c]) != 0 || Vector3.Dot(seen[a], Vector3.Cross(seen[b] - seen[a], seen[c] - seen[a])) <= 0)
                continue;
            (picked[count], picked[count + 1], picked[count + 2]) = (a, b, c);
            count += 3;
        }
        return picked.AsSpan(0, count);
    }
}
