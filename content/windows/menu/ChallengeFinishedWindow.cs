/*
 * Builds the popup for FinishChanllegeUI: a medal on rays, a message and one button, all pinned to
 * the frame.
 */
namespace Vornic.Content;

/// <summary>The window that tells that there is no further challenge.</summary>
static class ChallengeFinishedWindow
{
    const int Title = 6026,
        AllDone = 11003;

    [Template("Prefabs/UI/FinishChanllegeUI")]
    static Node Window()
    {
        var window = Kit.Popup<FinishChanllegeUI>(out var frame, 840, 820, Title);
        // Rays and medal share a middle, 280 below the top: 70 + 420 / 2 and 160 + 240 / 2.
        Kit.Rays(frame, "rays", 420).PinTop(70);
        Kit.Icon(frame, "medal", "medal", 240).PinTop(160);
        Kit.Text(frame, "Tips", 720, 140, 44, tip: AllDone, wraps: true).PinTop(440);
        Kit.Button(frame, "Btn2", Look.Green, 420, 140, tip: CommonTips.Ok).PinBottom(64);
        return window;
    }
}
