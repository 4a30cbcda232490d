namespace Vornic;

/// <summary>One task in the list. It holds the saved entry itself, so that a claimed achievement turns into its next step.</summary>
public abstract class CampTaskCell : UIView
{
    public Button m_Btn = null!;
    public Node m_OnGoing = null!,
        m_Claimable = null!,
        m_Received = null!;
    public Image m_AwardIcon = null!,
        m_Progress = null!,
        m_TargetIcon = null!;
    public Text m_Title = null!,
        m_AwardAmount = null!,
        m_Amount = null!,
        m_IName = null!,
        m_TaskTargetText = null!,
        m_TaskTargetAmount = null!;

    NpcQuestItemDTO m_DTO = null!;
    CampTaskDetails m_Parent = null!;
    bool m_IsAchievement;

    // The index of its entry in NpcMgr.NpcQuestList. Achievements get the numbers after the last.
    int m_Index;

    /// <summary>Sorts tasks: first those that can be claimed, then those under way.</summary>
    public int m_ShowIndex { get; private set; }

    public void InitNode(NpcQuestItemDTO entry, int index, CampTaskDetails window, bool isAchievement)
    {
        (m_DTO, m_Index, m_Parent, m_IsAchievement) = (entry, index, window, isAchievement);
        m_Btn.AddClickListener(OnReceive);
    }

    public void UIFresh()
    {
        var task = new CampTaskInfo(NpcMgr.TaskOf(m_DTO)!, m_DTO.cur);
        m_Title.Content = task.Title;
        ShowTarget(task);
        (m_Amount.Content, m_Progress.FillAmount) = (task.Progress, task.Fill);
        m_AwardIcon.ShowItem(task.Reward.id);
        m_AwardAmount.Content = UiTools.FormateMoneyUP(task.RewardAmount);
        ChangeStateAndIndex();
    }

    /// <summary>Whether the cell can show a task with this kind of condition.</summary>
    protected virtual bool Shows(float kind) => kind is FilterTypeConstVal.GET_ITEM or FilterTypeConstVal.KILL_ZOMBIE or FilterTypeConstVal.GET_ITEM_BY_TYPE;

    void ShowTarget(CampTaskInfo task)
    {
        if (!Shows(task.Kind))
        {
            GameLogger.LogError("该条件类型未告知如何显示 taskCfg.taskCondition[0] = " + task.Kind);
            return;
        }
        (m_TaskTargetText.Content, m_IName.Content) = (task.Description, task.TargetName);
        m_TaskTargetAmount.Content = NumberText.Short(task.Target);
        AssetHelper.SetSpriteByName(m_TargetIcon, task.TargetIcon);
    }

    void ChangeStateAndIndex()
    {
        m_OnGoing.Active = m_DTO.state == NpcState.OnGoing;
        m_Claimable.Active = m_DTO.state == NpcState.UnReceived;
        m_Received.Active = m_DTO.state == NpcState.Received;
        m_ShowIndex =
            m_Index
            + m_DTO.state switch
            {
                NpcState.UnReceived => 10000,
                NpcState.OnGoing => 20000,
                _ => 30000,
            };
    }

    void OnReceive()
    {
        var survivors = SystemMgr.Current.m_NpcMgr;
        var from = m_AwardIcon.Node.Position;
        if (!m_IsAchievement)
            survivors.ReceiveQuestReward(m_Index, from);
        else if (survivors.ReceiveAchievementReward(m_DTO, from).Count > 0)
            CampsiteUI.Shown?.FreshNodeInfo(); // shows a building that the task has unlocked, without its construction
        m_Parent.UIFresh();
    }
}

/// <summary>An achievement, or the task of a survivor with a post. These may also ask for a number of owned items.</summary>
public sealed class CampTaskDetails_TotalTaskItem : CampTaskCell
{
    protected override bool Shows(float kind) => base.Shows(kind) || kind is FilterTypeConstVal.CUR_ITEM_NUM or FilterTypeConstVal.CUR_ITEM_NUM_BY_TYPE;
}

public sealed class CampTaskDetails_DayTaskItemUI : CampTaskCell;
