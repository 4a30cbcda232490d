namespace Vornic;

/// <summary>What was earned while the player was away. It is had several times over for a price or an advertisement; closed, it is gone.</summary>
[AsksForTips(CannotPayTip)]
public sealed class OfflineUI : BaseUi
{
    const int CannotPayTip = 1006,
        PaidPieces = 10,
        AdPieces = 15;

    // Places in the setting's list.
    const int PerSecond = 0,
        EarnedItem = 2,
        Most = 3,
        PriceItem = 4,
        Price = 5,
        PaidTimes = 6,
        AdTimes = 7;

    public Text Itemvaluetxt = null!,
        AdText = null!,
        MoneyText = null!;
    public Image MoneyIcon = null!;
    public Button AdBtn = null!,
        MoneyBtn = null!,
        Btn1 = null!;

    float earned;
    bool collected;

    static MiscMgr Misc => SystemMgr.Current.m_MiscMgr;

    static string Setting(int place) => Config.Texts(ConfigKey.OFFLINE_PARAMS)[place];

    static float Number(int place) => Config.Floats(ConfigKey.OFFLINE_PARAMS)[place];

    static ItemDTO Record(int itemPlace, double amount) => new(Parse.Int(Setting(itemPlace)), amount, BehaviorTypeConstVal.OPT_OFFLINE);

    protected override void InitOnceInfo()
    {
        AdBtn.AddClick(OnAdBtn);
        MoneyBtn.AddClick(OnMoneyBtn);
        Btn1.AddClick(TouchClose);
    }

    public override void Init(object? arg)
    {
        float seconds = (float)((DateTimeUtil.Now - Misc.GetLastOffline()) / 1000);
        earned = Math.Clamp(Number(PerSecond) * seconds, 0, Number(Most)); // the clock may have been set back
        Itemvaluetxt.Content = UiTools.FormateMoneyUP(earned);
        MoneyIcon.ShowItem(Parse.Int(Setting(PriceItem)));
        AdText.Content = $"× {Setting(AdTimes)}";
        MoneyText.Content = $"{Setting(Price)} × {Setting(PaidTimes)}";
    }

    void OnMoneyBtn()
    {
        if (GameItemFactory.GetInstance().ReduceItem(Record(PriceItem, Number(Price))))
            Collect(Number(PaidTimes), PaidPieces);
        else
            Events.ShowGameTipsByID.Send(CannotPayTip);
    }

    void OnAdBtn() => AdOffer.WatchFor(() => Collect(Number(AdTimes), AdPieces));

    void Collect(float times, int pieces)
    {
        if (collected)
            return;
        collected = true;
        var earnings = Record(EarnedItem, earned * times);
        Events.ShowRewardGetEffect.Send(earnings.itemId, pieces, default);
        GameItemFactory.GetInstance().AddItem(earnings);
        Events.UIFresh.Send();
        TouchClose();
    }

    public override void TouchClose()
    {
        Misc.SetLastOffline(DateTimeUtil.Now);
        Misc.SaveData();
        base.TouchClose();
    }
}
