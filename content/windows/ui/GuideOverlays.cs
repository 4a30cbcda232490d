/*
 * Builds a hand over a veil that takes touches, and separately a box with text, which is a plain
 * node and not a window.
 */
namespace Vornic.Content;

/// <summary>The tutorial's pointing hand and its text.</summary>
static class GuideOverlays
{
    [Template("Prefabs/UI/NGhandUI")]
    static Node Hand()
    {
        var hand = Kit.Window<NGhandUI>();
        Kit.Veil(hand, alpha: .5f, touch: true).Add<AfterRewards>();
        Kit.Node(hand, "BtnNode").FillParent();
        var finger = Kit.Icon(Kit.Node(hand, "AdaptNode", 0, 0), "hand", "hand", 150).PinCenter(10, 68);
        // This turns the icon's top down and slightly to the left. The nudge goes about the same
        // way, towards AdaptNode.
        finger.LocalAngles = new(0, 0, 165);
        finger.Add<Nudge>().By = new(-5, -22, 0);
        finger.Add<AfterRewards>();
        return hand;
    }

    [Template("Prefabs/UI/NGPlotUI")]
    static Node Hint()
    {
        var hint = new Node("NGPlotUI");
        // The box fills its parent, so the parent needs a size of its own.
        hint.Add<WidgetArea>().Size = new(880, 180);
        hint.Add<NGPlotUI>();
        hint.Add<AfterRewards>();
        Kit.Image(hint, "box", "Kit/Plate/Cream", 880, 180).FillParent();
        Kit.Text(hint, "Plottxt", 800, 130, 42, Kit.Brown, wraps: true).PinCenter(0, 5);
        return hint;
    }
}
