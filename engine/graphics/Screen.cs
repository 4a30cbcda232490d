namespace Vornic.Engine;

/// <summary>The size of the picture in pixels. The window may be larger, with black bars at the sides.</summary>
[OutlivesHost]
public static class Screen
{
    public static int Width { get; internal set; } = 1080;
    public static int Height { get; internal set; } = 1920;

    /// <summary>The last picture was drawn without some floors or models that are still being made.</summary>
    public static bool HasMissingAssets => LoadBudget.WasExceeded && !Host.Unattended;
}
