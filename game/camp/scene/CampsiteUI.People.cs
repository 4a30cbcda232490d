namespace Vornic;

// The survivors who walk about in the scene: one body for each entry of NpcMgr.NpcQuestList.
public sealed partial class CampsiteUI
{
    const string BornNodes = "FightNode/NPCBornNode/",
        RecyclerId = "Npc_recycle";

    readonly List<NpcBehavior> m_NpcBehav = [];
    List<NpcQuestItemDTO> m_CurTaskList = [];

    /// <summary>The index of the next entry for which a survivor's body is created.</summary>
    int m_CreateIndex;
    int m_TaskNpcBornNodeIndex;
    NpcBehavior? m_OldWomanBav,
        m_BoyBav,
        m_Worker01Behaviro;

    public IReadOnlyList<NpcBehavior> Bodies => m_NpcBehav;

    public void ForgetBody(NpcBehavior body) => m_NpcBehav.Remove(body);

    /// <summary>Binds the bodies to the list's entries after the list has changed, and creates missing ones at once.</summary>
    public void FreshAllNpcTaskState()
    {
        BindStandingBodies(always: true);
        while (m_CreateIndex < m_CurTaskList.Count)
            CreateNpc();
        m_NeedsFirstPass = true;
    }

    // A body bound to an old entry or index would claim somebody else's task.
    void BindStandingBodies(bool always = false)
    {
        m_RedHeartPickRecord.Flush(true);
        m_CurTaskList = Roster.NpcQuestList;
        var unbound = new List<NpcBehavior>(m_NpcBehav);
        for (int i = 0; i < m_CurTaskList.Count; i++)
        {
            var entry = m_CurTaskList[i];
            if (unbound.Find(body => body.GetNpcId() == entry.npcId) is not { } found)
                continue;
            unbound.Remove(found);
            if (always || found.GetQuestItem() != entry || found.GetTaskIndex() != i)
                found.Init(entry, i);
        }
        foreach (var body in unbound)
            body.Init(new(body.GetNpcId()), -1);
        m_CreateIndex = 0;
        SkipStandingBodies();
    }

    void SkipStandingBodies()
    {
        while (m_CreateIndex < m_CurTaskList.Count && m_NpcBehav.Exists(body => body.GetTaskIndex() == m_CreateIndex))
            m_CreateIndex++;
    }

    void CreateNpc()
    {
        // The index moves first: input may be blocked until the last body stands, so a bad entry must not be tried for ever.
        int index = m_CreateIndex++;
        var entry = m_CurTaskList[index];
        SkipStandingBodies();
        if (CreateNpcImp(entry, index) is not { } body)
            return;
        switch (entry.npcId)
        {
            case NpcMgr.Boy:
                m_BoyBav = body;
                FreshBoy();
                break;
            case GameConstVal.Npc_OldWoman:
                SystemMgr.Current.m_MiscMgr.GetAndResetHasOpenCampState();
                m_OldWomanBav = body;
                Pin(m_OldWamonIcon, body);
                break;
            case GameConstVal.Npc_drstrange:
                Pin(m_DrstrangeIcon, body);
                break;
            case RecyclerId:
                Pin(m_RecycleIcon, body);
                break;
            case SpecialItemIdConstVal.NPC_WORKER01_STR:
                m_Worker01Behaviro ??= body;
                FreshRepairman();
                break;
        }
    }

    NpcBehavior? CreateNpcImp(NpcQuestItemDTO entry, int index)
    {
        var row = TemplateHelper.CampNpcConfig.Get(entry.npcId ?? "");
        if (row == null || ResManager.Instance.LoadPrefab(row.NpcPath) is not { } template || template.Get<NpcBehavior>() == null)
        {
            GameLogger.LogError($"The survivor '{entry.npcId}' has no body.");
            return null;
        }
        var body = template.Copy(InScene("FightNode/NpcNode")).Get<NpcBehavior>()!;
        body.Node.Position = BirthPlace(entry);
        body.Init(entry, index);
        body.FreshTaskState(false);
        m_NpcBehav.Add(body);
        return body;
    }

    Vector3 BirthPlace(NpcQuestItemDTO entry)
    {
        if (entry.npcId == GameConstVal.Npc_OldWoman)
            return InScene(BornNodes + "OldWomanBornNode").Position;
        if (entry.npcId == CampNpcBehaviorMgr.CookerName)
            return Within(AnyOf("CookBornNode"));
        if (entry.state == NpcState.UnReceived && InScene(BornNodes + "Static").Children is { Count: > 0 } places)
            return places[m_TaskNpcBornNodeIndex++ % places.Count].Position;
        return Within(
            entry.npcId switch
            {
                NpcMgr.Boy => InScene(BornNodes + "BoyBornNode"),
                GameConstVal.Npc_drstrange => InScene(BornNodes + "DrStrangeBornNode"),
                RecyclerId => InScene(BornNodes + "RecycleBornNode"),
                _ => AnyOf("Dynamic"),
            }
        );

        Node AnyOf(string group)
        {
            var areas = InScene(BornNodes + group).Children;
            return areas[GameRandom.Range(0, areas.Count)];
        }
    }

    /// <summary>A random point of an area, which is a node whose scale is its width and height.</summary>
    static Vector3 Within(Node area) =>
        new(area.Position.X + area.LocalScale.X * GameRandom.Range(-.5f, .5f), area.Position.Y + area.LocalScale.Y * GameRandom.Range(-.5f, .5f), 0);

    static void Pin(Node icon, NpcBehavior body)
    {
        Follow(icon, body.GetTaskUINode());
        body.SetForceHasOutlineEffect();
    }

    static void Follow(Node widget, Node anchor) => widget.Get<FollowNode>()!.SetFloowNode(anchor);

    // While the shelter is ruined the builder waits in front of it, below the icon for its repair.
    void FreshRepairman()
    {
        if (m_Worker01Behaviro is not { } builder || !builder.GenerateUiNodeState())
            return;
        Pin(m_RepairBuildIcon, builder);
        if (builder.InActivity)
            return;
        builder.Node.Position = InScene(BornNodes + "WorkerBornNode").Position;
        builder.Node.LocalAngles = new(0, 0, 180);
    }

    // ---- everybody at once ----

    public void ResetOriAnim() => m_NpcBehav.ForEach(body => body.ResetOriAnim());

    public void PlayNPCheerAnim(float time) => m_NpcBehav.ForEach(body => body.PlayCheerAnim(time));

    public void PlayNPCheerAnimAndAddDropRes()
    {
        foreach (var body in m_NpcBehav)
            body.PlayCheerAnim(Roster.ForceAddHeart(body.GetQuestItem()));
        Roster.SaveData();
        Events.CampRedTips.Send();
    }

    public void FreshNpcDropRes(bool withDelay) => m_NpcBehav.ForEach(body => body.FreshDropInfo(withDelay));

    public void FreshNpcDropRes(float startDelay, float endDelay) => m_NpcBehav.ForEach(body => body.FreshDropRes(startDelay, endDelay));

    public void SetWorkerActive(bool state) => m_NpcBehav.ForEach(body => body.SetWorkerActive(state));

    /// <summary>Shows the boy Milo, unless he is missing.</summary>
    public void FreshBoy() => m_BoyBav?.Node.Active = Roster.GetShowBoyNpcState();

    public void FreshOldWomanTaskState() => m_OldWomanBav?.ForceFreshTaskState();

    public Vector3 GetOldWomanTaskNodeUiPos() => m_OldWomanBav?.GetCalcRightAdaptNodePos() ?? default;
}
