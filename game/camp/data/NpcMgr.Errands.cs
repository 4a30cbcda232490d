namespace Vornic.DataMgr;

// The old woman's errands: each step of the camp's introduction brings one. She asks for them one after the other, and forgets none.
public partial class NpcMgr
{
    static CampGuidMgr Introduction => SystemMgr.Current.m_CampGuidMgr;

    /// <summary>A step of the introduction is over. An errand that is done is paid for, and she has the next if she doesn't wait for one.</summary>
    public void CampStepEnd(int curStep)
    {
        int index = m_Data.npcQuestList.FindIndex(figure => figure.npcId == GameConstVal.Npc_OldWoman);
        if (index >= 0)
        {
            if (m_Data.npcQuestList[index].state == NpcState.UnReceived)
                ReceiveQuestReward(index, CampsiteUI.Shown?.GetOldWomanTaskNodeUiPos() ?? default);
            GiveNextErrand(index);
            if (TemplateHelper.CampStepConfig.Get(curStep)?.nextTaskId > 0)
                return;
        }
        // This may begin a new day under the feet of the figures that stand there.
        AfterInit();
        CampsiteUI.Shown?.FreshAllNpcTaskState();
    }

    void GiveNextErrand(int index)
    {
        var figure = m_Data.npcQuestList[index];
        if (figure.npcId != GameConstVal.Npc_OldWoman || figure.state is NpcState.OnGoing or NpcState.UnReceived)
            return;
        var steps = TemplateHelper.CampStepConfig.items;
        // One that is paid for is forgotten overnight; by then she has asked for all that were due.
        int last = steps.FirstOrDefault(step => step.nextTaskId > 0 && step.nextTaskId == figure.npcQuestId)?.id ?? Introduction.m_Data.curStep - 1;
        if (steps.FirstOrDefault(step => step.id > last && step.nextTaskId > 0 && Introduction.GetStepFinished(step.id)) is not { } next)
            return;
        Give(figure, TemplateHelper.CampTasksConfig.Get(next.nextTaskId));
        SaveData();
        Events.TaskStateChanged.Send(index, figure.state);
    }

    // ---- the boy, whom she misses for a while ----

    static bool BoyIsFound => SystemMgr.Current.m_PassMgr.CheckBranchPassEnterd(BoyStage);

    public void SetShowBoyNpc(bool state)
    {
        m_Data.showBoyNpc = state;
        SaveData();
    }

    /// <summary>Whether he is in the camp. The stage in which he is found comes only once: who has won it early misses him only while she tells of it.</summary>
    public bool GetShowBoyNpcState() => !Introduction.IsUnderWay(CampGuidMgr.BoyIsLostStep) && (m_Data.showBoyNpc || BoyIsFound);

    static bool AsksForTheBoy(CampTasksItem task) => task.taskCondition is [FilterTypeConstVal.GET_ITEM, SpecialItemIdConstVal.NPC_BOY, _];

    /// <summary>Finishes the search of who had found him before it began.</summary>
    void EndVainSearch()
    {
        if (
            BoyIsFound
            && m_Data.npcQuestList.Find(figure => figure.state == NpcState.OnGoing && TaskOf(figure) is { } task && AsksForTheBoy(task)) is { } search
        )
            Give(search, TaskOf(search));
    }
}
