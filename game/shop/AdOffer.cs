namespace Vornic;

/// <summary>A reward for advertisements. The number per day is limited, and there is a wait between two.</summary>
[AsksForTips(3040, 3044)]
[AsksForTips(3059, Places = 1)]
public sealed class AdOffer
{
    const int FailedTip = 3040,
        NoMoreTip = 3044,
        WaitTip = 3059;

    static MiscMgr Today => SystemMgr.Current.m_MiscMgr;

    /// <summary>The offer of medals, whose number increases with each advertisement: see <see cref="MdtLadder"/>.</summary>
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

    /// <summary>Milliseconds since the last advertisement.</summary>
    public required Func<double> SinceLast;
    public required Action<double> Count;
    public required string Pause;

    /// <summary>The event that is sent when an advertisement was counted.</summary>
    public required Event Counted;

    /// <summary>The number of advertisements left today.</summary>
    public int Left => Math.Max(0, Limit() - Seen());

    double WaitMills => Config.Int(Pause) * 1000.0 - SinceLast();

    /// <summary>Seconds until the next advertisement of this offer can be watched. 0 if it can be watched now, or if none is left.</summary>
    public int Wait => Left > 0 ? Math.Max(0, (int)Math.Round(WaitMills / 1000)) : 0;
    public string WaitText => TemplateHelper.GetTipsInCurLanguage(WaitTip, EZMath.FormateTime(Wait));

    /// <summary>Shows an advertisement, or a message if there is none now. The reward is also granted if the window was closed in the
    /// meantime.</summary>
    /// <param name="pay">Grants the reward. If it returns false, there was nothing to grant and the advertisement isn't counted.</param>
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

    /// <summary>Shows an advertisement without a daily limit.</summary>
    /// <param name="failed">Called if the player gets no reward, for any reason.</param>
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
