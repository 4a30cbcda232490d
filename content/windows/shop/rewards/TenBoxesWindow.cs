/*
 * Builds the window from the shared MixBoxParts, with one cell for a box in a grid and a touch
 * mask over everything.
 */
namespace Vornic.Content;

/// <summary>The window for opening ten boxes from the shop at once.</summary>
static class TenBoxesWindow
{
    const float Size = 178;

    [Sample(Wndid.OpenTenMixBoxUI)]
    static object Sample()
    {
        DevCommands.Grant(SpecialItemIdConstVal.MDT, ShopUI.m_BuyTenCostMDT.num);
        return 0;
    }

    [Template("Prefabs/UI/OpenTenMixBoxUI")]
    static Node Build()
    {
        var window = MixBoxParts.Window<OpenTenMixBoxUI>(cardsAt: 420);
        // Five cells of 178 + 26 = 204 take 1020 of the 1040, and two rows of 270 fill the 540.
        var boxes = Kit.Grid(window, "boxes", 1040, 540, 5, Size + 26, 270, 0).PinCenter(0, -300);
        MixBoxParts.Box(Kit.Cell<OpenTenMixBoxUI_Box>(boxes, "Box", Size, Size), Size).Add<Opening>();
        Kit.Image(window, "m_TouchMask", "", 100, 100, touch: true).FillParent();
        return window;
    }
}
