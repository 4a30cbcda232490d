namespace Vornic;

/// <summary>A bubble with a line or a smiley that a survivor shows during an activity.</summary>
public sealed class CampNpcBhvrDialogNode : UIView
{
    /// <summary>The last id of a smiley. Those above are lines of text.</summary>
    const int LastFace = 1000;

    public Node m_TaskBg = null!,
        m_FaceBg = null!;
    public Text m_TaskText = null!;
    public Image m_FaceIcon = null!;

    public void Init(Node followNode, float destroyTime)
    {
        m_TaskText.FontLanguage = AssetHelper.GetCurrentLanguageFont();
        Get<FollowNode>()!.SetFloowNode(followNode);
        Node.Destroy(destroyTime);
    }

    public void SetPlotId(int plotId)
    {
        bool speaks = plotId > LastFace;
        (m_TaskBg.Active, m_FaceBg.Active) = (speaks, !speaks);
        if (speaks)
            m_TaskText.Content = TemplateHelper.GetTipsInCurLanguage(plotId);
        else
            AssetHelper.SetSpriteByName(m_FaceIcon, $"UI/Icon/Camp/face_{plotId}");
    }
}
