namespace Vornic.Content;

/// <summary>The shop during a fight: four cards, and below them the call for the rescue squad.</summary>
static class ShopGamingWindow
{
    const int TitleTip = 12600,
        FreeTip = 12601,
        BoughtTip = 12602,
        RescueTip = 12603,
        RescueDoesTip = 12604;
    const float CardWidth = 430,
        CardHeight = 490,
        Gap = 24;

    [Template("Prefabs/UI/ShopGamingUI"), InFight]
    static Node Build()
    {
        var window = Kit.Window<ShopGamingUI>();
        Kit.Veil(window);
        // Low enough that its close button doesn't lie over the cart: a purchase closes the window, and who taps the button all the same would open it again.
        var frame = Kit.Frame(window, 980, 1480, tip: TitleTip, close: "Close").PinCenter(0, -140);
        Kit.Money(frame, "purse", "medal", "diamondNum", 240).PinTop(92);
        int[] colors = [1, 4, 2, 3];
        for (int i = 0; i < colors.Length; i++)
            Card(frame, $"Prop{i + 1}", colors[i]).PinTop(180 + i / 2 * (CardHeight + Gap), (i % 2 - .5f) * (CardWidth + Gap));
        RescueLine(frame).PinBottom(50);
        return window;
    }

    static Node Card(Node frame, string name, int rarity)
    {
        var card = Kit.Bare(frame, name, "Kit/Rarity/" + rarity, CardWidth, CardHeight);
        Kit.Image(card, "glow", "Kit/Glow", 330, 330).PinCenter(0, 70).Get<Image>()!.Alpha = .4f;
        Kit.Rays(card, "ui_jinqiang", 330).PinCenter(0, 70).Hide();
        Kit.Icon(card, "icon", "bullet", 200).PinCenter(0, 70);
        Kit.Text(card, "title", CardWidth - 20, 56, 42).PinTop(18);
        Kit.Text(card, "des", CardWidth - 44, 92, 32, Kit.Cream, wraps: true).PinCenter(0, -80);

        // The whole card is the button; this only looks like one.
        var price = Kit.Image(card, "btn", "Kit/Button/Green", 300, 92).PinBottom(22);
        Kit.Text(price, "free", 260, 66, 44, tip: FreeTip).PinCenter(0, 3);
        Kit.Amount(price, "costBox", "num", "medal", 260, 58).PinCenter(0, 3);

        var used = Kit.Node(card, "HasUse").FillParent().Hide();
        Kit.Image(used, "shade", "Kit/Plate/Dark", CardWidth, CardHeight).Get<Image>()!.Alpha = .6f;
        Kit.Badge(used, "mark", Look.Grey, 300, 76, tip: BoughtTip).PinBottom(30);
        return card;
    }

    static Node RescueLine(Node frame)
    {
        var line = Kit.Bare(frame, "CampRescue", "Kit/Plate/Dark", 2 * CardWidth + Gap, 220);
        Kit.Icon(line, "CampIcon", "UI/Icon/Camp/icon1", 170).PinLeft(26);
        Kit.Text(line, "name", 400, 56, 42, align: TextAlignment.Left, tip: RescueTip).PinLeft(216, 50);
        Kit.Text(line, "does", 400, 100, 30, Kit.Pale, TextAlignment.Left, RescueDoesTip, wraps: true).PinLeft(216, -34);
        Kit.Icon(line, "Camplock", "lock", 110).PinRight(90);
        Kit.Text(Kit.Image(line, "CampFree", "Kit/Button/Green", 230, 92).PinRight(28), "label", 200, 66, 44, tip: FreeTip).PinCenter(0, 3);
        Kit.Amount(Kit.Image(line, "CampBtn", "Kit/Button/Blue", 230, 92).PinRight(28, -34), "price", "costnum", "medal", 200, 58).PinCenter(0, 3);
        Kit.Amount(line, "TimeCountNode", "timeCountText", "clock", 230, 50).PinRight(28, 54);
        return line;
    }

    /// <summary>The picture of something that is lent for a while: its model as it will appear in the fight.</summary>
    [Sprite("UI/Icon/Gaming/model_*", 256, 256)]
    static void Lent(Brush b) => b.Model(b.WildcardMatch, 128, 128, 256, yaw: 40, pitch: 24);
}
