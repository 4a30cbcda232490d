using System.Runtime.InteropServices;

namespace Vornic.Engine;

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
        Blue,
        AmbientOcclusion;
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

/// <summary>The triangles of a model, made from a <see cref="Sculpt"/> or read from a cached file.</summary>
sealed class Mesh
{
    /// <summary>Part of the cache key. Raise it when meshes are generated differently, so that old files aren't used.</summary>
    public const int Version = 10;

    public Vertex[] Vertices = [];
    public ushort[] Indices = [];

    // ---- making ----

    static readonly int[,] edges =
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

    /// <summary>Makes a mesh by surface nets: one vertex in each grid cell that the surface crosses.</summary>
    /// <param name="singleThreaded">Uses one thread only, for meshes that aren't needed now.</param>
    public static Mesh From(Sculpt sculpt, float cell, bool singleThreaded = false)
    {
        if (sculpt.IsFaceted)
            return sculpt.Facets();
        var threads = new ParallelOptions { TaskScheduler = WorkerPool.Shared, MaxDegreeOfParallelism = singleThreaded ? 1 : -1 };
        var (low, high) = sculpt.Box();
        low -= new Vector3(cell * 2.5f);
        high += new Vector3(cell * 2.5f);
        int nx = (int)((high.X - low.X) / cell) + 1,
            ny = (int)((high.Y - low.Y) / cell) + 1,
            nz = (int)((high.Z - low.Z) / cell) + 1;
        int At(int x, int y, int z) => (z * ny + y) * nx + x;
        using var field = SampleDistances(sculpt, low, cell, nx, ny, nz, threads);

        using var pointAt = new NativeArray<int>(nx * ny * nz);
        pointAt.All.Fill(-1);
        var positions = new List<Vector3>();
        for (int z = 0; z < nz - 1; z++)
        for (int y = 0; y < ny - 1; y++)
        for (int x = 0; x < nx - 1; x++)
        {
            Vector3 sum = default;
            int crossings = 0;
            for (int e = 0; e < 12; e++)
            {
                int a = edges[e, 0],
                    b = edges[e, 1];
                float da = field[At(x + (a & 1), y + (a >> 1 & 1), z + (a >> 2))],
                    db = field[At(x + (b & 1), y + (b >> 1 & 1), z + (b >> 2))];
                if (da < 0 == db < 0)
                    continue;
                sum += Vector3.Lerp(new(a & 1, a >> 1 & 1, a >> 2), new(b & 1, b >> 1 & 1, b >> 2), da / (da - db));
                crossings++;
            }
            if (crossings == 0)
                continue;
            pointAt[At(x, y, z)] = positions.Count;
            positions.Add(low + (new Vector3(x, y, z) + sum / crossings) * cell);
        }
        if (positions.Count > ushort.MaxValue * 3 / 4)
            return From(sculpt, cell * 1.25f, singleThreaded);

        var vertices = new Vertex[positions.Count];
        float occlusionStep = MathF.Max(.05f, (high - low).Length() * .02f);
        bool onGround = low.Y > -cell * 4;
        Parallel.For(0, vertices.Length, threads, i => vertices[i] = FinishVertex(sculpt, positions[i], cell, occlusionStep, onGround));

        var indices = new List<ushort>();
        void Quad(int a, int b, int c, int d, bool outward)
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
        for (int z = 1; z < nz - 1; z++)
        for (int y = 1; y < ny - 1; y++)
        for (int x = 1; x < nx - 1; x++)
        {
            bool inside = field[At(x, y, z)] < 0;
            if (inside != field[At(x + 1, y, z)] < 0)
                Quad(pointAt[At(x, y - 1, z - 1)], pointAt[At(x, y, z - 1)], pointAt[At(x, y, z)], pointAt[At(x, y - 1, z)], inside);
            if (inside != field[At(x, y + 1, z)] < 0)
                Quad(pointAt[At(x - 1, y, z - 1)], pointAt[At(x - 1, y, z)], pointAt[At(x, y, z)], pointAt[At(x, y, z - 1)], inside);
            if (inside != field[At(x, y, z + 1)] < 0)
                Quad(pointAt[At(x - 1, y - 1, z)], pointAt[At(x, y - 1, z)], pointAt[At(x, y, z)], pointAt[At(x - 1, y, z)], inside);
        }
        return MeshSimplifier.Simplify(ColorTriangles(sculpt, vertices, indices, cell, threads), cell * (cell < sculpt.Cell ? .2f : .45f));
    }

    // Gives each triangle one colour. A vertex between two colours is duplicated.
    static Mesh ColorTriangles(Sculpt sculpt, Vertex[] vertices, List<ushort> indices, float cell, ParallelOptions threads)
    {
        var shapes = new int[indices.Count / 3];
        Parallel.For(
            0,
            shapes.Length,
            threads,
            i =>
                shapes[i] = sculpt.NearestShape(
                    (vertices[indices[i * 3]].Position + vertices[indices[i * 3 + 1]].Position + vertices[indices[i * 3 + 2]].Position) / 3,
                    cell
                )
        );
        var made = new List<Vertex>(vertices.Length);
        var newIndices = new Dictionary<(int, uint, float), ushort>();
        for (int i = 0; i < indices.Count; i++)
        {
            var (color, glow) = sculpt.Paint(shapes[i / 3]);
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

    // Far from the surface one distance is measured for a whole block of grid points.
    static NativeArray<float> SampleDistances(Sculpt sculpt, Vector3 low, float cell, int nx, int ny, int nz, ParallelOptions threads)
    {
        const int block = 6;
        var field = new NativeArray<float>(nx * ny * nz);
        float reach = block * cell * .87f * 1.5f;
        Parallel.For(
            0,
            (nz + block - 1) / block,
            threads,
            bz =>
            {
                for (int by = 0; by < ny; by += block)
                for (int bx = 0; bx < nx; bx += block)
                {
                    int z0 = bz * block;
                    float middle = sculpt.Distance(low + (new Vector3(bx, by, z0) + new Vector3(block * .5f)) * cell);
                    bool far = MathF.Abs(middle) > reach;
                    for (int z = z0; z < Math.Min(z0 + block, nz); z++)
                    for (int y = by; y < Math.Min(by + block, ny); y++)
                    for (int x = bx; x < Math.Min(bx + block, nx); x++)
                        field[(z * ny + y) * nx + x] = far ? middle : sculpt.Distance(low + new Vector3(x, y, z) * cell);
                }
            }
        );
        return field;
    }

    static Vector3 Gradient(Sculpt sculpt, Vector3 p, float e)
    {
        Vector3 x = new(e, 0, 0),
            y = new(0, e, 0),
            z = new(0, 0, e);
        return Vector3.Normalize(
            new(
                sculpt.Distance(p + x) - sculpt.Distance(p - x),
                sculpt.Distance(p + y) - sculpt.Distance(p - y),
                sculpt.Distance(p + z) - sculpt.Distance(p - z) + 1e-9f
            )
        );
    }

    static Vertex FinishVertex(Sculpt sculpt, Vector3 p, float cell, float occlusionStep, bool onGround)
    {
        float e = MathF.Max(.002f, cell * .1f);
        p -= Gradient(sculpt, p, e) * Math.Clamp(sculpt.Distance(p), -cell * .5f, cell * .5f); // the vertex moves onto the exact surface
        var border = sculpt.SnapToColorBorder(p, Gradient(sculpt, p, e), cell);
        if (border != p)
            p = border - Gradient(sculpt, border, e) * Math.Clamp(sculpt.Distance(border), -cell * .3f, cell * .3f);
        var normal = Gradient(sculpt, p, e);
        float occlusion = 0;
        for (int i = 1; i <= 4; i++)
        {
            float step = occlusionStep * i,
                distance = sculpt.Distance(p + normal * step);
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

    public byte[] Bytes()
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
    public static Mesh? Read(ReadOnlySpan<byte> file)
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
