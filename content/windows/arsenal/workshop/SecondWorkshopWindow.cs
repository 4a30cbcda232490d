/*
 * Builds the workshop for second weapons and the sample data for it and its two follow-up windows.
 * Build fills one list with the row that Weapon lays out, then puts a hidden details panel on a
 * second canvas. There are no tabs here, so the list starts higher than in the gun workshop.
 */
using Vornic.Data;
using static Vornic.Content.WorkshopParts;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Content;

/// <summary>The window with the second weapons that can be upgraded at the robot arm.</summary>
static class SecondWorkshopWindow
{
    const int TitleTip = 16029,
        RemarkTip = 16030,
        NoneTip = 16031;

    [Template("Prefabs/UI/WeaponSecRaiseUI")]
    static Node Build()
    {
        var window = Workshop<WeaponSecRaiseUI>(out var frame, TitleTip, "Npc_worker", RemarkTip, IRON, STONE, MDT);
        Weapon(Row<WeaponSecRaiseUI_WeaponItemUI>(List<WeaponSecRaiseNode>(frame, "m_WeaponNode", ItemTypeConstVal.SUB_WEAPON, 360, NoneTip), 340));
        // Order 45 puts the details above the workshop's own canvas, which has order 40.
        Details(Kit.Canvas(window, "Canvas2", 45));
        return window;
    }

    static void Weapon(Node row)
    {
        Field("WeaponIcon", "m_PreEffect", 2, 18);
        Field("WeaponIconNext", "m_NextPreEffect", 4, 244);
        Kit.Icon(row, "Arraw", "arrow", 64).PinTopLeft(194, 76);
        Facts(row, 456, 380, CommonTips.Attack);
        Kit.IconButton(row, "DetailBtn", Look.Blue, "info", 78).PinTopRight(20, 20);
        SecondStepCosts(row, 600, 54).PinBottomLeft(14, 48);
        Kit.Button(row, "UpBtn", Look.Purple, 308, 124, tip: CommonTips.Rebuild, size: 40).PinBottomRight(20, 22).Add<NewbieGuideButton>();
        RaiseIcon(row).PinBottomRight(44, 34);

        // Adds one picture field. The two fields span 18 to 208 and 244 to 434, so the arrow's
        // centre at 194 + 32 = 226 is the middle of the gap.
        void Field(string icon, string glow, int rarity, float left)
        {
            var field = Kit.Image(row, "field", "Kit/Rarity/" + rarity, 190, 190).PinTopLeft(left, 18);
            Kit.Icon(field, icon, "chip", 176).PinCenter(0, 4);
            PopupParts.Glow(field, glow);
        }
    }

    static void Details(Node canvas)
    {
        var details = Kit.Node(canvas, "WpnDeatils").FillParent().Hide();
        Kit.Veil(details, alpha: .5f);
        // This hotspot covers the whole canvas, so a tap need not hit a small close button.
        Kit.Hotspot(details, "CloseTips").FillParent();
        var plate = Kit.Image(details, "plate", "Kit/Plate/Cream", 940, 380);
        plate.Add<Opening>();
        Kit.Icon(Kit.Image(plate, "field", "Kit/Rarity/4", 260, 300).PinLeft(36, 3), "SkillIcon", "chip", 230).PinCenter(0, 4);
        Kit.Text(plate, "WpnDels", 580, 310, 39, Kit.Brown, TextAlignment.Left, wraps: true).PinRight(36, 4);
        Kit.Text(details, "hint", 800, 60, 38, Kit.Pale, tip: CommonTips.TapToContinue).PinCenter(0, -250);
    }

    /// <summary>
    /// One cell serves both popups. Howitzer runs first, as it is the argument, so the camp is
    /// filled and the weapons are unlocked before CellOf loads the workshop and sets the cell.
    /// </summary>
    [Sample(Wndid.ConfirmSecStepUpUI), Sample(Wndid.WeaponSecRaiseSucess_UI)]
    static object Cell() => CellOf(Wndid.WeaponSecRaiseUI, Howitzer());

    [Sample(Wndid.WeaponSecRaiseUI)]
    static ItemItem Howitzer() => Owned("weapon_howitzer");
}
