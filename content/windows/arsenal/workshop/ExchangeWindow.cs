/*
 * Builds the popup that asks to confirm a purchase, with the goods' stock, a description and a
 * button that carries the price. The sample is a workshop cell holding the first shop item.
 */
namespace Vornic.Content;

/// <summary>The window for buying one of the camp's goods.</summary>
static class ExchangeWindow
{
    [Template("Prefabs/UI/ExchangeConfirmUI")]
    static Node Build()
    {
        var window = Kit.Popup<ExchangeConfirmUI>(out var frame, 880, 960, title: "MatName", close: "CloseBtn");
        CampParts.Stock(Kit.Plate(frame, "field", Look.Blue, 380, 380).PinTop(110), "MatIcon", "ExchangeCount");
        // The text ends at 698 and the button starts at 960 - 64 - 170 = 726.
        Kit.Text(frame, "DesTips", 760, 190, 38, Kit.Cream, wraps: true).PinTop(508);
        Kit.Price(Kit.Button(frame, "ConfirmBtn", Look.Green, 460, 170, tip: CommonTips.Buy).PinBottom(64), "HeartCount", "heartPink", "HeartIcon");
        return window;
    }

    [Sample(Wndid.ExchangeConfirmUI)]
    static object FirstOffer() => WorkshopParts.CellOf(Wndid.WeaponRaiseUI, TemplateHelper.CampShopConfig.items[0]);
}
