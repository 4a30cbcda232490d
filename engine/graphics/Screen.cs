namespace Vornic.Engine;

/// <summary>The picture that the player sees: its size in pixels, and its current state. The window may be larger, with black bars beside the picture.</summary>
[OutlivesHost]
public static class Screen
{
    public static int Width { get; internal set; } = 1080;
    public static int Height { get; internal set; } = 1920;

    /// <summary>Whether something is missing in the last frame because its model or texture is still being made.</summary>
    public static bool HasPendingAssets => PendingAssets.Names.Any() && !Host.Unattended;

    /// <summary>Set during fast action: a frame is then shown without a model that isn't ready yet, rather than noticeably late.</summary>
    public static bool PrioritizesFrameRate { get; set; }

    /// <summary>Set while a picture covers the whole screen: the scene behind it isn't drawn, and no frame waits for pending assets.</summary>
    public static bool IsSceneCovered { get; set; }
}
