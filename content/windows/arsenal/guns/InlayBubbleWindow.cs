/*
 * Builds a pointed bubble with two texts and a button to take the gun out; the sample points it at
 * the gun from Samples. The texts end at 236 and the button starts at 370 - 22 - 100 = 248, so
 * little room is left.
 */
using static Vornic.Content.PopupParts;

namespace Vornic.Content;

/// <summary>The bubble that explains what an inlaid gun does.</summary>
static class InlayBubbleWindow
{
    const int TakeOutTip = 6222;

    [Template("Prefabs/UI/WpnAddGunBubble")]
    static Node Build()
    {
        var window = Kit.Window<WpnAddGunBubble>();
        var box = Pointed(window, 760, 370);
        Kit.Text(box, "m_desc1", 690, 100, 35, Kit.Cream, align: TextAlignment.Left, wraps: true).PinTop(84);
        Kit.Text(box, "m_desc2", 690, 46, 33, Kit.Lime, TextAlignment.Left).PinTop(190);
        Kit.Button(box, "m_UnEquipBtn", Look.Red, 320, 100, tip: TakeOutTip).PinBottom(22);
        return window;
    }

    [Sample(Wndid.WpnAddGunBubble)]
    static void OfTheGunInHand(WpnAddGunBubble bubble) => bubble.SetPos(default, 0, Samples.Gun.name, null);
}
