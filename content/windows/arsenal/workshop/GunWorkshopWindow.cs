/*
 * Builds the main workshop window, which has two tabs over two lists that fill the same area.
 * Build gets the frame, keeper and purses from Workshop, then hands the cell parent that List
 * returns to Goods or Gun, which lay out a single cell for it.
 */
using Vornic.Data;
using static Vornic.Content.WorkshopParts;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Content;

/// <summary>The workshop with the camp's goods and the guns that can be made super guns.</summary>
static class GunWorkshopWindow
{
    /// <summary>
    /// SuperGunWindow uses this tip too, for its title and its confirm button.
    /// </summary>
    public const int MakeSuperTip = 16025;
    const int TitleTip = 16021,
        RemarkTip = 16022,
        GoodsTip = 16023,
        SuperGunsTip = 16024,
        SoldOutTip = 4255;
    /// <summary>
    /// The tabs start at 360 and are 96 high, so they end at 456 and leave 8 above the lists.
    /// </summary>
    const float ListTop = 464;

    [Template("Prefabs/UI/WeaponRaiseUI")]
    static Node Build()
    {
        var window = Workshop<WeaponRaiseUI>(out var frame, TitleTip, GameConstVal.Npc_drstrange, RemarkTip, RED_HEART, IRON, MDT);
        Tab(frame, "MatExchangeTab", "matexchange_img_active", GoodsTip, -1, 360);
        Tab(frame, "WeaponTab", "weapon_img_active", SuperGunsTip, 1, 360);
        // Passing a cell size is what makes List use three columns. It has to match the size in
        // Goods: 3 * 306 plus two gaps of 12 is 942, within the 966 that the list has.
        Goods(List<MatExchangeNode>(frame, "m_ExchangeNode", 0, ListTop, cell: new(306, 350)));
        Gun(List<WeaponRaiseNode>(frame, "m_WeaponNode", ItemTypeConstVal.BASE_MAIN_WEAPON, ListTop));
        return window;
    }

    static void Goods(Node list)
    {
        var cell = Kit.Cell<WeaponRaiseUI_ExchangeMatItemUI>(list, "m_ItemUI", 306, 350);
        var card = Kit.Bare(cell, "MatItemBtn", "Kit/Rarity/2", 306, 350).FillParent();
        card.Add<NewbieGuideButton>();
        Kit.Icon(card, "MatIcon", "chip", 184).PinTop(16);
        Kit.Text(card, "MatName", 294, 56, 31).PinTop(196);
        var foot = Kit.Well(card, "foot", 274, 76).PinBottom(22);
        Kit.Amount(foot, "ExchangeNode", "HeartCount", "heartPink", 250, 54, "HeartIcon").PinCenter(0, 2);
        Kit.Text(foot, "SellOut", 250, 56, 36, Kit.Pale, tip: SoldOutTip).PinCenter(0, 2);
        var closed = Kit.Node(foot, "NoOpenNode").FillParent();
        // The offset is from the centre of the foot, which lies 60 above the card's lower edge.
        // 186 more puts the lock 104 below the card's top, over the goods' icon.
        Kit.Icon(closed, "lock", "lock", 84).PinCenter(0, 186);
        Kit.Text(closed, "NoOpenText", 256, 68, 27, Kit.Gold, wraps: true).PinCenter(0, 2);
    }

    static void Gun(Node list)
    {
        var item = Kit.Node(Row<WeaponRaiseUI_WeaponItemUI>(list, 250), "Item").FillParent();
        var field = Kit.Image(item, "WeaponBg", "Kit/Rarity/0", 250, 216).PinLeft(16, 2);
        Kit.Icon(field, "WeaponIcon", "UI/Icon/Weapon/weapon_ak47", 226).PinCenter(0, 4);
        PopupParts.Glow(field, "mEffect");
        Facts(item, 286, 354, CommonTips.Attack);
        SuperCosts(item, 300, 48).PinBottomRight(18, 26);
        Kit.Button(item, "UpBtn", Look.Gold, 270, 140, tip: MakeSuperTip, size: 42).PinTopRight(22, 24).Add<NewbieGuideButton>();
        // The mark takes up the same right side of the row as the button and the costs.
        RaiseIcon(item).PinRight(40, 2);
    }

    [Sample(Wndid.WeaponRaiseUI)]
    static ItemItem Stocked() => Owned("weapon_laser");
}
