/*
 * Wires the buttons of four pages once, then shows one page at a time through OnOpenLevel. Page 1
 * leads to 2, 2 to 3, and the delete button on 3 to 4; the return buttons go one page back.
 * Deleting takes two steps: OnOpenDMD stores the action in m_ConfirmAction and OnConfirm runs it.
 * Both answers on page 4 end in OnCancel, which drops the action and shows page 3.
 */
namespace Vornic;

/// <summary>The settings, in four pages: options, about, the player's data, and a confirmation before deleting them.</summary>
public sealed class GameConfigUI : BaseUi
{
    public Button BtnC = null!,
        BtnGm = null!;
    public Text Version = null!;
    public GameConfigUI_Level1 Level1 = null!;
    public GameConfigUI_Level2 Level2 = null!;
    public GameConfigUI_Level3 Level3 = null!;
    public GameConfigUI_Level4 Level4 = null!;

    Action? m_ConfirmAction;

    protected override void InitOnceInfo()
    {
        Version.Content = typeof(GameConfigUI).Assembly.GetName().Version!.ToString(3);
        BtnC.AddClickListener(TouchClose);
        BtnGm.Node.Active = GameRoot.Developer;
        BtnGm.AddClickListener(() => UIManager.Instance.GetOpenPanelCompent<MainUi>(Wndid.MainPanel)?.ShowDebugBtn());

        Level1.Btn2.AddClickListener(TouchClose);
        Level1.BtnLanguage.AddClickListener(OnBtnLanguage);
        Level1.about.AddClickListener(() => OnOpenLevel(2));

        Link(Level2.BtnTS, ConfigKey.INFORMATION_PAGE);
        Link(Level2.BtnPP, ConfigKey.INFORMATION_PAGE);
        Link(Level2.BtnAC, ConfigKey.AD_CHOICES);
        Level2.BtnDM.AddClickListener(() => OnOpenLevel(3));
        Level2.ReturnBtn.AddClickListener(() => OnOpenLevel(1));

        Level3.BtnDMD.AddClickListener(OnOpenDMD);
        Level3.ReturnBtn.AddClickListener(() => OnOpenLevel(2));

        Level4.ConfirmBtn.AddClickListener(OnConfirm);
        Level4.CancelBtn.AddClickListener(OnCancel);
    }

    // A page without an address has no button.
    static void Link(Button button, string addressKey)
    {
        string address = Config.Text(addressKey);
        button.Node.Active = address != "";
        button.AddClickListener(() => Web.OpenPage(address));
    }

    public override void Init(object? arg) => OnOpenLevel(1);

    public void OnOpenLevel(int level)
    {
        // The order matters: level n is the entry at index n - 1, so level 3 shows the entry at
        // index 2 and hides the rest. A number outside 1 to 4 would hide all pages.
        UIView[] levels = [Level1, Level2, Level3, Level4];
        for (int i = 0; i < levels.Length; i++)
            levels[i].Node.Active = i + 1 == level;
    }

    public override void ChangeLanguage()
    {
        base.ChangeLanguage();
        // If no listed code equals the current language, the label keeps its previous text.
        foreach (var language in LanguageConfigUI.Languages)
            if (language.Code == TemplateHelper.Language)
                Level1.languageTxt.Content = language.Name;
    }

    static void OnBtnLanguage() => UIManager.Instance.Show(Wndid.LanguageConfigUI);

    void OnOpenDMD()
    {
        m_ConfirmAction = DeleteMyData;
        OnOpenLevel(4);
    }

    void OnConfirm()
    {
        // Runs before OnCancel, which sets the field to null.
        m_ConfirmAction?.Invoke();
        OnCancel();
    }

    void OnCancel()
    {
        m_ConfirmAction = null;
        OnOpenLevel(3);
    }

    // The menu behind the window starts again with a new profile.
    void DeleteMyData()
    {
        // The data must be cleared before the event is sent, because its listeners read the
        // language that is left afterwards.
        General.mg.ClearData();
        SystemMgr.Current.m_MiscMgr.m_DeleteData = 1;
        Events.Language.Send(); // the language is the device's again, also for this window
        UIManager.Instance.Show(Wndid.CommonPanel);
    }
}

/// <summary>
/// The sound switches come from the base class, which refreshes them whenever this page is enabled.
/// </summary>
public sealed class GameConfigUI_Level1 : SoundChoices
{
    public Button BtnLanguage = null!,
        about = null!,
        Btn2 = null!;
    public Text languageTxt = null!;
}

public sealed class GameConfigUI_Level2 : UIView
{
    public Button BtnTS = null!,
        BtnPP = null!,
        BtnAC = null!,
        BtnDM = null!,
        ReturnBtn = null!;
}

public sealed class GameConfigUI_Level3 : UIView
{
    public Button BtnDMD = null!,
        ReturnBtn = null!;
}

public sealed class GameConfigUI_Level4 : UIView
{
    public Button ConfirmBtn = null!,
        CancelBtn = null!;
}
