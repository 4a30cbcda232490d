/*
 * Builds a mesh straight from the list of shapes, giving each shape its own closed surface instead
 * of tracing the blended surface of the whole model. MakeFacetedMesh creates one vertex list and
 * one index list, and a FacetBuilder for each shape appends to both. Build picks the method for
 * the kind of shape, which adds its vertices first and then joins them by their index in the
 * shared list. Vertices pass through AddVertex, which samples the distance to the whole model for
 * shading, and faces end in AddTriangle, which settles their winding from the vertex normals.
 */
namespace Vornic.Engine;

// The mesh of a faceted model: a few faces for each shape. The rounded edge of a box is one narrow face, which smooth normals make look round.
public sealed partial class Sculpt
{
    internal Mesh MakeFacetedMesh()
    {
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        var (low, high) = BoundingBox();
        // The spacing of the occlusion samples follows the model's size: a diagonal of 5 gives .1,
        // while very small and very large models stay at .05 and .25.
        float occlusionStep = Math.Clamp((high - low).Length() * .02f, .05f, .25f);
        foreach (var shape in shapes)
        {
            int first = vertices.Count;
            // Indices are 16 bits wide, so building stops while there is still room for a whole
            // shape. The largest one, the ring, adds 14 * 7 = 98 vertices, well within the margin
            // of 1000. Shapes after this point are left out of the mesh.
            if (first > ushort.MaxValue - 1000)
                break;
            new FacetBuilder(this, shape, occlusionStep, vertices, indices).Build();
        }
        return new() { Vertices = [.. vertices], Indices = [.. indices] };
    }

    // Adds the faces of one shape to the mesh.
    readonly struct FacetBuilder(Sculpt whole, Shape s, float occlusionStep, List<Vertex> vertices, List<ushort> indices)
    {
        public void Build()
        {
            // A lambda in a struct can't use the struct's own members or constructor parameters,
            // so the lambdas below capture this local copy.
            var size = s.Size;
            switch (s.Kind)
            {
                case ShapeKind.Box:
                    AddBox();
                    break;
                case ShapeKind.Cone:
                    AddCone();
                    break;
                case ShapeKind.Disc:
                    AddDisc();
                    break;
                case ShapeKind.Ball:
                    // The point n on a unit sphere runs from the pole at -Z (b = 0) over the
                    // equator (b = .5) to +Z. Multiplying by the size stretches it to the
                    // ellipsoid, and dividing gives the matching normal, not yet of unit length.
                    AddGrid(9, 5, (a, b) => PointOnCircle(a, MathF.Sin(b * MathF.PI), -MathF.Cos(b * MathF.PI)) is var n ? (n * size, n / size) : default);
                    break;
                default:
                    AddGrid(
                        14,
                        6,
                        (a, b) =>
                        {
                            // The direction from the middle of the tube to its surface, pointing
                            // away from the ring's axis at b = 0. It is also the normal.
                            var n = PointOnCircle(a, MathF.Cos(b * MathF.Tau), MathF.Sin(b * MathF.Tau));
                            return (PointOnCircle(a, size.X, 0) + n * size.Y, n);
                        }
                    );
                    break;
            }
        }

        static Vector3 PointOnCircle(float turn, float radius, float z)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return new(cos * radius, sin * radius, z);
        }

        // Adds a vertex, given in the shape's local space.
        int AddLocalVertex(Vector3 place, Vector3 normal)
        {
            // ToLocal turns model space into the shape's space, so its conjugate turns back.
            // Normals may come in at any length, since they are normalized here.
            var own = Quaternion.Conjugate(s.ToLocal);
            return AddVertex(s.A + Vector3.Transform(place, own), Vector3.Normalize(Vector3.Transform(normal, own)));
        }

        // Adds a vertex, given in the model's space.
        int AddVertex(Vector3 p, Vector3 n)
        {
            // Takes three samples along the normal and compares the free space there with the
            // distance travelled. The ground at Y = 0 counts as an obstacle too, softened by .3 of
            // a step. A vertex on the ground that faces down, with nothing nearer, gets (.7 + .85
            // + .9) / 3 = .82, which is stored as 255 * .51 = 130.
            float occlusion = 0;
            for (int i = 1; i <= 3; i++)
            {
                float step = occlusionStep * i,
                    free = MathF.Min(whole.Distance(p + n * step), MathF.Max(0, p.Y + n.Y * step) + occlusionStep * .3f);
                occlusion += MathF.Max(0, step - free) / step / 3;
            }
            // All weight goes to the first bone. A glow of 4 or more is stored as the largest
            // short, and a glow of 1 as 8191.
            vertices.Add(
                new()
                {
                    Position = p,
                    Normal = n,
                    AmbientOcclusion = (byte)(255 * Math.Clamp(1 - occlusion * .6f, .5f, 1)),
                    Weight0 = 255,
                    Red = (byte)(s.Color >> 16),
                    Green = (byte)(s.Color >> 8),
                    Blue = (byte)s.Color,
                    Glow = (short)Math.Clamp(s.Glow / 4 * short.MaxValue, 0, short.MaxValue),
                }
            );
            return vertices.Count - 1;
        }

        // Adds a triangle, with its corners in the order that puts the front side where the normals point.
        void AddTriangle(int a, int b, int c)
        {
            Vertex x = vertices[a],
                y = vertices[b],
                z = vertices[c];
            // The stored order makes the cross product of the edges point against the normals, so
            // callers may pass corners in either direction. The normals must be set before this
            // runs.
            bool back = Vector3.Dot(Vector3.Cross(y.Position - x.Position, z.Position - x.Position), x.Normal + y.Normal + z.Normal) > 0;
            indices.AddRange([(ushort)a, (ushort)(back ? c : b), (ushort)(back ? b : c)]);
        }

        /// <summary>
        /// The corners must follow each other around the outline, because the quad is split along
        /// the diagonal from a to c.
        /// </summary>
        void AddQuad(int a, int b, int c, int d)
        {
            AddTriangle(a, b, c);
            AddTriangle(a, c, d);
        }

        void AddBox()
        {
            // Three vertices for each of the 8 corners, one per adjoining side: corner[i * 3 +
            // axis] lies on the side that faces along that axis.
            Span<int> corner = stackalloc int[24];
            for (int i = 0; i < 8; i++)
            {
                // The bits of i choose the signs on X, Y and Z: 5 is binary 101 and gives (1, -1,
                // 1).
                var way = new Vector3((i & 1) * 2 - 1, (i & 2) - 1, (i >> 2) * 2 - 1);
                Vector3 inner = way * (s.Size - new Vector3(s.Round)),
                    outer = way * s.Size;
                corner[i * 3] = AddLocalVertex(inner with { X = outer.X }, new(way.X, 0, 0));
                corner[i * 3 + 1] = AddLocalVertex(inner with { Y = outer.Y }, new(0, way.Y, 0));
                corner[i * 3 + 2] = AddLocalVertex(inner with { Z = outer.Z }, new(0, 0, way.Z));
            }
            for (int axis = 0; axis < 3; axis++)
            {
                // Bit masks of corner numbers: w is this axis, u and v the other two. For X they
                // are 1, 2 and 4, so the low side joins corners 0, 2, 6 and 4.
                int u = 1 << (axis + 1) % 3,
                    v = 1 << (axis + 2) % 3,
                    w = 1 << axis;
                foreach (int side in (ReadOnlySpan<int>)[0, w])
                    AddQuad(corner[side * 3 + axis], corner[(side | u) * 3 + axis], corner[(side | u | v) * 3 + axis], corner[(side | v) * 3 + axis]);
                // Bevels the edges along this axis: a narrow face connects the two sides that meet there.
                if (s.Round > .012f)
                    foreach (int edge in (ReadOnlySpan<int>)[0, u, v, u | v])
                        AddQuad(
                            corner[edge * 3 + (axis + 1) % 3],
                            corner[(edge | w) * 3 + (axis + 1) % 3],
                            corner[(edge | w) * 3 + (axis + 2) % 3],
                            corner[edge * 3 + (axis + 2) % 3]
                        );
            }
            // Closes the triangular gap that three bevels leave at each corner.
            if (s.Round > .012f)
                for (int i = 0; i < 8; i++)
                    AddTriangle(corner[i * 3], corner[i * 3 + 1], corner[i * 3 + 2]);
        }

        void AddCone()
        {
            var along = Vector3.Normalize(s.B - s.A);
            // Any direction across the axis will do, but the helper vector must not be nearly
            // parallel to it, or the cross product would shrink towards zero.
            var side = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) < .9f ? Vector3.UnitY : Vector3.UnitX));
            var up = Vector3.Cross(along, side);
            // Size.Z holds the squared length of the axis. The taper tilts the normals to stand
            // square on the flank: radii of .3 and .1 over a length of 1 lean them by .2 towards
            // B.
            float thick = MathF.Max(s.Size.X, s.Size.Y),
                taper = (s.Size.X - s.Size.Y) / MathF.Sqrt(s.Size.Z);
            int count = thick < .05f ? 5
                : thick < .2f ? 8
                : 14,
                first = vertices.Count;
            for (int i = 0; i < count; i++)
            {
                var n = side * MathF.Cos(i * MathF.Tau / count) + up * MathF.Sin(i * MathF.Tau / count);
                var slanted = Vector3.Normalize(n + along * taper);
                // A and B are already in model space, so AddLocalVertex isn't used. Flank and caps
                // need separate vertices for their different normals, which keeps the rims sharp.
                AddVertex(s.A + n * s.Size.X, slanted);
                AddVertex(s.B + n * s.Size.Y, slanted);
                AddVertex(s.A + n * s.Size.X, -along);
                AddVertex(s.B + n * s.Size.Y, along);
            }
            for (int i = 0; i < count; i++)
            {
                int a = first + i * 4,
                    b = first + (i + 1) % count * 4;
                AddQuad(a, a + 1, b + 1, b);
                // Each cap is a fan from its first vertex. The first and last steps are skipped
                // because their triangles would use that vertex twice.
                if (i is > 0 && i < count - 1)
                {
                    AddTriangle(first + 2, a + 2, b + 2);
                    AddTriangle(first + 3, a + 3, b + 3);
                }
            }
        }

        void AddDisc()
        {
            int count = s.Size.X < .12f ? 8
                : s.Size.X < .6f ? 14
                : 24,
                first = vertices.Count;
            float wide = s.Size.X,
                half = s.Size.Y,
                round = s.Round;
            for (int i = 0; i < count; i++)
            {
                float t = (float)i / count;
                foreach (int end in (ReadOnlySpan<int>)[-1, 1])
                {
                    // Each step adds four vertices: rim and flat face at -Z, then the same at +Z.
                    // The indices below rely on this order.
                    AddLocalVertex(PointOnCircle(t, wide, (half - round) * end), PointOnCircle(t, 1, 0));
                    AddLocalVertex(PointOnCircle(t, wide - round, half * end), new(0, 0, end));
                }
            }
            for (int i = 0; i < count; i++)
            {
                int a = first + i * 4,
                    b = first + (i + 1) % count * 4;
                AddQuad(a, a + 2, b + 2, b);
                // This quad and the next are the bevels between the rim and the flat faces.
                // Without rounding they have no area.
                AddQuad(a, a + 1, b + 1, b);
                AddQuad(a + 2, a + 3, b + 3, b + 2);
                if (i > 0 && i < count - 1)
                {
                    AddTriangle(first + 1, a + 1, b + 1);
                    AddTriangle(first + 3, a + 3, b + 3);
                }
            }
        }

        // Adds a surface that is closed around an axis. The function gives its points and normals; both arguments go from 0 to 1, around the axis and along the surface.
        void AddGrid(int around, int up, Func<float, float, (Vector3 Place, Vector3 Normal)> at)
        {
            // Columns wrap around, so the seam needs no second column. Rows don't wrap, hence up +
            // 1 of them: the ring's last row repeats the places of its first, and a ball's end
            // rows each shrink to a pole.
            int first = vertices.Count;
            for (int j = 0; j <= up; j++)
            for (int i = 0; i < around; i++)
            {
                var (place, normal) = at((float)i / around, (float)j / up);
                AddLocalVertex(place, normal);
            }
            for (int j = 0; j < up; j++)
            for (int i = 0; i < around; i++)
            {
                int a = first + j * around + i,
                    b = first + j * around + (i + 1) % around;
                AddQuad(a, b, b + around, a + around);
            }
        }
    }
}
