namespace Vornic;

/// <summary>What belongs to the player and to no other record. Times are milliseconds.</summary>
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

    /// <summary>1 once the main menu has been seen.</summary>
    public int firstMain;
    public int OldPlayerIndex = -1;
    public int AdEnegyTimes;
    public double LastAdEnegyMills;
    public int AdBoxTimes;
    public double LastAdBoxMills;
    public int EveryDayFP,
        FirstPurchase;
    public double totalOnLineTime;

    /// <summary>Login day × 100000 + boxes taken on it.</summary>
    public int getTimesEachDay;

    /// <summary>Year × 1000 + day of the year.</summary>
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

    /// <summary>Story dialogues still to be shown, the oldest first.</summary>
    public List<int> Dialogues = [];
    public Dictionary<string, ItemDTO> skinMap = [];
    public int curSkin,
        rescue,
        rescueLv = 1;

    /// <summary>Camp time at which the rescue period under way began.</summary>
    public double rescueSkillTime;
    public int rescueBuyTimes,
        gameVersion,
        foreceShowGameVersion,
        fallBoxType = -1;

    /// <summary>Milliseconds played towards the next box, and when he last came to the window.</summary>
    public double fallBoxOnLineTime,
        fallBoxFocusTime;
    public int fireworks;
    public string? curLoopLimitActivityProduct;
    public double loopLimitActivityStartTime;
}
