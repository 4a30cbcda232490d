using Raylib_cs;
using SkiaSharp;

namespace Vornic.Engine;

/// <summary>Where a sprite or glyph lies in the atlas: its page's texture, its edges as texture coordinates, and its size in pixels.</summary>
readonly record struct AtlasRegion(uint Texture, float Left, float Top, float Right, float Bottom, int Width, int Height);

/// <summary>
/// The texture atlas of the UI: a few large textures that hold all sprites and glyphs, so that a whole window takes only one or two draw calls.
/// When all pages are full, the current frame gets one more; then the atlas is cleared, and what is shown is painted again.
/// </summary>
static class Atlas
{
    const int PageSize = 2048,
        BorderWidth = 1;

    /// <summary>How many pages the atlas may keep. A single frame can need more.</summary>
    static int MaxPages => Screen.Height > 1200 ? 4 : 3;

    static readonly AtlasPacker packer = new(PageSize);

    static readonly List<uint> pageTextures = [];

    /// <summary>The sprites in the atlas, by sprite, width and height in pixels. If a sprite shows a model that isn't loaded yet, its task completes when the sprite can be painted again with the model.</summary>
    static readonly Dictionary<(Sprite, int, int), (AtlasRegion Region, Task? Model)> spriteRegions = [];
    static readonly Dictionary<(FontFace, ushort, int, int), AtlasRegion> glyphRegions = [];

    /// <summary>Clears the atlas if it has more pages than allowed. Called before a frame is drawn.</summary>
    public static void ClearIfFull()
    {
        if (!packer.ClearIfFull(MaxPages))
            return;
        while (pageTextures.Count > MaxPages)
        {
            Rlgl.UnloadTexture(pageTextures[^1]);
            pageTextures.RemoveAt(pageTextures.Count - 1);
        }
        spriteRegions.Clear();
        glyphRegions.Clear();
    }

    /// <summary>Returns a sprite's region in the atlas. The sprite is painted first if it isn't there yet, or if its model has been loaded since. Its size is in units, the scale in pixels per unit.</summary>
    public static AtlasRegion GetRegion(Sprite sprite, Vector2 size, float scale)
    {
        // A sprite this small is a plain colour, so one texel is enough for any size.
        bool plain = sprite is { Width: <= 8, Height: <= 8 };
        if (plain || sprite.HasSoftEdges)
            (size, scale) = (new(sprite.Width, sprite.Height), 1);
        // A sprite with end caps is painted only a little wider than its two caps. The UI renderer stretches the part between them.
        if (sprite.EndCapWidth > 0)
            size.X = MathF.Min(size.X, sprite.EndCapWidth * 2 + 4);
        int width = Math.Clamp((int)MathF.Ceiling(size.X * scale), 1, PageSize - 2 * BorderWidth),
            height = Math.Clamp((int)MathF.Ceiling(size.Y * scale), 1, PageSize - 2 * BorderWidth);
        var key = (sprite, width, height);
        bool known = spriteRegions.TryGetValue(key, out var entry);
        if (known && (entry.Model == null || !PendingAssets.IsReady(entry.Model, sprite.Name)))
            return entry.Region;
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Task? model;
        do sprite.PaintOn(bitmap, sprite.EndCapWidth > 0 ? size : new(sprite.Width, sprite.Height), out model);
        while (model != null && PendingAssets.IsReady(model, sprite.Name));
        var region = known ? RepaintRegion(entry.Region, bitmap) : AddBitmap(bitmap);
        if (plain)
        {
            region = region with { Left = (region.Left + region.Right) / 2, Top = (region.Top + region.Bottom) / 2 };
            region = region with { Right = region.Left, Bottom = region.Top };
        }
        spriteRegions[key] = (region, model);
        return region;
    }

    /// <summary>Returns a glyph's region in the atlas, and paints the glyph first if it isn't there yet. Its size and the width of its outline are in quarter pixels; 0 is no outline.</summary>
    public static AtlasRegion GetRegion(FontFace face, ushort glyph, int size, int outline)
    {
        if (glyphRegions.TryGetValue((face, glyph, size, outline), out var region))
            return region;
        using var bitmap = face.PaintGlyph(glyph, size / 4f, outline / 4f);
        return glyphRegions[(face, glyph, size, outline)] = bitmap == null ? default : AddBitmap(bitmap);
    }

    static AtlasRegion RepaintRegion(in AtlasRegion region, SKBitmap bitmap) =>
        UploadBitmap(region.Texture, ((int)MathF.Round(region.Left * PageSize) - BorderWidth, (int)MathF.Round(region.Top * PageSize) - BorderWidth), bitmap);

    static AtlasRegion AddBitmap(SKBitmap bitmap)
    {
        if (packer.Allocate(bitmap.Width + 2 * BorderWidth, bitmap.Height + 2 * BorderWidth) is not var (page, x, y))
            return default;
        if (page == pageTextures.Count)
            CreatePageTexture();
        return UploadBitmap(pageTextures[page], (x, y), bitmap);
    }

    /// <summary>Adds a page to the atlas before it is needed, unless there are already as many as allowed. Returns the last page's texture.</summary>
    public static uint AddPage()
    {
        if (pageTextures.Count < MaxPages)
        {
            packer.AddPage();
            CreatePageTexture();
        }
        return pageTextures[^1];
    }

    static unsafe void CreatePageTexture()
    {
        uint texture = Rlgl.LoadTexture(null, PageSize, PageSize, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        pageTextures.Add(texture);
    }

    static unsafe AtlasRegion UploadBitmap(uint texture, (int X, int Y) at, SKBitmap bitmap)
    {
        // Adds a transparent border, since a scaled or rotated region is sampled half a texel beyond its edge.
        int w = bitmap.Width + 2 * BorderWidth,
            h = bitmap.Height + 2 * BorderWidth;
        using var wide = new SKBitmap(new SKImageInfo(w, h, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(wide))
        {
            canvas.Clear();
            canvas.DrawBitmap(bitmap, BorderWidth, BorderWidth, SKSamplingOptions.Default);
        }
        Rlgl.UpdateTexture(texture, at.X, at.Y, w, h, PixelFormat.UncompressedR8G8B8A8, (void*)wide.GetPixels());
        const float one = 1f / PageSize;
        var (left, top) = (at.X + BorderWidth, at.Y + BorderWidth);
        return new(texture, left * one, top * one, (left + bitmap.Width) * one, (top + bitmap.Height) * one, bitmap.Width, bitmap.Height);
    }

    static Atlas() => Host.Ended += UnloadTextures;

    static void UnloadTextures()
    {
        foreach (uint texture in pageTextures)
            Rlgl.UnloadTexture(texture);
        pageTextures.Clear();
        packer.Clear();
        spriteRegions.Clear();
        glyphRegions.Clear();
    }
}
