namespace Vornic;

/// <summary>Thrown when the game must not start, for a reason that the player can do something about.</summary>
/// <param name="tip">The id of the text for the player, one of the constants.</param>
/// <param name="place">The file or folder that the text refers to.</param>
public sealed class StartException(int tip, string place, Exception? cause = null)
    : Exception($"{TemplateHelper.TipsData.Get(tip)?.txtcontent} ({place})", cause)
{
    public const int AlreadyRunning = 10003,
        Unreadable = 10004,
        Unfit = 10005;

    public int Tip => tip;
    public string Place => place;
}
