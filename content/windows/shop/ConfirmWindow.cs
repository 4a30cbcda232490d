/*
 * Builds the popup with the item's picture, name and amount, and two buttons: cancel, and buy with
 * the price in medals. The sample takes the item to show from the real shop.
 */
namespace Vornic.Content;

/// <summary>The window that asks before gold is bought.</summary>
static class ConfirmWindow
{
    const int TitleTip = 17007;

    [Sample(Wndid.ConfirmPanel)]
    static object Sample()
    {
        // The shop must be sent to its gold section first, because the item is then read from the
        // open shop panel. It takes the second item found, so at least two have to exist.
        Events.CommonUIIndexChange4Param.Send(CommonUI.ShopPage, "m_gold");
        return UIManager.Instance.GetPanelCompent(Wndid.ShopPanel)!.Node.GetAll<ShopUI_ShopItemUI>()[1];
    }

    [Template("Prefabs/UI/ConfirmUI")]
    static Node Build()
    {
        var window = Kit.Popup<ConfirmUI>(out var frame, 860, 940, TitleTip);
        ShopParts.Lit(frame, "Itemicon", "UI/Icon/Shop/gold2", 380).PinTop(120);
        Kit.Text(frame, "Confirmtxt3", 700, 62, 44, Kit.Pale).PinTop(520);
        Kit.Amount(frame, "amount", "Itemvaluetxt", "coin", 700, 96, "Itemvalueicon").PinTop(586);
        Kit.Button(frame, "Btn1", Look.Slate, 340, 150, tip: CommonTips.Cancel).PinBottomLeft(56, 60);
        Kit.Price(
            Kit.Button(frame, "Btn2", Look.Green, 380, 150, tip: CommonTips.Buy, size: 50).PinBottomRight(56, 60),
            "Moneycostbtn",
            "medal",
            "Moneyiconbtn"
        );
        return window;
    }
}
