/*
 * Builds the popup for gold earned while away, with one button that shows a medal price and one
 * that shows an advertisement icon.
 */
namespace Vornic.Content;

/// <summary>The window with gold that was earned while the player was away.</summary>
static class OfflineWindow
{
    const int TitleTip = 17021,
        FoundTip = 17022;

    [Template("Prefabs/UI/OfflineUI")]
    static Node Build()
    {
        var window = Kit.Popup<OfflineUI>(out var frame, 900, 1060, TitleTip, close: "Btn1");
        Kit.Text(frame, "words", 760, 120, 40, Kit.Pale, tip: FoundTip, wraps: true).PinTop(100);
        // Lit returns the node around icon and rays, so pinning it moves both.
        ShopParts.Lit(frame, "Itemicon", "UI/Icon/Shop/gold3", 400).PinTop(260);
        Kit.Amount(frame, "amount", "Itemvaluetxt", "coin", 700, 96).PinTop(690);
        // Two buttons of 380 with margins of 56 leave a gap of 28 in the frame of 900.
        Kit.Price(Kit.Button(frame, "MoneyBtn", Look.Blue, 380, 160, tip: CommonTips.Take, size: 50).PinBottomLeft(56, 60), "MoneyText", "medal", "MoneyIcon");
        Kit.Price(Kit.Button(frame, "AdBtn", Look.Green, 380, 160, tip: CommonTips.Take, size: 50).PinBottomRight(56, 60), "AdText", "ad");
        return window;
    }
}
