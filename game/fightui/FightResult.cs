namespace Vornic;

/// <summary>
/// The award window: the gold of the fight, or three times as much for an advertisement. Both lead to the menu, and only one can be chosen.
/// </summary>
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
        Btn1.AddClickListener(OnclickMultAward);
        Btn2.AddClickListener(OnClickConfirm);
    }

    public override void Init(object? arg)
    {
        FlushPanelInfo();
        IgnoreFirstTouches(); // the player may still be tapping his way through what he found
        waitAdTxt.Active = Btn2.Node.Active = false;
        Node.After(Config.Float(ConfigKey.FIGHT_RESULT_BTN_DELAY_SEC), Clock.Unpaused, () => Btn2.Node.Active = true);
    }

    void FlushPanelInfo()
    {
        double gold = FightResultManager.instance.AwardGold;
        CmNum.Content = UiTools.FormateMoneyUP(gold);
        CmNum3.Content = UiTools.FormateMoneyUP(gold * 3);
    }

    void SetUsable(bool usable) => Btn1.IsClickable = Btn2.IsClickable = usable;

    void OnClickConfirm()
    {
        SetUsable(false);
        TakeOnce();
    }

    protected void TakeOnce() => CompleteSelect(1, Coins, NormalIcon);

    // If the advertisement doesn't answer, the single award can be chosen again after a while.
    void OnclickMultAward()
    {
        SetUsable(false);
        waitAdDelay.After(WaitSeconds, Clock.Unpaused, () => waitAdTxt.Active = true);
        waitAdDelay.After(FreeSeconds, Clock.Unpaused, () => Btn2.IsClickable = true);
        General.adManager.ShowRewardAd(CompleteAd, unanswered: OnNoAnswer);
    }

    // The player has closed the advertisement early, perhaps by mistake.
    void OnNoAnswer()
    {
        if (this.IsAlive())
            OfferAgain();
    }

    void CompleteAd(bool earned)
    {
        if (!this.IsAlive())
            return; // the player took the single award in the meantime
        if (earned)
        {
            CompleteSelect(3, ManyCoins, AdIcon);
            return;
        }
        OnAdFailed();
        Events.ShowGameTipsByID.Send(AdFailedTip);
    }

    protected virtual void OnAdFailed() => OfferAgain();

    void OfferAgain()
    {
        foreach (var timer in waitAdDelay.GetAll<RepeatingDelay>())
            timer.Destroy();
        waitAdTxt.Active = false;
        SetUsable(true);
    }

    // Coins fly to the counter in the menu, which shows the amount without the award until they arrive.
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
