namespace Vornic.DataMgr;

// The tasks that figures carry.
[AsksForTips(NotFinishedTip)]
public partial class NpcMgr
{
    public const int NotFinishedTip = 3036;

    public static CampTasksItem? TaskOf(NpcQuestItemDTO entry) => TemplateHelper.CampTasksConfig.Get(entry.npcQuestId);

    public List<NpcQuestItemDTO> GetNpcQuestItemDTOListByQuestId(int questId) => m_Data.npcQuestList.FindAll(task => task.npcQuestId == questId);

    // ---- giving ----

    public NpcQuestItemDTO RandomQuest(string npcId) => RandomQuest(npcId, []);

    /// <summary>Draws one of the survivor's kinds of task that hasn't been given yet, then a task of that kind.</summary>
    public NpcQuestItemDTO RandomQuest(string npcId, HashSet<int> kindSet)
    {
        int[] kinds = SurvivorRow(npcId)?.dispatchTasks is [not 0, ..] own ? own : [];
        var open = kinds.Where(kind => !kindSet.Contains(kind)).Select(TemplateHelper.CampTasksKindMap.GetValueOrDefault).OfType<List<CampTasksItem>>();
        if (Draw([.. open], rows => rows[0].taskWeight) is not { } ofKind || Draw(ofKind, row => row.detailWeight) is not { } task)
            return new(npcId);
        kindSet.Add(task.kind);
        return MakeNpcQuestItemDTO(npcId, task.id);
    }

    static T? Draw<T>(List<T> choices, Func<T, int> weight)
        where T : class
    {
        int total = choices.Sum(weight);
        if (total <= 0)
            return null;
        int roll = GameRandom.Range(0, total);
        return choices.Find(choice => (roll -= weight(choice)) < 0);
    }

    public NpcQuestItemDTO MakeNpcQuestItemDTO(string npcId, int npcQuestId)
    {
        var entry = new NpcQuestItemDTO(npcId);
        Give(entry, TemplateHelper.CampTasksConfig.Get(npcQuestId));
        return entry;
    }

    /// <summary>Starts a task. What the player has already done counts, and may finish it at once.</summary>
    static void Give(NpcQuestItemDTO entry, CampTasksItem? task)
    {
        (entry.npcQuestId, entry.state, entry.cur) = (task?.id ?? -1, NpcState.None, 0);
        if (task == null)
            return;
        entry.cur = AsksForTheBoy(task) && BoyIsFound ? 1 : FilterFactory.m_Instance.GetDefault(task.taskCondition);
        Begin(entry, task);
    }

    static void Begin(NpcQuestItemDTO entry, CampTasksItem task) => entry.state = entry.cur >= task.taskCondition[^1] ? NpcState.UnReceived : NpcState.OnGoing;

    // ---- progress ----

    /// <summary>Updates the progress of all tasks and achievements with this kind of condition.</summary>
    public void NpcQuestChange(float conditionType, double param1, double param2)
    {
        if (!TemplateHelper.CampTaskConditonMap.TryGetValue((int)conditionType, out var rows))
            return;
        var running = CampsiteUI.Shown == null ? null : m_Data.npcQuestList.FindAll(static entry => entry.state == NpcState.OnGoing);
        bool moved = false;
        foreach (var row in rows)
        {
            double[] report = [row.id, param1, param2];
            moved |=
                FilterFactory.m_Instance.FilterCampTask(row.taskCondition, report) | FilterFactory.m_Instance.FilterCampAchievement(row.taskCondition, report);
        }
        if (moved)
            SaveData();
        if (running == null)
            return;
        // Hearts and materials can also be picked up in the camp, where the survivor with the task stands and is told at once.
        foreach (var entry in running.Where(static entry => entry.state != NpcState.OnGoing))
            Events.TaskStateChanged.Send(m_Data.npcQuestList.IndexOf(entry), entry.state);
    }

    // ---- claiming ----

    public void ReceiveQuestReward(int index, Vector3 showPosition)
    {
        if (Claim(m_Data.npcQuestList.ElementAtOrDefault(index), showPosition) == null)
            return;
        Events.TaskStateChanged.Send(index, NpcState.Received);
        GiveNextErrand(index);
    }

    /// <summary>Pays a finished task, once. Null when it isn't finished or can't be paid in full.</summary>
    List<ItemDTO>? Claim(NpcQuestItemDTO? entry, Vector3 showPosition)
    {
        if (entry is not { state: NpcState.UnReceived } || TaskOf(entry) is not { } task)
        {
            Events.ShowGameTipsByID.Send(NotFinishedTip);
            return null;
        }
        if (Items.DealItems(task.reward, BehaviorTypeConstVal.OPT_CAMP_RECEIVE_AWARD) is not { } rewards)
            return null;
        if (rewards.Find(reward => TemplateHelper.ItemData.Get(reward.itemId) == null) is { } unknown)
        {
            GameLogger.LogError($"The reward of the camp's task {task.id} names item {unknown.itemId}, which isn't there.");
            return null;
        }
        entry.state = NpcState.Received;
        SaveData();
        foreach (var reward in rewards)
        {
            if (reward.itemId == SpecialItemIdConstVal.GOLD)
                reward.num *= GoldFactor;
            (reward.paramStr1, reward.paramStr2) = ($"{task.id}", entry.npcId);
            Grant(reward, showPosition);
        }
        if (task.fallHeart is [_, var extraDrops])
            GetRedHeartByIndex(entry.lockRedHeartIndex)?.ForceAddDropDes(Parse.Int(extraDrops));
        return rewards;
    }
}
