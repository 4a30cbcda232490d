namespace Vornic;

/// <summary>Blocks all touches that reach it. Behind a window it may close that window; above all windows it blocks the input.</summary>
public sealed class TouchMask : Component
{
    string? m_PanelName;
    BaseUi? m_Panel;
    Action? m_Action;

    /// <summary>
    /// Makes a touch on the mask close the window with this id, by its own method if the window is given. Without an id, a touch runs the action.
    /// </summary>
    public void AddCloseListener(string? name, BaseUi? panel = null, Action? act = null)
    {
        (m_PanelName, m_Panel, m_Action) = (name, panel ?? m_Panel, act ?? m_Action);
        AddBtnListener();
    }

    void AddBtnListener() => Get<Button>()!.AddClickListener(ClickCallBack);

    void ClickCallBack()
    {
        if (m_PanelName == null)
            m_Action?.Invoke();
        else if (m_Panel.IsAlive())
            m_Panel.TouchClose();
        else
            UIManager.Instance.CloseUI(m_PanelName);
    }
}
