/*
 * Fills a bubble for the gun in one slot and passes its removal on to the details window. SetPos
 * has to run before the button is used, as it stores the slot and window that UnEquipWpn needs.
 */
namespace Vornic;

/// <summary>Explains what a gun does in its slot, and offers to remove it.</summary>
public sealed class WpnAddGunBubble : BaseUi
{
    public Node m_Point = null!;
    public Text m_title = null!,
        m_desc1 = null!,
        m_desc2 = null!;
    public Button m_UnEquipBtn = null!;

    int m_Position;
    WeaponGunMsgUI? m_WeaponGunMsgUI;

    protected override void InitOnceInfo() => m_UnEquipBtn.AddClickListener(UnEquipWpn);

    public void SetPos(Vector3 at, int index, string wpnName, WeaponGunMsgUI? weaponGunMsgUI)
    {
        (m_Position, m_WeaponGunMsgUI) = (index, weaponGunMsgUI);
        SkillBubble.PointAt(m_Point, at);
        var gun = TemplateHelper.GetItemDataByName(wpnName)!;
        m_title.Content = TemplateHelper.GetTipsInCurLanguage(gun.mixSkillTitle);
        m_desc1.Content = WeaponSkillConfig.GetInlaidWpnDes(wpnName);
        m_desc2.Content = WeaponAddGunList_MatItemUI.Bonus(gun);
    }

    public void UnEquipWpn()
    {
        // Without a window nothing is removed, but the bubble closes all the same.
        m_WeaponGunMsgUI?.UnInlaidWpn(m_Position);
        TouchClose();
    }
}
