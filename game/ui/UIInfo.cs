namespace Vornic;

/// <summary>The settings with which a window is opened.</summary>
public sealed class UIInfo
{
    public string ResPath = "";

    /// <summary>The path of the child to which the touch mask is added, or null for the window's root.</summary>
    public string? TouchMaskName;
    public int Order = 10;
    public bool NoTouchMask,
        AddRoot,
        TouchEmptyClose;

    /// <summary>The kind of window: 1 for a page of the menu, 2 for a popup.</summary>
    public int UILevel = 2;
    public bool UnRespondEscape,
        UnLoadRes;
}
