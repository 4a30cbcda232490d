using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vornic.Engine;

/// <summary>
/// Draws the flat quads of the scene: particles, sprites, beams, trails and decals. They are sorted by order and texture, and each run with the same
/// texture takes one draw call. Colours have premultiplied alpha, so a colour with an alpha of 0 is added to what is behind it.
/// </summary>
static unsafe class QuadBatch
{
    [StructLayout(LayoutKind.Sequential)]
    struct QuadVertex
    {
        public Vector3 Position;
        public Vector2 Uv;
        public uint Color;
    }

    // The corners in the order lower left, lower right, upper right, upper left.
    struct Quad
    {
        public QuadVertex A,
            B,
            C,
            D;
    }

    // The key holds the order and the texture. Quads with the same key stay in the order in which they were added.
    readonly record struct SortKey(long Key, int Index) : IComparable<SortKey>
    {
        public int CompareTo(SortKey other) => Key != other.Key ? Key.CompareTo(other.Key) : Index.CompareTo(other.Index);
    }

    const int MaxQuadsPerCall = 16000;

    /// <summary>Quads up to this order lie on the ground. They are drawn before open models, and are seen through them.</summary>
    public const int GroundOrder = -10;

    static readonly List<Quad> quads = [];
    static readonly List<SortKey> sortKeys = [];
    static Quad[] sortedQuads = new Quad[1024];
    static ShaderProgram? program;
    static uint vertexArray,
        vertexBuffer,
        indexBuffer;
    static int quadCapacity;

    /// <summary>Packs a colour for a quad, with premultiplied alpha. An additive colour gets a low alpha, so that it hides little of what is behind it.</summary>
    public static uint PackColor(uint rgb, float alpha, bool additive = false)
    {
        alpha = Math.Clamp(alpha, 0, 1);
        uint Channel(int shift) => (uint)((rgb >> shift & 255) * alpha);
        return Channel(16) | Channel(8) << 8 | Channel(0) << 16 | ((uint)(alpha * (additive ? 90 : 255))) << 24;
    }

    /// <summary>Adds a quad. Its corners are given in the order lower left, lower right, upper right, upper left; its texture coordinates as left, top, right, bottom.</summary>
    public static void Add(uint texture, int order, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector4 part, uint color) =>
        Add(texture, order, a, b, c, d, part, color, color);

    /// <summary>Adds a quad whose colour changes from its left side (corners a and d) to its right side (b and c).</summary>
    public static void Add(uint texture, int order, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector4 part, uint color, uint farColor)
    {
        sortKeys.Add(new((long)order << 32 | texture, quads.Count));
        quads.Add(
            new()
            {
                A = new()
                {
                    Position = a,
                    Uv = new(part.X, part.W),
                    Color = color,
                },
                B = new()
                {
                    Position = b,
                    Uv = new(part.Z, part.W),
                    Color = farColor,
                },
                C = new()
                {
                    Position = c,
                    Uv = new(part.Z, part.Y),
                    Color = farColor,
                },
                D = new()
                {
                    Position = d,
                    Uv = new(part.X, part.Y),
                    Color = color,
                },
            }
        );
    }

    public static bool HasQuads => quads.Count > 0;

    /// <summary>Adds a dark disc on the ground under a model. It replaces the model's shadow when real shadows are too slow.</summary>
    public static void AddBlobShadow(Model model)
    {
        var (_, radius) = model.BoundingSphere;
        var at = model.Node.Position with { Z = -.01f };
        Vector3 x = new(radius * .5f * model.Node.WorldScale.X, 0, 0),
            y = new(0, x.X, 0);
        Add(
            ParticleAtlas.Texture,
            -90,
            at - x - y,
            at + x - y,
            at + x + y,
            at - x + y,
            ParticleAtlas.Uv(ParticleSprite.SoftDot),
            PackColor(0x10121c, .55f * model.Alpha)
        );
    }

    public static uint MultiplyColors(uint a, uint b)
    {
        uint Channel(int shift) => (a >> shift & 255) * (b >> shift & 255) / 255 << shift;
        return Channel(16) | Channel(8) | Channel(0);
    }

    /// <summary>Draws the quads up to this order, and removes them.</summary>
    public static void Draw(in Matrix4x4 view, int maxOrder = int.MaxValue)
    {
        sortKeys.Sort();
        int count = 0;
        while (count < sortKeys.Count && sortKeys[count].Key >> 32 <= maxOrder)
            count++;
        if (count == 0)
            return;
        if (sortedQuads.Length < count)
            sortedQuads = new Quad[count * 2];
        for (int i = 0; i < count; i++)
            sortedQuads[i] = quads[sortKeys[i].Index];

        program ??= new(ShaderSource.QuadVertexShader, ShaderSource.QuadPixelShader);
        ReserveBuffers(Math.Min(count, MaxQuadsPerCall));
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply); // this also ends the use of any shader
        program.Use();
        program.Set("viewProjection", view);
        program.Set("image", 0);
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthMask();
        for (int first = 0; first < count; )
        {
            uint texture = (uint)sortKeys[first].Key;
            int end = first + 1;
            while (end < count && end - first < MaxQuadsPerCall && (uint)sortKeys[end].Key == texture)
                end++;
            Rlgl.EnableVertexArray(vertexArray);
            fixed (Quad* p = &sortedQuads[first])
                Rlgl.UpdateVertexBuffer(vertexBuffer, p, (end - first) * sizeof(Quad), 0);
            ShaderProgram.BindTexture(0, texture);
            Rlgl.DrawVertexArrayElements(0, (end - first) * 6, null);
            SceneRenderer.DrawCallCount++;
            first = end;
        }
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        sortKeys.RemoveRange(0, count);
        if (sortKeys.Count == 0)
            quads.Clear();
    }

    // Makes room for this many quads on the GPU.
    static void ReserveBuffers(int count)
    {
        if (vertexArray == 0)
        {
            vertexArray = Rlgl.LoadVertexArray();
            var indices = new ushort[MaxQuadsPerCall * 6];
            for (int i = 0; i < MaxQuadsPerCall; i++)
            for (int k = 0; k < 6; k++)
                indices[i * 6 + k] = (ushort)(
                    i * 4
                    + (
                        k switch
                        {
                            0 or 3 => 0,
                            1 => 1,
                            2 or 4 => 2,
                            _ => 3,
                        }
                    )
                );
            Rlgl.EnableVertexArray(vertexArray);
            fixed (ushort* p = indices)
                indexBuffer = Rlgl.LoadVertexBufferElement(p, indices.Length * 2, false);
            Rlgl.DisableVertexArray();
        }
        if (count <= quadCapacity)
            return;
        Rlgl.EnableVertexArray(vertexArray);
        if (vertexBuffer != 0)
            Rlgl.UnloadVertexBuffer(vertexBuffer);
        quadCapacity = Math.Min(MaxQuadsPerCall, Math.Max(count, quadCapacity * 2 + 512));
        vertexBuffer = Rlgl.LoadVertexBuffer(null, quadCapacity * sizeof(Quad), true);
        Rlgl.SetVertexAttribute(0, 3, Rlgl.FLOAT, false, sizeof(QuadVertex), 0);
        Rlgl.SetVertexAttribute(1, 2, Rlgl.FLOAT, false, sizeof(QuadVertex), 12);
        Rlgl.SetVertexAttribute(2, 4, 0x1401, true, sizeof(QuadVertex), 20);
        for (uint i = 0; i < 3; i++)
            Rlgl.EnableVertexAttribute(i);
        Rlgl.DisableVertexArray();
    }

    static QuadBatch() => Host.Ended += ForgetGpuResources;

    // Called when the window has closed, and the GPU resources are gone with it.
    static void ForgetGpuResources()
    {
        (vertexArray, vertexBuffer, indexBuffer, quadCapacity, program) = (0, 0, 0, 0, null);
        quads.Clear();
        sortKeys.Clear();
    }
}
