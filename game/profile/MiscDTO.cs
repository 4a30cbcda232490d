namespace Vornic;

/// <summary>The saved data of <see cref="DataMgr.MiscMgr"/>. Times are milliseconds since 1970 unless noted.</summary>
public class MiscDTO
{
    public double lastLoginDay = Calendar.Today;
    public int sumLoginDay = 1,
        continuousLoginDay = 1,
        bbb = 1000,
        retainDays;
    public double createDate = DateTimeUtil.Now,
        lastLoginTime,
        lastOffline;

    /// <summary>1 if the main menu has been shown before.</summary>
    public int firstMain;
    public int OldPlayerIndex = -1;
    public int AdEnegyTimes;
    public double LastAdEnegyMills;
    public int AdBoxTimes;
    public double LastAdBoxMills;
    public int EveryDayFP,
        FirstPurchase;
    public double totalOnLineTime;

    /// <summary>The boxes taken today: the login day × 100000 + their number.</summary>
    public int getTimesEachDay;

    /// <summary>The day of the last advertisement for medals: year × 1000 + day of the year.</summary>
    public int VideoMDTData;
    public int VideoMDTDatatTimes,
        VideoMDTDataGift;
    public double LastVideoMDTDataMills;
    public Dictionary<string, int> orderDic = [];
    public double sumPurchase;
    public int sumPurchaseTimes,
        sumAdTimes;
    public string? language;
    public int showTimeGiftToday,
        startTimesToday;
    public string? timeGiftEndTime;
    public double timeGiftStartTime;
    public Dictionary<string, int> purchaseTimesDic = [];
    public bool HasOpendCampUi;

    /// <summary>Ids of story dialogues that have yet to be shown, the oldest first.</summary>
    public List<int> Dialogues = [];
    public Dictionary<string, ItemDTO> skinMap = [];
    public int curSkin,
        rescue,
        rescueLv = 1;

    /// <summary>When the rescue squad was last called for free, on the camp's clock.</summary>
    public double rescueSkillTime;
    public int rescueBuyTimes,
        gameVersion,
        foreceShowGameVersion,
        fallBoxType = -1;

    /// <summary>Milliseconds played towards the next box, and the time at which the player last returned to the game's window.</summary>
    public double fallBoxOnLineTime,
        fallBoxFocusTime;
    public int fireworks;
    public string? curLoopLimitActivityProduct;
    public double loopLimitActivityStartTime;
}
