namespace Vornic;

/// <summary>The box of gold that fell from the sky: as it is, or threefold for an advertisement.</summary>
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
        Btn1.AddClick(OnClickOpen);
        Btn2.AddClick(OnClickAdOpen);
    }

    void OnClickOpen() => ReceiveAward(1);

    void OnClickAdOpen() => AdOffer.WatchFor(() => ReceiveAward(mAdTimes));

    public override void Init(object? arg) => InitCoinInfo();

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
        Rewards.Add((new(SpecialItemIdConstVal.GOLD, gold, BehaviorTypeConstVal.OPT_RECEIVE_SUPPLY) { paramStr1 = $"{times}" }, gold));
        if (this.IsAlive())
            Num.Content = $"×{UiTools.FormateMoneyUP(gold)}";
        Claim(Grant);
    }
}
