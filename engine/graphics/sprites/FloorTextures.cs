using Raylib_cs;
using SkiaSharp;

namespace Vornic.Engine;

/// <summary>
/// The textures of floors. Each is painted once in the background and uploaded before it is needed. What the current scene has shown or prepared
/// stays; textures of earlier scenes are unloaded, the oldest first, when there are too many.
/// </summary>
static class FloorTextures
{
    // How many pixels all floor textures may have together: enough for the menu, the camp and a stage. On large screens the textures are larger.
    static long MaxPixelCount => Screen.Height > 1200 ? 48_000_000 : 17_000_000;

    sealed class FloorTexture(Task<SKBitmap> made, int width, int height)
    {
        public readonly Task<SKBitmap> Bitmap = made;
        public readonly int Width = width,
            Height = height;
        public uint Texture;
        public int LastUsedSceneNumber;

        public long PixelCount => (long)Width * Height;
    }

    static readonly Dictionary<(string, Vector2, int), FloorTexture> textures = [];

    /// <summary>Starts to paint the floor's texture, unless that has been done. Completes when the floor can be drawn.</summary>
    public static Task Prepare(Floor floor) => FindOrStartPainting(floor)?.Bitmap ?? Task.CompletedTask;

    /// <summary>Returns the floor's texture, and starts to paint it on the first request. 0 while it is being painted, or if its painter is unknown.</summary>
    public static uint GetTexture(Floor floor)
    {
        if (FindOrStartPainting(floor) is not { } painting)
            return 0;
        if (PendingAssets.IsReady(painting.Bitmap, floor.PainterName))
            UploadIfReady(painting);
        return painting.Texture;
    }

    /// <summary>Uploads one floor texture that has been painted. Called each time a frame is drawn, so that no frame has to upload many.</summary>
    public static void UploadNext()
    {
        foreach (var painting in textures.Values)
            if (UploadIfReady(painting))
                return;
    }

    static FloorTextures() => Host.Ended += textures.Clear;

    static FloorTexture? FindOrStartPainting(Floor floor)
    {
        var key = (floor.PainterName, floor.Size, floor.PixelsPerUnit);
        if (!textures.TryGetValue(key, out var painting))
        {
            if (!Floor.Painters.TryGetValue(floor.PainterName, out var painter))
                return null;
            MakeRoom((long)(floor.Size.X * floor.Size.Y) * floor.PixelsPerUnit * floor.PixelsPerUnit);
            textures[key] = painting = StartPainting(painter, floor.Size, floor.PixelsPerUnit);
        }
        painting.LastUsedSceneNumber = Scenes.ChangeCount;
        return painting;
    }

    // Unloads old textures, if there would be too many with a new one of this size.
    static void MakeRoom(long pixels)
    {
        var inScene = Renderer.EnabledRenderers.OfType<Floor>().Select(floor => floor.PainterName).ToHashSet();
        var idle = textures
            .Where(entry => entry.Value.Texture != 0 && !inScene.Contains(entry.Key.Item1))
            .Select(entry => (entry.Key, PixelCount: entry.Value.PixelCount, entry.Value.LastUsedSceneNumber));
        foreach (
            var key in ChooseTexturesToUnload(idle, textures.Values.Sum(painting => painting.PixelCount) + pixels - MaxPixelCount, Scenes.ChangeCount).ToArray()
        )
        {
            Rlgl.UnloadTexture(textures[key].Texture);
            textures.Remove(key);
        }
    }

    /// <summary>Chooses the textures to unload to free <paramref name="excess"/> pixels: the oldest first, and none of the current scene.</summary>
    internal static IEnumerable<T> ChooseTexturesToUnload<T>(
        IEnumerable<(T Key, long PixelCount, int LastUsedSceneNumber)> idle,
        long excess,
        int currentSceneNumber
    )
    {
        foreach (var (key, pixels, _) in idle.Where(one => one.LastUsedSceneNumber < currentSceneNumber).OrderBy(one => one.LastUsedSceneNumber))
        {
            if (excess <= 0)
                yield break;
            excess -= pixels;
            yield return key;
        }
    }

    static FloorTexture StartPainting(Action<FloorPainter> painter, Vector2 size, int pixelsPerUnit)
    {
        var (width, height) = ((int)(size.X * pixelsPerUnit), (int)(size.Y * pixelsPerUnit));
        return new(WorkerPool.Run(Paint), width, height);

        SKBitmap Paint()
        {
            // The bitmap has room for the mipmaps below the picture.
            var bitmap = new SKBitmap(new SKImageInfo(width, height + height / 3 + 16, SKColorType.Rgba8888, SKAlphaType.Premul));
            using (var canvas = new SKCanvas(bitmap))
            {
                canvas.ClipRect(new(0, 0, width, height));
                canvas.Translate(width / 2f, height / 2f);
                canvas.Scale(pixelsPerUnit, -pixelsPerUnit);
                ExceptionGuard.Call(painter, paint => paint(new(canvas, size)));
            }
            var last = new SKPixmap(bitmap.Info.WithSize(width, height), bitmap.GetPixels());
            for (int step = 1; step < MipLevelCount(width, height); step++)
            {
                var next = new SKPixmap(last.Info.WithSize(Math.Max(1, last.Width / 2), Math.Max(1, last.Height / 2)), last.GetPixels() + last.BytesSize);
                last.ScalePixels(next, new SKSamplingOptions(SKFilterMode.Linear));
                last = next;
            }
            return bitmap;
        }
    }

    static int MipLevelCount(int width, int height) => 1 + (int)MathF.Log2(Math.Max(width, height));

    // Uploads a texture that has just been painted. Returns false if it isn't ready, or was uploaded before.
    static bool UploadIfReady(FloorTexture painting)
    {
        if (painting.Texture != 0 || !painting.Bitmap.IsCompletedSuccessfully)
            return false;
        using var bitmap = painting.Bitmap.Result;
        painting.Texture = LoadTexture(bitmap.GetPixels(), painting.Width, painting.Height);
        return true;
    }

    /// <summary>Uploads a picture with its mipmaps.</summary>
    public static unsafe uint LoadTexture(nint pixels, int width, int height)
    {
        uint texture = Rlgl.LoadTexture((void*)pixels, width, height, PixelFormat.UncompressedR8G8B8A8, MipLevelCount(width, height));
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_MIP_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        return texture;
    }
}
