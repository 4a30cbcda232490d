namespace Vornic;

/// <summary>
/// The base of all windows. The class sits on the root of the window's template, and its public widget fields are set by name. <see
/// cref="InitOnceInfo"/> binds the buttons. <see cref="Init"/> fills the window each time it opens, and subscribes to events with <see
/// cref="Hear(Event, MyHandler)"/> until the window closes. Texts follow the player's language.
/// </summary>
public class BaseUi : UIView
{
    /// <summary>The seconds in which a window that opens by itself ignores touches, because the player may be about to tap what lies below.</summary>
    public const float Quiet = .5f;

    /// <summary>The window's id, and how it is opened.</summary>
    public string m_UiName = "";
    public UIInfo m_UiInfo = null!;

    /// <summary>The canvas that was created for a window without one. It is destroyed when the window closes.</summary>
    internal Node? Wrapper;

    /// <summary>Whether the tutorial is hidden while this window is open.</summary>
    internal bool HidesGuide;

    readonly List<Action> unsubscribers = [];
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
        foreach (var opener in Node.GetAll<BubbleTip>(includeInactive: true))
            opener.AddButton();
        Init(arg);
        ChangeLanguage();
    }

    /// <summary>Binds the window's buttons. Called once, before the first <see cref="Init"/>.</summary>
    protected virtual void InitOnceInfo() { }

    /// <summary>
    /// Fills the window each time it opens. The argument is the one of <see cref="UIManager.Show(string, object?)"/>, or the number 0.
    /// </summary>
    public virtual void Init(object? arg) { }

    /// <summary>Adds a mask behind the window that keeps touches from the windows below. A touch on it may close the window.</summary>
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

    /// <summary>
    /// Sets the font of the player's language on all texts, and the words of those with a <see cref="LanguageTip"/>. Numbers and empty texts don't
    /// change.
    /// </summary>
    public virtual void ChangeLanguage()
    {
        string language = TemplateHelper.Language;
        if (language == m_Language)
            return;
        m_Language = language;
        string font = AssetHelper.GetFont(language);
        foreach (var text in Node.GetAll<Text>(includeInactive: true))
        {
            text.FontLanguage = font;
            if (!UiTools.IsNumeric(text.Content) && text.Node.Get<LanguageTip>() is { } tip)
                text.Content = TemplateHelper.GetTipsInCurLanguage(tip.TipId);
        }
    }

    /// <summary>Closes the window for the player: after a tap on its button or beside it, or the back key.</summary>
    public virtual void TouchClose()
    {
        AudioManager.Instance.PlayOneShot(AudioConfig.WindowClose);
        UIManager.Instance.CloseUI(m_UiName);
    }

    /// <summary>Closes the window after some seconds. The player may be about to tap it away, and his tap must not hit what lies below.</summary>
    protected void CloseAfter(float seconds, Clock clock = Clock.Unpaused) =>
        Node.After(
            seconds,
            clock,
            () =>
            {
                General.mg.IgnoreTouches();
                TouchClose();
            }
        );

    /// <summary>Closes the window, but keeps it for the next time.</summary>
    public virtual void Recycle() => ReleaseAll();

    /// <summary>Closes the window and destroys it.</summary>
    public virtual void Release()
    {
        ReleaseAll();
        (Wrapper ?? Node).Destroy();
        if (m_UiInfo.UnLoadRes)
            ResManager.Instance.DeleObj(m_UiInfo.ResPath);
    }

    // Ends everything the window has started: event subscriptions, pauses, blocked input and delayed calls.
    void ReleaseAll()
    {
        foreach (var end in unsubscribers)
            end();
        unsubscribers.Clear();
        m_TouchMaskFlag = false;
        RefCounters.ReleaseAll(this);
        Node.DropDelays();
    }

    // ---- for subclasses ----

    /// <summary>Makes all these buttons call <see cref="ClickCallBack(Node)"/>.</summary>
    protected virtual void BindEvents(List<Button> allBtn)
    {
        foreach (var button in allBtn)
            button.AddClickListener(() => ClickCallBack(button.Node));
    }

    /// <summary>Makes buttons, given by their paths, call <see cref="ClickCallBack(Node)"/>.</summary>
    protected virtual void BindEvents(List<string> allBtn) => BindEvents(allBtn.ConvertAll(ButtonAt));

    /// <summary>Makes buttons, given by their paths, call back with an argument each.</summary>
    protected virtual void BindEvents<T>(List<string> allBtn, List<T> args)
    {
        foreach (var (button, arg) in allBtn.Select(ButtonAt).Zip(args))
            button.AddClickListener(() => ClickCallBack(button.Node, arg));
    }

    Button ButtonAt(string path) => Node.Find(path)!.Get<Button>()!;

    protected virtual void ClickCallBack(Node obj) { }

    protected virtual void ClickCallBack<T>(Node obj, T arg) { }

    /// <summary>Subscribes to an event until the window closes.</summary>
    protected void Hear(Event what, MyHandler handler)
    {
        what.Listen(handler);
        unsubscribers.Add(() => what.Forget(handler));
    }

    protected void Hear<T>(Event<T> what, MyHandler<T> handler)
    {
        what.Listen(handler);
        unsubscribers.Add(() => what.Forget(handler));
    }

    protected void Hear<T1, T2>(Event<T1, T2> what, MyHandler<T1, T2> handler)
    {
        what.Listen(handler);
        unsubscribers.Add(() => what.Forget(handler));
    }

    protected void Hear<T1, T2, T3>(Event<T1, T2, T3> what, MyHandler<T1, T2, T3> handler)
    {
        what.Listen(handler);
        unsubscribers.Add(() => what.Forget(handler));
    }

    /// <summary>Blocks all input until <see cref="RemoveTouchMask"/> is called or the window closes.</summary>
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

    /// <summary>
    /// Blocks all input for a moment. For windows that open by themselves. If the player is away, the moment begins when he is back, because his click
    /// into the game's window isn't meant as an answer.
    /// </summary>
    protected void IgnoreFirstTouches()
    {
        AddTouchMask();
        StartCoroutine(Ignore());

        IEnumerator Ignore()
        {
            yield return Wait.Until(static () => Host.HasFocus);
            yield return Wait.Seconds(Quiet);
            RemoveTouchMask();
        }
    }
}
