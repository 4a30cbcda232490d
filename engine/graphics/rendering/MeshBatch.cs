using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vornic.Engine;

/// <summary>One object that is drawn with a mesh, as the vertex shader reads it: its transform, colours and effects.</summary>
[StructLayout(LayoutKind.Sequential)]
struct MeshInstance
{
    // The first three columns of the transform's matrix, which are rows in the shader. The fourth is always (0, 0, 0, 1).
    public Vector4 Row0,
        Row1,
        Row2;

    /// <summary>The instance's tint as a packed colour, its red flash, glow and alpha.</summary>
    public Vector4 TintFlashGlowAlpha;

    /// <summary>The instance's rim colour as a packed colour, its white flash, its row in the bone texture, and its openness.</summary>
    public Vector4 RimFlashBoneRow;

    public readonly Matrix4x4 Matrix => Matrix4x4.Transpose(Matrix4x4.Create(Row0, Row1, Row2, Vector4.UnitW));

    public void SetMatrix(in Matrix4x4 m)
    {
        Row0 = new(m.M11, m.M21, m.M31, m.M41);
        Row1 = new(m.M12, m.M22, m.M32, m.M42);
        Row2 = new(m.M13, m.M23, m.M33, m.M43);
    }
}

/// <summary>The groups in which models are drawn, one after another. Open ones are seen through in places (<see cref="Model.Openness"/>).</summary>
enum ModelGroup
{
    Opaque,
    Open,
    Transparent,
}

/// <summary>A mesh on the GPU, and the instances to draw with it. Instances of the same kind are drawn with a single call.</summary>
sealed unsafe class MeshBatch
{
    const uint FirstInstanceAttribute = 5,
        InstanceAttributeCount = 5;

    /// <summary>Whether the mesh follows the bones of a rig.</summary>
    public readonly bool IsSkinned;
    readonly int indexCount;
    readonly uint vertexArray,
        vertexBuffer,
        indexBuffer;
    readonly TriangleCuller? culler;
    uint instanceBuffer;
    int instanceCapacity;

    // What was uploaded last: the first instance that casts a shadow, and where the groups begin and end.
    MeshInstance firstCaster;
    int castersStart,
        opaqueEnd,
        openEnd,
        instanceCount;

    /// <summary>The instances to draw, in the order of their groups. Opaque ones may cast shadows, open ones always do, and transparent ones never.</summary>
    public readonly List<MeshInstance> OpaqueWithoutShadow = [],
        ShadowCasters = [],
        Open = [],
        Transparent = [];

    /// <param name="culler">For a large static mesh: finds the triangles that the camera sees, so that the others aren't drawn.</param>
    public MeshBatch(Mesh mesh, bool isSkinned, TriangleCuller? culler = null)
    {
        this.culler = culler;
        IsSkinned = isSkinned;
        indexCount = mesh.Indices.Length;
        vertexArray = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(vertexArray);
        fixed (Vertex* p = mesh.Vertices)
            vertexBuffer = Rlgl.LoadVertexBuffer(p, mesh.Vertices.Length * sizeof(Vertex), false);
        const int shorts = 0x1402,
            bytes = 0x1401;
        SetAttribute(0, 3, Rlgl.FLOAT, false, 0);
        SetAttribute(1, 4, shorts, true, 12);
        SetAttribute(2, 4, bytes, true, 20);
        SetAttribute(3, 4, bytes, false, 24);
        SetAttribute(4, 4, bytes, true, 28);
        ReserveInstances(64);
        fixed (ushort* p = mesh.Indices)
            indexBuffer = Rlgl.LoadVertexBufferElement(p, indexCount * 2, culler != null);
        Rlgl.DisableVertexArray();
    }

    static void SetAttribute(uint index, int count, int type, bool isNormalized, int offset)
    {
        Rlgl.SetVertexAttribute(index, count, type, isNormalized, sizeof(Vertex), offset);
        Rlgl.EnableVertexAttribute(index);
    }

    // Makes room for this many instances on the GPU.
    void ReserveInstances(int count)
    {
        if (count <= instanceCapacity)
            return;
        if (instanceBuffer != 0)
            Rlgl.UnloadVertexBuffer(instanceBuffer);
        instanceCapacity = Math.Max(count, instanceCapacity * 2);
        instanceBuffer = Rlgl.LoadVertexBuffer(null, instanceCapacity * sizeof(MeshInstance), true);
        BindInstances(0);
    }

    // Makes the next draw call start at the instance with this index.
    void BindInstances(int first)
    {
        Rlgl.EnableVertexBuffer(instanceBuffer);
        for (uint i = 0; i < InstanceAttributeCount; i++)
        {
            Rlgl.SetVertexAttribute(FirstInstanceAttribute + i, 4, Rlgl.FLOAT, false, sizeof(MeshInstance), first * sizeof(MeshInstance) + (int)i * 16);
            Rlgl.EnableVertexAttribute(FirstInstanceAttribute + i);
            Rlgl.SetVertexAttributeDivisor(FirstInstanceAttribute + i, 1);
        }
    }

    // Where a group begins and ends among the uploaded instances.
    (int Start, int End) RangeOf(ModelGroup group) =>
        group switch
        {
            ModelGroup.Opaque => (0, opaqueEnd),
            ModelGroup.Open => (opaqueEnd, openEnd),
            _ => (openEnd, instanceCount),
        };

    /// <summary>Whether there are any of this group among the uploaded instances.</summary>
    public bool Has(ModelGroup group) => RangeOf(group) is var (start, end) && end > start;

    public void Draw(ModelGroup group)
    {
        var (start, end) = RangeOf(group);
        Draw(start, end);
    }

    /// <summary>Sends the instances to the GPU, where they can be drawn until the next call, and empties their lists.</summary>
    public void UploadInstances()
    {
        castersStart = OpaqueWithoutShadow.Count;
        opaqueEnd = castersStart + ShadowCasters.Count;
        openEnd = opaqueEnd + Open.Count;
        instanceCount = openEnd + Transparent.Count;
        if (instanceCount == 0)
            return;
        Rlgl.EnableVertexArray(vertexArray);
        ReserveInstances(instanceCount);
        if (ShadowCasters.Count > 0)
            firstCaster = ShadowCasters[0];
        int at = 0;
        foreach (var list in (ReadOnlySpan<List<MeshInstance>>)[OpaqueWithoutShadow, ShadowCasters, Open, Transparent])
        {
            if (list.Count > 0)
                fixed (MeshInstance* p = CollectionsMarshal.AsSpan(list))
                    Rlgl.UpdateVertexBuffer(instanceBuffer, p, list.Count * sizeof(MeshInstance), at * sizeof(MeshInstance));
            at += list.Count;
            list.Clear();
        }
        Rlgl.DisableVertexArray();
    }

    public void DrawShadowCasters() => Draw(castersStart, openEnd);

    /// <summary>Draws the opaque instances. If there is only one and the mesh has a culler, the triangles that the camera doesn't see are left out.</summary>
    public void DrawOpaque(in Matrix4x4 view)
    {
        if (culler == null)
        {
            Draw(ModelGroup.Opaque);
            return;
        }
        var picked = opaqueEnd == 1 ? culler.FindVisibleTriangles(firstCaster.Matrix * view) : culler.AllIndices;
        if (picked.IsEmpty)
            return;
        Rlgl.EnableVertexArray(vertexArray);
        fixed (ushort* p = picked)
            Rlgl.UpdateVertexBufferElements(indexBuffer, p, picked.Length * 2, 0);
        SceneRenderer.DrawCallCount++;
        Rlgl.DrawVertexArrayElementsInstanced(0, picked.Length, null, opaqueEnd);
    }

    void Draw(int start, int end)
    {
        if (start == end)
            return;
        SceneRenderer.DrawCallCount++;
        Rlgl.EnableVertexArray(vertexArray);
        if (start > 0)
            BindInstances(start);
        Rlgl.DrawVertexArrayElementsInstanced(0, indexCount, null, end - start);
        if (start > 0)
            BindInstances(0);
    }

    public void Unload()
    {
        Rlgl.UnloadVertexArray(vertexArray);
        foreach (uint one in (ReadOnlySpan<uint>)[vertexBuffer, indexBuffer, instanceBuffer])
            Rlgl.UnloadVertexBuffer(one);
    }
}
