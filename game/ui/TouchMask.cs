namespace Vornic;

/// <summary>Takes every touch that reaches it. Behind a window's content it may close the window; over all windows it blocks the input.</summary>
public sealed class TouchMask : Component
{
    string? m_PanelName;
    BaseUi? m_Panel;
    Action? m_Action;

    /// <summary>A touch closes the window of this id, in its own way where it is given. Without an id it runs the action.</summary>
    public void AddCloseListener(string? name, BaseUi? panel = null, Action? act = null)
    {
        (m_PanelName, m_Panel, m_Action) = (name, panel ?? m_Panel, act ?? m_Action);
        AddBtnListener();
    }

    void AddBtnListener() => Get<Button>()!.AddClick(ClickCallBack);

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
