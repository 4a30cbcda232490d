namespace Vornic.Engine;

/// <summary>The size of the picture in pixels. The window may be larger, with black bars at the sides.</summary>
[OutlivesHost]
public static class Screen
{
    public static int Width { get; internal set; } = 1080;
    public static int Height { get; internal set; } = 1920;

    /// <summary>Whether the last picture lacks floors or models that are still being made.</summary>
    public static bool HasMissingAssets => LoadBudget.WasExceeded && !Host.Unattended;
}
