namespace Vornic;

/// <summary>The award: the fight's gold once, or three times for an advertisement. The choice is taken once, and leads to the menu.</summary>
[AsksForTips(3040)]
public class FightResult : BaseUi
{
    const int AdFailedTip = 3040,
        Coins = 18,
        ManyCoins = 35;
    const float WaitSeconds = 2,
        FreeSeconds = 5;

    public Button Btn1 = null!,
        Btn2 = null!;
    public Text CmNum = null!,
        CmNum3 = null!;
    public Node NormalIcon = null!,
        AdIcon = null!,
        waitAdDelay = null!,
        waitAdTxt = null!;

    protected override void InitOnceInfo()
    {
        Btn1.AddClick(OnclickMultAward);
        Btn2.AddClick(OnClickConfirm);
    }

    public override void Init(object? arg)
    {
        FlushPanelInfo();
        waitAdTxt.Active = Btn2.Node.Active = false;
        Node.After(Config.Float(ConfigKey.FIGHT_RESULT_BTN_DELAY_SEC), Clock.Unpaused, () => Btn2.Node.Active = true);
    }

    void FlushPanelInfo()
    {
        double gold = FightResultManager.instance.AwardGold;
        CmNum.Content = UiTools.FormateMoneyUP(gold);
        CmNum3.Content = UiTools.FormateMoneyUP(gold * 3);
    }

    void SetUsable(bool usable) => Btn1.Usable = Btn2.Usable = usable;

    void OnClickConfirm()
    {
        SetUsable(false);
        TakeOnce();
    }

    protected void TakeOnce() => CompleteSelect(1, Coins, NormalIcon);

    // The single award comes within reach again when no answer does.
    void OnclickMultAward()
    {
        SetUsable(false);
        waitAdDelay.After(WaitSeconds, Clock.Unpaused, () => waitAdTxt.Active = true);
        waitAdDelay.After(FreeSeconds, Clock.Unpaused, () => Btn2.Usable = true);
        General.adManager.ShowRewardAd(CompleteAd, unanswered: OnNoAnswer);
    }

    void OnNoAnswer()
    {
        if (this.IsAlive())
            OnAdFailed();
    }

    void CompleteAd(bool earned)
    {
        if (!this.IsAlive())
            return; // the single award was taken meanwhile
        if (earned)
        {
            CompleteSelect(3, ManyCoins, AdIcon);
            return;
        }
        OnAdFailed();
        Events.ShowGameTipsByID.Send(AdFailedTip);
    }

    protected virtual void OnAdFailed()
    {
        foreach (var timer in waitAdDelay.GetAll<RepeatingDelay>())
            timer.Destroy();
        waitAdTxt.Active = false;
        SetUsable(true);
    }

    // The coins fly in the menu, to a counter that doesn't know of them yet.
    void CompleteSelect(int mult, int coins, Node icon)
    {
        double gold = FightResultManager.instance.AwardGold * mult;
        var from = icon.Position;
        FightResultManager.instance.SelectAwardAndChangeToMainScene(mult);
        UIManager.Instance.GetOpenPanelCompent<CommonUI>(Wndid.CommonPanel)?.ShowWithout(SpecialItemIdConstVal.GOLD, gold);
        if (gold > 0)
            Events.ShowRewardGetEffect.Send(SpecialItemIdConstVal.GOLD, coins, from);

        AudioManager.Instance.PlayOneShot(AudioConfig.FIGHT_RESULT);
    }
}
