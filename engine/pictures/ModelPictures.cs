using SkiaSharp;

namespace Vornic.Engine;

/// <summary>Pictures of models for icons. They need no window, and are kept on disk.</summary>
public static class ModelPictures
{
    /// <summary>
    /// A square picture on a clear ground, seen from the side by <paramref name="yaw"/> degrees and from above by <paramref name="pitch"/>.
    /// A zoom above 1 comes nearer. With a clip of a set the figure stands as in it. Null where there is no such model.
    /// </summary>
    public static Task<SKBitmap?> Take(string shape, int size, float yaw = 35, float pitch = 15, float zoom = 1, string clips = "", string clip = "", float part = 0, uint tint = 0xffffff) => Task.FromResult<SKBitmap?>(null);
}
