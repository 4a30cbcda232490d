/*
 * Fills the row in two steps: first the parts that each stage needs, then the colours, where a won
 * stage returns early and any other is painted as a silhouette. LevelDetail makes a new copy of
 * the row for each stage, and Show relies on that: it doesn't take the silhouette's colours back.
 */
namespace Vornic;

/// <summary>A stage that gives a weapon. Until it is reached, only the weapon's silhouette is shown.</summary>
public sealed class LevelDetail_gun : UIView
{
    const float LightReach = 110;

    public StageMark m_level = null!;
    public Image m_GunIcon = null!,
        m_GunBottom = null!,
        m_mask = null!;
    public StageCard m_card = null!;
    public Text m_GunName = null!;
    public Node m_EffectNode = null!;
    public Button m_GunRetry = null!;

    public void Show(PassItem stage, ItemItem weapon, int current)
    {
        // The current stage isn't won yet, so its weapon is still a silhouette named "???".
        bool won = stage.id < current;
        m_level.Show(stage, current);
        m_card.Show(stage, StageCard.RewardGround, current);
        // The road is fully lit for a won stage, half for the current one and dark for a later
        // one.
        m_mask.FillAmount = LevelDetail_progress.WayAt(stage.id, current);
        m_GunRetry.Node.Active = won;
        AssetHelper.SetSpriteByName(m_GunIcon, weapon.image_grow);
        AssetHelper.SetSpriteByName(m_GunBottom, Prize.Stand(weapon));
        m_GunName.Content = won ? TemplateHelper.GetTipsInCurLanguage(weapon.sourceLanguage) : "???";
        if (Prize.Light(weapon, m_EffectNode) is { } light)
            WithinList.Keep(light, LightReach);
        if (won)
        {
            m_GunName.SetColor(Prize.NameColor(weapon));
            return;
        }
        m_GunIcon.SetColor(ColorUtil.GetColor(Config.Text(ConfigKey.BLACK_COLOR)));
        m_GunBottom.SetColor(ColorUtil.GetColor(Config.Text(ConfigKey.BLACK_1_COLOR)));
    }
}
