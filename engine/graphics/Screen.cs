namespace Vornic.Engine;

/// <summary>The picture that the game draws, in pixels. A window may have black beside it.</summary>
public static class Screen
{
    public static int Width { get; internal set; } = 1080;
    public static int Height { get; internal set; } = 1920;

    /// <summary>Somebody watches, and the last picture lacked ground or models that are still being made.</summary>
    public static bool HasMissingAssets => LoadBudget.WasExceeded && !Host.Unattended;
}
