namespace Vornic;

/// <summary>What a survivor without an open task says when he is tapped.</summary>
public sealed class DialogNode : UIView
{
    const float Seconds = 3;

    public Text m_TaskText = null!;

    /// <param name="action">Called when the text has been shown long enough. Has to destroy the bubble.</param>
    public void Init(NpcQuestItemDTO questItem, Action action)
    {
        Node.After(Seconds, Clock.Unpaused, action);
        var row = TemplateHelper.CampNpcConfig.Get(questItem.npcId!)!;
        int[] lines = questItem.state switch
        {
            NpcState.Received => row.TaskFinished,
            NpcState.None => row.NoTask,
            _ => [],
        };
        if (lines.Length > 0)
            SetPlotId(lines[GameRandom.Cosmetic.Range(0, lines.Length)]);
    }

    public void SetPlotId(int plotId) =>
        (m_TaskText.FontLanguage, m_TaskText.Content) = (AssetHelper.GetCurrentLanguageFont(), TemplateHelper.GetTipsInCurLanguage(plotId));
}
