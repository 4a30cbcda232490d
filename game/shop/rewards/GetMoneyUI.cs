namespace Vornic;

/// <summary>A stage's reward as an airdrop. Opened with its <see cref="QuestItemDTO"/>, it pays at once and closes by itself.</summary>
[AsksForTips(ReachedTip, Places = 1)]
public sealed class GetMoneyUI : BaseUi
{
    const int ReachedTip = 3047;

    public Text Tips = null!,
        CmNum = null!;
    public Image airdropicon = null!,
        CmIcon = null!;
    public Node Airdropiconbg = null!;
    public Button Btn1 = null!;

    protected override void InitOnceInfo() => Btn1.AddClick(TouchClose);

    public override void Init(object? arg)
    {
        var quest = TemplateHelper.QuestData.Get(((QuestItemDTO)arg!).id)!;
        var award = TemplateHelper.ItemData.Get((int)quest.award[0])!;
        AssetHelper.SetSpriteByName(airdropicon, quest.awardOpen);
        CmIcon.Node.Active = CmNum.Node.Active = !Prize.IsWeapon(award);
        CmIcon.ShowItem(award.id);
        CmNum.Content = UiTools.FormateMoneyUP(quest.award[1]);
        Tips.ShowTip(ReachedTip, quest.condition[1]);
        SystemMgr.Current.m_QuestMgr.ReceiveQuest(quest.quest_id, 1, BehaviorTypeConstVal.OPT_LEVEL_DETAIL, Airdropiconbg.Position);
        Node.Add<DelayCallBack>().SetAction(TouchClose, Config.Int(ConfigKey.OPEN_BOX_DELAY_SECOND), true);
    }
}
