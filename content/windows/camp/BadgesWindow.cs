/*
 * Builds the popup with a scrolling grid of badges from a single cell layout. The sample method
 * returns nothing and just fills the camp.
 */
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window with all badges of the camp, and the photograph from the first side story.</summary>
static class BadgesWindow
{
    const int TitleTip = 20091,
        NotEarnedTip = 20092;

    [Template("Prefabs/UI/CampBadgeUI")]
    static Node Build()
    {
        var window = Kit.Popup<CampBadgeUI>(out var frame, 1000, 1400, TitleTip, close: "m_CloseBtn");
        // Three cells of 304 and two gaps of 10 take 932 of the 950.
        var board = Kit.Scroll(frame, "board", 950, 1260, new(304, 304), columns: 3, gap: 10);
        board.Parent!.PinTop(90);
        var cell = Kit.Cell<CampBadgeUI_BadgeItemUI>(board, "m_BadgeItemUI", 304, 304, "Kit/Well");
        Kit.Icon(cell, "m_Icon", "", 168).PinTop(8);
        Kit.Text(cell, "m_Title", 288, 48, 31, Kit.Gold).PinTop(172);
        Kit.Text(cell, "m_Detail", 268, 84, 28, Kit.Pale, wraps: true).PinTop(214);
        // This text lies from 188 to 288, over the title and the detail, so it is an alternative
        // to them and not a further line.
        Kit.Text(cell, "m_NoActiveTip", 260, 100, 30, 0x8b98b1, tip: NotEarnedTip, wraps: true).PinTop(188);
        return window;
    }

    [Sample(Wndid.CampBadgeUI)]
    static void Sample() => FillCamp();
}
