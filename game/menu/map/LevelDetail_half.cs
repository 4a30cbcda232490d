/*
 * Fills one half of a row according to its stage: a won stage can be retried, a quest adds the
 * reward's background, and the reward of a later stage is grey. Show doesn't take the grey back,
 * so it expects a fresh copy.
 */
namespace Vornic;

/// <summary>One of the two stages in a row of the stage map.</summary>
public sealed class LevelDetail_half : UIView
{
    public StageCard card = null!;
    public Image Gift = null!,
        AwardBg = null!;
    public StageMark Level = null!;
    public Node Opened = null!,
        HardGet = null!;
    public Button Retry = null!;

    public void Show(PassItem stage, int ground, QuestItem? quest, ItemItem? award, int current)
    {
        Node.Active = true;
        Level.Show(stage, current);
        card.Show(stage, ground, current);
        Retry.Node.Active = stage.id < current;
        HardGet.Active = SystemMgr.Current.m_PassMgr.GetHardPassSuccessTimes(stage.id) > 0;
        Gift.Node.Active = award != null;
        if (award != null)
            AssetHelper.SetSpriteByName(Gift, award.closeBoxImg);
        AwardBg.Node.Active = quest != null;
        // The background is active only if there is a quest, so this check has to come before
        // quest is used.
        Opened.Active = AwardBg.Node.Active && SystemMgr.Current.m_QuestMgr.GetQuestItemDTO(quest!.quest_id)?.state == QuestStateConstVal.RECEIVED;
        if (stage.id > current)
            foreach (var image in (Image[])[Gift, AwardBg])
                image.SetColor(ColorUtil.GetColor(Config.Text(ConfigKey.GREY_COLOR)));
    }
}
