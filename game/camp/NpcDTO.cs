namespace Vornic;

/// <summary>The survivors and what the camp owns. Times are milliseconds.</summary>
public class NpcDTO
{
    /// <summary>One for each figure that stands in the camp.</summary>
    public List<NpcQuestItemDTO> npcQuestList = [];
    public double lastAdShowTime,
        leftAdHeart;
    public int heartAdWatchTimes;

    /// <summary>Came since the camp last said so.</summary>
    public double newAddNpcCount;
    public double lastFreshTime;
    public Dictionary<string, ItemDTO> npcMap = [],
        npcAwardMap = [];
    public List<NpcRedHeartItemDTO> npcRedHeartList = [];
    public double GuardGetRewardDay,
        GuardCurDataRewardTime,
        GuardGetRewardTime;
    public Dictionary<string, int> CampShopTimesMap = [];
    public double OpenCampTime;
    public Dictionary<string, SkillItemDTO> campBuffMap = [];
    public int campShowLevel = 1;
    public Dictionary<string, NpcQuestItemDTO> achievementMap = [];
    public bool showBoyNpc = true;
}

/// <summary>A survivor's task, or a step of an achievement.</summary>
public class NpcQuestItemDTO
{
    public string? npcId;

    /// <summary>-1: none.</summary>
    public int npcQuestId;

    /// <summary>One of <see cref="NpcState"/>.</summary>
    public int state;
    public double cur;

    /// <summary>The production slots bound to the figure, -1 for none.</summary>
    public int lockRedHeartIndex,
        lockWorkerIndex;

    public NpcQuestItemDTO() { }

    public NpcQuestItemDTO(string npcId, int npcQuestId)
    {
        this.npcId = npcId;
        this.npcQuestId = npcQuestId;
        state = NpcState.OnGoing;
        lockRedHeartIndex = lockWorkerIndex = -1;
    }

    public NpcQuestItemDTO(string npcId)
        : this(npcId, -1) => state = NpcState.None;
}

public static class NpcState
{
    public const int None = 0,
        OnGoing = 1,
        UnReceived = 2,
        Received = 3;
}

/// <summary>What a survivor produces and what lies waiting beside him.</summary>
public class NpcRedHeartItemDTO
{
    public Dictionary<string, int> dropRes = [];
    public string? npcId;
    public double lastWorkerFreshDay,
        lastWorkerFreshTime;
    public int dropDiamondNum,
        curDayDropDiamondTimes;
    public bool WorkerHasFocusOn,
        WorkerHasFrozen;
    public double lastFreshDay,
        lastFreshTime;
    public int dropHeartNum,
        curDropResNum,
        curDayDropHeartNum,
        forceAddHeartNumCount;
    public bool HasFocusOn,
        LockHasFocusOnTemp,
        HasFrozen;
    public double DailyConsumeBalanceTime;
}
