/*
 * Fills an arsenal page with a grid of cells and a plate on top that shows one piece of gear.
 * Build is generic over the cell's component, so that both kinds of gear share the layout: it
 * makes the cell, then the plate, then hides the page. The sprite methods at the end paint the
 * card's field and strip, with colours chosen in Colors.
 */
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
        // The page starts hidden, so whoever opens the tab has to show it.
        page.Hide();
    }

    static void Plate(Node page)
    {
        var plate = TopPlate<GearPlate>(page, "m_NameBg", "m_NameTxt");
        // TopPlate has to supply a node called m_Stand; the exclamation mark silences the compiler
        // but checks nothing. The showcase shares the stand's 258 and sits 80 higher, so move both
        // together.
        plate.Find("m_Stand")!.SetSize(540, 500).PinCenter(258, -50);
        PopupParts.Showcase(plate, "m_Showcase", 226).PinCenter(258, 30);
        Kit.Text(plate, "m_About", 480, 260, 34, Kit.Cream, TextAlignment.Left, wraps: true).PinTopLeft(30, 112);
        Bars(plate, 480, 46, numbers: false).PinBottomLeft(30, 34);
        Fanfare(plate);
    }

    static void Cell(Node cell, int guideStep)
    {
        // The card is a hotspot over the whole cell, and the pictures and texts go inside it. The
        // details button, the two action buttons and the price are added to the cell itself, after
        // the card.
        var card = Kit.Hotspot(cell, "m_EquipBtn").FillParent();
        card.Add<NewbieGuideButton>(b => b.m_NewbieGuideIds = [guideStep]);
        Kit.Image(card, "m_Bg", "UI/Icon/Weapon/Sub/itemBg_1", CellWidth, CellHeight).FillParent();
        Kit.Icon(card, "m_Icon", "UI/Icon/Weapon/Dog", 214).PinTop(8);
        PopupParts.Glow(card, "m_Effect").PinTop(110);
        Kit.Text(Kit.Image(card, "m_bottom", "UI/Icon/Weapon/Sub/bottom_1", 310, 54).PinTop(206), "m_NameTxt", 290, 44, 34).PinCenter(0, 2);
        Kit.Text(card, "m_Lvtxt", 160, 42, 31, align: TextAlignment.Left).PinTopLeft(24, 262);
        var attack = Kit.Node(card, "m_AtkMsg", 140, 42).PinTopRight(18, 262);
        Kit.Amount(attack, "row", "m_Atk", "burst", 140, 40);
        Kit.Text(card, "m_Unlocktxt", 312, 130, 36, Kit.Gold, wraps: true).PinBottom(30);
        Kit.Image(card, "m_Mask", "Arsenal/Chosen", CellWidth, CellHeight).FillParent(-5);
        Kit.Icon(card, "m_Equip", "check", 70).PinTopLeft(10, 10);
        Kit.Icon(card, "m_Lock", "lock", 64).PinTopLeft(14, 14);
        Kit.Badge(card, "m_NewIMG", Look.Red, 128, 46, tip: CommonTips.New).PinTopLeft(14, 18).Add<Heartbeat>();
        Kit.Badge(card, "m_Take", Look.Orange, 176, 46, tip: CommonTips.Equip).PinTopLeft(14, 152).Add<Heartbeat>();
        Kit.Icon(card, "m_UpNode", "arrowUp", 54).PinTopRight(16, 146);

        Kit.IconButton(cell, "m_detail", Look.Slate, "info", 72).PinTopRight(14, 14);
        // Both buttons have the same size and place, and so does m_Price after them, which lets
        // one price row serve either. The label is moved up by 26 to make room for the price,
        // whose centre lies 13 below the middle.
        foreach (var (name, words) in ((string, int)[])[("m_BtnUnlock", CommonTips.Unlock), ("m_BtnUpgrade", CommonTips.Upgrade)])
            Kit.Button(cell, name, Look.Green, 310, 116, tip: words, size: 33).PinBottom(16).Find("label")!.SetSize(270, 42).PinCenter(0, 26);
        var price = Kit.Node(cell, "m_Price", 310, 116).PinBottom(16);
        Kit.Amount(price, "row", "m_Moneycostbtn", "chip", 270, 42, "m_Moneyiconbtn").PinCenter(0, -13);
        Kit.Image(price, "m_passProgress", "Kit/Bar/Gold", 240, 8).PinBottom(13).Get<Image>()!.FillDirection = FillDirection.FromLeft;
    }

    /// <summary>Second weapons and pets have only two qualities, which are shown as blue and orange.</summary>
    static (uint Top, uint Low) Colors(Brush b) => KitPaint.Rarity(b.WildcardMatch == "2" ? "4" : "2");

    /// <summary>
    /// A match of "2" takes rarity "4", and anything else takes rarity "2", so itemBg_1 is painted
    /// with the lower one.
    /// </summary>
    [Sprite("UI/Icon/Weapon/Sub/itemBg_*", 300, 360, EndCapWidth = 44)]
    static void Field(Brush b) => KitPaint.Card(b, Colors(b));

    /// <summary>
    /// The second colour is the low one shaded by -.3; the mask drops the top eight bits and keeps
    /// the six hex digits of the colour.
    /// </summary>
    [Sprite("UI/Icon/Weapon/Sub/bottom_*", 160, 44, EndCapWidth = 24)]
    static void Strip(Brush b) => KitPaint.Body(b, Colors(b).Low, (uint)Brush.Shade(Colors(b).Low, -.3f) & 0xffffff, 14, 4, 3, gloss: .15f);
}
