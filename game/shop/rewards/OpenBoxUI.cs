/*
 * Shows one item in a box and claims it by one of two routes. Gold that a quest still has to grant
 * waits for a button, plain or with an advertisement; everything else is claimed after a short
 * pause. Both routes pass through Receive, which asks the quest manager for the grant if there is
 * a quest, then updates the amount and the entry in Rewards.
 */
namespace Vornic;

/// <summary>
/// The reward of a stage or an advertisement. The argument is the item. Its <see cref="ItemDTO.param3"/> is the id of the quest that grants it, or 0
/// if it is already granted. An advertisement triples gold.
/// </summary>
public sealed class OpenBoxUI : BoxUi
{
    const float PauseSeconds = .8f;
    const int ForAd = 3;

    public Image m_ConsumeIcon = null!,
        m_box_close = null!,
        m_box_open = null!;

    /// <summary>The light of the open box: white for energy, purple for medals, golden for others.</summary>
    public Node m_UI_openbox = null!,
        m_UI_openbox_white = null!,
        m_UI_openbox_purple = null!;
    public Text m_ConsumeValue = null!,
        m_CmNum = null!,
        m_CmNumAd = null!;
    public Button m_Btn1 = null!,
        m_Btn2 = null!;

    ItemDTO m_ItemDTO = null!;

    protected override Image Closed => m_box_close;
    protected override Image Opened => m_box_open;
    protected override string Sound => m_ItemDTO.itemId == SpecialItemIdConstVal.GOLD ? AudioConfig.COIN_BOX : AudioConfig.NORMAL_BOX;
    protected override float AboveBox => 1.6f;

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClickListener(OnClick1);
        m_Btn2.AddClickListener(OnClick3);
    }

    void OnClick1() => Receive(1);

    void OnClick3() => AdOffer.WatchFor(() => Receive(ForAd));

    public override void Init(object? arg)
    {
        if (arg is not ItemDTO item)
        {
            // A window can't close while it is being opened, so the close is put off until Init
            // has returned.
            Node.After(0, Clock.Unpaused, TouchClose);
            return;
        }
        m_ItemDTO = item;
        // Receive overwrites this entry at index 0, so it must be added before a claim.
        Rewards.Add((item, item.num * 2));
        ShowAmount();
        AssetHelper.SetSpriteByName(m_ConsumeIcon, string.Format(ResPathDef.RESOURCE_PATH, item.itemId));
        if (TemplateHelper.ItemData.Get(item.itemId) is { } row)
        {
            if (row.openBoxImg.Length > 0)
                AssetHelper.SetSpriteByName(m_box_open, row.openBoxImg);
            if (row.closeBoxImg.Length > 0)
                AssetHelper.SetSpriteByName(m_box_close, row.closeBoxImg);
        }
        m_UI_openbox_white.Active = item.itemId == SpecialItemIdConstVal.ENERGY;
        m_UI_openbox_purple.Active = item.itemId == SpecialItemIdConstVal.MDT;
        m_UI_openbox.Active = !m_UI_openbox_white.Active && !m_UI_openbox_purple.Active;
        Choices.Active = item is { itemId: SpecialItemIdConstVal.GOLD, param3: > 0 };
        m_CmNum.Content = UiTools.FormateMoney(item.num);
        m_CmNumAd.Content = UiTools.FormateMoney(item.num * ForAd);
        if (!Choices.Active)
            Node.After(PauseSeconds, Clock.Unpaused, () => Receive(1));
    }

    void ShowAmount() => m_ConsumeValue.Content = $"×{UiTools.FormateMoneyUP(m_ItemDTO.num)}";

    void Receive(int times) =>
        Claim(() =>
        {
            // A refused quest ends the claim with false before the amount changes. With param3 at
            // 0 there is no quest to ask.
            if (m_ItemDTO.param3 > 0 && !SystemMgr.Current.m_QuestMgr.ReceiveQuest((int)m_ItemDTO.param3, times, BehaviorTypeConstVal.OPT_LEVEL_DETAIL))
                return false;
            m_ItemDTO.num *= times;
            // The second number was computed from the old amount, so the entry is built anew: 100
            // gold taken three times gives 300 and 600.
            Rewards[0] = (m_ItemDTO, m_ItemDTO.num * 2);
            // The advertisement may end after the window is destroyed. The claim still goes on,
            // only the text is skipped.
            if (this.IsAlive())
                ShowAmount();
            return true;
        });

    public override void TouchClose()
    {
        Events.UIFresh.Send();
        base.TouchClose();
    }
}
