/*
 * Builds the window for a single box by joining the card layer and the box from MixBoxParts, with
 * the cards above the middle and the box below it.
 */
namespace Vornic.Content;

/// <summary>The window for opening a box from the shop.</summary>
static class MixBoxWindow
{
    [Sample(Wndid.OpenMixBoxUI)]
    static object Sample() => BoxDraw.Draw(TemplateHelper.m_MDTBox, 1, 0)[0].Items;

    [Template("Prefabs/UI/OpenMixBoxUI")]
    static Node Build()
    {
        var window = MixBoxParts.Window<OpenMixBoxUI>(cardsAt: 450);
        var box = Kit.Node(window, "Box", 540, 540).PinCenter(0, -350);
        // Box returns the node it was given, so this component and Hopping sit on the same node.
        MixBoxParts.Box(box, 540).Add<OpenTenMixBoxUI_Box>();
        box.Add<Hopping>(drop => (drop.Fall, drop.Float) = (420, 0));
        Kit.Node(window, "StartPos").PinCenter(0, -290);
        return window;
    }
}
