using SkiaSharp;

namespace Vornic.Engine;

/// <summary>Paints a sprite. Coordinates are in the sprite's own units, whatever size it is shown at, with x to the right and y down.</summary>
public sealed class Brush : IDisposable
{
    readonly SKPaint paint = new()
    {
        IsAntialias = true,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };

    public SKCanvas Canvas { get; }

    /// <summary>The width to paint, in the sprite's units. A sprite that stretches is painted only a little wider than its end caps.</summary>
    public float SpriteWidth { get; }

    /// <summary>The height to paint, in the sprite's units. For a sprite that stretches it is the height at which it is shown.</summary>
    public float SpriteHeight { get; }

    /// <summary>The sprite's name, with its folder.</summary>
    public string SpriteName { get; }

    /// <summary>The part of the sprite's name that the * in its <see cref="SpriteAttribute"/> stands for.</summary>
    public string WildcardMatch { get; }

    /// <summary>The brush's scale: pixels per unit.</summary>
    public float Scale { get; }

    internal Brush(SKCanvas canvas, float width, float height, float scale, Sprite sprite)
    {
        Canvas = canvas;
        SpriteWidth = width;
        SpriteHeight = height;
        Scale = scale;
        (SpriteName, WildcardMatch) = (sprite.Name, sprite.WildcardMatch);
    }

    /// <summary>A lighter colour, up to white when <paramref name="by"/> is 1, or a darker one, down to black when it is −1.</summary>
    public static SKColor Shade(uint rgb, float by)
    {
        static byte Channel(uint c, float by) => (byte)Math.Clamp(by < 0 ? c * (1 + by) : c + (255 - c) * by, 0, 255);
        return new(Channel(rgb >> 16 & 255, by), Channel(rgb >> 8 & 255, by), Channel(rgb & 255, by));
    }

    /// <summary>A colour between two others: a when t is 0, b when it is 1.</summary>
    public static uint Mix(uint a, uint b, float t)
    {
        uint Channel(int shift) => (uint)((a >> shift & 255) + ((int)(b >> shift & 255) - (int)(a >> shift & 255)) * t) << shift;
        return Channel(16) | Channel(8) | Channel(0);
    }

    public static SKColor Rgb(uint rgb, float alpha = 1) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, (byte)Math.Clamp(alpha * 255, 0, 255));

    /// <summary>Paints in one colour from now on.</summary>
    public Brush Ink(SKColor color)
    {
        paint.Shader = null;
        paint.Color = color;
        return this;
    }

    public Brush Ink(uint rgb, float alpha = 1) => Ink(Rgb(rgb, alpha));

    /// <summary>Paints with a vertical gradient between these two heights from now on.</summary>
    public Brush Gradient(SKColor top, SKColor bottom, float from, float to)
    {
        paint.Color = SKColors.White;
        paint.Shader = SKShader.CreateLinearGradient(new(0, from), new(0, to), [top, bottom], SKShaderTileMode.Clamp);
        return this;
    }

    public Brush Gradient(uint top, uint bottom, float from, float to) => Gradient(Rgb(top), Rgb(bottom), from, to);

    /// <summary>Paints with a radial gradient from now on.</summary>
    public Brush RadialGradient(SKColor middle, SKColor edge, float x, float y, float radius)
    {
        paint.Color = SKColors.White;
        paint.Shader = SKShader.CreateRadialGradient(new(x, y), radius, [middle, edge], SKShaderTileMode.Clamp);
        return this;
    }

    public Brush Box(float x, float y, float w, float h, float round = 0)
    {
        Canvas.DrawRoundRect(x, y, w, h, round, round, PreparePaint());
        return this;
    }

    public Brush Dot(float x, float y, float r)
    {
        Canvas.DrawCircle(x, y, r, PreparePaint());
        return this;
    }

    public Brush Oval(float x, float y, float rx, float ry)
    {
        Canvas.DrawOval(x, y, rx, ry, PreparePaint());
        return this;
    }

    public Brush Ring(float x, float y, float r, float thick)
    {
        Canvas.DrawCircle(x, y, r, PreparePaint(thick));
        return this;
    }

    /// <summary>Paints a line through points, given as x and y in turn.</summary>
    public Brush Line(float thick, params ReadOnlySpan<float> xy)
    {
        using var path = MakePath(xy, false);
        Canvas.DrawPath(path, PreparePaint(thick));
        return this;
    }

    /// <summary>Paints a filled polygon; <paramref name="round"/> rounds its corners.</summary>
    public Brush Polygon(float round, params ReadOnlySpan<float> xy)
    {
        using var path = MakePath(xy, true);
        var with = PreparePaint();
        if (round > 0)
            with.PathEffect = SKPathEffect.CreateCorner(round);
        Canvas.DrawPath(path, with);
        with.PathEffect = null;
        return this;
    }

    /// <summary>Paints a filled shape, given as SVG path data.</summary>
    public Brush Path(string data)
    {
        using var path = SKPath.ParseSvgPathData(data);
        Canvas.DrawPath(path, PreparePaint());
        return this;
    }

    /// <summary>Paints a line, given as SVG path data.</summary>
    public Brush PathLine(string data, float thick)
    {
        using var path = SKPath.ParseSvgPathData(data);
        Canvas.DrawPath(path, PreparePaint(thick));
        return this;
    }

    /// <summary>Paints a part of a circle's outline. Angles are in degrees, clockwise from the right.</summary>
    public Brush Arc(float x, float y, float r, float from, float sweep, float thick)
    {
        Canvas.DrawArc(new(x - r, y - r, x + r, y + r), from, sweep, false, PreparePaint(thick));
        return this;
    }

    /// <summary>Paints what <paramref name="action"/> draws, with one outline around all of it. With <paramref name="drop"/>, a faint shadow lies that many units below.</summary>
    public Brush Outlined(float width, Action<Brush> action, uint color = 0x191d29, float drop = 0)
    {
        outlinePaint.Color = Rgb(color);
        outlineWidth = width;
        if (drop > 0)
        {
            using var layer = new SKPaint { Color = Rgb(0, .3f) };
            Canvas.SaveLayer(layer);
            Canvas.Translate(0, drop);
            action(this);
            Canvas.Restore();
        }
        action(this);
        outlineWidth = 0;
        action(this);
        return this;
    }

    readonly SKPaint outlinePaint = new()
    {
        IsAntialias = true,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };
    float outlineWidth; // 0 except while an outline is painted

    // Returns the paint for a filled shape, or for a line of this thickness.
    SKPaint PreparePaint(float thick = 0)
    {
        if (outlineWidth > 0)
        {
            outlinePaint.Style = thick > 0 ? SKPaintStyle.Stroke : SKPaintStyle.StrokeAndFill;
            outlinePaint.StrokeWidth = thick + outlineWidth * 2;
            return outlinePaint;
        }
        paint.Style = thick > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill;
        paint.StrokeWidth = thick;
        return paint;
    }

    /// <summary>
    /// Paints a 3D model into a square, given by its centre and size. Its picture is made in the background, and the sprite is painted again when it is ready.
    /// </summary>
    public Brush Model(
        string model,
        float x,
        float y,
        float size,
        float yaw = 35,
        float pitch = 15,
        float zoom = 1,
        string clips = "",
        string clip = "",
        float progress = 0,
        uint tint = 0xffffff
    )
    {
        if (CollectedModels != null)
        {
            CollectedModels.Add(model);
            return this;
        }
        int pixels = 64;
        while (pixels < size * Scale && pixels < 1024)
            pixels *= 2;
        var key = (model, pixels, yaw, pitch, zoom, clips + "/" + clip, progress, tint);
        var picture = modelPictures.GetValueOrDefault(key).Picture;
        if (picture == null)
        {
            picture = ModelPictures.Render(model, pixels, yaw, pitch, zoom, clips, clip, progress, tint);
            picture.LogFailure();
        }
        modelPictures[key] = (picture, Scenes.ChangeCount);
        if (!picture.IsCompleted)
        {
            if (IsNeededNow)
                WorkerPool.Prioritize(picture);
            pendingPictures.Add(picture);
            return this;
        }
        var to = new SKRect(x - size / 2, y - size / 2, x + size / 2, y + size / 2);
        if (picture is { IsCompletedSuccessfully: true, Result: { } bitmap })
            using (var image = SKImage.FromBitmap(bitmap))
                Canvas.DrawImage(image, to, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), null);
        return this;
    }

    [OutlivesHost]
    static readonly Dictionary<(string, int, float, float, float, string, float, uint), (Task<SKBitmap?> Picture, int LastUsedSceneNumber)> modelPictures = [];

    /// <summary>Frees the pictures of models that the last few scenes neither painted nor prepared.</summary>
    internal static void UnloadUnusedModelPictures()
    {
        foreach (var (key, (picture, lastUsedSceneNumber)) in modelPictures)
            if (
                Scenes.ChangeCount - lastUsedSceneNumber >= Scenes.SceneChangesUntilUnload
                && picture.IsCompleted
                && modelPictures.Remove(key)
                && picture.IsCompletedSuccessfully
            )
                picture.Result?.Dispose();
        SKGraphics.PurgeResourceCache();
    }

    /// <summary>If set, the brush paints no models, but adds their names to this list.</summary>
    internal List<string>? CollectedModels { get; init; }

    /// <summary>Whether the sprite is needed now. The pictures of its models are then made before those that are prepared for later.</summary>
    internal bool IsNeededNow { get; init; }

    readonly List<Task> pendingPictures = [];

    /// <summary>Completes when the pictures of models that were still missing when the sprite was painted are ready. Null if none was missing.</summary>
    internal Task? PendingPictures => pendingPictures.Count > 0 ? Task.WhenAll(pendingPictures) : null;

    /// <summary>Moves, scales and rotates what <paramref name="action"/> paints.</summary>
    public Brush Transformed(float x, float y, float scale, float degrees, Action<Brush> action)
    {
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.RotateDegrees(degrees);
        Canvas.Scale(scale);
        action(this);
        Canvas.Restore();
        return this;
    }

    /// <summary>Paints what <paramref name="action"/> paints, but only the part of it inside a box with round corners.</summary>
    public Brush Clipped(float x, float y, float w, float h, float round, Action<Brush> action)
    {
        Canvas.Save();
        Canvas.ClipRoundRect(new(new SKRect(x, y, x + w, y + h), round), SKClipOperation.Intersect, true);
        action(this);
        Canvas.Restore();
        return this;
    }

    static SKPath MakePath(ReadOnlySpan<float> xy, bool closed)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(xy[0], xy[1]);
        for (int i = 2; i + 1 < xy.Length; i += 2)
            path.LineTo(xy[i], xy[i + 1]);
        if (closed)
            path.Close();
        return path.Detach();
    }

    public void Dispose()
    {
        paint.Dispose();
        outlinePaint.Dispose();
    }
}
