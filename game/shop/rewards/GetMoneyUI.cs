namespace Vornic;

/// <summary>
/// The reward of a stage as an airdrop. The argument is its <see cref="QuestItemDTO"/>. The window grants it at once and closes by itself.
/// </summary>
[AsksForTips(ReachedTip, Places = 1)]
public sealed class GetMoneyUI : BaseUi
{
    const int ReachedTip = 3047;

    public Text m_Tips = null!,
        m_CmNum = null!;
    public Image m_airdropicon = null!,
        m_CmIcon = null!;
    public Node m_Airdropiconbg = null!;
    public Button m_Btn1 = null!;

    QuestItem m_QuestCfg = null!;

    protected override void InitOnceInfo() => m_Btn1.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        m_QuestCfg = TemplateHelper.QuestData.Get(((QuestItemDTO)arg!).id)!;
        var award = TemplateHelper.ItemData.Get((int)m_QuestCfg.award[0])!;
        AssetHelper.SetSpriteByName(m_airdropicon, m_QuestCfg.awardOpen);
        m_CmIcon.Node.Active = m_CmNum.Node.Active = !Prize.IsWeapon(award);
        m_CmIcon.ShowItem(award.id);
        m_CmNum.Content = UiTools.FormateMoneyUP(m_QuestCfg.award[1]);
        m_Tips.ShowTip(ReachedTip, m_QuestCfg.condition[1]);
        OnReceive();
        CloseAfter(Config.Int(ConfigKey.OPEN_BOX_DELAY_SECOND));
    }

    void OnReceive() => SystemMgr.Current.m_QuestMgr.ReceiveQuest(m_QuestCfg.quest_id, 1, BehaviorTypeConstVal.OPT_LEVEL_DETAIL, m_Airdropiconbg.Position);
}
