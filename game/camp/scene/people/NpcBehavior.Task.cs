namespace Vornic;

// The survivor's entry in the roster, the bubble of his task, and what a tap on him does.
public partial class NpcBehavior
{
    NpcQuestItemDTO m_TaskItem = new("");
    int m_TaskIndex = -1;
    TaskStateNode? m_TaskStateNode;
    DialogNode? m_DialogNode;
    Model m_SkinnedMeshRender = null!;
    bool m_ForceHasOutline,
        m_IsTalking;

    public string GetNpcId() => m_TaskItem.npcId!;

    public int GetTaskId() => m_TaskItem.npcQuestId;

    /// <summary>The index of the survivor's entry in <see cref="DataMgr.NpcMgr.NpcQuestList"/>, or −1 when it is gone.</summary>
    public int GetTaskIndex() => m_TaskIndex;

    public int GetTaskState() => m_TaskItem.state;

    [Kept]
    public bool GetHasTask() => GetTaskState() != NpcState.None;

    public NpcQuestItemDTO GetQuestItem() => m_TaskItem;

    public bool IsTargetNpc(string name) => m_TaskItem.npcId == name;

    public CampNpcItem GetCampNpcItem() => TemplateHelper.CampNpcConfig.Get(GetNpcId())!;

    /// <summary>The node over a standing survivor's head, where his bubbles are shown.</summary>
    public Node GetTaskUINode() => Node.Find("TaskNode")!;

    public Node GetTaskUISitNode() => Node.Find("SitNode")!;

    /// <summary>The position of the task's bubble on the UI.</summary>
    public Vector3 GetCalcRightAdaptNodePos() => m_TaskStateNode.IsAlive() ? m_TaskStateNode.Node.Position : default;

    bool HasOpenTask => GetTaskState() is NpcState.OnGoing or NpcState.UnReceived;

    /// <summary>Binds the survivor's body to an entry of the roster, also when it was bound to another one before.</summary>
    public void Init(NpcQuestItemDTO taskItem, int taskIndex)
    {
        (m_TaskItem, m_TaskIndex) = (taskItem, taskIndex);
        if (HasOpenTask)
            MakeTaskBubble();
        else
            m_TaskStateNode?.Node.Destroy();
        // He may still be waiting because of the task of his former entry.
        if (HasOpenTask || m_AnimTime > Held / 2)
            PlayIdle();
        FreshDropInfo(true);
    }

    void MakeTaskBubble()
    {
        if (!m_TaskStateNode.IsAlive())
            m_TaskStateNode = Bubble<TaskStateNode>(Wndid.TaskStateNode);
        m_TaskStateNode.Init(this);
        SetTaskNodeState();
    }

    /// <summary>Creates a widget that follows the survivor's head.</summary>
    T Bubble<T>(string path, Node? layer = null)
        where T : Component
    {
        var bubble = ResManager.Instance.LoadGameObject(path, layer ?? CampsiteUI.Current!.GetTaskStateNodeTsf());
        bubble.Get<FollowNode>()!.SetFloowNode(GetTaskUINode());
        return bubble.Get<T>()!;
    }

    void SetTaskNodeState()
    {
        if (m_TaskStateNode.IsAlive())
            m_TaskStateNode.Node.Active = !IsLocked && !m_IsTalking;
        if (m_WorkerRewardNode.IsAlive())
            m_WorkerRewardNode.Node.Active = !IsLocked;
    }

    /// <summary>Gives a survivor with a post his outline, whether he has a task or not.</summary>
    public void SetForceHasOutlineEffect()
    {
        m_ForceHasOutline = true;
        FreshOutline();
    }

    void FreshOutline() => m_SkinnedMeshRender.SetShaderValue(Model.RimColor, new Vector4(0, 0, 0, m_ForceHasOutline || HasOpenTask ? 1 : 0));

    public void FreshTaskState(bool fromEnter)
    {
        if (m_TaskStateNode.IsAlive())
            m_TaskStateNode.SetTaskState(GetTaskState());
        SetTaskNodeState();
        FreshOutline();
        if (fromEnter && !IsLocked)
            PlayAnim(m_CurAnimName, true);
        // Once the reward is claimed he no longer waits for the player.
        if (GetTaskState() == NpcState.Received)
        {
            PlayIdle();
            FreshDropRedHeart();
        }
        CheckIdle();
    }

    /// <summary>Like <see cref="FreshTaskState"/>, and creates the bubble if the survivor has just been given a task.</summary>
    public void ForceFreshTaskState()
    {
        if (HasOpenTask)
            MakeTaskBubble();
        FreshTaskState(false);
    }

    public void RespondClick()
    {
        if (IsLocked)
            return;
        if (GetTaskId() <= 0 || !HasOpenTask)
            ShowPlotUi();
        else if (GetTaskState() == NpcState.OnGoing)
            ShowTaskUi();
        else
            Roster.ReceiveQuestReward(m_TaskIndex, GetCalcRightAdaptNodePos());
    }

    void ShowTaskUi()
    {
        UIManager.Instance.Show(Wndid.TaskDetailsUi);
        UIManager
            .Instance.GetOpenPanelCompent<TaskDetailsUi>(Wndid.TaskDetailsUi)!
            .InitDetailsInfo(m_TaskItem, m_TaskIndex, GetTaskUINode(), CloseTaskDetailsUiCallBack);
        BeginTalk();
    }

    void ShowPlotUi()
    {
        Speak();
        BeginTalk();
    }

    /// <summary>Shows a line over the survivor without interrupting what he does.</summary>
    public void ShowOldWomanTaskUi(int plotId)
    {
        Speak().SetPlotId(plotId);
        m_IsTalking = true;
        SetTaskNodeState();
    }

    DialogNode Speak()
    {
        m_DialogNode?.Node.Destroy();
        m_DialogNode = Bubble<DialogNode>(Wndid.DialogUI, CampsiteUI.Current!.m_SpeechNode);
        m_DialogNode.Init(m_TaskItem, PlotCallBack);
        return m_DialogNode;
    }

    void BeginTalk()
    {
        m_IsTalking = true;
        SetTaskNodeState();
        StandStill();
        Node.Up = -Vector3.UnitY; // facing the player
    }

    void PlotCallBack()
    {
        m_DialogNode?.Node.Destroy();
        CloseTaskDetailsUiCallBack();
    }

    void CloseTaskDetailsUiCallBack()
    {
        m_IsTalking = false;
        SetTaskNodeState();
        Resume(0);
    }
}
