namespace Vornic.Content;

/// <summary>Parts that the windows with offers for money share. The game never opens these windows.</summary>
static class OfferParts
{
    /// <summary>
    /// A window with a frame and a price. Put the offered item between 100 and 560 from the top of <paramref name="frame"/>, and texts below
    /// that.
    /// </summary>
    public static Node Offer<T>(out Node frame, float height, int title, string price)
        where T : OfferUi, new()
    {
        var window = Kit.Window<T>();
        var canvas = Kit.Canvas(window);
        Kit.Veil(canvas);
        frame = Kit.Frame(canvas, 900, height, tip: title, close: "BtnC");
        Kit.Rays(frame, "rays", 600).PinTop(50);
        Kit.Button(frame, "Btn2", Look.Gold, 480, 150, label: "moneyNum", text: price, size: 62).PinBottom(60).Add<PressMePulse>();
        if (typeof(T).IsSubclassOf(typeof(TimedOfferUi)))
            Kit.Badge(frame, "countdown", Look.Red, 520, 70, "TimeCount").PinBottom(226);
        return window;
    }

    /// <summary>A gun on a stand, with its name.</summary>
    public static void Gun(Node frame)
    {
        Kit.Icon(frame, "NextGunDown", "UI/bg/quality_4", 430).PinTop(170);
        Kit.Icon(frame, "NextGunIcon", "", 480).PinTop(90).Add<Rocking>();
        Kit.Text(frame, "NextGunName", 760, 76, 58, Kit.Gold).PinTop(566);
    }

    public static Node Words(Node frame, int tip) => Kit.Text(frame, "Destxt", 760, 110, 38, Kit.Pale, tip: tip, wraps: true);

    public static Node Gifts(Node frame)
    {
        var row = ShopParts.Centred(frame, "Reward", 760, 210, 24);
        row.Add<OfferGifts>();
        for (int i = 1; i <= 2; i++)
            ShopParts.Gift(row, $"gift{i}", $"ItemIcon{i}", $"ItemCount{i}", "coin", 210);
        return row;
    }
}
