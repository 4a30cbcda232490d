/*
 * Fills the list in Init with one cell for each row of the badge table, earned or not. A badge
 * counts as earned when the player holds at least one item with the badge's id.
 */
namespace Vornic;

/// <summary>Lists all badges of the camp. Names are hidden until a badge is earned.</summary>
public sealed class CampBadgeUI : BaseUi
{
    public Button m_CloseBtn = null!;
    public ListCells<CampBadgeUI_BadgeItemUI> m_BadgeItemUI = null!;

    protected override void InitOnceInfo() => m_CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        foreach (var badge in TemplateHelper.CampBadgeConfig.items)
            m_BadgeItemUI.Add().Show(badge, isEarned: GameItemFactory.GetInstance().GetItem(badge.id) > 0);
    }
}

public sealed class CampBadgeUI_BadgeItemUI : UIView
{
    public Text m_Title = null!,
        m_Detail = null!;
    public Node m_NoActiveTip = null!;
    public Image m_Icon = null!;

    public void Show(CampBadgeItem badge, bool isEarned)
    {
        m_Title.ShowTip(badge.title);
        m_Detail.ShowTip(badge.detail);
        // An unearned badge shows the hint in place of both texts, and its other icon at half
        // opacity.
        m_Title.Node.Active = m_Detail.Node.Active = isEarned;
        m_NoActiveTip.Active = !isEarned;
        AssetHelper.SetSpriteByName(m_Icon, isEarned ? badge.activeIcon : badge.noActiveIcon);
        m_Icon.Alpha = isEarned ? 1 : .5f;
    }
}
