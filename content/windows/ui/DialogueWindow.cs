/*
 * Builds two people, a text box over their lower edge and, behind them, a button that fills the
 * window.
 */
namespace Vornic.Content;

/// <summary>The window for conversations between two people.</summary>
static class DialogueWindow
{
    [Sample(Wndid.DialogueUI)]
    static object Sample() => "1002";

    [Template("Prefabs/UI/DialogueUI")]
    static Node Build()
    {
        var window = Kit.Window<DialogueUI>();
        var show = Kit.Node(window, "ShowNode").FillParent();
        // The veil only darkens. It must not take the taps that are meant for BgBtn.
        Kit.Veil(show, alpha: .45f).Get<Image>()!.TakesTouches = false;
        Kit.Hotspot(show, "BgBtn").FillParent();
        Kit.Image(show, "person1", "", 600, 600).PinBottomLeft(-20, 530);
        Kit.Image(show, "person2", "", 600, 600).PinBottomRight(-20, 530).LocalScale = new(-1, 1, 1);
        // The upper edge is at 190 + 350 = 540, so the box covers the lowest 10 units of the
        // people, who start at 530.
        var box = Kit.Image(show, "box", "Kit/Plate/Cream", 1000, 350).PinBottom(190);
        Kit.Text(box, "tip", 880, 250, 46, Kit.Brown, wraps: true).PinCenter(0, 6);
        var next = Kit.Icon(box, "nextIcon", "next", 70).PinBottomRight(26, 22);
        next.Add<Nudge>();
        // Has the same place as the other icon and starts hidden, because only one of them may be
        // seen.
        var last = Kit.Icon(box, "last", "check", 70).PinBottomRight(26, 22).Hide();
        last.Add<Nudge>();
        box.Add<InsteadOf>(i => (i.Other, i.Shown) = (next, last)); // or nothing says that the last line waits for a tap, too
        return window;
    }
}
