/*
 * Builds the popup with a grid of the camp's materials. The junk dealer's remark stands above the
 * shelf, and the shelf holds both the text for an empty bag and the scrolling grid. A material is
 * a cell filled by one button.
 */
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window with the camp's materials, where the junk dealer buys them.</summary>
static class MaterialBagWindow
{
    const int TitleTip = 20055,
        EmptyTip = 20056,
        OfferTip = 20057;

    [Template("Prefabs/UI/CampMatBag")]
    static Node Build()
    {
        var window = Kit.Popup<CampMatBag>(out var frame, 940, 1080, TitleTip, close: "m_CloseBtn");
        Remark(frame, "Npc_recycle", OfferTip, 840, 200).PinTop(104);
        var shelf = Kit.Well(frame, "shelf", 860, 690).PinTop(326);
        Kit.Text(shelf, "m_EmptyTip", 700, 200, 40, Kit.Pale, tip: EmptyTip, wraps: true);
        // Three columns take 3 × 264 + 2 × 14 = 820 of the 844. The grid comes after the text for
        // an empty bag and so lies over it.
        var grid = Kit.Scroll(shelf, "goods", 844, 668, new(264, 318), columns: 3, gap: 14);
        var cell = Kit.Cell<CampMatBag_MatItemUI>(grid, "m_MatItemUI", 264, 318);
        var button = Kit.Bare(cell, "m_MatItemBtn", "Kit/Plate/Cream", 264, 318);
        Kit.Icon(button, "m_MatIcon", "medal", 200).PinTop(22);
        Kit.Text(button, "m_CurCount", 200, 60, 48, align: TextAlignment.Right).PinTopRight(26, 168);
        Kit.Text(button, "m_MatName", 246, 54, 36, Kit.Brown).PinBottom(24);
        return window;
    }

    [Sample(Wndid.CampMatBag)]
    static void Sample() => FillCamp();
}
