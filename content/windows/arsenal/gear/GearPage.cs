using static Vornic.Content.Arsenal;

namespace Vornic.Content;

/// <summary>The arsenal's tabs with second weapons and with pets.</summary>
static class GearPage
{
    const float CellWidth = 338,
        CellHeight = 436;

    /// <param name="guideStep">The step of the tutorial in which the player chooses the first one.</param>
    public static void Build<TCell>(Node page, int guideStep)
        where TCell : GearItemUI, new()
    {
        Cell(Kit.Cell<TCell>(Grid(page, "m_Viewport", CellWidth, CellHeight), "m_ItemUI", CellWidth, CellHeight), guideStep);
        Plate(page);
        page.Hidden();
    }

    static void Plate(Node page)
    {
        var plate = TopPlate<GearPlate>(page, "m_NameBg", "m_NameTxt");
        plate.Find("m_Stand")!.Sized(540, 500).At(258, -50);
        PopupParts.Showcase(plate, "m_Showcase", 226).At(258, 30);
        Kit.Text(plate, "m_About", 480, 260, 34, Kit.Cream, TextAlign.Left, wraps: true).TopLeft(30, 112);
        Bars(plate, 480, 46, numbers: false).BottomLeft(30, 34);
        Fanfare(plate);
    }

    static void Cell(Node cell, int guideStep)
    {
        var card = Kit.Hotspot(cell, "m_EquipBtn").Fill();
        card.Add<NewbieGuideButton>(b => b.m_NewbieGuideIds = [guideStep]);
        Kit.Image(card, "m_Bg", "UI/Icon/Weapon/Sub/itemBg_1", CellWidth, CellHeight).Fill();
        Kit.Icon(card, "m_Icon", "UI/Icon/Weapon/Dog", 214).Top(8);
        PopupParts.Glow(card, "m_Effect").Top(110);
        Kit.Text(Kit.Image(card, "m_bottom", "UI/Icon/Weapon/Sub/bottom_1", 310, 54).Top(206), "m_NameTxt", 290, 44, 34).At(0, 2);
        Kit.Text(card, "m_Lvtxt", 160, 42, 31, align: TextAlign.Left).TopLeft(24, 262);
        var attack = Kit.Node(card, "m_AtkMsg", 140, 42).TopRight(18, 262);
        Kit.Amount(attack, "row", "m_Atk", "burst", 140, 40);
        Kit.Text(card, "m_Unlocktxt", 312, 130, 36, Kit.Gold, wraps: true).Bottom(30);
        Kit.Image(card, "m_Mask", "Arsenal/Chosen", CellWidth, CellHeight).Fill(-5);
        Kit.Icon(card, "m_Equip", "check", 70).TopLeft(10, 10);
        Kit.Icon(card, "m_Lock", "lock", 64).TopLeft(14, 14);
        Kit.Badge(card, "m_NewIMG", Look.Red, 128, 46, tip: CommonTips.New).TopLeft(14, 18).Add<Heartbeat>();
        Kit.Icon(card, "m_UpNode", "arrowUp", 54).TopRight(16, 146);

        Kit.IconButton(cell, "m_detail", Look.Slate, "info", 72).TopRight(14, 14);
        foreach (var (name, words) in ((string, int)[])[("m_BtnUnlock", CommonTips.Unlock), ("m_BtnUpgrade", CommonTips.Upgrade)])
            Kit.Button(cell, name, Look.Green, 310, 116, tip: words, size: 33).Bottom(16).Find("label")!.Sized(270, 42).At(0, 26);
        var price = Kit.Node(cell, "m_Price", 310, 116).Bottom(16);
        Kit.Amount(price, "row", "m_Moneycostbtn", "chip", 270, 42, "m_Moneyiconbtn").At(0, -13);
        Kit.Image(price, "m_passProgress", "Kit/Bar/Gold", 240, 8).Bottom(13).Get<Image>()!.Fill = Fill.FromLeft;
    }

    /// <summary>Second weapons and pets have only two qualities, which are shown as blue and orange.</summary>
    static (uint Top, uint Low) Colors(Brush b) => KitPaint.Rarity(b.Wildcard == "2" ? "4" : "2");

    [Sprite("UI/Icon/Weapon/Sub/itemBg_*", 300, 360, EndCapWidth = 44)]
    static void Field(Brush b) => KitPaint.Card(b, Colors(b));

    [Sprite("UI/Icon/Weapon/Sub/bottom_*", 160, 44, EndCapWidth = 24)]
    static void Strip(Brush b) => KitPaint.Body(b, Colors(b).Low, (uint)Brush.Shade(Colors(b).Low, -.3f) & 0xffffff, 14, 4, 3, gloss: .15f);
}
