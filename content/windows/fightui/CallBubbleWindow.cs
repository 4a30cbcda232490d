/*
 * Builds a speech bubble on a zero-size node that FollowNode moves, with KeepInWindow on the
 * bubble itself, so the bubble can shift without moving its anchor.
 */
namespace Vornic.Content;

/// <summary>The bubble with the boy Milo's shout when the hero comes near.</summary>
static class CallBubbleWindow
{
    const int Hey = 11001,
        Boy = 6671;

    [Template("Prefabs/UI/FightNpcPlotUi"), InFight]
    static Node Window()
    {
        var window = Kit.Window<FightNpcPlotUi>();
        var anchor = Kit.Node(window, "TaskAdaptNode", 0, 0);
        anchor.Add<FollowNode>();
        var bubble = Kit.Bubble(anchor, "bubble", 408, 140).PinCenter(0, -25);
        bubble.Add<Opening>();
        bubble.Add<KeepInWindow>(k => k.LeavesWithPoint = true);
        // Of the arrow's 40, 32 hang below the bubble and 8 overlap it, which hides the seam.
        Kit.Image(bubble, "arrow", "Kit/BubbleArrow", 56, 40).PinBottom(-32);
        Kit.Text(bubble, "TitleText", 290, 40, 32, 0x7ad4ff, tip: Boy).PinCenter(0, 40);
        Kit.Text(bubble, "TaskText", 368, 70, 44, Kit.Ink, tip: Hey).PinCenter(0, -14);
        return window;
    }
}
