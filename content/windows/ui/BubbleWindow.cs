/*
 * Builds the bubble and its arrow under "origin", a node without size, so that moving this one
 * node moves both.
 */
namespace Vornic.Content;

/// <summary>A bubble with a short explanation beside the tapped widget.</summary>
static class BubbleWindow
{
    [Sample(Wndid.Bubble)]
    static object Sample() => "6602";

    [Template("Prefabs/UI/Bubble")]
    static Node Build()
    {
        var window = Kit.Canvas(Kit.Window<Bubble>(), null);
        var origin = Kit.Node(window, "origin", 0, 0);
        Kit.Text(Kit.Bubble(origin, "Content", 520, 180).PinCenter(0, 150), "desc", 460, 140, 34, Kit.Ink, wraps: true).PinCenter(0, 3);
        // The bubble begins 150 - 90 = 60 from the origin and the arrow reaches 48 + 20 = 68, so
        // they overlap by 8.
        Kit.Image(origin, "Arrow", "Kit/BubbleArrow", 56, 40).PinCenter(0, 48);
        return window;
    }
}
