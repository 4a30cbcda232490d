namespace Vornic;

/// <summary>
/// The reward of a stage, or of an advertisement. Opened with the item; its <see cref="ItemDTO.param3"/> names the quest that pays it,
/// or is 0 when it has been granted already. Gold can be had threefold for an advertisement.
/// </summary>
public sealed class OpenBoxUI : BoxUi
{
    const float PauseSeconds = .8f;
    const int ForAd = 3;

    public Image ConsumeIcon = null!;
    public Text ConsumeValue = null!,
        CmNum = null!,
        CmNumAd = null!;
    public Button Btn1 = null!,
        Btn2 = null!;

    ItemDTO m_ItemDTO = null!;

    protected override void InitOnceInfo()
    {
        Btn1.AddClick(() => Receive(1));
        Btn2.AddClick(() => AdOffer.WatchFor(() => Receive(ForAd)));
    }

    public override void Init(object? arg)
    {
        if (arg is not ItemDTO item)
        {
            Later(0, TouchClose);
            return;
        }
        m_ItemDTO = item;
        Rewards.Add((item, item.num * 2));
        ShowAmount();
        AssetHelper.SetSpriteByName(ConsumeIcon, string.Format(ResPathDef.RESOURCE_PATH, item.itemId));
        if (TemplateHelper.ItemData.Get(item.itemId) is { } row)
        {
            if (row.openBoxImg.Length > 0)
                AssetHelper.SetSpriteByName(box_open, row.openBoxImg);
            if (row.closeBoxImg.Length > 0)
                AssetHelper.SetSpriteByName(box_close, row.closeBoxImg);
        }
        Choices.Active = item is { itemId: SpecialItemIdConstVal.GOLD, param3: > 0 };
        CmNum.Content = UiTools.FormateMoney(item.num);
        CmNumAd.Content = UiTools.FormateMoney(item.num * ForAd);
        if (!Choices.Active)
            Later(PauseSeconds, () => Receive(1));
    }

    void ShowAmount() => ConsumeValue.Content = $"×{UiTools.FormateMoneyUP(m_ItemDTO.num)}";

    void Receive(int times) =>
        Claim(() =>
        {
            if (m_ItemDTO.param3 > 0 && !SystemMgr.Current.m_QuestMgr.ReceiveQuest((int)m_ItemDTO.param3, times, BehaviorTypeConstVal.OPT_LEVEL_DETAIL))
                return false;
            m_ItemDTO.num *= times;
            Rewards[0] = (m_ItemDTO, m_ItemDTO.num * 2);
            if (this.IsAlive())
                ShowAmount();
            return true;
        });

    public override void TouchClose()
    {
        base.TouchClose();
        Events.UIFresh.Send();
    }
}
