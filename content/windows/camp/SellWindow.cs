/*
 * Builds the popup for selling some of one material. The upper part describes the material and its
 * price, the row in the middle changes the amount, and the button at the bottom shows the proceeds
 * in coins. The window's sample data is a cell of the material bag, so CellOfTheBag sets up a
 * hidden bag to get one.
 */
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window for selling an amount of one material to the junk dealer.</summary>
static class SellWindow
{
    const int SellTip = 20058,
        EachTip = 20059,
        AllTip = 20060;

    [Template("Prefabs/UI/CampMatRecycleDetailUi")]
    static Node Build()
    {
        var window = Kit.Popup<CampMatRecycleDetailUi>(out var frame, 900, 830, SellTip, close: "m_CloseBtn");
        Kit.Icon(Kit.Plate(frame, "field", Look.Cream, 260, 280).PinTopLeft(50, 104), "m_MatIcon", "medal", 210).PinCenter(0, 10);
        Kit.Text(frame, "m_MatName", 510, 68, 52, Kit.Gold, TextAlignment.Left).PinTopLeft(340, 104);
        Kit.Text(frame, "m_MatDes", 510, 116, 34, Kit.Pale, TextAlignment.Left, wraps: true).PinTopLeft(340, 176);
        var price = Kit.Well(frame, "price", 510, 80).PinTopLeft(340, 300);
        Kit.Text(price, "label", 240, 54, 32, Kit.Pale, TextAlignment.Left, EachTip).PinLeft(24, 2);
        Kit.Amount(price, "each", "m_MatPrice", "coin", 220, 52).PinRight(12, 2);

        // The row is exactly full: 130 + 112 + 246 + 112 + 160 = 760, and four gaps of 10 make
        // 800.
        var amount = Kit.Row(frame, "amount", 800, 112, 10).PinTop(424);
        Kit.Button(amount, "m_Reduce10", Look.Blue, 130, 112, text: "−10", size: 40);
        Kit.IconButton(amount, "m_Reduce1", Look.Blue, "minus", 112);
        Kit.Text(Kit.Well(amount, "count", 246, 112), "m_CountText", 220, 70, 46).PinCenter(0, 2);
        Kit.IconButton(amount, "m_Add1", Look.Blue, "plus", 112);
        Kit.Button(amount, "m_Max", Look.Orange, 160, 112, tip: AllTip, size: 38);
        Kit.Price(Kit.Button(frame, "m_ConfirmBtn", Look.Green, 480, 170, tip: SellTip).PinBottom(70), "m_GoldCount", "coin");
        return window;
    }

    [Sample(Wndid.CampMatRecycleDetailUi)]
    static CampMatBag_MatItemUI CellOfTheBag()
    {
        // Has to come before Init, so that the bag is set up with the bread already in the
        // profile.
        DevCommands.Grant(SpecialItemIdConstVal.BREAD, 12);
        var bag = ResManager.Instance.LoadGameObject(Wndid.gWndInfo[Wndid.CampMatBag].ResPath).Hide().Get<CampMatBag>()!;
        bag.Init(null);
        // The bag is hidden, so its cells are found only with includeInactive. First then takes
        // one whose own node is active, and throws if there is none.
        return bag.Node.GetAll<CampMatBag_MatItemUI>(includeInactive: true).First(cell => cell.Node.Active);
    }
}
