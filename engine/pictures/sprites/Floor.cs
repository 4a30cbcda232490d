using System.Reflection;
using Raylib_cs;
using SkiaSharp;

namespace Vornic.Engine;

/// <summary>On a static method that paints a piece of ground: registers it under its name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class FloorPaintAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

/// <summary>A flat piece of ground on the plane of its node, painted by name. The same painting may lie in many places.</summary>
public sealed class Floor : Renderer
{
    // Ground that hasn't been seen for longest goes when there is more than this on the card.
    const int MostOnCard = 16;

    internal static readonly Dictionary<string, Action<FloorPainter>> Painters = new(StringComparer.OrdinalIgnoreCase);

    public string Paint { get; set; } = "";

    /// <summary>Units along x and y.</summary>
    public Vector2 Size { get; set; } = new(32);

    /// <summary>How sharp it is painted.</summary>
    public int PixelsPerUnit { get; set; } = 64;

    /// <summary>Moving water of the floor's tint, without a painting.</summary>
    public bool IsWater { get; set; }

    sealed class Picture(Task<SKBitmap> made)
    {
        public readonly Task<SKBitmap> Made = made;
        public uint Texture;
        public double Seen;
    }

    static readonly Dictionary<(string, Vector2, int), Picture> pictures = [];

    // Painted once for each size, in the background.
    (string, Vector2, int) Key => (Paint, Size, PixelsPerUnit);

    /// <summary>Done when it can be drawn.</summary>
    public Task Prepare()
    {
        if (!pictures.TryGetValue(Key, out var picture) && Painters.TryGetValue(Paint, out var painter))
        {
            var (size, sharp) = (Size, PixelsPerUnit);
            pictures[Key] = picture = new(Task.Run(() => Make(painter, size, sharp)));
        }
        return picture?.Made ?? Task.CompletedTask;
    }

    static SKBitmap Make(Action<FloorPainter> painter, Vector2 size, int sharp)
    {
        var (width, height) = ((int)(size.X * sharp), (int)(size.Y * sharp));
        // Below the painting there is room for its smaller versions, each half as wide and high as the last.
        var bitmap = new SKBitmap(new SKImageInfo(width, height + height / 3 + 16, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.ClipRect(new(0, 0, width, height));
            canvas.Translate(width / 2f, height / 2f);
            canvas.Scale(sharp, -sharp);
            painter(new(canvas, size));
        }
        var last = new SKPixmap(bitmap.Info.WithSize(width, height), bitmap.GetPixels());
        for (int step = 1; step < Steps(width, height); step++)
        {
            var next = new SKPixmap(last.Info.WithSize(Math.Max(1, last.Width / 2), Math.Max(1, last.Height / 2)), last.GetPixels() + last.BytesSize);
            last.ScalePixels(next, new SKSamplingOptions(SKFilterMode.Linear));
            last = next;
        }
        return bitmap;
    }

    static int Steps(int width, int height) => 1 + (int)MathF.Log2(Math.Max(width, height));

    /// <summary>Its texture; 0 while it is being painted.</summary>
    internal unsafe uint OnCard()
    {
        if (pictures.TryGetValue(Key, out var picture) && picture.Texture != 0)
        {
            picture.Seen = Time.Total;
            return picture.Texture;
        }
        Patience.Await(Prepare());
        if (!pictures.TryGetValue(Key, out picture) || !picture.Made.IsCompletedSuccessfully)
            return 0;
        using var bitmap = picture.Made.Result;
        var (width, height) = ((int)(Size.X * PixelsPerUnit), (int)(Size.Y * PixelsPerUnit));
        uint texture = Rlgl.LoadTexture((void*)bitmap.GetPixels(), width, height, PixelFormat.UncompressedR8G8B8A8, Steps(width, height));
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_MIP_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        (picture.Texture, picture.Seen) = (texture, Time.Total);
        var shown = pictures.Where(p => p.Value.Texture != 0).ToArray();
        if (shown.Length > MostOnCard)
        {
            var (key, oldest) = shown.MinBy(p => p.Value.Seen);
            Rlgl.UnloadTexture(oldest.Texture);
            pictures.Remove(key);
        }
        return texture;
    }

    static readonly Claims claims = new("floor");

    /// <summary>Registers a painter that belongs to one map.</summary>
    public static void Add(string name, Action<FloorPainter> painter)
    {
        claims.Add(name, painter.Method);
        Painters[name] = painter;
    }

    internal static void Forget() => pictures.Clear();

    internal override (Vector3, float) Bounds => (default, Size.Length() / 2);

    public static void AddAll(Assembly assembly)
    {
        foreach (var (method, mark) in Marked.Methods<FloorPaintAttribute>(assembly))
            Add(mark.Name, method.CreateDelegate<Action<FloorPainter>>());
    }
}
