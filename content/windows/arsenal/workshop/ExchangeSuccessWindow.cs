/*
 * Builds the window shown after a purchase: Triumph supplies the frame, and Build adds the
 * picture, a showcase and the name. The sample is a workshop cell set to the last of the camp
 * shop's goods.
 */
using static Vornic.Content.PopupParts;

namespace Vornic.Content;

/// <summary>The window that shows what was bought in the camp.</summary>
static class ExchangeSuccessWindow
{
    const int TitleTip = 16028;

    [Template("Prefabs/UI/ExchangeSuccessUI")]
    static Node Build()
    {
        var window = Triumph<ExchangeSuccessUI>(out var all, TitleTip, sound: "box");
        Kit.Image(all, "bgBottom", "UI/bg/quality_2", 760, 620).PinTop(340);
        Kit.Node(all, "EffectPos", 10, 10).PinTop(520);
        Kit.Icon(all, "MatIcon", "chip", 440).PinTop(310).Add<Hopping>(hop => (hop.Fall, hop.Float) = (160, 10));
        Showcase(all, "m_Showcase", 330).PinTop(510);
        Kit.Text(all, "MatName", 900, 96, 72).PinTop(970);
        return window;
    }

    /// <summary>
    /// Taking the last item with ^1 needs a shop list with at least one entry, as an empty one
    /// would throw.
    /// </summary>
    [Sample(Wndid.ExchangeSuccessUI)]
    static object LastOffer() => WorkshopParts.CellOf(Wndid.WeaponRaiseUI, TemplateHelper.CampShopConfig.items[^1]);
}
