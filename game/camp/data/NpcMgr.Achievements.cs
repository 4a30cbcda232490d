namespace Vornic.DataMgr;

// An achievement is a chain of tasks of one kind. It has one entry in the saved data, which turns into the next step when a step is claimed.
public partial class NpcMgr
{
    public NpcQuestItemDTO? GetAchievementById(int id) => m_Data.achievementMap.Values.FirstOrDefault(step => step.npcQuestId == id);

    /// <summary>The steps of an achievement, in the order in which they may start.</summary>
    static List<CampTasksItem> Chain(int kind)
    {
        var chain = TemplateHelper.CampTasksKindMap.GetValueOrDefault(kind) ?? [];
        if (chain is [{ startCondition.Length: > 0 }, ..])
            chain.Sort(static (a, b) => (a.startCondition.LastOrDefault(), a.id).CompareTo((b.startCondition.LastOrDefault(), b.id)));
        return chain;
    }

    /// <summary>Returns the achievement's saved entry. If its step has been claimed, the entry is first moved to the next step.</summary>
    NpcQuestItemDTO? FreshChain(int kind)
    {
        var chain = Chain(kind);
        if (chain.Count == 0)
            return null;
        if (!m_Data.achievementMap.TryGetValue($"{kind}", out var entry))
            m_Data.achievementMap[$"{kind}"] = entry = new();
        int at = chain.FindIndex(task => task.id == entry.npcQuestId);
        if (at >= 0 && (entry.state != NpcState.Received || at == chain.Count - 1))
            return entry;

        var next = chain[at + 1];
        if (at < 0 || !next.taskCondition.SequenceEqual(chain[at].taskCondition))
            entry.cur = FilterFactory.m_Instance.GetDefault(next.taskCondition);
        (entry.npcQuestId, entry.state) = (next.id, AchievementInitState(next));
        if (entry.state == NpcState.OnGoing)
            Begin(entry, next);
        SaveData();
        return entry;
    }

    // A step that opens with a conversation isn't started here but by CheckAchievement.
    static int AchievementInitState(CampTasksItem task) =>
        task.startCondition.Length == 0 || MayStart(task) && TemplateHelper.DialogueConfig.Get(task.startDialogue) == null ? NpcState.OnGoing : NpcState.None;

    static bool MayStart(CampTasksItem task) => task.startCondition.Length == 0 || FilterFactory.m_Instance.Filter(task.startCondition);

    /// <summary>
    /// Starts all steps that are due. The first that opens with a conversation is returned instead; calling it starts the step and plays the
    /// conversation.
    /// </summary>
    public Action? CheckAchievement()
    {
        if (!TasksAreOpen)
            return null;
        foreach (var row in TemplateHelper.CampAchievement.items)
        {
            if (FreshChain(row.type) is not { state: NpcState.None } entry || TaskOf(entry) is not { } task || !MayStart(task))
                continue;
            if (task.startDialogue > 0)
                return () =>
                {
                    Start();
                    CampDialogue.Play(task.startDialogue, () => ClaimIfFinished(entry));
                };
            Start();

            void Start()
            {
                Begin(entry, task);
                SaveData();
            }
        }
        return null;
    }

    void ClaimIfFinished(NpcQuestItemDTO entry)
    {
        if (entry.state == NpcState.UnReceived)
            CheckReceiveAchieve(entry, CampsiteUI.Shown?.m_OldWamonIcon.Position ?? default);
    }

    /// <summary>The first step of an achievement that waits to be claimed.</summary>
    public NpcQuestItemDTO? CheckAchieve() => TasksAreOpen ? m_Data.achievementMap.Values.FirstOrDefault(step => step.state == NpcState.UnReceived) : null;

    // ---- claiming ----

    /// <summary>Claims a step of an achievement without conversations or effects. Returns an empty list when it can't be claimed.</summary>
    public List<ItemDTO> ReceiveAchievementReward(NpcQuestItemDTO dto, Vector3 showPosition) => ClaimStep(dto, showPosition) ?? [];

    /// <summary>Claims a step of an achievement, plays its last conversation and then shows what it brought.</summary>
    public void CheckReceiveAchieve(NpcQuestItemDTO dto, Vector3 showPosition)
    {
        if (TaskOf(dto) is not { } task || ClaimStep(dto, showPosition) is not { } rewards)
            return;
        var camp = SystemMgr.Current.m_CampNpcBhvrMgr;
        int afterBuilding = task.endDialogue.ElementAtOrDefault(1);
        Action? show = (SpecialAchievement)task.id switch
        {
            SpecialAchievement.ACHIEVEMENT_CLOTH => Logged("得衣服", () => UIManager.Instance.Show(Wndid.CampGetClothUI, rewards[0])),
            SpecialAchievement.ACHIEVEMENT_SLIDER => Logged("建滑梯", () => camp.BuildSlider(afterBuilding)),
            SpecialAchievement.ACHIEVEMENT_MOVIE => Logged("建影院", () => camp.BuildMovie(afterBuilding)),
            SpecialAchievement.ACHIEVEMENT_ROBORTARM => Logged("建机械臂", () => camp.BuildRobotArm(afterBuilding)),
            _ => null,
        };
        if (rewards is [var first, ..])
            Sprites.Prepare([TemplateHelper.ItemData.Get(first.itemId)!.image_grow]).LogFailure();
        CampDialogue.Play(task.endDialogue.FirstOrDefault(), show);

        static Action Logged(string line, Action act) => (() => GameLogger.Log(line)) + act;
    }

    List<ItemDTO>? ClaimStep(NpcQuestItemDTO entry, Vector3 showPosition)
    {
        if (Claim(entry, showPosition) is not { } rewards)
            return null;
        var task = TaskOf(entry)!;
        PutUpBuilding(task);
        FreshChain(task.kind);
        if (rewards.FindLast(reward => TemplateHelper.ItemData.Get(reward.itemId)!.showtype == ItemTypeConstVal.SKIN) is { } skin)
        {
            SystemMgr.Current.m_MiscMgr.CurSkin = skin.itemId;
            Events.SkinChange.Send();
        }
        return rewards;
    }

    // ---- buildings ----

    /// <summary>Opens the building that a step of an achievement unlocks, and subtracts the material that the step asked for.</summary>
    static void PutUpBuilding(CampTasksItem task)
    {
        var camp = SystemMgr.Current.m_CampNpcBhvrMgr;
        switch ((SpecialAchievement)task.id)
        {
            case SpecialAchievement.ACHIEVEMENT_SLIDER:
                camp.CampSliderActStart();
                UseMaterial(BehaviorTypeConstVal.CAMP_REPAIR_SLIDER);
                break;
            case SpecialAchievement.ACHIEVEMENT_MOVIE:
                camp.CampMovieActStart();
                UseMaterial(BehaviorTypeConstVal.CAMP_REPAIR_MOVIE);
                break;
            case SpecialAchievement.ACHIEVEMENT_ROBORTARM:
                UseMaterial(BehaviorTypeConstVal.OPT_CAMP_ROBORT_ARM);
                break;
        }

        void UseMaterial(int operation) => SpendUpTo((int)task.taskCondition[1], task.taskCondition[2], operation);
    }

    /// <summary>Whether a building stands. It does once the achievement's step for it has been claimed.</summary>
    public bool IsShowBuilding(SpecialAchievement sa)
    {
        int kind = (int)sa / 100;
        if (sa == SpecialAchievement.ACHIEVEMENT_CLOTH || !m_Data.achievementMap.TryGetValue(kind.ToString(), out var entry))
            return false;
        bool reached = false;
        foreach (var task in Chain(kind))
        {
            if (task.id == entry.npcQuestId)
                return reached || task.id == (int)sa && entry.state == NpcState.Received;
            reached |= task.id == (int)sa;
        }
        return false;
    }
}
