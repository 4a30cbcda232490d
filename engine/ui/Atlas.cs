using Raylib_cs;
using SkiaSharp;

namespace Vornic.Engine;

/// <summary>A sprite or glyph in the atlas: its page's texture, its corners as texture coordinates, and its size in pixels.</summary>
readonly record struct AtlasRegion(uint Texture, float Left, float Top, float Right, float Bottom, int Width, int Height);

/// <summary>
/// The texture atlas of the UI. It holds every sprite and glyph at exactly the size in which it is shown, so a whole window takes one or two
/// draw calls. When all pages are full, the current frame gets one more; then the atlas is cleared, and what is shown is painted again.
/// </summary>
static class Atlas
{
    const int Side = 2048,
        Gap = 1;

    static int MaxPages => Screen.Height > 1200 ? 4 : 3;

    static readonly AtlasPacker packer = new(Side);

    /// <summary>The textures of the atlas, one for each page.</summary>
    static readonly List<uint> textures = [];

    /// <summary>The sprites in the atlas, by sprite, width and height in pixels. If models are still missing in a sprite, the task completes when they can be painted.</summary>
    static readonly Dictionary<(Sprite, int, int), (AtlasRegion Region, Task? Model)> sprites = [];
    static readonly Dictionary<(Face, ushort, int, int), AtlasRegion> glyphs = [];

    /// <summary>Clears the atlas if it is full. Called before a frame is drawn.</summary>
    public static void ClearIfFull()
    {
        if (!packer.ClearIfFull(MaxPages))
            return;
        while (textures.Count > MaxPages)
        {
            Rlgl.UnloadTexture(textures[^1]);
            textures.RemoveAt(textures.Count - 1);
        }
        sprites.Clear();
        glyphs.Clear();
    }

    /// <summary>A sprite's region in the atlas, for the size in units and the pixels per unit at which the sprite is shown.</summary>
    public static AtlasRegion Find(Sprite sprite, Vector2 size, float scale)
    {
        // A sprite this small is a plain colour: one texel serves for any size.
        bool plain = sprite is { Width: <= 8, Height: <= 8 };
        if (plain || sprite.Soft)
            (size, scale) = (new(sprite.Width, sprite.Height), 1);
        // A sprite with end caps is painted only a little wider than both caps. The UI renderer stretches the part between them.
        if (sprite.EndCapWidth > 0)
            size.X = MathF.Min(size.X, sprite.EndCapWidth * 2 + 4);
        int width = Math.Clamp((int)MathF.Ceiling(size.X * scale), 1, Side - 2 * Gap),
            height = Math.Clamp((int)MathF.Ceiling(size.Y * scale), 1, Side - 2 * Gap);
        var key = (sprite, width, height);
        bool known = sprites.TryGetValue(key, out var entry);
        if (known && (entry.Model == null || !PendingAssets.IsReady(entry.Model, sprite.Name)))
            return entry.Region;
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Task? model;
        do model = sprite.PaintOn(bitmap, sprite.EndCapWidth > 0 ? size : new(sprite.Width, sprite.Height));
        while (model != null && PendingAssets.IsReady(model, sprite.Name));
        var region = known ? Replace(entry.Region, bitmap) : Add(bitmap);
        if (plain)
        {
            region = region with { Left = (region.Left + region.Right) / 2, Top = (region.Top + region.Bottom) / 2 };
            region = region with { Right = region.Left, Bottom = region.Top };
        }
        sprites[key] = (region, model);
        return region;
    }

    /// <summary>A glyph's region in the atlas. Its size and the width of its outline are in quarter pixels; with an outline of 0 it is filled.</summary>
    public static AtlasRegion Find(Face face, ushort glyph, int size, int outline)
    {
        if (glyphs.TryGetValue((face, glyph, size, outline), out var region))
            return region;
        using var bitmap = face.Paint(glyph, size / 4f, outline / 4f);
        return glyphs[(face, glyph, size, outline)] = bitmap == null ? default : Add(bitmap);
    }

    static AtlasRegion Replace(in AtlasRegion region, SKBitmap bitmap) =>
        Upload(region.Texture, ((int)MathF.Round(region.Left * Side) - Gap, (int)MathF.Round(region.Top * Side) - Gap), bitmap);

    static AtlasRegion Add(SKBitmap bitmap)
    {
        if (packer.Allocate(bitmap.Width + 2 * Gap, bitmap.Height + 2 * Gap) is not var (page, x, y))
            return default;
        if (page == textures.Count)
            AddTexture();
        return Upload(textures[page], (x, y), bitmap);
    }

    /// <summary>Adds a page to the texture atlas before it is needed, unless there are as many as allowed. Returns the last page's texture.</summary>
    public static uint AddPage()
    {
        if (textures.Count < MaxPages)
        {
            packer.AddPage();
            AddTexture();
        }
        return textures[^1];
    }

    static unsafe void AddTexture()
    {
        uint texture = Rlgl.LoadTexture(null, Side, Side, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        textures.Add(texture);
    }

    static unsafe AtlasRegion Upload(uint texture, (int X, int Y) at, SKBitmap bitmap)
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
        Rlgl.UpdateTexture(texture, at.X, at.Y, w, h, PixelFormat.UncompressedR8G8B8A8, (void*)wide.GetPixels());
        const float one = 1f / Side;
        var (left, top) = (at.X + Gap, at.Y + Gap);
        return new(texture, left * one, top * one, (left + bitmap.Width) * one, (top + bitmap.Height) * one, bitmap.Width, bitmap.Height);
    }

    static Atlas() => Host.Ended += Reset;

    static void Reset()
    {
        foreach (uint texture in textures)
            Rlgl.UnloadTexture(texture);
        textures.Clear();
        packer.Clear();
        sprites.Clear();
        glyphs.Clear();
    }
}
