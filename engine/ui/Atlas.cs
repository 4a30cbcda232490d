using Raylib_cs;
using SkiaSharp;

namespace Vornic.Engine;

/// <summary>A sprite or glyph in the atlas: its page's texture, its corners as texture coordinates, and its size in pixels.</summary>
readonly record struct AtlasRegion(uint Texture, float Left, float Top, float Right, float Bottom, int Width, int Height);

/// <summary>
/// The texture atlas of the UI. It holds every sprite and glyph at exactly the size in which it is shown, so a whole window takes one or two
/// draw calls. When all pages are full it is cleared, and what is shown is painted again.
/// </summary>
static class Atlas
{
    const int Side = 2048,
        Gap = 1;

    static int MaxPages => Screen.Height > 1200 ? 4 : 3;

    sealed class Page
    {
        public uint Texture;
        public readonly List<Shelf> Shelves = [];
        public int Height;
    }

    sealed class Shelf
    {
        public int Top,
            Height,
            Used;
    }

    static readonly List<Page> pages = [];
    static readonly Dictionary<(Sprite, int, int), AtlasRegion> sprites = [];
    static readonly Dictionary<(Face, ushort, int, int), AtlasRegion> glyphs = [];
    static readonly List<(Task For, (Sprite, int, int) Key)> unfinished = [];
    static bool full;

    /// <summary>Whether a sprite is shown that still lacks the picture of a model.</summary>
    public static bool IsWaiting => unfinished.Count > 0;

    /// <summary>Called before a picture is drawn: clears a full atlas, and has sprites painted again whose models are ready now.</summary>
    public static void Begin()
    {
        for (int i = unfinished.Count - 1; i >= 0; i--)
        {
            if (!unfinished[i].For.IsCompleted)
                continue;
            sprites.Remove(unfinished[i].Key);
            unfinished.RemoveAt(i);
        }
        if (!full)
            return;
        full = false;
        sprites.Clear();
        glyphs.Clear();
        foreach (var page in pages)
        {
            page.Shelves.Clear();
            page.Height = 0;
        }
    }

    /// <summary>The region of a sprite that is shown at this size in units, at so many pixels per unit.</summary>
    public static AtlasRegion Find(Sprite sprite, Vector2 size, float scale)
    {
        // A sprite this small is a plain colour: one texel serves for any size.
        bool plain = sprite is { Width: <= 8, Height: <= 8 };
        if (plain || sprite.Soft)
            (size, scale) = (new(sprite.Width, sprite.Height), 1);
        // A sprite with end caps is painted only a little wider than both caps. The painter stretches the part between them.
        if (sprite.EndWidth > 0)
            size.X = MathF.Min(size.X, sprite.EndWidth * 2 + 4);
        int width = Math.Clamp((int)MathF.Ceiling(size.X * scale), 1, Side - 2 * Gap),
            height = Math.Clamp((int)MathF.Ceiling(size.Y * scale), 1, Side - 2 * Gap);
        if (sprites.TryGetValue((sprite, width, height), out var region))
            return region;
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        if (sprite.PaintOn(bitmap, sprite.EndWidth > 0 ? size : new(sprite.Width, sprite.Height)) is { } awaited)
            unfinished.Add((awaited, (sprite, width, height)));
        region = Add(bitmap);
        if (plain)
        {
            region = region with { Left = (region.Left + region.Right) / 2, Top = (region.Top + region.Bottom) / 2 };
            region = region with { Right = region.Left, Bottom = region.Top };
        }
        return sprites[(sprite, width, height)] = region;
    }

    /// <summary>A glyph by its size in quarter pixels: filled, or with an outline, whose width is in quarter pixels too.</summary>
    public static AtlasRegion Find(Face face, ushort glyph, int size, int outline)
    {
        if (glyphs.TryGetValue((face, glyph, size, outline), out var region))
            return region;
        using var bitmap = face.Paint(glyph, size / 4f, outline / 4f);
        return glyphs[(face, glyph, size, outline)] = bitmap == null ? default : Add(bitmap);
    }

    static AtlasRegion Add(SKBitmap bitmap)
    {
        int w = bitmap.Width + 2 * Gap,
            h = bitmap.Height + 2 * Gap;
        foreach (var page in pages)
            if (Allocate(page, w, h) is { } at)
                return Upload(page, at, bitmap);
        if (pages.Count >= MaxPages)
        {
            full = true;
            return default;
        }
        AddPage();
        return Allocate(pages[^1], w, h) is { } first ? Upload(pages[^1], first, bitmap) : default;
    }

    /// <summary>Opens another page if the limit allows it, and returns the last page's texture.</summary>
    public static unsafe uint AddPage()
    {
        if (pages.Count < MaxPages)
        {
            pages.Add(new() { Texture = Rlgl.LoadTexture(null, Side, Side, PixelFormat.UncompressedR8G8B8A8, 1) });
            Rlgl.TextureParameters(pages[^1].Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
            Rlgl.TextureParameters(pages[^1].Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        }
        return pages[^1].Texture;
    }

    // Shelf packing: each row holds regions of about the same height.
    static (int X, int Y)? Allocate(Page page, int w, int h)
    {
        Shelf? best = null;
        foreach (var shelf in page.Shelves)
            if (shelf.Height >= h && shelf.Height <= h * 1.25f + 4 && Side - shelf.Used >= w && (best == null || shelf.Height < best.Height))
                best = shelf;
        if (best == null)
        {
            if (page.Height + h > Side)
                return null;
            page.Shelves.Add(best = new() { Top = page.Height, Height = h });
            page.Height += h;
        }
        var at = (best.Used, best.Top);
        best.Used += w;
        return at;
    }

    static unsafe AtlasRegion Upload(Page page, (int X, int Y) at, SKBitmap bitmap)
    {
        // A transparent edge all around: a scaled or rotated region is sampled half a texel beyond its border.
        int w = bitmap.Width + 2 * Gap,
            h = bitmap.Height + 2 * Gap;
        using var wide = new SKBitmap(new SKImageInfo(w, h, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(wide))
        {
            canvas.Clear();
            canvas.DrawBitmap(bitmap, Gap, Gap, SKSamplingOptions.Default);
        }
        Rlgl.UpdateTexture(page.Texture, at.X, at.Y, w, h, PixelFormat.UncompressedR8G8B8A8, (void*)wide.GetPixels());
        const float one = 1f / Side;
        var (left, top) = (at.X + Gap, at.Y + Gap);
        return new(page.Texture, left * one, top * one, (left + bitmap.Width) * one, (top + bitmap.Height) * one, bitmap.Width, bitmap.Height);
    }

    static Atlas() => Host.Ended += Reset;

    static void Reset()
    {
        foreach (var page in pages)
            Rlgl.UnloadTexture(page.Texture);
        pages.Clear();
        sprites.Clear();
        glyphs.Clear();
        unfinished.Clear();
        full = false;
    }
}
