using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Vornic.Engine;

/// <summary>A vertex of a model's mesh, as the GPU reads it.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
struct Vertex
{
    public Vector3 Position;
    public short NormalX,
        NormalY,
        NormalZ,
        Glow;
    public byte Red,
        Green,
        Blue;

    /// <summary>255 where nothing is near the surface, less in corners.</summary>
    public byte AmbientOcclusion;

    // Up to three bones that the vertex follows, and their weights, which add up to 255. The fourth is never used.
    public byte Bone0,
        Bone1,
        Bone2,
        Bone3;
    public byte Weight0,
        Weight1,
        Weight2,
        Weight3;

    public Vector3 Normal
    {
        readonly get => new Vector3(NormalX, NormalY, NormalZ) / short.MaxValue;
        set => (NormalX, NormalY, NormalZ) = ((short)(value.X * short.MaxValue), (short)(value.Y * short.MaxValue), (short)(value.Z * short.MaxValue));
    }
}

/// <summary>A triangle mesh. The mesh of a model is made from a <see cref="Sculpt"/>, and cached in a file.</summary>
sealed class Mesh
{
    /// <summary>Part of the cache key. Raise it when meshes are generated differently, so that old files aren't used.</summary>
    public const int Version = 10;

    public Vertex[] Vertices = [];
    public ushort[] Indices = [];

    // ---- making a mesh from a sculpt ----

    /// <summary>Distances are computed in blocks with this many grid points on each side.</summary>
    const int BlockSize = 6;

    // The edges of a grid cell, each as the two of its eight corners that it connects.
    static readonly int[,] cellEdges =
    {
        { 0, 1 },
        { 2, 3 },
        { 4, 5 },
        { 6, 7 },
        { 0, 2 },
        { 1, 3 },
        { 4, 6 },
        { 5, 7 },
        { 0, 4 },
        { 1, 5 },
        { 2, 6 },
        { 3, 7 },
    };

    /// <summary>A point of the surface, the grid cell in which it lies, and the model's shapes near it.</summary>
    readonly record struct SurfacePoint(int Cell, Vector3 Position, Sculpt NearbyShapes);

    /// <summary>Makes a model's mesh. Unless the model is faceted, this is done by surface nets: with one vertex in each grid cell that the surface crosses. The mesh is then simplified.</summary>
    /// <param name="cellSize">The size of the grid's cells. They become larger if there would be too many vertices.</param>
    /// <param name="singleThreaded">Whether only one thread is used, for a mesh that isn't needed now.</param>
    public static Mesh From(Sculpt sculpt, float cellSize, bool singleThreaded = false)
    {
        if (sculpt.IsFaceted)
            return sculpt.MakeFacetedMesh();
        var threads = new ParallelOptions { TaskScheduler = WorkerPool.Shared, MaxDegreeOfParallelism = singleThreaded ? 1 : -1 };
        var (low, high) = sculpt.BoundingBox();
        low -= new Vector3(cellSize * 2.5f);
        high += new Vector3(cellSize * 2.5f);
        int nx = (int)((high.X - low.X) / cellSize) + 1,
            ny = (int)((high.Y - low.Y) / cellSize) + 1,
            nz = (int)((high.Z - low.Z) / cellSize) + 1;
        const int right = 1;
        int up = nx,
            forward = nx * ny;
        int GridIndex(int x, int y, int z) => x * right + y * up + z * forward;
        var parts = new Sculpt?[(nx + BlockSize - 1) / BlockSize, (ny + BlockSize - 1) / BlockSize, (nz + BlockSize - 1) / BlockSize];
        using var field = SampleDistances(sculpt, parts, low, cellSize, nx, ny, nz, threads);

        using var pointAt = new NativeArray<int>(nx * ny * nz);
        pointAt.All.Fill(-1);
        var points = new List<SurfacePoint>();
        Span<float> corners = stackalloc float[8];
        for (int z = 0; z < nz - 1; z++)
        for (int y = 0; y < ny - 1; y++)
        for (int block = 0; block < nx - 1; block += BlockSize)
        {
            if (parts[block / BlockSize, y / BlockSize, z / BlockSize] is not { } part)
                continue;
            for (int x = block; x < Math.Min(block + BlockSize, nx - 1); x++)
            {
                int inside = 0;
                for (int i = 0; i < 8; i++)
                    if ((corners[i] = field[GridIndex(x + (i & 1), y + (i >> 1 & 1), z + (i >> 2))]) < 0)
                        inside++;
                if (inside is 0 or 8)
                    continue;
                pointAt[GridIndex(x, y, z)] = points.Count;
                points.Add(new(GridIndex(x, y, z), low + (new Vector3(x, y, z) + CrossingCenter(corners)) * cellSize, part));
            }
        }
        if (points.Count > ushort.MaxValue * 3 / 4)
            return From(sculpt, cellSize * 1.25f, singleThreaded);

        var vertices = new Vertex[points.Count];
        float occlusionStep = MathF.Max(.05f, (high - low).Length() * .02f);
        bool onGround = low.Y > -cellSize * 4;
        Parallel.For(0, vertices.Length, threads, i => vertices[i] = MakeVertex(sculpt, points[i], cellSize, occlusionStep, onGround));

        var indices = new List<ushort>();
        void AddQuad(int a, int b, int c, int d, bool outward)
        {
            if (a < 0 || b < 0 || c < 0 || d < 0)
                return;
            // Cuts the surface's squares along the shorter diagonal, which follows edges better.
            if (Vector3.DistanceSquared(vertices[a].Position, vertices[c].Position) > Vector3.DistanceSquared(vertices[b].Position, vertices[d].Position))
                (a, b, c, d) = (b, c, d, a);
            if (outward)
                (b, d) = (d, b);
            indices.AddRange([(ushort)a, (ushort)b, (ushort)c, (ushort)a, (ushort)c, (ushort)d]);
        }
        foreach (var (at, _, _) in points)
        {
            bool inside = field[at] < 0;
            if (inside != field[at + right] < 0)
                AddQuad(pointAt[at - up - forward], pointAt[at - forward], pointAt[at], pointAt[at - up], inside);
            if (inside != field[at + up] < 0)
                AddQuad(pointAt[at - right - forward], pointAt[at - right], pointAt[at], pointAt[at - forward], inside);
            if (inside != field[at + forward] < 0)
                AddQuad(pointAt[at - right - up], pointAt[at - up], pointAt[at], pointAt[at - right], inside);
        }
        return MeshSimplifier.Simplify(ColorTriangles(points, vertices, indices, cellSize, threads), cellSize * (cellSize < sculpt.CellSize ? .2f : .45f));
    }

    /// <summary>The average of the points at which the surface crosses the edges of a grid cell. They are computed from the distances of the cell's corners to the surface.</summary>
    static Vector3 CrossingCenter(ReadOnlySpan<float> cornerDistances)
    {
        Vector3 sum = default;
        int crossings = 0;
        for (int e = 0; e < 12; e++)
        {
            int a = cellEdges[e, 0],
                b = cellEdges[e, 1];
            float da = cornerDistances[a],
                db = cornerDistances[b];
            if (da < 0 == db < 0)
                continue;
            sum += Vector3.Lerp(new(a & 1, a >> 1 & 1, a >> 2), new(b & 1, b >> 1 & 1, b >> 2), da / (da - db));
            crossings++;
        }
        return sum / crossings;
    }

    // Gives each triangle one colour. A vertex between two colours is duplicated.
    static Mesh ColorTriangles(List<SurfacePoint> points, Vertex[] vertices, List<ushort> indices, float cellSize, ParallelOptions threads)
    {
        var paints = new (uint Color, float Glow)[indices.Count / 3];
        Parallel.For(
            0,
            paints.Length,
            threads,
            i =>
                paints[i] = points[indices[i * 3]]
                    .NearbyShapes.ColorAndGlowAt(
                        (vertices[indices[i * 3]].Position + vertices[indices[i * 3 + 1]].Position + vertices[indices[i * 3 + 2]].Position) / 3,
                        cellSize
                    )
        );
        var made = new List<Vertex>(vertices.Length);
        var newIndices = new Dictionary<(int, uint, float), ushort>();
        for (int i = 0; i < indices.Count; i++)
        {
            var (color, glow) = paints[i / 3];
            if (!newIndices.TryGetValue((indices[i], color, glow), out ushort index))
            {
                newIndices[(indices[i], color, glow)] = index = (ushort)made.Count;
                made.Add(
                    vertices[indices[i]] with
                    {
                        Red = (byte)(color >> 16),
                        Green = (byte)(color >> 8),
                        Blue = (byte)color,
                        Glow = (short)Math.Clamp(glow / 4 * short.MaxValue, 0, short.MaxValue),
                    }
                );
            }
            indices[i] = index;
        }
        return new() { Vertices = [.. made], Indices = [.. indices] };
    }

    // Computes the distance from each grid point to the surface. Far from the surface, one distance is used for a whole block of grid points.
    // For the other blocks this also finds the shapes near them.
    static NativeArray<float> SampleDistances(Sculpt sculpt, Sculpt?[,,] parts, Vector3 low, float cellSize, int nx, int ny, int nz, ParallelOptions threads)
    {
        var field = new NativeArray<float>(nx * ny * nz);
        const float halfDiagonal = BlockSize * .87f;
        Parallel.For(
            0,
            parts.GetLength(2),
            threads,
            bz =>
            {
                for (int by = 0; by < parts.GetLength(1); by++)
                for (int bx = 0; bx < parts.GetLength(0); bx++)
                {
                    var corner = new Vector3(bx, by, bz) * BlockSize;
                    var middle = low + (corner + new Vector3(BlockSize * .5f)) * cellSize;
                    float distance = sculpt.Distance(middle);
                    var near = MathF.Abs(distance) > halfDiagonal * 1.5f * cellSize ? null : sculpt.CopyNear(middle, (halfDiagonal + 4) * cellSize);
                    parts[bx, by, bz] = near;
                    for (int z = bz * BlockSize; z < Math.Min((bz + 1) * BlockSize, nz); z++)
                    for (int y = by * BlockSize; y < Math.Min((by + 1) * BlockSize, ny); y++)
                    {
                        var row = field.All.Slice((z * ny + y) * nx + bx * BlockSize, Math.Min(BlockSize, nx - bx * BlockSize));
                        row.Fill(distance);
                        if (near == null)
                            continue;
                        var distances = near.Distance(low + new Vector3(corner.X, y, z) * cellSize + EightPoints.RowOffsets * cellSize);
                        for (int x = 0; x < row.Length; x++)
                            row[x] = distances[x];
                    }
                }
            }
        );
        return field;
    }

    // The surface's normal at a point near it, and the point's distance to the surface, below 0 inside.
    static (Vector3 Normal, float Distance) MeasureSurface(Sculpt sculpt, Vector3 p, float cellSize)
    {
        float e = MathF.Max(.002f, cellSize * .1f);
        var distances = sculpt.Distance(p + EightPoints.AxisOffsets * e);
        return (Vector3.Normalize(EightPoints.Gradient(distances, e) + new Vector3(0, 0, 1e-9f)), distances.ToScalar());
    }

    // Makes the vertex for a point of the surface, with all but its colour.
    static Vertex MakeVertex(Sculpt sculpt, in SurfacePoint point, float cellSize, float occlusionStep, bool onGround)
    {
        var (_, p, near) = point;
        var (normal, off) = MeasureSurface(near, p, cellSize);
        p -= normal * Math.Clamp(off, -cellSize * .5f, cellSize * .5f); // the vertex moves onto the exact surface
        (normal, _) = MeasureSurface(near, p, cellSize);
        var border = near.SnapToColorBorder(p, normal, cellSize);
        if (border != p)
        {
            (normal, off) = MeasureSurface(near, border, cellSize);
            p = border - normal * Math.Clamp(off, -cellSize * .3f, cellSize * .3f);
            (normal, _) = MeasureSurface(near, p, cellSize);
        }
        float occlusion = 0;
        var steps = Vector256.Create(0f, 1, 2, 3, 4, 4, 4, 4) * occlusionStep;
        var distances = sculpt.Distance(p + new EightPoints(steps * normal.X, steps * normal.Y, steps * normal.Z));
        for (int i = 1; i <= 4; i++)
        {
            float step = steps[i],
                distance = distances[i];
            if (onGround)
                distance = MathF.Min(distance, MathF.Max(0, p.Y + normal.Y * step) + occlusionStep * .3f);
            occlusion += MathF.Max(0, step - distance) / step * .25f;
        }
        var vertex = new Vertex
        {
            Position = p,
            Normal = normal,
            AmbientOcclusion = (byte)(255 * Math.Clamp(1 - occlusion * 1.1f, .25f, 1)),
        };
        sculpt.SetBoneWeights(p, ref vertex);
        return vertex;
    }

    // ---- cache files ----

    public byte[] ToBytes()
    {
        var bytes = new byte[16 + Vertices.Length * Marshal.SizeOf<Vertex>() + Indices.Length * 2];
        BitConverter.TryWriteBytes(bytes, Vertices.Length);
        BitConverter.TryWriteBytes(bytes.AsSpan(4), Indices.Length);
        var rest = bytes.AsSpan(8);
        MemoryMarshal.AsBytes<Vertex>(Vertices).CopyTo(rest);
        MemoryMarshal.AsBytes<ushort>(Indices).CopyTo(rest[(Vertices.Length * Marshal.SizeOf<Vertex>())..]);
        BitConverter.TryWriteBytes(bytes.AsSpan(bytes.Length - 8), CheckSum(bytes.AsSpan(0, bytes.Length - 8)));
        return bytes;
    }

    /// <summary>Reads a cached mesh; null when the file is incomplete or damaged.</summary>
    public static Mesh? FromBytes(ReadOnlySpan<byte> file)
    {
        if (file.Length < 16 || BitConverter.ToUInt64(file[^8..]) != CheckSum(file[..^8]))
            return null;
        int vertices = BitConverter.ToInt32(file),
            indices = BitConverter.ToInt32(file[4..]),
            size = Marshal.SizeOf<Vertex>();
        if (vertices < 0 || indices < 0 || 16L + (long)vertices * size + indices * 2L != file.Length)
            return null;
        return new()
        {
            Vertices = MemoryMarshal.Cast<byte, Vertex>(file.Slice(8, vertices * size)).ToArray(),
            Indices = MemoryMarshal.Cast<byte, ushort>(file.Slice(8 + vertices * size, indices * 2)).ToArray(),
        };
    }

    static ulong CheckSum(ReadOnlySpan<byte> bytes)
    {
        ulong sum = 14695981039346656037;
        foreach (ulong word in MemoryMarshal.Cast<byte, ulong>(bytes))
            sum = (sum ^ word) * 1099511628211;
        foreach (byte b in bytes[(bytes.Length & ~7)..])
            sum = (sum ^ b) * 1099511628211;
        return sum;
    }
}
