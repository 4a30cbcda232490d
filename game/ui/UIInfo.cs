namespace Vornic;

/// <summary>The settings with which a window is opened.</summary>
public sealed class UIInfo
{
    /// <summary>The path of the window's template.</summary>
    public string ResPath = "";

    /// <summary>Whether the window stands on a canvas of its own. All others share one, whose order is 30.</summary>
    public bool AddRoot;

    /// <summary>The order of the window's own canvas. A higher one lies above a lower one.</summary>
    public int Order = 10;

    /// <summary>Whether touches beside the window's buttons reach what lies below it.</summary>
    public bool NoTouchMask;

    /// <summary>The path of the child to which the touch mask is added, or null for the window's root.</summary>
    public string? TouchMaskName;

    /// <summary>Whether a touch beside the window closes it.</summary>
    public bool TouchEmptyClose;

    /// <summary>Whether Escape leaves the window open.</summary>
    public bool UnRespondEscape;

    /// <summary>Whether the memory that the window took is released when it closes.</summary>
    public bool UnLoadRes;

    /// <summary>The kind of window: 1 for a page of the menu, 2 for a popup.</summary>
    public int UILevel = 2;
}
