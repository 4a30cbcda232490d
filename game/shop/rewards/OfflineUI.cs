/*
 * Works out the offline earnings from the saved time, shows them with both offers and pays them
 * out once. Both buttons end in Collect, which multiplies the record made by Init, grants it and
 * closes the window. Closing through TouchClose restarts the measured time, whether or not
 * anything was collected.
 */
namespace Vornic;

/// <summary>
/// What was earned while the game was closed, multiplied for a price or an advertisement. If the player closes the window, it is lost.
/// </summary>
[AsksForTips(CannotPayTip)]
public sealed class OfflineUI : BaseUi
{
    const int CannotPayTip = 1006,
        PaidPieces = 10,
        AdPieces = 15;

    // The positions in the setting's list.
    const int PerSecond = 0,
        EarnedItem = 2,
        Most = 3,
        PriceItem = 4,
        Price = 5,
        PaidTimes = 6,
        AdTimes = 7;

    public Text m_Itemvaluetxt = null!,
        m_AdText = null!,
        m_MoneyText = null!;
    public Image m_MoneyIcon = null!;
    public Button m_AdBtn = null!,
        m_MoneyBtn = null!,
        m_Btn1 = null!;

    ItemDTO m_AddItemDTO = null!;
    /// <summary>
    /// Keeps a second tap or a late advertisement callback from multiplying and granting the same
    /// record again.
    /// </summary>
    bool collected;

    static MiscMgr Misc => SystemMgr.Current.m_MiscMgr;

    static string[] offlineConfig => Config.Texts(ConfigKey.OFFLINE_PARAMS);

    static float Number(int place) => Parse.Float(offlineConfig[place]);

    static ItemDTO Record(int itemPlace, double amount) => new(Parse.Int(offlineConfig[itemPlace]), amount, BehaviorTypeConstVal.OPT_OFFLINE);

    protected override void InitOnceInfo()
    {
        m_AdBtn.AddClickListener(OnAdBtn);
        m_MoneyBtn.AddClickListener(OnMoneyBtn);
        m_Btn1.AddClickListener(TouchClose);
    }

    public override void Init(object? arg)
    {
        float seconds = (float)((DateTimeUtil.Now - Misc.GetLastOffline()) / 1000);
        // The cap applies before the multiplier: at 2 a second with a cap of 5000, an hour gives
        // 7200, is cut to 5000, and a threefold offer then pays 15000.
        m_AddItemDTO = Record(EarnedItem, Math.Clamp(Number(PerSecond) * seconds, 0, Number(Most))); // the clock may have been set back
        m_Itemvaluetxt.Content = UiTools.FormateMoneyUP(m_AddItemDTO.num);
        m_MoneyIcon.ShowItem(Parse.Int(offlineConfig[PriceItem]));
        m_AdText.Content = $"× {offlineConfig[AdTimes]}";
        m_MoneyText.Content = $"{offlineConfig[Price]} × {offlineConfig[PaidTimes]}";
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
        m_AddItemDTO.num *= times;
        // The effect goes first, because it holds the item's counter until the icons land.
        // Granting first could show the new amount too early.
        Events.ShowRewardGetEffect.Send(m_AddItemDTO.itemId, pieces, default);
        GameItemFactory.GetInstance().AddItem(m_AddItemDTO);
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
