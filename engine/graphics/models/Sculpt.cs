using System.Security.Cryptography;

namespace Vornic.Engine;

/// <summary>
/// Describes a model as a signed distance field: rounded shapes that blend into each other (y up, z forward, x to the model's right).
/// One mesh is made from all of them. Each triangle takes the colour of the nearest shape, and each vertex follows the bones of the shapes around it.
/// Calls that set a colour, bone or blend apply to the shapes after them.
/// </summary>
public sealed partial class Sculpt(Rig? rig = null)
{
    enum ShapeKind : byte
    {
        Cone,
        Ball,
        Box,
        Disc,
        Ring,
    }

    /// <summary>One shape of a model. A is its centre, or one end of a cone, whose other end is B. Size holds the two radii and the squared length of a cone, the radii of a ball, half the edges of a box, radius and half the height of a disc, or the two radii of a ring.</summary>
    readonly record struct Shape(
        ShapeKind Kind,
        bool Cuts,
        byte Bone,
        uint Color,
        float Glow,
        float Blend,
        Vector3 A,
        Vector3 B,
        Vector3 Size,
        float Round,
        Quaternion ToLocal,
        Vector3 Low,
        Vector3 High
    )
    {
        // The shape's axes in the model's space.
        public readonly Vector3 Right = AxisOf(ToLocal, Vector3.UnitX),
            Up = AxisOf(ToLocal, Vector3.UnitY),
            Forward = AxisOf(ToLocal, Vector3.UnitZ);

        static Vector3 AxisOf(Quaternion toLocal, Vector3 axis) => Vector3.Transform(axis, Quaternion.Conjugate(toLocal));
    }

    readonly List<Shape> shapes = [];
    byte bone;
    uint color = 0xffffff;
    float blend = .03f,
        glow;
    bool isCutting;
    Matrix4x4 localTransform = Matrix4x4.Identity;
    Quaternion localRotation = Quaternion.Identity;

    internal Rig? Rig { get; } = rig;

    /// <summary>The size of the grid cells from which the mesh is made: each that the surface crosses gets a vertex.</summary>
    internal float CellSize { get; private set; } = .05f;

    /// <summary>The size of the grid cells for the detailed mesh.</summary>
    internal float FineCellSize { get; private set; } = .0125f;

    /// <summary>Sets how detailed the model is: the size of the grid cells for its mesh, and that for its detailed mesh, which is half as large if it isn't given.</summary>
    public Sculpt Detail(float cellSize, float fineCellSize = 0)
    {
        CellSize = cellSize;
        FineCellSize = fineCellSize > 0 ? fineCellSize : cellSize / 2;
        return this;
    }

    /// <summary>Attaches the next shapes to a bone.</summary>
    public Sculpt On(string boneName)
    {
        bone = (byte)(Rig ?? throw new InvalidOperationException("A model without a rig has no bones.")).BoneIndex(boneName);
        return this;
    }

    /// <summary>Sets the colour of the next shapes, and how brightly they glow.</summary>
    public Sculpt Paint(uint rgb, float glow = 0)
    {
        color = rgb;
        this.glow = glow;
        return this;
    }

    /// <summary>Builds the whole model from few flat faces, without blending its shapes: for houses and other objects with straight edges.</summary>
    public Sculpt Faceted()
    {
        IsFaceted = true;
        return this;
    }

    internal bool IsFaceted { get; private set; }

    /// <summary>Sets how far the next shapes blend into the existing ones (a smooth union).</summary>
    public Sculpt Blend(float blend)
    {
        this.blend = MathF.Max(blend, 1e-4f);
        return this;
    }

    /// <summary>The next shapes are cut out of the model, and colour the surface of the cut, until <see cref="EndCut"/>.</summary>
    public Sculpt BeginCut()
    {
        isCutting = true;
        return this;
    }

    /// <summary>The next shapes are added to the model again, after <see cref="BeginCut"/>.</summary>
    public Sculpt EndCut()
    {
        isCutting = false;
        return this;
    }

    /// <summary>Sets the position and rotation of the local space in which the next shapes are given.</summary>
    public Sculpt At(Vector3 position, Vector3 degrees = default)
    {
        localRotation = Engine.Rotations.FromEuler(degrees);
        localTransform = Matrix4x4.CreateFromQuaternion(localRotation) * Matrix4x4.CreateTranslation(position);
        return this;
    }

    /// <summary>Adds shapes to both sides of a model: runs the same code for the right (1) and the left (−1).</summary>
    public Sculpt BothSides(Action<Sculpt, int> action)
    {
        action(this, 1);
        action(this, -1);
        return this;
    }

    /// <summary>Adds a cone with round ends between two points. With equal radii it is a rod.</summary>
    public Sculpt Cone(Vector3 a, Vector3 b, float radiusA, float radiusB)
    {
        (a, b) = (Vector3.Transform(a, localTransform), Vector3.Transform(b, localTransform));
        var reach = new Vector3(MathF.Max(radiusA, radiusB));
        return AddShape(
            ShapeKind.Cone,
            a,
            b,
            new(radiusA, radiusB, (b - a).LengthSquared() + 1e-6f),
            0,
            Quaternion.Identity,
            Vector3.Min(a, b) - reach,
            Vector3.Max(a, b) + reach
        );
    }

    /// <summary>Adds an ellipsoid, given by its radius along each axis.</summary>
    public Sculpt Ball(Vector3 center, Vector3 radius) => AddRotated(ShapeKind.Ball, center, radius, 0, default, radius);

    public Sculpt Ball(Vector3 center, float radius) => Ball(center, new Vector3(radius));

    /// <summary>Adds a box with rounded edges, given by half its size.</summary>
    public Sculpt Box(Vector3 center, Vector3 half, float round, Vector3 degrees = default) =>
        AddRotated(ShapeKind.Box, center, half, MathF.Min(round, MathF.Min(half.X, MathF.Min(half.Y, half.Z))), degrees, half);

    /// <summary>Adds a disc or cylinder around its z axis, given by its radius and half its height.</summary>
    public Sculpt Disc(Vector3 center, float radius, float half, float round, Vector3 degrees = default) =>
        AddRotated(ShapeKind.Disc, center, new(radius, half, 0), MathF.Min(round, MathF.Min(radius, half)), degrees, new(radius, radius, half));

    /// <summary>Adds a torus around its z axis, given by the radius of the ring and that of its tube.</summary>
    public Sculpt Ring(Vector3 center, float radius, float thick, Vector3 degrees = default) =>
        AddRotated(ShapeKind.Ring, center, new(radius, thick, 0), 0, degrees, new(radius + thick, radius + thick, thick));

    Sculpt AddRotated(ShapeKind kind, Vector3 center, Vector3 size, float round, Vector3 degrees, Vector3 half)
    {
        var own = localRotation * Engine.Rotations.FromEuler(degrees);
        center = Vector3.Transform(center, localTransform);
        var m = Matrix4x4.CreateFromQuaternion(own);
        var reach = new Vector3(
            MathF.Abs(m.M11) * half.X + MathF.Abs(m.M21) * half.Y + MathF.Abs(m.M31) * half.Z,
            MathF.Abs(m.M12) * half.X + MathF.Abs(m.M22) * half.Y + MathF.Abs(m.M32) * half.Z,
            MathF.Abs(m.M13) * half.X + MathF.Abs(m.M23) * half.Y + MathF.Abs(m.M33) * half.Z
        );
        return AddShape(kind, center, default, size, round, Quaternion.Conjugate(own), center - reach, center + reach);
    }

    Sculpt AddShape(ShapeKind kind, Vector3 a, Vector3 b, Vector3 size, float round, Quaternion back, Vector3 low, Vector3 high)
    {
        shapes.Add(new(kind, isCutting, bone, color, glow, blend, a, b, size, round, back, low, high));
        return this;
    }

    /// <summary>A copy of the model with other colours. Glowing shapes keep theirs.</summary>
    internal Sculpt CopyRepainted(Func<uint, uint> paint)
    {
        var copy = new Sculpt(Rig) { CellSize = CellSize, FineCellSize = FineCellSize };
        copy.shapes.AddRange(shapes.Select(shape => shape.Glow > 0 ? shape : shape with { Color = paint(shape.Color) }));
        return copy;
    }

    internal (Vector3 Low, Vector3 High) BoundingBox()
    {
        Vector3 low = new(1e9f),
            high = new(-1e9f);
        foreach (var s in shapes)
            if (!s.Cuts)
                (low, high) = (Vector3.Min(low, s.Low), Vector3.Max(high, s.High));
        return shapes.Count == 0 ? default : (low, high);
    }

    /// <summary>A hash of everything that the mesh depends on.</summary>
    internal string CacheKey(float cellSize)
    {
        using var text = new MemoryStream();
        using var to = new BinaryWriter(text);
        to.Write(Mesh.Version);
        to.Write(cellSize);
        to.Write(IsFaceted);
        if (Rig != null)
            for (int i = 0; i < Rig.BoneCount; i++)
                to.Write(Rig.VertexBoneIndex(i));
        foreach (var s in shapes)
            to.Write(
                System.Runtime.InteropServices.MemoryMarshal.AsBytes(
                    new ReadOnlySpan<float>([
                        (int)s.Kind,
                        s.Cuts ? 1 : 0,
                        s.Bone,
                        s.Color,
                        s.Glow,
                        s.Blend,
                        s.A.X,
                        s.A.Y,
                        s.A.Z,
                        s.B.X,
                        s.B.Y,
                        s.B.Z,
                        s.Size.X,
                        s.Size.Y,
                        s.Size.Z,
                        s.Round,
                        s.ToLocal.X,
                        s.ToLocal.Y,
                        s.ToLocal.Z,
                        s.ToLocal.W,
                    ])
                )
            );
        return Convert.ToHexStringLower(SHA256.HashData(text.ToArray()).AsSpan(0, 12));
    }
}
