namespace Vornic;

public static class CampDialogue
{
    /// <summary>Plays a conversation and goes on after it; at once where there is none, so that nothing waits for ever.</summary>
    public static void Play(int id, Action? then = null)
    {
        if (TemplateHelper.DialogueConfig.Get(id) == null)
        {
            then?.Invoke();
            return;
        }
        UIManager.Instance.Show(Wndid.DialogueUI, $"{id}");
        UIManager.Instance.GetOpenPanelCompent<DialogueUI>(Wndid.DialogueUI)!.m_Action = then;
    }
}
