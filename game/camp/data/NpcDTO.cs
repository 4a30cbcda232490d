namespace Vornic;

/// <summary>The saved data of <see cref="DataMgr.NpcMgr"/>. Times are milliseconds since 1970.</summary>
public class NpcDTO
{
    /// <summary>The figures that stand in the camp, with their tasks.</summary>
    public List<NpcQuestItemDTO> npcQuestList = [];
    public double lastAdShowTime,
        leftAdHeart;
    public int heartAdWatchTimes;

    /// <summary>Newcomers that the camp's page hasn't announced yet.</summary>
    public double newAddNpcCount;
    public double lastFreshTime;
    public Dictionary<string, ItemDTO> npcMap = [],
        npcAwardMap = [];
    public List<NpcRedHeartItemDTO> npcRedHeartList = [];

    /// <summary>The day on which the guard last paid, how many seconds of that day he has paid for, and when he paid.</summary>
    public double GuardGetRewardDay,
        GuardCurDataRewardTime,
        GuardGetRewardTime;
    public Dictionary<string, int> CampShopTimesMap = [];
    public double OpenCampTime;
    public Dictionary<string, SkillItemDTO> campBuffMap = [];
    public int campShowLevel = 1;
    public Dictionary<string, NpcQuestItemDTO> achievementMap = [];
    public bool showBoyNpc = true;

    // ---- the guard's gold: paid for the time since the last payment, up to some hours a day ----

    public void FirstEnterFresh()
    {
        GuardCurDataRewardTime = 0;
        StampGuard();
    }

    double GetGuardCurDataRewardLeftTime()
    {
        if (Calendar.DaysSince(ref GuardGetRewardDay) > 0)
            GuardCurDataRewardTime = 0;
        double allowance = Math.Max(0, Config.Double(ConfigKey.CAMP_SOLDIER_REWARD_MAX_TIME) - GuardCurDataRewardTime);
        return Math.Min(allowance, Calendar.Since(ref GuardGetRewardTime) / 1000);
    }

    public double GetGuardCurDataRewardCount() => GuardGold(GetGuardCurDataRewardLeftTime());

    public double AddGuardReward()
    {
        double seconds = GetGuardCurDataRewardLeftTime(),
            gold = GuardGold(seconds);
        if (gold <= 0)
            return gold;
        GuardCurDataRewardTime += seconds;
        StampGuard();
        return gold;
    }

    static double GuardGold(double seconds) => seconds * Config.Double(ConfigKey.CAMP_SOLDIER_REWARD_PARAMS) * NpcMgr.GoldFactor;

    void StampGuard() => (GuardGetRewardTime, GuardGetRewardDay) = (DateTimeUtil.Now, Calendar.Today);
}
