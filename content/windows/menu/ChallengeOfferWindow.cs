/*
 * Builds the popup for ConfirmDayFightUI: a skull on rays, the question, a line for leftNum and
 * two buttons side by side.
 */
namespace Vornic.Content;

/// <summary>The window that asks before a try of the daily challenge is used.</summary>
static class ChallengeOfferWindow
{
    const int Title = 6026,
        Offer = 11002,
        Later = 6053,
        Go = 6054;

    [Template("Prefabs/UI/ConfirmDayFightUI")]
    static Node Window()
    {
        var window = Kit.Popup<ConfirmDayFightUI>(out var frame, 880, 900, Title, close: "Close");
        Kit.Rays(frame, "rays", 420, 0xcf90ff).PinTop(70);
        Kit.Icon(frame, "skull", "skull", 240).PinTop(160);
        Kit.Text(frame, "confirmtxt", 760, 130, 42, tip: Offer, wraps: true).PinTop(440);
        Kit.Text(frame, "leftNum", 760, 60, 46, Kit.Gold).PinTop(586);
        // The buttons fill the frame's 880 closely: margins of 56 and widths of 350 and 390 leave
        // a gap of 28.
        Kit.Button(frame, "DelayBtn", Look.Slate, 350, 140, tip: Later).PinBottomLeft(56, 64);
        Kit.Button(frame, "Confirm", Look.Purple, 390, 140, tip: Go).PinBottomRight(56, 64);
        return window;
    }
}
