namespace Vornic;

public static class CampDialogue
{
    /// <summary>Plays a conversation, then calls back. Calls back at once if there is none with that id.</summary>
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
