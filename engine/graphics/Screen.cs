namespace Vornic.Engine;

/// <summary>The size of the picture in pixels. The window may be larger, with black bars at the sides.</summary>
[OutlivesHost]
public static class Screen
{
    public static int Width { get; internal set; } = 1080;
    public static int Height { get; internal set; } = 1920;

    /// <summary>Whether the last picture was shown without an asset that is still being made.</summary>
    public static bool HasMissingAssets => MissingAssets.Names.Any() && !Host.Unattended;

    /// <summary>Whether there is fast action, in which a picture without a model is better than a late one.</summary>
    public static bool InAction { get; set; }
}
