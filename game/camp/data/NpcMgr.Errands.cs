namespace Vornic.DataMgr;

// The old woman's tasks. Steps of the camp's introduction bring them, and she gives them one after the other, so that none is lost.
public partial class NpcMgr
{
    static CampGuidMgr Introduction => SystemMgr.Current.m_CampGuidMgr;

    /// <summary>Called after a step of the introduction. Claims the old woman's finished task, and gives her the next one unless one is running.</summary>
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
        // AfterInit may begin a new day, which replaces the figures' entries.
        AfterInit();
        CampsiteUI.Shown?.FreshAllNpcTaskState();
    }

    void GiveNextErrand(int index)
    {
        var figure = m_Data.npcQuestList[index];
        if (figure.npcId != GameConstVal.Npc_OldWoman || figure.state is NpcState.OnGoing or NpcState.UnReceived)
            return;
        var steps = TemplateHelper.CampStepConfig.items;
        // A new day removes a claimed task. All tasks of earlier steps have been given by then, so only the present step's can be missing.
        int last = steps.FirstOrDefault(step => step.nextTaskId > 0 && step.nextTaskId == figure.npcQuestId)?.id ?? Introduction.m_Data.curStep - 1;
        if (steps.FirstOrDefault(step => step.id > last && step.nextTaskId > 0 && Introduction.GetStepFinished(step.id)) is not { } next)
            return;
        Give(figure, TemplateHelper.CampTasksConfig.Get(next.nextTaskId));
        SaveData();
        Events.TaskStateChanged.Send(index, figure.state);
    }

    // ---- the boy Milo, who is missing for some time ----

    static bool BoyIsFound => SystemMgr.Current.m_PassMgr.CheckBranchPassEnterd(BoyStage);

    public void SetShowBoyNpc(bool state)
    {
        m_Data.showBoyNpc = state;
        SaveData();
    }

    /// <summary>
    /// Whether the boy Milo is in the camp. A player may find him before he is reported missing, and the stage with him can't be played again. Then he is
    /// only away during that step.
    /// </summary>
    public bool GetShowBoyNpcState() => !Introduction.IsUnderWay(CampGuidMgr.BoyIsLostStep) && (m_Data.showBoyNpc || BoyIsFound);

    static bool AsksForTheBoy(CampTasksItem task) => task.taskCondition is [FilterTypeConstVal.GET_ITEM, SpecialItemIdConstVal.NPC_BOY, _];

    /// <summary>Finishes the task to find Milo if he had been found before it was given.</summary>
    void EndVainSearch()
    {
        if (
            BoyIsFound
            && m_Data.npcQuestList.Find(figure => figure.state == NpcState.OnGoing && TaskOf(figure) is { } task && AsksForTheBoy(task)) is { } search
        )
            Give(search, TaskOf(search));
    }
}
