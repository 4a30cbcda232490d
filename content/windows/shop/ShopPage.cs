/*
 * Builds the node tree that is registered under "Prefabs/UI/ShopUI". Build makes a scrolling list
 * and fills it from top to bottom: Medals puts its panel straight into the list, while the other
 * sections first get a heading and an empty row from Shelf. They then fill that row through Card,
 * which attaches the view component for the card. Prices and amounts are only laid out here, as
 * named nodes.
 */
using static Vornic.Content.ShopParts;

namespace Vornic.Content;

/// <summary>The shop's page, with a row each for medals, boxes, energy and gold.</summary>
static class ShopPage
{
    const int BoxesTip = 6039,
        SupplyBoxTip = 17004,
        TreasureBoxTip = 17005,
        TenBoxesTip = 17006;

    /// <summary>
    /// The cards fill Wide exactly: three of 330 with two gaps of 15 make 1020, and so do two of
    /// 502.5 with one gap. Third and Half follow when Wide or Gap changes.
    /// </summary>
    const float Wide = 1020,
        Gap = 15,
        Third = (Wide - 2 * Gap) / 3,
        Half = (Wide - Gap) / 2,
        Heading = 84,
        FaceHeight = 108;

    [Template("Prefabs/UI/ShopUI")]
    static Node Build()
    {
        var page = Kit.Window<ShopUI>();
        Kit.Image(page, "backdrop", "Kit/Page", 1080, 1920).FillParent();
        var list = Kit.Scroll(page, "Viewport", 1080, 1000, gap: 34, content: "m_Content");
        list.Parent!.FillParent(0, Kit.FootHeight, 0, Kit.HeadHeight);
        list.Get<Layout>()!.Padding = new(0, 60, 0, 10);
        Medals(list);
        BoxShelf(Shelf(list, "m_Boxs", BoxesTip, 540));
        EnergyShelf(Shelf(list, "m_Energy", CommonTips.Energy, 310));
        Goods(Shelf(list, "m_gold", CommonTips.Gold, 450));
        Kit.Button(page, "PurchaseGun", Look.Gold, 400, FaceHeight, tip: CommonTips.Buy).Hide(); // nothing is sold for money
        return page;
    }

    /// <summary>Creates a heading with a row for cards below it, and returns the row.</summary>
    static Node Shelf(Node list, string name, int title, float height)
    {
        // The node is taller than the row by Heading. As the row is pinned to the bottom, the top
        // 84 units stay free for the banner, which is 78 high. A row of 540 gives a shelf of 624.
        var shelf = Kit.Node(list, name, Wide, Heading + height);
        Kit.Image(shelf, "rule", "Kit/Trough", Wide, 12).PinTop(32);
        Kit.Text(Kit.Image(shelf, "banner", "Kit/Banner", 420, 78).PinTop(0), "title", 360, 52, 42, tip: title).PinCenter(0, 6);
        return Centred(shelf, "cards", Wide, height, Gap).PinBottom(0);
    }

    /// <summary>
    /// The card takes its height from the row, so the row must have its size before this is called.
    /// The rarity only picks the background picture.
    /// </summary>
    static Node Card<T>(Node row, string name, int rarity, float width)
        where T : UIView, new()
    {
        var card = Kit.Bare(row, name, $"Kit/Rarity/{rarity}", width, row.Area!.Size.Y);
        card.Add<T>();
        return card;
    }

    static Node PriceFace(Node card, string number, float width) => Priced(Kit.Image(card, "face", "Kit/Button/Green", width, FaceHeight), number);

    /// <summary>
    /// AdFace takes these names in the order offered, left, waiting, time. They are all strings, so
    /// the compiler won't notice if two are swapped.
    /// </summary>
    static Node FreeFace(Node card, float width) => AdFace(Kit.Node(card, "face", width, FaceHeight), "EneHas", "EneHasNum", "CDbg", "CDText");

    static void Medals(Node list)
    {
        var ladder = MedalWindow.Ladder(list, "m_Ad4Mdt", Wide, 440);
        MedalWindow.Next(ladder, 190).PinTopLeft(60, 40);
        Kit.Text(ladder, "title", 660, 62, 50, Kit.Gold, tip: CommonTips.FreeMedals).PinTopRight(30, 22);
        MedalWindow.Rungs(ladder, 660, 170).PinTopRight(30, 98);
        LeftToday(ladder, 280, 30).PinBottomLeft(20, 42);
        MedalWindow.Face(Kit.Node(ladder, "face", 520, 124)).PinBottomRight(100, 28);
    }

    static void BoxShelf(Node row)
    {
        var free = Box<ShopUI_AdBoxBtn>("AdBoxBtn", 1, SupplyBoxTip);
        Lit(free, "ItemIcon", "UI/Icon/boxclose2", 250, 0xffffff).PinTop(96);
        FreeFace(free, Third - 36).PinBottom(24);
        var count = Centred(free, "count", Third - 40, 44, 6).PinBottom(144);
        var pips = Centred(count, "pips", 100, 44, 4);
        // Five slots of 38 with four gaps of 4 need 206 units, more than the 100 given above, so
        // the row has to grow with its content.
        pips.Get<Layout>()!.ResizesToContent = true;
        for (int i = 1; i <= 5; i++)
            Kit.Image(Kit.Image(pips, $"slot{i}", "Kit/Trough", 38, 26), $"progress_bar{i}", "Kit/Bar/Green", 30, 18).PinCenter(0, 1);
        Count(count, 32);

        var one = Box<ShopUI_MDTBoxBtn>("MDTBoxBtn", 2, TreasureBoxTip);
        Lit(one, "ItemIcon", "UI/Icon/boxclose3", 270).PinTop(104);
        PriceFace(one, "ConsumeValue", Third - 36).PinBottom(24);

        var ten = Box<ShopUI_MdtBoxTenBtn>("MdtBoxTenBtn", 4, TenBoxesTip);
        Lit(ten, "top", "UI/Icon/boxclose3", 172, 0xffffff).PinTop(104);
        // The sides -1 and 1 put the two boxes 62 units to either side of the middle. Each is 172
        // wide, so they overlap by 48 and span 296 of the card's 330 units.
        foreach (int side in (int[])[-1, 1])
            Kit.Icon(ten, "below", "UI/Icon/boxclose3", 172).PinTop(200, side * 62);
        Kit.Text(ten, "times", 140, 76, 62, Kit.Gold, text: "×10").PinBottomRight(14, 128);
        PriceFace(ten, "ItemNum1", Third - 36).PinBottom(24);

        // The title takes the space from 20 to 104 units below the top edge, so a picture pinned
        // at 104 starts right under it.
        Node Box<T>(string name, int rarity, int title)
            where T : UIView, new()
        {
            var card = Card<T>(row, name, rarity, Third);
            Kit.Text(card, "title", Third - 44, 84, 34, tip: title, wraps: true).PinTop(20);
            return card;
        }
    }

    static void EnergyShelf(Node row)
    {
        const float face = 270;
        var free = Energy<ShopUI_AdEnergyBtn>("AdEnergyBtn", "energy1");
        Kit.Text(free, "AdText", face, 42, 30).PinTopRight(24, 120);
        FreeFace(free, face).PinBottomRight(24, 24);
        PriceFace(Energy<ShopUI_MDTEnergyBtn>("MDTEnergyBtn", "energy2"), "ConsumeValue", face).PinBottomRight(24, 24);

        // The right column is stacked by hand. In a card of 310 the amount fills 36 to 120, AdText
        // 120 to 162 and the button 178 to 286. The button hangs on the bottom edge, so a lower
        // shelf would push it into the texts.
        Node Energy<T>(string name, string picture)
            where T : UIView, new()
        {
            var card = Card<T>(row, name, 3, Half);
            Kit.Icon(card, "ItemIcon", "UI/Icon/Shop/" + picture, 210).PinLeft(6, 6);
            Kit.Amount(card, "amount", "Valuetxt", "bolt", face, 84).PinTopRight(24, 36);
            return card;
        }
    }

    static void Goods(Node row)
    {
        // This single card starts hidden, so the row looks empty until other code shows the card
        // or a copy of it.
        var card = Card<ShopUI_ShopItemUI>(row, "ShopItemUI", 2, Third).Hide();
        Kit.Image(card, "Cmbglight", "UI/Icon/Shop/light", 300, 300).PinTop(50);
        Kit.Icon(card, "ItemIcon", "UI/Icon/Shop/gold1", 224).PinTop(90);
        Kit.Amount(card, "amount", "Valuetxt", "coin", Third - 44, 58, "CmIcon").PinTop(28);
        // Unlike PriceFace, this also names the icon, so that the picture of the currency can be
        // found as well as the number.
        Priced(Kit.Bare(card, "BuyBtn", "Kit/Button/Green", Third - 36, FaceHeight), "ConsumeValue", "ConsumeIcon").PinBottom(24);
    }
}
