namespace Vornic;

/// <summary>The supply box with gold. An advertisement triples the gold.</summary>
public sealed class GetRewardUI : BoxUi
{
    const int mAdTimes = 3;

    public Image airdropicon_close = null!,
        airdropicon_open = null!;
    public Text CmNum = null!,
        CmNumAd = null!,
        Num = null!;
    public Button Btn1 = null!,
        Btn2 = null!;

    float mCoin;

    protected override Image Closed => airdropicon_close;
    protected override Image Opened => airdropicon_open;

    protected override void InitOnceInfo()
    {
        Btn1.AddClickListener(OnClickOpen);
        Btn2.AddClickListener(OnClickAdOpen);
    }

    void OnClickOpen() => ReceiveAward(1);

    void OnClickAdOpen() => AdOffer.WatchFor(() => ReceiveAward(mAdTimes));

    // The box is already used up, so its gold is saved as owed. If the game is closed before the choice, the next start grants it.
    public override void Init(object? arg)
    {
        InitCoinInfo();
        Owe(Gold(1));
    }

    void InitCoinInfo()
    {
        mCoin = TemplateHelper.FallBoxDataConfig.Get(SystemMgr.Current.m_AttrMgr.GetLevel())!.coin;
        CmNum.Content = UiTools.FormateMoneyUP(mCoin);
        CmNumAd.Content = UiTools.FormateMoneyUP(mCoin * mAdTimes);
    }

    void ReceiveAward(int times)
    {
        if (Claimed)
            return;
        double gold = mCoin * times;
        Rewards.Add((Gold(times), gold));
        if (this.IsAlive())
            Num.Content = $"×{UiTools.FormateMoneyUP(gold)}";
        Claim(() =>
        {
            // The single amount may have been paid already: the game may have begun anew during the advertisement.
            SystemMgr.Current.m_PassMgr.PayAward();
            if (times > 1)
                GameItemFactory.GetInstance().AddItem(Gold(times - 1));
            return true;
        });
    }

    ItemDTO Gold(int times) => new(SpecialItemIdConstVal.GOLD, mCoin * times, BehaviorTypeConstVal.OPT_RECEIVE_SUPPLY) { paramStr1 = $"{times}" };

    static void Owe(ItemDTO gold) => SystemMgr.Current.m_PassMgr.OweAward(new() { items = [gold] });
}
