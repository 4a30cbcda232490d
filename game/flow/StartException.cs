namespace Vornic;

/// <summary>The game must not start, for a reason that the player can do something about.</summary>
/// <param name="tip">One of the constants: the words for the player.</param>
/// <param name="place">The file or folder that they speak of.</param>
public sealed class StartException(int tip, string place, Exception? cause = null)
    : Exception($"{TemplateHelper.TipsData.Get(tip)?.txtcontent} ({place})", cause)
{
    public const int AlreadyRunning = 10003,
        Unreadable = 10004,
        Unfit = 10005;

    public int Tip => tip;
    public string Place => place;
}
