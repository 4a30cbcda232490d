namespace Vornic.Tools;

/// <summary>Finds the open popups, and chooses the button that the player taps in each.</summary>
static class Popups
{
    const int PopupLevel = 2;
    static readonly string[] ids =
    [
        .. Wndid.gWndInfo.Where(window => window.Value is { UILevel: PopupLevel, NoTouchMask: false }).Select(window => window.Key),
    ];
    static readonly string[] closers = ["Close", "CloseBtn", "BtnC", "GiveUpBtn"];

    public static IEnumerable<BaseUi> Open => ids.Select(UIManager.Instance.GetOpenPanelCompent<BaseUi>).OfType<BaseUi>();

    /// <summary>The button that the guide points at.</summary>
    public static Button? Guided => UIManager.Instance.m_TopCanvasTsf.GetBelow<NGhandUI>()?.BtnNode.GetBelow<Button>();

    /// <summary>The button with which the player answers a window, or null if he waits until it closes by itself.</summary>
    /// <param name="ads">True if the player watches advertisements for a larger reward.</param>
    public static Button? Answer(BaseUi window, bool ads, Persona persona) =>
        window switch
        {
            DialogueUI talk => talk.BgBtn,
            ConfirmCampFightUI attack => persona.Kind.Refuses ? attack.m_Close : attack.m_Confirm,
            ConfirmBranchPassUI story => persona.PutsOffStories ? story.m_DelayBtn : story.m_Confirm,
            FightRespawn when persona.Kind.Refuses => null,
            FightRespawn fallen => ads ? fallen.ADBtn
            : Purse.Medals >= FightResultManager.REVIVE_ITEMCOUNT ? fallen.Btn1
            : null,
            FightResult award => ads ? award.Btn1 : award.Btn2,
            WeaponSecTryUse trial when ads => trial.m_Confirm,
            OfflineUI earnings when ads => earnings.m_AdBtn,
            GetRewardUI gold => ads ? gold.Btn2 : gold.Btn1,
            GetRewardUI2 goods => ads ? goods.m_Btn2 : goods.m_Btn,
            OpenBoxUI box => ads ? box.m_Btn2 : box.m_Btn1,
            SevenDayUI { m_NormalBtn.IsClickable: true } week => ads ? week.m_AdBtn : week.m_NormalBtn,
            OldPlayer veteran => veteran.m_GetBtn,
            _ => WayOut(window),
        };

    /// <summary>The window's close button. If it has none, a tap beside the window closes it.</summary>
    static Button? WayOut(BaseUi window)
    {
        var buttons = window.Node.GetAll<Button>();
        return buttons.Find(button => closers.Any(button.Node.Name.EndsWith))
            ?? (window.m_UiInfo.TouchEmptyClose ? buttons[0] : buttons.Find(button => button.Node.Name.EndsWith("Btn1")));
    }
}
