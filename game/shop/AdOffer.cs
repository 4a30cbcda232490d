namespace Vornic;

/// <summary>What the player gets for an advertisement: so many times a day, and with a pause between two.</summary>
[AsksForTips(3040, 3044)]
[AsksForTips(3059, Places = 1)]
public sealed class AdOffer
{
    const int FailedTip = 3040,
        NoMoreTip = 3044,
        WaitTip = 3059;

    static MiscMgr Today => SystemMgr.Current.m_MiscMgr;

    /// <summary>Each pays more medals than the last: see <see cref="MdtLadder"/>.</summary>
    public static readonly AdOffer Medals = new()
    {
        Limit = () => MdtLadder.mGetMDTConfig.Count,
        Pause = ConfigKey.AD_ADD_MDT_CD,
        Counted = Events.DogeAdTimesChanged,
        Seen = () => Today.VideoMDTDatatTimes,
        SinceLast = () => Calendar.Since(ref Today.m_Data.LastVideoMDTDataMills),
        Count = now =>
        {
            Today.VideoMDTDatatTimes++;
            Today.LastVideoMDTDataMills = now;
        },
    };
    public static readonly AdOffer Energy = new()
    {
        Limit = () => Config.Int(ConfigKey.ENERGY_AD_ADD_TIMES),
        Pause = ConfigKey.AD_ADD_ENERGY_CD,
        Counted = Events.EnergyAdTimesChanged,
        Seen = () => Today.adEnegyTimes,
        SinceLast = () => Calendar.Since(ref Today.m_Data.LastAdEnegyMills),
        Count = now =>
        {
            Today.adEnegyTimes++;
            Today.lastAdEnegyMills = now;
        },
    };
    public static readonly AdOffer Box = new()
    {
        Limit = () => Config.Int(ConfigKey.BOX_AD_ADD_TIMES),
        Pause = ConfigKey.AD_ADD_BOX_CD,
        Counted = Events.EnergyAdTimesChanged,
        Seen = () => Today.adBoxTimes,
        SinceLast = () => Calendar.Since(ref Today.m_Data.LastAdBoxMills),
        Count = now =>
        {
            Today.adBoxTimes++;
            Today.lastAdBoxMills = now;
        },
    };

    public required Func<int> Limit,
        Seen;

    /// <summary>Milliseconds since the last one.</summary>
    public required Func<double> SinceLast;
    public required Action<double> Count;
    public required string Pause;

    /// <summary>Sent when one was counted.</summary>
    public required Event Counted;

    /// <summary>How many are left today.</summary>
    public int Left => Math.Max(0, Limit() - Seen());

    double WaitMills => Config.Int(Pause) * 1000.0 - SinceLast();

    /// <summary>Seconds until the next one may be watched, 0 when it may be now or when none is left.</summary>
    public int Wait => Left > 0 ? Math.Max(0, (int)Math.Round(WaitMills / 1000)) : 0;
    public string WaitText => TemplateHelper.GetTipsInCurLanguage(WaitTip, EZMath.FormateTime(Wait));

    /// <summary>Shows an advertisement, or says why there is none now. One that was watched to its end pays, even when the window is gone by then.</summary>
    /// <param name="pay">Grants the reward. False when there was nothing to grant: then it isn't counted.</param>
    public void Watch(Func<bool> pay)
    {
        if (Left == 0)
            Events.ShowGameTipsByID.Send(NoMoreTip);
        else if (WaitMills > 0)
            Events.ShowGameTipsByIDAndParam.Send(WaitTip, EZMath.FormateTime(Math.Max(1, Wait)));
        else
            WatchFor(() =>
            {
                if (!pay())
                    return;
                Count(DateTimeUtil.Now);
                Counted.Send();
            });
    }

    /// <summary>An advertisement that no day's limit holds back.</summary>
    /// <param name="failed">Nothing was earned, for whatever reason.</param>
    public static void WatchFor(Action pay, Action? failed = null) =>
        General.adManager.ShowRewardAd(
            earned =>
            {
                if (earned)
                {
                    pay();
                    return;
                }
                Events.ShowGameTipsByID.Send(FailedTip);
                failed?.Invoke();
            },
            unanswered: failed
        );
}
