using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Vornic.Engine;

/// <summary>Renders models to bitmaps for icons. It uses the processor instead of the GPU, runs in the background, and caches the results on disk.</summary>
public static class ModelPictures
{
    // The supersampling factor on each axis.
    const int Supersampling = 3,
        Version = 1;

    // How many rows are rendered at a time. A large picture as a whole, with supersampling, would take 150 MB.
    const int RowsAtOnce = 32;

    /// <summary>
    /// A square picture with a transparent background. <paramref name="yaw"/> turns the model from its front, and <paramref name="pitch"/> looks from above.
    /// A zoom above 1 enlarges it. With a clip set and a clip the figure has that pose. Null for an unknown model.
    /// </summary>
    public static Task<SKBitmap?> Render(
        string shape,
        int size,
        float yaw = 35,
        float pitch = 15,
        float zoom = 1,
        string clips = "",
        string clip = "",
        float part = 0,
        uint tint = 0xffffff
    ) => WorkerPool.Run(Rendering(shape, size, yaw, pitch, zoom, clips, clip, part, tint));

    /// <summary>Renders a model's picture into the cache, if it isn't there.</summary>
    public static Task FillCache(string shape, int size, float yaw, float pitch, float zoom, string clips, string clip, float part, uint tint)
    {
        var render = Rendering(shape, size, yaw, pitch, zoom, clips, clip, part, tint);
        return WorkerPool.RunForCache(() =>
        {
            if (Files.HasRoomForCache)
                render()?.Dispose();
            return true;
        });
    }

    static Func<SKBitmap?> Rendering(string shape, int size, float yaw, float pitch, float zoom, string clips, string clip, float part, uint tint)
    {
        if (Models.Find(shape) is not { } sculpture || size <= 0)
            return () => null;
        // The pose is computed here, since clip sets belong to the main thread.
        Matrix4x4[]? bones = null;
        if (sculpture.Rig is { } rig && ClipSet.Find(clips) is { } set && set.Rig?.IsCompatible(rig) == true && set.FindInFirstLayer(clip) is { } found)
        {
            set.Bake(found);
            bones = [.. Enumerable.Range(0, rig.Count).Select(i => set.BoneMatrix(found.PoseRow(part), i))];
        }
        return () =>
        {
            var text = new StringBuilder()
                .Append(Version)
                .Append(sculpture.Sculpt.CacheKey(sculpture.Sculpt.FineCell))
                .Append(FormattableString.Invariant($"{size} {yaw} {pitch} {zoom} {tint}"));
            if (bones != null)
                text.Append(Convert.ToHexString(MemoryMarshal.AsBytes<Matrix4x4>(bones)));
            string file = "icons/" + Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())).AsSpan(0, 12));
            using (var bytes = Files.ReadCache<byte>(file))
                if (bytes != null && SKBitmap.Decode(bytes.All) is { } kept)
                    return kept;
            var made = Draw(sculpture.Load(fine: true), bones, size, yaw, pitch, zoom, tint);
            using (var png = made.Encode(SKEncodedImageFormat.Png, 100))
                Files.WriteCache(file, png.AsSpan());
            return made;
        };
    }

    struct Point
    {
        public Vector3 Position,
            Normal,
            Color;
        public float AmbientOcclusion,
            Glow;
    }

    static SKBitmap Draw(Mesh mesh, Matrix4x4[]? bones, int size, float yaw, float pitch, float zoom, uint tint)
    {
        var turn = Matrix4x4.CreateRotationY(yaw * MathF.PI / 180) * Matrix4x4.CreateRotationX(pitch * MathF.PI / 180);
        var paint = new Vector3(tint >> 16 & 255, tint >> 8 & 255, tint & 255) / 255;
        var points = new Point[mesh.Vertices.Length];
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
        using var light = new NativeArray<Vector3>(side * RowsAtOnce * Supersampling);
        for (int row = 0; row < size; row += RowsAtOnce)
        {
            depth.All.Fill(-1e9f);
            for (int i = 0; i < mesh.Indices.Length; i += 3)
                Triangle(points[mesh.Indices[i]], points[mesh.Indices[i + 1]], points[mesh.Indices[i + 2]], depth, light, side, row * Supersampling);
            Downsample(depth, light, picture, row);
        }
        return AddOutline(picture);
    }

    static void Triangle(in Point a, in Point b, in Point c, Span<float> depth, Span<Vector3> light, int side, int first)
    {
        Vector2 pa = new(a.Position.X, a.Position.Y),
            pb = new(b.Position.X, b.Position.Y),
            pc = new(c.Position.X, c.Position.Y);
        float area = (pb.X - pa.X) * (pc.Y - pa.Y) - (pb.Y - pa.Y) * (pc.X - pa.X);
        if (MathF.Abs(area) < 1e-6f)
            return;
        int left = Math.Max(0, (int)MathF.Min(pa.X, MathF.Min(pb.X, pc.X))),
            right = Math.Min(side - 1, (int)MathF.Max(pa.X, MathF.Max(pb.X, pc.X)));
        int top = Math.Max(first, (int)MathF.Min(pa.Y, MathF.Min(pb.Y, pc.Y))),
            bottom = Math.Min(first + RowsAtOnce * Supersampling - 1, (int)MathF.Max(pa.Y, MathF.Max(pb.Y, pc.Y)));
        for (int y = top; y <= bottom; y++)
        for (int x = left; x <= right; x++)
        {
            var p = new Vector2(x + .5f, y + .5f);
            float u = ((pb.X - p.X) * (pc.Y - p.Y) - (pb.Y - p.Y) * (pc.X - p.X)) / area,
                v = ((pc.X - p.X) * (pa.Y - p.Y) - (pc.Y - p.Y) * (pa.X - p.X)) / area,
                w = 1 - u - v;
            if (u < 0 || v < 0 || w < 0)
                continue;
            float z = a.Position.Z * u + b.Position.Z * v + c.Position.Z * w;
            int at = (y - first) * side + x;
            if (z <= depth[at])
                continue;
            depth[at] = z;
            light[at] = Light(
                Vector3.Normalize(a.Normal * u + b.Normal * v + c.Normal * w),
                a.Color * u + b.Color * v + c.Color * w,
                a.AmbientOcclusion * u + b.AmbientOcclusion * v + c.AmbientOcclusion * w,
                a.Glow * u + b.Glow * v + c.Glow * w
            );
        }
    }

    // The same lighting as in the scene, from the upper left.
    static Vector3 Light(Vector3 n, Vector3 color, float shade, float glow)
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

    static void Downsample(Span<float> depth, Span<Vector3> light, SKBitmap picture, int row)
    {
        int size = picture.Width,
            side = size * Supersampling;
        var pixels = picture.GetPixelSpan()[(row * size * 4)..];
        for (int y = 0; y < Math.Min(RowsAtOnce, size - row); y++)
        for (int x = 0; x < size; x++)
        {
            var sum = Vector4.Zero;
            for (int i = 0; i < Supersampling * Supersampling; i++)
            {
                int at = (y * Supersampling + i / Supersampling) * side + x * Supersampling + i % Supersampling;
                if (depth[at] <= -1e9f)
                    continue;
                var c = Vector3.Clamp(light[at], Vector3.Zero, Vector3.One);
                sum += new Vector4(MathF.Pow(c.X, 1 / 2.2f), MathF.Pow(c.Y, 1 / 2.2f), MathF.Pow(c.Z, 1 / 2.2f), 1);
            }
            sum *= 255f / (Supersampling * Supersampling);
            for (int k = 0; k < 4; k++)
                pixels[(y * size + x) * 4 + k] = (byte)sum[k];
        }
    }

    // Adds a dark outline, so that a small picture is visible on any background.
    static SKBitmap AddOutline(SKBitmap picture)
    {
        using var inner = picture;
        int width = Math.Max(1, (int)MathF.Round(picture.Width / 72f));
        var made = new SKBitmap(picture.Info);
        using var canvas = new SKCanvas(made);
        canvas.Clear();
        using var ink = new SKPaint
        {
            ImageFilter = SKImageFilter.CreateDilate(width, width),
            ColorFilter = SKColorFilter.CreateBlendMode(new(0x19, 0x1d, 0x29), SKBlendMode.SrcIn),
        };
        canvas.DrawBitmap(inner, 0, 0, SKSamplingOptions.Default, ink);
        canvas.DrawBitmap(inner, 0, 0, SKSamplingOptions.Default);
        return made;
    }
}
