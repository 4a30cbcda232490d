/*
 * Builds a scrolling list whose cell is one large button with a gun's picture, name, attack gain
 * and skill. The sample needs the gun's detail window open too, as InitNode is given that window
 * along with a slot and a gun.
 */
using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>The window with the guns that can be inlaid in another.</summary>
static class InlayListWindow
{
    const int EmptyTip = 6227;

    [Template("Prefabs/UI/WeaponAddGunList")]
    static Node Build()
    {
        var window = Kit.Popup<WeaponAddGunList>(out var frame, 980, 1400, CommonTips.BuiltInGuns, close: "m_CloseBtn");
        Kit.Text(frame, "m_EmptyTip", 700, 200, 40, Kit.Pale, tip: EmptyTip, wraps: true);
        var list = Kit.Scroll(frame, "view", 920, 1250, gap: 14);
        // Scroll returns the node that holds the cells, and the position belongs to its parent.
        list.Parent!.PinTop(96);
        var cell = Kit.Cell<WeaponAddGunList_MatItemUI>(list, "m_MatItemUI", 890, 260);
        var button = Kit.Bare(cell, "m_MatItemBtn", "Kit/Plate/Slate", 890, 260).FillParent();
        Kit.Icon(button, "m_MatIcon", "UI/Icon/Weapon/weapon_ak47", 210).PinLeft(20, 14);
        Kit.Text(button, "m_MatName", 370, 56, 40, align: TextAlignment.Left).PinTopLeft(250, 22);
        Kit.Text(button, "m_AtkAdd_tip", 236, 50, 32, Kit.Lime, TextAlignment.Right).PinTopRight(26, 26);
        Kit.Text(button, "m_SkillTitle", 600, 46, 34, Kit.Gold, TextAlignment.Left).PinTopLeft(250, 80);
        Kit.Text(button, "m_SkillDes", 610, 110, 31, Kit.Pale, TextAlignment.Left, wraps: true).PinTopLeft(250, 130);
        // The two marks stand side by side, at 20 to 82 and 90 to 152, so both can be shown.
        Kit.Icon(button, "m_Equip", "check", 62).PinBottomLeft(20, 24);
        Kit.Icon(button, "m_HasUse", "chip", 62).PinBottomLeft(90, 24);
        return window;
    }

    [Sample(Wndid.WeaponAddGunList)]
    static void Fill(WeaponAddGunList list)
    {
        WorkshopParts.Owned("weapon_laser");
        // Show has to come before the lookup of the open panel in the next line, which would
        // otherwise have no window to find.
        UIManager.Instance.Show(Wndid.WeaponGunMsgUI);
        list.InitNode(UIManager.Instance.GetOpenPanelCompent<WeaponGunMsgUI>(Wndid.WeaponGunMsgUI)!, WeaponMgr.FirstSlot, Samples.Gun.name);
    }
}
