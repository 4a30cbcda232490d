/*
 * Builds the weekly offer from the common offer window, one hidden node for each product it knows,
 * and the row of gifts below them.
 */
using static Vornic.Content.OfferParts;

namespace Vornic.Content;

/// <summary>The window with the weekly offer. Every product in the setting "LoopLimitActivityProduct" needs a picture here.</summary>
static class LoopOfferWindow
{
    const int MedalsTip = 6609,
        TitleTip = 17029;

    [Template("Prefabs/UI/LoopLimitActivityUI")]
    static Node Build()
    {
        var window = Offer<LoopLimitActivityUI>(out var frame, 1180, TitleTip, "$ 1.99");
        frame.Name = "bg";
        Product(SpecialItemIdConstVal.MDT, "medal", MedalsTip);
        Product(SpecialItemIdConstVal.GOLD, "UI/Icon/Shop/gold3", CommonTips.Gold);
        Gifts(frame).PinTop(644);
        return window;

        // The item's id becomes the name of the node. Both products lie in the same place and
        // start hidden, so only the one on offer should be shown.
        void Product(int item, string picture, int name)
        {
            var product = Kit.Node(frame, $"{item}", 760, 460).PinTop(160).Hide();
            Kit.Icon(product, "picture", picture, 340).PinTop(10).Add<Rocking>();
            Kit.Text(product, "name", 760, 76, 58, Kit.Gold, tip: name).PinBottom(0);
        }
    }
}
