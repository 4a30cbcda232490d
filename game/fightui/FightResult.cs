namespace Vornic;

/// <summary>The award: the fight's gold once, or three times for an advertisement. The choice is taken once, and leads to the menu.</summary>
public class FightResult : BaseUi
{
    const int AdFailedTip = 3040, Coins = 18, ManyCoins = 35;
    const float WaitSeconds = 2, FreeSeconds = 5;

    public Button Btn1 = null!, Btn2 = null!;
    public Text CmNum = null!, CmNum3 = null!;
    public Node NormalIcon = null!, AdIcon = null!, waitAdDelay = null!, waitAdTxt = null!;

    protected override void InitOnceInfo()
    {
        Btn1.AddClick(OnclickMultAward);
        Btn2.AddClick(OnClickConfirm);
    }

    public override void Init(object? arg)
    {
        double gold = FightResultManager.instance.AwardGold;
        CmNum.Content = UiTools.FormateMoneyUP(gold);
        CmNum3.Content = UiTools.FormateMoneyUP(gold * 3);
        waitAdTxt.Active = Btn2.Node.Active = false;
        Node.Add<DelayCallBack>().SetAction(() => Btn2.Node.Active = true, Config.Float(ConfigKey.FIGHT_RESULT_BTN_DELAY_SEC), true);
    }

    void SetUsable(bool usable) => Btn1.Usable = Btn2.Usable = usable;

    void OnClickConfirm()
    {
        SetUsable(false);
        Events.ShowRewardGetEffect.Send(SpecialItemIdConstVal.GOLD, Coins, NormalIcon.Position);
        CompleteSelect(1);
    }

    // The single award comes within reach again when no answer does.
    void OnclickMultAward()
    {
        SetUsable(false);
        waitAdDelay.Add<DelayCallBack>().SetAction(() => waitAdTxt.Active = true, WaitSeconds, true);
        waitAdDelay.Add<DelayCallBack>().SetAction(() => Btn2.Usable = true, FreeSeconds, true);
        General.adManager.ShowRewardAd(CompleteAd);
    }

    void CompleteAd(bool earned)
    {
        if (!this.IsAlive()) return;   // the single award was taken meanwhile
        if (earned)
        {
            var from = AdIcon.Position;
            CompleteSelect(3);
            Events.ShowRewardGetEffect.Send(SpecialItemIdConstVal.GOLD, ManyCoins, from);
            return;
        }
        OnAdFailed();
        Events.ShowGameTipsByID.Send(AdFailedTip);
    }

    protected virtual void OnAdFailed()
    {
        foreach (var timer in waitAdDelay.GetAll<DelayCallBack>()) timer.Destroy();
        waitAdTxt.Active = false;
        SetUsable(true);
    }

    protected void CompleteSelect(int mult)
    {
        FightResultManager.instance.SelectAwardAndChangeToMainScene(mult);
        AudioManager.Instance.PlayOneShot(AudioConfig.FIGHT_RESULT);
    }
}
