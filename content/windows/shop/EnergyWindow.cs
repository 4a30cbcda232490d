/*
 * Builds the popup with an energy bar and count at the top, a line with the time to the next
 * point, and two offers side by side: energy for medals and energy for an advertisement. Both
 * offers come from the local function Offer, and Build then places them and adds their different
 * buttons.
 */
namespace Vornic.Content;

/// <summary>The window with the present energy and ways to get more.</summary>
static class EnergyWindow
{
    const int NextPointInTip = 6032;

    [Template("Prefabs/UI/EnergyShow")]
    static Node Build()
    {
        var window = Kit.Popup<EnergyShow>(out var frame, 920, 1130, CommonTips.Energy, close: "Btn2");
        Kit.Bar(frame, "Pronum", Look.Blue, 440, 64).PinTop(140, -40);
        Kit.Icon(frame, "bolt", "bolt", 150).PinTopLeft(56, 96);
        Kit.Text(Kit.Well(frame, "count", 220, 84).PinTopRight(50, 130), "Energytxt", 196, 62, 46).PinCenter(0, 2);
        var refill = ShopParts.Centred(frame, "refill", 820, 66, 18).PinTop(250);
        ShopParts.Hugging(Kit.Text(refill, "next", 470, 60, 40, Kit.Pale, tip: NextPointInTip), 560);
        ShopParts.Hugging(Kit.Text(refill, "Timeneed", 300, 66, 48, Kit.Gold), 800);

        // The offers are pinned to opposite corners: two plates of 400 and margins of 50 leave 20
        // between them in the 920 wide frame.
        var buy = Offer("energy2", "EnergyNum").PinBottomLeft(50, 60);
        var buyButton = Kit.Button(buy, "Btn1", Look.Blue, 344, 150, tip: CommonTips.Buy, size: 50).PinBottom(30);
        Kit.Price(buyButton, "Btn1txt", "medal");
        var ad = Offer("energy1", "AdEnergyNum").PinBottomRight(50, 60);
        Kit.Button(ad, "AdBtn", Look.Green, 368, 136, label: "AdBtntxt", icon: "ad", size: 42).PinBottom(30);
        Kit.Badge(ad, "left", Look.Orange, 220, 56, "AdText").PinTop(-24);
        return window;

        Node Offer(string picture, string number)
        {
            // The number's name also names the plate, which keeps the two plates apart under the
            // same frame. The plate is returned without a place, so the caller has to pin it.
            var plate = Kit.Plate(frame, number + "Plate", Look.Dark, 400, 700);
            ShopParts.Lit(plate, "energy", "UI/Icon/Shop/" + picture, 270, 0x7fd0ff).PinTop(76);
            Kit.Amount(plate, "amount", number, "bolt", 340, 92).PinTop(384);
            return plate;
        }
    }
}
