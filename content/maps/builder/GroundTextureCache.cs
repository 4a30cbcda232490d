using SkiaSharp;

namespace Vornic.Content;

/// <summary>Pictures that the pieces of a ground share, each painted once. Only the last few are kept: all maps' would fill 60 MB. Any thread may ask.</summary>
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
                kept.RemoveAt(0); // a painter may still be using it, so it is left to the collector
        }
        return picture.Value;
    }
}
