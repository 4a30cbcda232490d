namespace Vornic;

public sealed class LevelDetail_half : View
{
    public StageCard card = null!;
    public Image Gift = null!;
    public StageMark Level = null!;
    public Node Opened = null!,
        HardGet = null!;
    public Button Retry = null!;

    public void Show(PassItem stage, QuestItem? quest, ItemItem? award, int current, bool normal)
    {
        Node.Active = true;
        Level.Show(stage, current);
        Retry.Node.Active = stage.id < current;
        HardGet.Active = SystemMgr.Current.m_PassMgr.GetHardPassSuccessTimes(stage.id) > 0;
        bool gives = quest != null && award != null && normal;
        card.Show(stage, gives, current);
        Gift.Node.Active = gives;
        if (gives)
            AssetHelper.SetSpriteByName(Gift, award!.closeBoxImg);
        Opened.Active = gives && SystemMgr.Current.m_QuestMgr.GetQuestItemDTO(quest!.quest_id)?.state == QuestStateConstVal.RECEIVED;
        if (stage.id > current)
            Gift.SetColor(ColorUtil.GetColor(Config.Text(ConfigKey.GREY_COLOR)));
    }
}
