namespace Vornic;

/// <summary>
/// The production slot of one survivor in the camp: the drops that wait beside him, a builder's medals, and when the supplies that he uses
/// were last subtracted. Times are milliseconds since 1970. The caller saves.
/// </summary>
public class NpcRedHeartItemDTO
{
    const int MostWorkerRolls = 1000;
    const double ShortestUpkeep = DateTimeUtil.m_Hour_Secs * DateTimeUtil.m_Sec_Mills;

    /// <summary>The drops that wait in the slot: their number by item id.</summary>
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

    /// <summary>Hearts saved by older versions; −1 once they have been moved to <see cref="dropRes"/>.</summary>
    public int dropHeartNum;
    public int curDropResNum,
        curDayDropHeartNum;

    /// <summary>The number of waiting drops that were rewards. They don't count towards the limit.</summary>
    public int forceAddHeartNumCount;
    public bool HasFocusOn,
        LockHasFocusOnTemp,
        HasFrozen;
    public double DailyConsumeBalanceTime;

    public NpcRedHeartItemDTO() { }

    public NpcRedHeartItemDTO(string npcId)
    {
        this.npcId = npcId;
        lastFreshTime = lastWorkerFreshTime = DailyConsumeBalanceTime = DateTimeUtil.Now;
        lastFreshDay = lastWorkerFreshDay = Calendar.GameDay;
    }

    static bool StepFinished(int step) => SystemMgr.Current.m_CampGuidMgr.GetStepFinished(step);

    static CampResDrop_paramsItem DropTable() => SystemMgr.Current.m_CampDropMgr.GetResDropItem();

    /// <summary>Seconds for one drop, or 0 for a survivor who drops nothing.</summary>
    int FallPeriod() => NpcMgr.SurvivorRow(npcId)?.FallDurTime.FirstOrDefault() ?? 0;

    public void MergeData()
    {
        if (dropHeartNum <= 0)
            return;
        dropRes = new() { [$"{SpecialItemIdConstVal.RED_HEART}"] = dropHeartNum };
        (curDropResNum, dropHeartNum) = (dropHeartNum, -1);
    }

    // ---- drops ----

    /// <summary>Adds one drop for each period that has passed. At most as many can wait as fall in <paramref name="maxTime"/> seconds.</summary>
    public void FreshNpcDropRes(int maxTime)
    {
        int period = FallPeriod();
        if (HasFrozen || period <= 0 || !StepFinished(CampNpcBehaviorMgr.ShelterStep))
            return;
        int room = maxTime / period - (curDropResNum - forceAddHeartNumCount);
        if (room <= 0)
        {
            ResetRedHeartTime();
            return;
        }
        if (Calendar.GameDaysSince(ref lastFreshDay) > 0)
            (curDayDropHeartNum, lastFreshDay) = (0, Calendar.GameDay);
        room = Math.Min(room, Config.Int(ConfigKey.CAMP_HEART_DAYFALL_MAX) - curDayDropHeartNum);

        double periodMs = period * 1000.0;
        int due = (int)Math.Min(room, Calendar.Since(ref lastFreshTime) / periodMs);
        for (int i = 0; i < due; i++)
            curDayDropHeartNum += AddCampDropResImp();
        // An unfinished period counts next time, unless a limit has been reached.
        lastFreshTime = due < room ? lastFreshTime + due * periodMs : DateTimeUtil.Now;
    }

    /// <summary>Adds drops as a reward, whatever the limits. False for a survivor who drops nothing.</summary>
    public bool ForceAddDropDes(int count)
    {
        if (FallPeriod() <= 0)
            return false;
        var row = DropTable();
        for (int i = 0; i < count; i++)
            forceAddHeartNumCount += AddCampDropResImp(row);
        return true;
    }

    public int AddCampDropResImp() => AddCampDropResImp(DropTable());

    /// <summary>Draws a drop and adds it to the slot. Returns the number added, 0 or 1.</summary>
    public int AddCampDropResImp(CampResDrop_paramsItem row)
    {
        int id = GenerateAddCampResId(row);
        if (id <= 0)
            return 0;
        dropRes[$"{id}"] = dropRes.GetValueOrDefault($"{id}") + 1;
        curDropResNum++;
        return 1;
    }

    public int GenerateAddCampResId(CampResDrop_paramsItem row) => CampResDropMgr.Draw(row);

    /// <summary>Takes drops out of the slot and returns how many there were.</summary>
    public int PickUpDropRes(string dropId, int num)
    {
        int taken = Math.Min(num, dropRes.GetValueOrDefault(dropId));
        if (taken < num)
            GameLogger.LogError(" 领取的数量 异常 ");
        if (taken > 0)
            dropRes[dropId] -= taken;
        forceAddHeartNumCount = Math.Max(0, forceAddHeartNumCount - taken);
        ReGenerateCurCount();
        return taken;
    }

    public void ReGenerateCurCount() => curDropResNum = dropRes.Values.Sum();

    public void ResetRedHeartTime() => lastFreshTime = DateTimeUtil.Now;

    // ---- a worker's medals ----

    /// <summary>Rolls for a builder's medal, once for each period that has passed. Only rolls that bring something count towards the daily limit.</summary>
    public void FreshWorkerState()
    {
        if (WorkerHasFrozen)
            return;
        int period = Config.Int(ConfigKey.CAMP_WORKER_DUR),
            limit = Config.Int(ConfigKey.CAMP_WORKER_REWARD_MAXTIME) / period;
        if (Calendar.GameDaysSince(ref lastWorkerFreshDay) > 0)
            (curDayDropDiamondTimes, lastWorkerFreshDay) = (0, Calendar.GameDay);
        else if (curDayDropDiamondTimes >= limit)
            return;

        double periodMs = period * 1000.0;
        int rolls = (int)Math.Min(MostWorkerRolls, Calendar.Since(ref lastWorkerFreshTime) / periodMs);
        for (int i = 0; i < rolls && curDayDropDiamondTimes < limit; i++)
            Roll();
        lastWorkerFreshTime = curDayDropDiamondTimes < limit ? lastWorkerFreshTime + rolls * periodMs : DateTimeUtil.Now;
    }

    void Roll()
    {
        int[] weights = Config.Ints(ConfigKey.CAMP_WORKER_REWARD_WEIGHT);
        int roll = GameRandom.Range(0, 1001),
            sum = 0;
        int outcome = Array.FindIndex(weights, weight => (sum += weight) >= roll);
        int amount = Config.Ints(ConfigKey.CAMP_WORKER_REWARD_NUM).ElementAtOrDefault(outcome);
        if (amount < 1)
            return;
        curDayDropDiamondTimes++;
        if (Config.Ints(ConfigKey.CAMP_WORKER_REWARD_CONTENT)[outcome] == SpecialItemIdConstVal.MDT)
            dropDiamondNum += amount;
    }

    public int PickUpDiamond()
    {
        int waiting = Math.Max(0, dropDiamondNum);
        dropDiamondNum = 0;
        return waiting;
    }

    // ---- a slot without a figure is frozen: it produces nothing, also not afterwards for that time ----

    public void CheckDropHeartRrozen()
    {
        if (HasFocusOn && HasFrozen)
            ResetRedHeartTime();
        HasFrozen = !HasFocusOn;
    }

    public void CheckWorkerRrozenStae()
    {
        bool works = WorkerHasFocusOn && NpcMgr.IsWorker(npcId);
        if (works && WorkerHasFrozen)
            lastWorkerFreshTime = DateTimeUtil.Now;
        WorkerHasFrozen = !works;
    }

    // ---- supplies that the survivor uses ----

    /// <summary>The milliseconds for which the survivor's supplies have to be subtracted now: 0 until it is more than an hour.</summary>
    public double BalanceConsume()
    {
        double unpaid = Calendar.Since(ref DailyConsumeBalanceTime);
        if (unpaid <= ShortestUpkeep || !StepFinished(CampNpcBehaviorMgr.RichGuidStep))
            return 0;
        ResetConsume();
        return unpaid;
    }

    public void ResetConsume() => DailyConsumeBalanceTime = DateTimeUtil.Now;
}
