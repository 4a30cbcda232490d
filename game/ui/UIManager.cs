namespace Vornic;

public sealed class UIManager
{
    public static UIManager Instance { get; } = new();
    public Node m_TopCanvasTsf = null!;

    public void Init() => m_TopCanvasTsf = General.gameRoot.Find("UIRoot/TopCanvas")!;
    public void CacheUI(string panelName) { }
    public void LastingUI(string panelName) { }
    public void Show(string panelName) { }
    public void Show<T>(string panelName, T arg) { }
    public void CloseUI(string panelName) { }
    public void ClossAllUI(bool absClear) { }
    public bool CheckPanelExit(string panelName) => false;
    public BaseUi? GetTopUi() => null;
    public BaseUi? GetTopRespondEscapeUi(int lv) => null;
    public T? GetOpenPanelCompent<T>(string panelName) where T : class => null;
    public T? GetUICompent<T>(string panelName) where T : class => null;
}
