namespace Vornic;

/// <summary>
/// The base of all windows. Its class sits on the root of the window's template; its public widget fields are filled by name.
/// <see cref="InitOnceInfo"/> binds the buttons, <see cref="Init"/> fills the window each time it opens and listens to events with
/// <see cref="Hear(Event, MyHandler)"/>, which ends when the window closes. Texts follow the player's language by themselves.
/// </summary>
public class BaseUi : View
{
    /// <summary>The window's id, and how it is opened.</summary>
    public string m_UiName = "";
    public UIInfo m_UiInfo = null!;

    /// <summary>The canvas that was made for a window without one of its own; it goes with the window.</summary>
    internal Node? Wrapper;

    /// <summary>The tutorial hides as long as this window is open.</summary>
    internal bool HidesGuide;

    readonly List<Action> deafen = [];
    bool m_Inited,
        m_TouchMaskFlag;
    string m_Language = "";

    public string GetName() => m_UiName;

    [Kept]
    public UIInfo GetUiInfo() => m_UiInfo;

    internal void Open(string name, UIInfo info, object? arg)
    {
        if (!m_Inited)
        {
            m_Inited = true;
            (m_UiName, m_UiInfo) = (name, info);
            CreateTouchMask();
            InitOnceInfo();
        }
        Hear(Events.Language, ChangeLanguage);
        foreach (var opener in Node.GetAll<BubbleTip>(hidden: true))
            opener.AddButton();
        Init(arg);
        ChangeLanguage();
    }

    /// <summary>Once in the window's life, before its first <see cref="Init"/>: the place to bind buttons.</summary>
    protected virtual void InitOnceInfo() { }

    /// <summary>Each time it opens. The argument is what was given to <see cref="UIManager.Show(string, object?)"/>, else the number 0.</summary>
    public virtual void Init(object? arg) { }

    /// <summary>Behind all of the window's content: no touch gets through to the windows below, and one may close it.</summary>
    void CreateTouchMask()
    {
        if (m_UiInfo.NoTouchMask)
            return;
        var parent = m_UiInfo.TouchMaskName is { } path ? Node.Find(path) ?? Node : Node;
        var mask = ResManager.Instance.LoadGameObject(EffectConfig.TouchMaskUi, parent);
        mask.Index = 0;
        if (m_UiInfo.TouchEmptyClose)
            mask.Get<TouchMask>()!.AddCloseListener(m_UiName, this);
    }

    /// <summary>Gives all texts the letters of the player's language, and those with a <see cref="LanguageTip"/> their words. Empty ones and numbers keep theirs.</summary>
    public virtual void ChangeLanguage()
    {
        string language = TemplateHelper.Language;
        if (language == m_Language)
            return;
        m_Language = language;
        string font = AssetHelper.GetFont(language);
        foreach (var text in Node.GetAll<Text>(hidden: true))
        {
            text.Font = font;
            if (!UiTools.IsNumeric(text.Content) && text.Node.Get<LanguageTip>() is { } tip)
                text.Content = TemplateHelper.GetTipsInCurLanguage(tip.TipId);
        }
    }

    /// <summary>The player closes it: by a button, beside it, or with the back key.</summary>
    public virtual void TouchClose()
    {
        AudioManager.Instance.PlayOneShot(AudioConfig.WindowClose);
        UIManager.Instance.CloseUI(m_UiName);
    }

    /// <summary>It is closed and kept for the next time.</summary>
    public virtual void Recycle() => LetGo();

    /// <summary>It is closed for good.</summary>
    public virtual void Release()
    {
        LetGo();
        (Wrapper ?? Node).Destroy();
        if (m_UiInfo.UnLoadRes)
            ResManager.Instance.DeleObj(m_UiInfo.ResPath);
    }

    // A closed window hears nothing, stops nothing and has nothing left to do.
    void LetGo()
    {
        foreach (var end in deafen)
            end();
        deafen.Clear();
        m_TouchMaskFlag = false;
        Owners.Release(this);
        Node.DropDelays();
    }

    // ---- for the windows ----

    /// <summary>Has <see cref="ClickCallBack(Node)"/> answer for all these buttons.</summary>
    protected virtual void BindEvents(List<Button> allBtn)
    {
        foreach (var button in allBtn)
            button.AddClick(() => ClickCallBack(button.Node));
    }

    /// <summary>The same for buttons by their paths.</summary>
    protected virtual void BindEvents(List<string> allBtn) => BindEvents(allBtn.ConvertAll(ButtonAt));

    /// <summary>The same, and each brings its argument along.</summary>
    protected virtual void BindEvents<T>(List<string> allBtn, List<T> args)
    {
        foreach (var (button, arg) in allBtn.Select(ButtonAt).Zip(args))
            button.AddClick(() => ClickCallBack(button.Node, arg));
    }

    Button ButtonAt(string path) => Node.Find(path)!.Get<Button>()!;

    protected virtual void ClickCallBack(Node obj) { }

    protected virtual void ClickCallBack<T>(Node obj, T arg) { }

    /// <summary>Listens until the window closes.</summary>
    protected void Hear(Event what, MyHandler handler)
    {
        what.Listen(handler);
        deafen.Add(() => what.Forget(handler));
    }

    protected void Hear<T>(Event<T> what, MyHandler<T> handler)
    {
        what.Listen(handler);
        deafen.Add(() => what.Forget(handler));
    }

    protected void Hear<T1, T2>(Event<T1, T2> what, MyHandler<T1, T2> handler)
    {
        what.Listen(handler);
        deafen.Add(() => what.Forget(handler));
    }

    protected void Hear<T1, T2, T3>(Event<T1, T2, T3> what, MyHandler<T1, T2, T3> handler)
    {
        what.Listen(handler);
        deafen.Add(() => what.Forget(handler));
    }

    /// <summary>Blocks all input until <see cref="RemoveTouchMask"/> or the window's end.</summary>
    protected void AddTouchMask()
    {
        if (m_TouchMaskFlag)
            return;
        m_TouchMaskFlag = true;
        General.mg.gGameCtrl.AddGlobalTouchMask(this);
    }

    protected void RemoveTouchMask()
    {
        if (!m_TouchMaskFlag)
            return;
        m_TouchMaskFlag = false;
        General.mg.gGameCtrl.RemoveGlobalTouchMask(this);
    }
}
