using SkiaSharp;

namespace Vornic.Content;

/// <summary>
/// Keeps the latest textures that several parts of a ground share. Those of all maps would need 60 MB. Can be used from any thread.
/// </summary>
sealed class GroundTextureCache(int most)
{
    readonly OrderedDictionary<object, Lazy<SKImage>> kept = [];

    public SKImage Get(object key, Func<SKImage> paint)
    {
        Lazy<SKImage>? picture;
        lock (kept)
        {
            kept.Remove(key, out picture);
            kept.Add(key, picture ??= new(paint));
            if (kept.Count > most)
                kept.RemoveAt(0); // another thread may still use it, so it isn't disposed
        }
        return picture.Value;
    }
}
