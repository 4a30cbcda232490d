/*
 * Builds the small window for selling spare materials at once. A short row shows the first of
 * them, and a button beside it belongs to a larger panel with the full grid, which starts hidden.
 * Both lists get their cells from the same helper, with different types.
 */
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window for selling everything that the camp doesn't need.</summary>
static class SellAllWindow
{
    const int TitleTip = 20055,
        SellAllTip = 20061,
        SpareTip = 20062;

    [Template("Prefabs/UI/CampRecycleUi")]
    static Node Build()
    {
        var window = Kit.Window<CampRecycleUi>();
        var frame = Kit.Frame(Kit.Node(window, "m_AdaptNode", 0, 0), 860, 640, TitleTip, "m_TitleText").PinCenter(0, 340);
        frame.Add<KeepInWindow>();
        Kit.Text(frame, "m_DesText", 740, 60, 38, Kit.Pale, tip: SpareTip).PinTop(96);
        // Four cells fill the row exactly: 4 × 160 + 3 × 10 = 670.
        Cell<CampRecycleUi_ExchangeItem>(Kit.Row(frame, "first", 670, 190, 10).PinTopLeft(46, 170), "m_ExchangeItem");
        var unfold = Kit.IconButton(frame, "m_ExpansionBtn", Look.Blue, "menu", 92).PinTopRight(42, 220);
        // Lies over the button and lets touches through, so that a tap on the cross still reaches
        // the button.
        Kit.IconButton(unfold, "m_UnExpansionImage", Look.Orange, "close", 92).Hide().Get<Image>()!.TakesTouches = false;
        Kit.Price(Kit.Button(frame, "m_ExchangeAllBtn", Look.Green, 520, 170, tip: SellAllTip).PinBottom(66), "m_Num", "coin");

        // Covers the row and the selling button when shown. It ends at 40 + 680 = 720, and the
        // unfolding button starts at 860 - 42 - 92 = 726, so that one stays within reach.
        var all = Kit.Bare(frame, "m_AllExchangeMatBg", "Kit/Plate/Slate", 680, 440).PinTopLeft(40, 160).Hide();
        var grid = Kit.Grid(all, "all", 630, 390, 3, 200, 190, 12);
        Cell<CampRecycleUi_NewExchangeItem>(grid, "m_NewExchangeItem");
        return window;
    }

    static void Cell<T>(Node list, string name)
        where T : CampRecycleCell, new() => Stock(Kit.Cell<T>(list, name, 160, 190, "Kit/Well"), "m_Icon", "m_Count").Get<Image>()!.TakesTouches = false;

    [Sample(Wndid.CampRecycleUi)]
    static void Sample() => FillCamp();
}
