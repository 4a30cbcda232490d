namespace Vornic;

/// <summary>The bar with a percentage above something at which the hero has to stay.</summary>
public sealed class HoldProgress : Component
{
    public Node m_ProgressNode = null!;
    public WorldText m_TextMesh = null!;

    /// <summary>The filled part of the bar, at full width in the template. It grows from the left.</summary>
    public SpriteView m_PercentSprite = null!;
    Vector2 m_PercentOriSize;
    int percent = -1;

    public bool IsShown => m_ProgressNode.Active;

    protected override void OnCreate() => m_PercentOriSize = m_PercentSprite.Size;

    /// <param name="tip">The id of a text with a place for the percentage, or 0 to show only the number.</param>
    public void Show(float part, int tip = 0)
    {
        m_ProgressNode.Active = true;
        m_PercentSprite.Size = m_PercentOriSize with { X = m_PercentOriSize.X * part };
        m_PercentSprite.Node.LocalPosition = m_PercentSprite.Node.LocalPosition with { X = m_PercentOriSize.X * (part - 1) / 2 };
        if (percent == (int)(part * 100))
            return;
        percent = (int)(part * 100);
        m_TextMesh.FontLanguage = AssetHelper.GetCurrentLanguageFont();
        m_TextMesh.Text = tip == 0 ? NumberText.Percent(percent) : TemplateHelper.GetTipsInCurLanguage(tip, percent);
    }

    public void Hide() => m_ProgressNode.Active = false;
}
