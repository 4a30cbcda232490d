using System.Reflection;
using Raylib_cs;
using SkiaSharp;

namespace Vornic.Engine;

/// <summary>On a static method that paints a piece of ground: registers it under its name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class FloorPaintAttribute(string name) : Attribute { public string Name { get; } = name; }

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

    sealed class Picture(Task<SKBitmap> made) { public readonly Task<SKBitmap> Made = made; public uint Texture; public double Seen; }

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
        if (pictures.TryGetValue(Key, out var picture) && picture.Texture != 0) { picture.Seen = Time.Total; return picture.Texture; }
        Patience.Await(Prepare());
        if (!pictures.TryGetValue(Key, out picture) || !picture.Made.IsCompletedSuccessfully) return 0;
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
        foreach (var (method, mark) in Marked.Methods<FloorPaintAttribute>(assembly)) Add(mark.Name, method.CreateDelegate<Action<FloorPainter>>());
    }
}

/// <summary>Paints ground in units: the middle is 0, y goes up the street. The same painting comes out the same each time.</summary>
public sealed class FloorPainter
{
    readonly SKPaint paint = new() { IsAntialias = true };
    readonly Random random = new(3);

    internal FloorPainter(SKCanvas canvas, Vector2 size) { Canvas = canvas; Size = size; }

    /// <summary>For what the methods here don't offer; already in units.</summary>
    public SKCanvas Canvas { get; }
    public Vector2 Size { get; }
    public Vector2 Low => -Size / 2;
    public Vector2 High => Size / 2;

    static SKColor Color(uint rgb, float alpha = 1) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, (byte)(255 * alpha));
    float Between(float low, float high) => low + random.NextSingle() * (high - low);

    public FloorPainter Fill(uint rgb) { Canvas.Clear(Color(rgb)); return this; }

    /// <summary>A rectangle from its lower left corner.</summary>
    public FloorPainter Rect(float x, float y, float width, float height, uint rgb, float alpha = 1, float round = 0)
    {
        paint.Color = Color(rgb, alpha);
        Canvas.DrawRoundRect(x, y, width, height, round, round, paint);
        return this;
    }

    public FloorPainter Dot(float x, float y, float radius, uint rgb, float alpha = 1)
    {
        paint.Color = Color(rgb, alpha);
        Canvas.DrawCircle(x, y, radius, paint);
        return this;
    }

    public FloorPainter Line(Vector2 a, Vector2 b, float width, uint rgb, float alpha = 1)
    {
        (paint.Color, paint.StrokeWidth, paint.StrokeCap) = (Color(rgb, alpha), width, SKStrokeCap.Round);
        Canvas.DrawLine(a.X, a.Y, b.X, b.Y, paint);
        return this;
    }

    /// <summary>Soft patches all over a rectangle, which take the flatness from a surface.</summary>
    public FloorPainter Mottle(float x, float y, float width, float height, uint rgb, int count, float least = .1f, float most = 1.2f, float alpha = .12f)
    {
        Canvas.Save();
        Canvas.ClipRect(new(x, y, x + width, y + height));
        for (int i = 0; i < count; i++) Dot(x + Between(0, width), y + Between(0, height), Between(least, most), rgb, Between(alpha * .3f, alpha));
        Canvas.Restore();
        return this;
    }

    /// <summary>Paving stones, each a little different.</summary>
    public FloorPainter Tiles(float x, float y, float width, float height, float stone, uint rgb, uint joint, int shades = 9)
    {
        Rect(x, y, width, height, joint);
        Canvas.Save();
        Canvas.ClipRect(new(x, y, x + width, y + height));
        for (float b = y; b < y + height; b += stone)
            for (float a = x; a < x + width; a += stone)
            {
                int g = random.Next(-shades, shades + 1);
                uint Part(int shift) => (uint)Math.Clamp((int)(rgb >> shift & 255) + g, 0, 255) << shift;
                Rect(a + stone * .025f, b + stone * .025f, stone * .95f, stone * .95f, Part(16) | Part(8) | Part(0), round: stone * .04f);
            }
        Canvas.Restore();
        return this;
    }

    /// <summary>Marks one after another, from a to b.</summary>
    public FloorPainter Dashes(Vector2 a, Vector2 b, float width, float dash, float gap, uint rgb, float alpha = .85f)
    {
        var way = b - a;
        float length = way.Length();
        way /= length;
        (paint.Color, paint.StrokeWidth, paint.StrokeCap) = (Color(rgb, alpha), width, SKStrokeCap.Butt);
        for (float at = 0; at < length; at += dash + gap)
        {
            var (from, to) = (a + way * at, a + way * MathF.Min(length, at + dash));
            Canvas.DrawLine(from.X, from.Y, to.X, to.Y, paint);
        }
        return this;
    }

    /// <summary>Spatters in random places of a rectangle, as of blood or oil.</summary>
    public FloorPainter Stains(float x, float y, float width, float height, uint rgb, int count, float size = .45f, float alpha = .55f)
    {
        for (int i = 0; i < count; i++)
        {
            float a = x + Between(0, width), b = y + Between(0, height);
            for (int j = 0; j < 9; j++) Dot(a + Between(-size, size), b + Between(-size, size), Between(0, size * .5f), rgb, alpha);
        }
        return this;
    }

    /// <summary>A thin broken line, as cracks in old asphalt are.</summary>
    public FloorPainter Cracks(float x, float y, float width, float height, uint rgb, int count, float alpha = .4f)
    {
        for (int i = 0; i < count; i++)
        {
            var at = new Vector2(x + Between(0, width), y + Between(0, height));
            float way = Between(0, MathF.Tau);
            for (int j = 0; j < 7; j++)
            {
                way += Between(-.7f, .7f);
                var next = at + new Vector2(MathF.Cos(way), MathF.Sin(way)) * Between(.1f, .4f);
                Line(at, next, .035f - j * .004f, rgb, alpha);
                at = next;
            }
        }
        return this;
    }
}
