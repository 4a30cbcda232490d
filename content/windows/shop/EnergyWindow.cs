namespace Vornic.Content;

/// <summary>What energy there is, and how to get more.</summary>
static class EnergyWindow
{
    const int NextPointInTip = 6032;

    [Template("Prefabs/UI/EnergyShow")]
    static Node Build()
    {
        var window = Kit.Window<EnergyShow>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 920, 1130, tip: CommonTips.Energy, close: "Btn2");
        Kit.Text(Kit.Bar(frame, "Pronum", Look.Blue, 700, 84).Top(130, 30), "Energytxt", 560, 62, 50).At(0, 2);
        Kit.Icon(frame, "bolt", "bolt", 150).TopLeft(56, 96);
        Kit.Text(frame, "next", 470, 60, 40, Kit.Pale, TextAlign.Right, tip: NextPointInTip).Top(246, -130);
        Kit.Text(frame, "Timeneed", 300, 66, 52, Kit.Gold, TextAlign.Left).Top(243, 280);

        var buy = Offer(Look.Blue, "EnergyNum").BottomLeft(50, 60);
        var buyButton = Kit.Button(buy, "Btn1", Look.Blue, 344, 150, tip: CommonTips.Buy, size: 50).Bottom(30);
        Kit.Price(buyButton, "Btn1txt", "medal");
        var ad = Offer(Look.Green, "AdEnergyNum").BottomRight(50, 60);
        Kit.Button(ad, "AdBtn", Look.Green, 368, 136, label: "AdBtntxt", icon: "ad", size: 42).Bottom(30);
        Kit.Badge(ad, "left", Look.Orange, 220, 56, "AdText").Top(-24);
        return window;

        Node Offer(Look look, string number)
        {
            var plate = Kit.Plate(frame, number + "Plate", Look.Dark, 400, 700);
            Kit.Rays(plate, "rays", 360, look == Look.Green ? 0x9bea6au : 0x7fd0ffu).Top(30);
            Kit.Icon(plate, "energy", "bolt", 230).Top(96);
            Kit.Text(plate, number, 340, 90, 76).Top(370);
            return plate;
        }
    }
}
