namespace Vornic.Engine;

/// <summary>The size in pixels at which the game is drawn. The program's window may be larger, with black bars beside the game.</summary>
[OutlivesHost]
public static class Screen
{
    public static int Width { get; internal set; } = 1080;
    public static int Height { get; internal set; } = 1920;

    /// <summary>Whether the last frame was shown without an asset that is still being made.</summary>
    public static bool HasPendingAssets => PendingAssets.Names.Any() && !Host.Unattended;

    /// <summary>Whether the player is in fast action. Then it is better to show a frame without a model than to show it late.</summary>
    public static bool PrioritizesFrameRate { get; set; }

    /// <summary>Whether a picture covers the whole screen. Then the scene behind it isn't drawn, and no frame waits for pending assets.</summary>
    public static bool IsCovered { get; set; }
}
