using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Vornic.Engine;

/// <summary>Renders models to bitmaps for icons. It uses the processor instead of the GPU, runs in the background, and caches the results on disk.</summary>
public static class ModelPictures
{
    // The supersampling factor on each axis.
    const int Supersampling = 3;

    // Part of the cache key. Raise it when pictures are rendered differently, so that old files aren't used.
    const int Version = 1;

    // How many rows of a picture are rendered at a time. All samples of a large picture at once would need too much memory.
    const int RowsAtOnce = 32;

    /// <summary>
    /// Renders a model as a square picture with a transparent background. <paramref name="yaw"/> turns the model from its front, and <paramref name="pitch"/> looks from above, both in degrees.
    /// A zoom above 1 enlarges the model. With a clip set and a clip it is shown in the clip's pose at <paramref name="progress"/>, from 0 to 1.
    /// The result is null for an unknown or empty model.
    /// </summary>
    public static Task<SKBitmap?> Render(
        string model,
        int size,
        float yaw = 35,
        float pitch = 15,
        float zoom = 1,
        string clips = "",
        string clip = "",
        float progress = 0,
        uint tint = 0xffffff
    )
    {
        if (Models.Find(model) is not { } asset || size <= 0)
            return Task.FromResult<SKBitmap?>(null);
        // The pose is computed here, since clip sets belong to the main thread.
        Matrix4x4[]? bones = null;
        if (asset.Rig is { } rig && ClipSet.Find(clips) is { } set && set.Rig?.IsCompatible(rig) == true && set.FindClipOnLowestLayer(clip) is { } found)
        {
            set.Bake(found);
            bones = [.. Enumerable.Range(0, rig.BoneCount).Select(i => set.BoneMatrix(found.PoseRowAt(progress), i))];
        }
        return WorkerPool.Run<SKBitmap?>(() =>
        {
            var text = new StringBuilder()
                .Append(Version)
                .Append(asset.Sculpt.CacheKey(asset.Sculpt.FineCellSize))
                .Append(FormattableString.Invariant($"{size} {yaw} {pitch} {zoom} {tint}"));
            if (bones != null)
                text.Append(Convert.ToHexString(MemoryMarshal.AsBytes<Matrix4x4>(bones)));
            string file = "icons/" + Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())).AsSpan(0, 12));
            using (var bytes = Files.ReadCache<byte>(file))
                if (bytes != null && SKBitmap.Decode(bytes.All) is { } kept)
                    return kept;
            var mesh = asset.LoadTemporarily(isDetailed: true);
            if (mesh.Indices.Length == 0)
                return null;
            var made = DrawPicture(mesh, bones, size, yaw, pitch, zoom, tint);
            using (var png = made.Encode(SKEncodedImageFormat.Png, 100))
                Files.WriteCache(file, png.AsSpan());
            return made;
        });
    }

    const int NoTriangle = -1;

    /// <summary>A vertex of the posed model, with its position in the picture.</summary>
    struct ProjectedVertex
    {
        public Vector3 Position,
            Normal,
            Color;
        public float AmbientOcclusion,
            Glow;
    }

    static SKBitmap DrawPicture(Mesh mesh, Matrix4x4[]? bones, int size, float yaw, float pitch, float zoom, uint tint)
    {
        var turn = Matrix4x4.CreateRotationY(yaw * MathF.PI / 180) * Matrix4x4.CreateRotationX(pitch * MathF.PI / 180);
        var paint = new Vector3(tint >> 16 & 255, tint >> 8 & 255, tint & 255) / 255;
        var points = new ProjectedVertex[mesh.Vertices.Length];
        Vector3 low = new(1e9f),
            high = new(-1e9f);
        for (int i = 0; i < points.Length; i++)
        {
            ref readonly var v = ref mesh.Vertices[i];
            var skin =
                bones == null
                    ? Matrix4x4.Identity
                    : (bones[v.Bone0 & 127] * v.Weight0 + bones[v.Bone1 & 127] * v.Weight1 + bones[v.Bone2 & 127] * v.Weight2) * (1 / 255f);
            skin *= turn;
            var place = Vector3.Transform(v.Position, skin);
            var color = new Vector3(v.Red, v.Green, v.Blue) / 255 * paint;
            points[i] = new()
            {
                Position = place with { X = -place.X },
                Normal = Vector3.Normalize(Vector3.TransformNormal(v.Normal, skin)),
                Color = color * color,
                AmbientOcclusion = v.AmbientOcclusion / 255f,
                Glow = v.Glow * 4f / short.MaxValue,
            };
            (low, high) = (Vector3.Min(low, points[i].Position), Vector3.Max(high, points[i].Position));
        }
        int side = size * Supersampling;
        float scale = side * .90f * zoom / MathF.Max(high.X - low.X, MathF.Max(high.Y - low.Y, 1e-4f));
        var middle = (low + high) / 2;
        for (int i = 0; i < points.Length; i++)
            points[i].Position = new(
                (points[i].Position.X - middle.X) * scale + side / 2f,
                side / 2f - (points[i].Position.Y - middle.Y) * scale,
                points[i].Position.Z
            );

        var picture = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var depth = new NativeArray<float>(side * RowsAtOnce * Supersampling);
        using var nearest = new NativeArray<int>(side * RowsAtOnce * Supersampling);
        for (int row = 0; row < size; row += RowsAtOnce)
        {
            depth.All.Fill(-1e9f);
            nearest.All.Fill(NoTriangle);
            for (int i = 0; i < mesh.Indices.Length; i += 3)
                new Triangle(points, mesh.Indices, i).Rasterize(depth, nearest, side, row * Supersampling);
            LightRows(points, mesh.Indices, nearest, picture, row);
        }
        AddOutline(picture);
        return picture;
    }

    /// <summary>A triangle of the model, projected onto the picture. Positions are counted in samples, of which each pixel has several.</summary>
    readonly ref struct Triangle
    {
        readonly ref readonly ProjectedVertex a,
            b,
            c;
        readonly int firstIndex;
        readonly float doubleArea;

        public Triangle(ProjectedVertex[] points, ushort[] indices, int first)
        {
            a = ref points[indices[first]];
            b = ref points[indices[first + 1]];
            c = ref points[indices[first + 2]];
            this.firstIndex = first;
            doubleArea = Cross(b.Position - a.Position, c.Position - a.Position);
        }

        // The cross product in the plane of the picture.
        static float Cross(Vector3 a, Vector3 b) => a.X * b.Y - a.Y * b.X;

        // The barycentric coordinates of a point: the weight of each corner there.
        Vector3 BarycentricWeights(Vector3 place)
        {
            float ofA = Cross(b.Position - place, c.Position - place) / doubleArea,
                ofB = Cross(c.Position - place, a.Position - place) / doubleArea;
            return new(ofA, ofB, 1 - ofA - ofB);
        }

        /// <summary>Marks the samples at which this triangle is the nearest one so far. Both spans hold the samples of a strip of the picture; <paramref name="row"/> is the first row of samples in it.</summary>
        public void Rasterize(Span<float> depth, Span<int> nearest, int side, int row)
        {
            var (low, high) = (Vector3.Min(a.Position, Vector3.Min(b.Position, c.Position)), Vector3.Max(a.Position, Vector3.Max(b.Position, c.Position)));
            int top = Math.Max(row, (int)low.Y),
                bottom = Math.Min(row + RowsAtOnce * Supersampling - 1, (int)high.Y),
                left = Math.Max(0, (int)low.X),
                right = Math.Min(side - 1, (int)high.X);
            if (top > bottom || MathF.Abs(doubleArea) < 1e-6f)
                return;
            for (int y = top; y <= bottom; y++)
            for (int x = left; x <= right; x++)
            {
                var weights = BarycentricWeights(new(x + .5f, y + .5f, 0));
                if (weights.X < 0 || weights.Y < 0 || weights.Z < 0)
                    continue;
                float z = Vector3.Dot(weights, new(a.Position.Z, b.Position.Z, c.Position.Z));
                int at = (y - row) * side + x;
                if (z > depth[at])
                    (depth[at], nearest[at]) = (z, firstIndex);
            }
        }

        public Vector3 LitColorAt(Vector3 place)
        {
            var by = BarycentricWeights(place);
            return LitColor(
                Vector3.Normalize(a.Normal * by.X + b.Normal * by.Y + c.Normal * by.Z),
                a.Color * by.X + b.Color * by.Y + c.Color * by.Z,
                a.AmbientOcclusion * by.X + b.AmbientOcclusion * by.Y + c.AmbientOcclusion * by.Z,
                a.Glow * by.X + b.Glow * by.Y + c.Glow * by.Z
            );
        }
    }

    // Lights a colour as in the scene, with the sun at the upper left.
    static Vector3 LitColor(Vector3 n, Vector3 color, float shade, float glow)
    {
        var sun = new Vector3(.42f, .62f, .66f);
        float face = Vector3.Dot(n, sun),
            step = Math.Clamp((face + .05f) / .4f, 0, 1);
        step = step * step * (3 - 2 * step) * .75f + MathF.Max(face, 0) * .25f;
        var sky = Vector3.Lerp(new(.26f, .20f, .26f), new(.46f, .54f, .70f), n.Y * .5f + .5f) * (.25f + .75f * shade);
        float edge = MathF.Pow(1 - Math.Clamp(n.Z, 0, 1), 3) * Math.Clamp(n.Y + .3f, 0, 1);
        var c = color * (new Vector3(1.6f, 1.38f, 1.12f) * step * (.45f + .55f * shade) + sky + new Vector3(glow)) + new Vector3(.22f, .26f, .33f) * edge;
        return c * (Vector3.One + c * .12f) / (Vector3.One + c * .55f) * 1.22f;
    }

    // Colours the rows of the picture. The samples of a pixel that show the same triangle are lit together.
    static void LightRows(ProjectedVertex[] points, ushort[] indices, Span<int> nearest, SKBitmap picture, int row)
    {
        const int samples = Supersampling * Supersampling;
        int size = picture.Width,
            side = size * Supersampling;
        var pixels = picture.GetPixelSpan()[(row * size * 4)..];
        Span<int> shown = stackalloc int[samples];
        for (int y = 0; y < Math.Min(RowsAtOnce, size - row); y++)
        for (int x = 0; x < size; x++)
        {
            for (int i = 0; i < samples; i++)
                shown[i] = nearest[(y * Supersampling + i / Supersampling) * side + x * Supersampling + i % Supersampling];
            var sum = Vector4.Zero;
            for (int first = 0; first < samples; first++)
            {
                int triangle = shown[first];
                if (triangle == NoTriangle)
                    continue;
                var (middle, count) = (Vector3.Zero, 0);
                for (int i = first; i < samples; i++)
                    if (shown[i] == triangle)
                    {
                        middle += new Vector3(x * Supersampling + i % Supersampling + .5f, (row + y) * Supersampling + i / Supersampling + .5f, 0);
                        count++;
                        shown[i] = NoTriangle;
                    }
                var c = Vector3.Clamp(new Triangle(points, indices, triangle).LitColorAt(middle / count), Vector3.Zero, Vector3.One);
                sum += new Vector4(MathF.Pow(c.X, 1 / 2.2f), MathF.Pow(c.Y, 1 / 2.2f), MathF.Pow(c.Z, 1 / 2.2f), 1) * count;
            }
            sum *= 255f / samples;
            for (int k = 0; k < 4; k++)
                pixels[(y * size + x) * 4 + k] = (byte)sum[k];
        }
    }

    // Adds a dark outline, so that a small picture is visible on any background.
    static void AddOutline(SKBitmap picture)
    {
        const int alpha = 3;
        ReadOnlySpan<byte> ink = [0x19, 0x1d, 0x29, 0xff];
        int size = picture.Width,
            width = Math.Max(1, (int)MathF.Round(size / 72f));
        var pixels = picture.GetPixelSpan();
        using var wide = new NativeArray<byte>(size * size);
        using var outline = new NativeArray<byte>(size * size);
        for (int i = 0; i < size * size; i++)
            outline[i] = pixels[i * 4 + alpha];
        Dilate(outline, wide, size, 1, size, width);
        Dilate(wide, outline, size, size, 1, width);
        for (int i = 0; i < size * size; i++)
        {
            int behind = outline[i] * (255 - pixels[i * 4 + alpha]);
            for (int k = 0; behind > 0 && k < 4; k++)
                pixels[i * 4 + k] += (byte)(ink[k] * behind / (255 * 255));
        }
    }

    // Dilation along one axis: each value becomes the greatest of those within reach.
    static void Dilate(ReadOnlySpan<byte> from, Span<byte> to, int size, int step, int line, int reach)
    {
        for (int y = 0; y < size; y++)
        for (int x = 0; x < size; x++)
        {
            byte most = 0;
            for (int i = Math.Max(0, x - reach); i <= Math.Min(size - 1, x + reach); i++)
                most = Math.Max(most, from[y * line + i * step]);
            to[y * line + x * step] = most;
        }
    }
}
