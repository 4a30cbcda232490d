namespace Vornic;

/// <summary>Shows a new badge. Opened with its table row, or with the step of the introduction that gives it, which is told when the window closes.</summary>
public sealed class CampBadgeSuccessUI : BaseUi
{
    public Image m_BrageIcon = null!;
    public Text m_BrageDes = null!,
        m_Detail = null!;
    public Button m_CloseBtn = null!;

    CampNewGuidBase? m_CampNewGuidBase;

    protected override void InitOnceInfo() => m_CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        IgnoreFirstTouches(); // its button lies where the player has just tapped his way through a conversation
        m_CampNewGuidBase = arg as CampNewGuidBase;
        var badge = arg as CampBadgeItem ?? TemplateHelper.CampBadgeConfig.Get(m_CampNewGuidBase!.GetCampStepItem().brageId)!;
        AssetHelper.SetSpriteByName(m_BrageIcon, badge.activeIcon);
        m_BrageDes.ShowTip(badge.title);
        m_Detail.ShowTip(badge.detail);
    }

    public override void TouchClose()
    {
        if (m_CampNewGuidBase.IsAlive())
            m_CampNewGuidBase.BrageClose();
        base.TouchClose();
    }
}
