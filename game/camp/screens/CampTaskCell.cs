namespace Vornic;

/// <summary>A line of the list of tasks. It holds the manager's own entry, so a claimed achievement turns into its next step.</summary>
public abstract class CampTaskCell : View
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

    public int Rank =>
        m_DTO.state switch
        {
            NpcState.UnReceived => 0,
            NpcState.OnGoing => 1,
            _ => 2,
        };

    public void InitNode(NpcQuestItemDTO entry) => m_DTO = entry;

    public void UIFresh()
    {
        var task = new CampTaskInfo(NpcMgr.TaskOf(m_DTO)!, m_DTO.cur);
        (m_Title.Content, m_TaskTargetText.Content) = (task.Title, task.Description);
        (m_IName.Content, m_TaskTargetAmount.Content) = (task.TargetName, CampItemViews.Short(task.Target));
        AssetHelper.SetSpriteByName(m_TargetIcon, task.TargetIcon);
        (m_Amount.Content, m_Progress.FillAmount) = (task.Progress, task.Fill);
        m_AwardIcon.ShowItem(task.Reward.id);
        m_AwardAmount.Content = UiTools.FormateMoneyUP(task.RewardAmount);
        m_OnGoing.Active = m_DTO.state == NpcState.OnGoing;
        m_Claimable.Active = m_DTO.state == NpcState.UnReceived;
        m_Received.Active = m_DTO.state == NpcState.Received;
    }
}

public sealed class CampTaskDetails_TotalTaskItem : CampTaskCell;

public sealed class CampTaskDetails_DayTaskItemUI : CampTaskCell;
