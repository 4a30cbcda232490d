namespace Vornic;

/// <summary>How a window is opened.</summary>
public sealed class UIInfo
{
    public string ResPath = "";

    /// <summary>The child that takes the window's touch mask; null for the window itself.</summary>
    public string? TouchMaskName;
    public int Order = 10;
    public bool NoTouchMask,
        AddRoot,
        TouchEmptyClose;

    /// <summary>1 is a page, 2 a popup.</summary>
    public int UILevel = 2;
    public bool UnRespondEscape,
        UnLoadRes;
}
