/*
 * Builds the camp's figures from the roster and takes survivors out again after an absence. Fresh
 * settles the figures with a post first, then AddOrdinaryFigures tops up the other kinds in
 * proportion to their numbers, and ResetRedHeartInfo comes last because it binds slots to the
 * finished list. NpcLeave shrinks figures, slots and roster, then recomputes what depends on the
 * head count.
 */
namespace Vornic.DataMgr;

// Chooses which survivors of the roster stand in the camp as figures, and which leave after a long absence.
public partial class NpcMgr
{
    const int LeavingDialogue = 1002;

    /// <summary>Adds figures for newcomers. With <paramref name="task"/> a new day begins, and all figures are chosen again with new tasks.</summary>
    public void Fresh(bool task)
    {
        // While tasks are closed, lastFreshTime stays as it is, so AfterInit asks for the new day
        // again.
        if (task && TasksAreOpen)
        {
            // Ordinary figures are dropped here, even with a running task, and AddOrdinaryFigures
            // makes new ones. Figures with a post keep a running or unclaimed task.
            m_Data.npcQuestList =
            [
                .. m_Data
                    .npcQuestList.Where(figure => HasPost(figure.npcId) && Held(figure.npcId) > 0)
                    .Select(figure => figure.state is NpcState.OnGoing or NpcState.UnReceived ? figure : RandomQuest(figure.npcId!)),
            ];
            m_Data.lastFreshTime = Calendar.GameDay;
        }
        foreach (var row in TemplateHelper.NotFreshNpcList)
            if (Held(row.id) > 0 && Figures(row.id) == 0)
                m_Data.npcQuestList.Add(TasksAreOpen ? RandomQuest(row.id) : new(row.id));
        ResetShowNumAndRedHeart(task);
    }

    public void ResetShowNumAndRedHeart(bool task)
    {
        AddOrdinaryFigures(withTasks: task && TasksAreOpen);
        ResetRedHeartInfo(task);
    }

    int Figures(string npcId) => m_Data.npcQuestList.Count(figure => figure.npcId == npcId);

    static IEnumerable<string> OrdinaryKinds => TemplateHelper.CampNpcConfig.items.Where(row => row.notFresh != 1).Select(row => row.id);

    /// <summary>Gives each kind of survivor its share of the figures and tasks, at least one of each while there are any left.</summary>
    void AddOrdinaryFigures(bool withTasks)
    {
        int total = GetTotalNum(false),
            level = TemplateHelper.GetCampLevel(total);
        if (total < TemplateHelper.NpcMax[0])
            return;
        // Keeps the value within the top level's range for Scale.
        total = Math.Min(total, TemplateHelper.NpcMax[^1]);
        var (figures, showRatio) = Scale(total, level, TemplateHelper.NpcMax, TemplateHelper.NpcShowMax);
        var (tasks, taskRatio) = Scale(figures, level, TemplateHelper.NpcShowMax, TemplateHelper.NpcTaskMax);
        GameLogger.Log($"totalNum = {total}, campLevel = {level}, showRatio = {showRatio}, showNum = {figures}, taskRatio = {taskRatio}, taskNum = {tasks}");

        int figuresLeft = figures,
            tasksLeft = tasks;
        HashSet<int> kindsGiven = [];
        foreach (string npcId in OrdinaryKinds.Where(npcId => Held(npcId) > 0).TakeWhile(_ => figuresLeft > 0))
        {
            // Shares round down, but a kind gets at least 1: 5 held of 30 with 10 figures gives 50
            // / 30 = 1. The filter on Held keeps the clamp's upper bound from falling below its
            // lower one.
            int shown = Math.Min(Math.Clamp(Held(npcId) * figures / total, 1, Held(npcId)), figuresLeft);
            int tasked = Math.Min(Math.Max(1, shown * tasks / figures), tasksLeft);
            GameLogger.Log($"npcShowNum = {shown}, npcTaskNum = {tasked}");
            figuresLeft -= shown;
            tasksLeft -= tasked;
            // Starts at the figures already present, so a repeated call adds only missing ones.
            // The shared kindsGiven stops two new figures from drawing the same kind of task.
            for (int i = Figures(npcId); i < shown; i++)
                m_Data.npcQuestList.Add(withTasks && i < tasked ? RandomQuest(npcId, kindsGiven) : new(npcId));
        }
    }

    /// <summary>Maps a number linearly from one range to another. Both lists hold a range (low, high) for each level of the camp.</summary>
    static (int Value, float Ratio) Scale(int value, int level, int[] from, int[] to)
    {
        // Levels count from 1: level 2 reads entries 2 and 3. Mapping 15 from (10, 20) to (4, 8)
        // gives 0.4 * 5 + 4 = 6.
        int low = 2 * level - 2,
            high = low + 1;
        if (from[high] == from[low])
            return (to[low], 0);
        float ratio = (float)(to[high] - to[low]) / (from[high] - from[low]),
            scaled = ratio * (value - from[low]) + to[low];
        return (scaled is > 0 and < 1 ? 1 : (int)scaled, ratio);
    }

    // ---- leaving ----

    /// <summary>Removes some survivors after a long absence of the player: first those without a figure, never one with a task.</summary>
    public void NpcLeave()
    {
        if (!TasksAreOpen)
            return;
        int due = AsManyAsCanBeSpared(LeaversByAbsence());
        // Restarts the clock after the absence was read and even if nobody leaves, so the same
        // absence isn't counted twice.
        OpenCampTime = DateTimeUtil.Now;
        if (due <= 0)
            return;

        // Each survivor without a figure is one entry in the pool. With 5 due and 3 such entries,
        // 2 idle figures go as well.
        var leavers = Pick(OrdinaryKinds.SelectMany(npcId => Enumerable.Repeat(npcId, Math.Max(0, Held(npcId) - Figures(npcId)))), due);
        var idle = Pick(m_Data.npcQuestList.Where(figure => !HasPost(figure.npcId) && figure.npcQuestId < 0), due - leavers.Count);
        LogLeaving(leavers.Count, idle.Count);
        leavers.AddRange(idle.Select(figure => figure.npcId!));
        if (leavers.Count == 0)
            return;

        m_Data.npcQuestList = [.. m_Data.npcQuestList.Except(idle)];
        foreach (string npcId in leavers)
            if (SlotsOf(npcId).MinBy(slot => slot.curDropResNum) is { } emptiest)
                m_Data.npcRedHeartList.Remove(emptiest);
        ResetRedHeartInfo(true);
        foreach (var (npcId, count) in leavers.CountBy(npcId => npcId))
            Items.ReduceItem(new ItemDTO(TemplateHelper.GetItemDataByName(npcId)!.id, count, BehaviorTypeConstVal.OPT_CAMP_NPC_LEAVE));
        // Both calls count the roster, so they must follow the reduction; a lower camp level can
        // lock buffs.
        InitCampBuff(true);
        ResetNpcAtkLevel();
        CampDialogue.Play(LeavingDialogue);
    }

    /// <summary>
    /// With a protection time of 100, a duration of 50 and a maximum of 5, an absence of 230 gives
    /// 130 / 50 = 2.6, so 2 leave.
    /// </summary>
    int LeaversByAbsence()
    {
        if (OpenCampTime == 0)
            return 0;
        double overdue = Calendar.Since(ref m_Data.OpenCampTime) / 1000 - Config.Int(ConfigKey.CAMP_NPC_LEAVE_PROTECT_TIME);
        return (int)Math.Clamp(overdue / Config.Int(ConfigKey.CAMP_NPC_LEAVE_DUR), 0, Config.Int(ConfigKey.CAMP_NPC_LEAVE_MAX));
    }

    /// <summary>
    /// With 12 survivors and a minimum of 10, only 2 of 5 leave. Below the minimum the result is
    /// negative, which the caller treats as nobody.
    /// </summary>
    int AsManyAsCanBeSpared(int leavers)
    {
        if (leavers == 0)
            return 0;
        int total = GetTotalNum(false),
            fewest = TemplateHelper.NpcMax[0];
        GameLogger.Log($"应删人数 = {leavers}, 总NPC数 = {total}");
        if (total - fewest < leavers)
            GameLogger.Log($"触发限制，剩余人数不得少于最小非功能人数 = {fewest}");
        return Math.Min(leavers, total - fewest);
    }

    void LogLeaving(int hidden, int idle)
    {
        var shown = m_Data.npcQuestList.FindAll(figure => !HasPost(figure.npcId));
        GameLogger.Log($"显示NPC数 = {shown.Count}, 有任务NPC数 = {shown.Count(figure => figure.npcQuestId >= 0)}");
        GameLogger.Log($"不显示的npc离开 = {hidden}, 显示d但没任务的npc离开 = {idle}");
    }

    static List<T> Pick<T>(IEnumerable<T> pool, int count) => [.. pool.OrderBy(_ => GameRandom.Fraction).Take(count)];
}
