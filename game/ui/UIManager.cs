namespace Vornic;

/// <summary>Opens and closes windows by their ids in <see cref="Wndid"/>.</summary>
public sealed class UIManager : BaseSingleton<UIManager>
{
    /// <summary>Windows that are hidden instead of destroyed when they close.</summary>
    sealed class Kept
    {
        public readonly HashSet<string> Names = [];
        public readonly Dictionary<string, BaseUi> Idle = [];

        public void Clear()
        {
            Names.Clear();
            Idle.Clear();
        }
    }

    const string UiCanvas = "UiCanvas",
        TopCanvas = "TopCanvas";
    const int UiOrder = 30,
        TopOrder = 300;

    // In the order in which the windows were opened: the last one is on top.
    readonly List<BaseUi> m_CurPanels = [];

    // Cached windows are kept until all windows are closed, lasting ones until the game ends.
    readonly Kept m_CachePanel = new(),
        m_LastingPanel = new();

    /// <summary>The parent of all windows.</summary>
    public Node m_RootNodeTsf = null!;

    /// <summary>The canvas for windows without one of their own.</summary>
    public Node m_UiCanvasTsf = null!;

    /// <summary>The canvas above all windows.</summary>
    public Node m_TopCanvasTsf = null!;

    [Kept]
    public Node GetRootNodeTsf() => m_RootNodeTsf;

    [Kept]
    public Node GetUICanvasTf() => m_UiCanvasTsf;

    [Kept]
    public Node GetTopCanvasTsf() => m_TopCanvasTsf;

    public void Init()
    {
        m_CurPanels.Clear();
        m_CachePanel.Clear();
        m_LastingPanel.Clear();
        InitRootNode();
    }

    // Creates the canvases if the scene has none.
    void InitRootNode()
    {
        if (General.gameRoot.Find("UIRoot") is not { } root)
        {
            m_RootNodeTsf = new("UiRootNode", General.gameRoot);
            (m_UiCanvasTsf, m_TopCanvasTsf) = (CreateCanvas(UiCanvas, UiOrder), CreateCanvas(TopCanvas, TopOrder));
            return;
        }
        (m_RootNodeTsf, m_UiCanvasTsf, m_TopCanvasTsf) = (root, root.Find(UiCanvas)!, root.Find(TopCanvas)!);
        ScreenAdapter.AdaptCanvas(m_UiCanvasTsf.Get<Canvas>()!);
        ScreenAdapter.AdaptCanvas(m_TopCanvasTsf.Get<Canvas>()!);
    }

    Node CreateCanvas(string name, int order)
    {
        var canvas = ResManager.Instance.LoadGameObject(EffectConfig.CanvasPath);
        canvas.Name = name;
        canvas.SetParent(m_RootNodeTsf, keepWorldTransform: false);
        Adapt(canvas.Get<Canvas>()!, order);
        return canvas;
    }

    // ---- open ----

    public void Show(string panelName) => Show(panelName, 0);

    /// <summary>Opens a window, or closes it and opens it again. The meaning of the argument depends on the window.</summary>
    public void Show(string panelName, object? arg)
    {
        CloseUI(panelName);
        if (Wndid.gWndInfo.TryGetValue(panelName, out var info))
            OpenPanelImp(info, panelName, arg);
        else
            GameLogger.LogError("error ====== ui not exit ==== " + panelName);
    }

    void OpenPanelImp(UIInfo info, string panelName, object? arg)
    {
        if (GetUI(info, panelName) is not { } window)
            return;
        Place(window, info, panelName);
        try
        {
            window.Open(panelName, info, arg);
        }
        catch
        {
            window.Release(); // a window that fails to open would stay on screen for ever
            throw;
        }
        m_CurPanels.Add(window);
        if (info.TouchEmptyClose)
            AudioManager.Instance.PlayOneShot(AudioConfig.WindowOpen);
        window.HidesGuide = !m_LastingPanel.Names.Contains(panelName) && panelName != Wndid.MainPanel && !HasGuide(window);
        if (window.HidesGuide)
            Events.HideGameGuideAD.Send(false);
    }

    // In a popup, the tutorial needs a button that one of its steps can point at. Otherwise the hand would point at a button of the page below.
    static bool HasGuide(BaseUi window) =>
        window.Node.GetAll<NewbieGuideButton>().Exists(button => window.m_UiInfo.UILevel == 1 || button.NewbieGuideIds.Length > 0);

    BaseUi? GetUI(UIInfo info, string name)
    {
        if (!m_CachePanel.Idle.Remove(name, out var window) && !m_LastingPanel.Idle.Remove(name, out window))
            return Load(info);
        window.Node.LocalPosition = default;
        window.Node.LocalScale = Vector3.One;
        window.Node.Active = true;
        return window;
    }

    static BaseUi? Load(UIInfo info)
    {
        var node = ResManager.Instance.LoadGameObject(info.ResPath);
        if (node.Get<BaseUi>() is { } window)
            return window;
        GameLogger.LogError($"The template {info.ResPath} has no window's class.");
        node.Destroy();
        return null;
    }

    void Place(BaseUi window, UIInfo info, string name)
    {
        if (!info.AddRoot)
        {
            window.Node.SetParent(m_UiCanvasTsf, keepWorldTransform: false);
            return;
        }
        var canvases = window.Node.GetAll<Canvas>();
        if (canvases.Count == 0)
        {
            window.Wrapper = CreateCanvas(name, info.Order);
            window.Node.SetParent(window.Wrapper, keepWorldTransform: false);
            return;
        }
        window.Node.SetParent(m_RootNodeTsf, keepWorldTransform: false);
        for (int i = 0; i < canvases.Count; i++)
            Adapt(canvases[i], info.Order > 0 ? info.Order + i : canvases[i].Order);
    }

    static void Adapt(Canvas canvas, int order)
    {
        canvas.Camera = General.uiCamera;
        canvas.Order = order;
        ScreenAdapter.AdaptCanvas(canvas);
    }

    // ---- close ----

    public void CloseUI(string? panelName)
    {
        if (panelName == null || Shown(panelName) is not { } window)
            return;
        BeforeClose(window);
        if (m_CachePanel.Names.Contains(panelName))
            Park(window, m_CachePanel);
        else if (m_LastingPanel.Names.Contains(panelName))
            Park(window, m_LastingPanel);
        else
            window.Release();
    }

    void BeforeClose(BaseUi window)
    {
        m_CurPanels.Remove(window);
        if (window.HidesGuide)
            Events.HideGameGuideAD.Send(true);
        window.HidesGuide = false;
    }

    void Park(BaseUi window, Kept where)
    {
        window.Recycle();
        window.Node.Active = false;
        window.Node.SetParent(m_RootNodeTsf, keepWorldTransform: false);
        window.Wrapper?.Destroy();
        window.Wrapper = null;
        where.Idle[window.m_UiName] = window;
    }

    /// <summary>Closes all windows and destroys the cached ones. Lasting windows are only destroyed if <paramref name="absClear"/> is true.</summary>
    public void ClossAllUI(bool absClear)
    {
        foreach (var window in m_CurPanels.ToArray())
        {
            BeforeClose(window);
            if (m_LastingPanel.Names.Contains(window.m_UiName))
                Park(window, m_LastingPanel);
            else
                End(window);
        }
        foreach (var window in m_CachePanel.Idle.Values)
            End(window);
        m_CachePanel.Clear();
        if (!absClear)
            return;
        foreach (var window in m_LastingPanel.Idle.Values)
            End(window);
        m_LastingPanel.Clear();
    }

    static void End(BaseUi window)
    {
        window.Node.Active = false;
        window.Release();
    }

    // ---- cached windows ----

    /// <summary>Loads a window in advance and keeps it when it closes, until <see cref="ClossAllUI"/>.</summary>
    public void CacheUI(string panelName) => Keep(panelName, m_CachePanel);

    /// <summary>Loads a window in advance and keeps it as long as the game runs.</summary>
    public void LastingUI(string panelName) => Keep(panelName, m_LastingPanel);

    void Keep(string name, Kept where)
    {
        if (where.Names.Contains(name) || !Wndid.gWndInfo.TryGetValue(name, out var info) || Load(info) is not { } window)
            return;
        window.m_UiName = name;
        window.m_UiInfo = info;
        where.Names.Add(name);
        where.Idle[name] = window;
        window.Node.SetParent(m_RootNodeTsf, keepWorldTransform: false);
        window.Node.Active = false;
    }

    // ---- queries ----

    BaseUi? Shown(string name) => m_CurPanels.Find(w => w.m_UiName == name);

    BaseUi? Find(string name) => Shown(name) ?? m_CachePanel.Idle.GetValueOrDefault(name) ?? m_LastingPanel.Idle.GetValueOrDefault(name);

    public bool CheckPanelExit(string panelName) => Shown(panelName) != null;

    public BaseUi? GetPanelCompent(string panelName) => Find(panelName);

    /// <summary>Returns the window's class, whether the window is open or cached.</summary>
    public T? GetUICompent<T>(string panelName)
        where T : class => Find(panelName)?.Node.Get<T>();

    /// <summary>Returns the window's class if the window is open.</summary>
    public T? GetOpenPanelCompent<T>(string panelName)
        where T : class => Shown(panelName)?.Node.Get<T>();

    /// <summary>The topmost window of this level that the back key may close.</summary>
    public BaseUi? GetTopRespondEscapeUi(int lv) => m_CurPanels.FindLast(w => w.m_UiInfo.UILevel == lv && !w.m_UiInfo.UnRespondEscape);

    /// <summary>Whether a popup or a conversation is open.</summary>
    public bool HasPopup => m_CurPanels.Exists(w => w.m_UiInfo.UILevel == 2);

    /// <summary>Whether a popup is open that keeps touches from what lies below. The display of a fight counts as a popup, but isn't modal.</summary>
    public bool HasModalPopup => m_CurPanels.Exists(w => w.m_UiInfo is { UILevel: 2, NoTouchMask: false });

    public BaseUi? GetTopUi() => m_CurPanels.Count > 0 ? m_CurPanels[^1] : null;
}
