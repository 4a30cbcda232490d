/*
 * Shows an item's icon, amount and rarity effects; Fill must run first, because Flash and TurnOver
 * pick their effect by the level it stores.
 */
namespace Vornic;

/// <summary>An item from the boxes. The card lies face down until the item has arrived.</summary>
public sealed class OpenMixBoxUI_card : UIView
{
    public Image m_icon = null!,
        m_Show = null!;
    public Text m_num = null!,
        m_title = null!;
    public Node m_EffectNode = null!;

    int level;

    public void Fill(int itemId, string amount)
    {
        level = OpenTenMixBoxUI.LevelOf(itemId);
        m_icon.ShowItem(itemId);
        (m_num.Content, m_title.Content) = (amount, CampItemViews.ItemName(itemId));
        AssetHelper.SetSpriteByName(m_Show, string.Format(ResPathDef.WEAPON_BG_PATH, level));
    }

    public void Flash() => Light("10_chuxian_");

    public void TurnOver()
    {
        m_Show.Node.Active = true;
        Light("10_chixu_");
    }

    /// <summary>
    /// Level 3 with Flash lights the child "10_chuxian_3". If there is no such child, nothing
    /// happens.
    /// </summary>
    void Light(string name) => m_EffectNode.Find(name + level)?.Active = true;
}
