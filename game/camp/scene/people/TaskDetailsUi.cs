/*
 * Fills a window from a survivor's roster entry and claims the reward through its button. The
 * opener calls InitDetailsInfo after showing the window, passing the entry's index and a callback.
 * Claiming and closing both end in TouchClose, which runs that callback so that the survivor can
 * stop talking and move on.
 */
namespace Vornic;

/// <summary>Shows a survivor's task in a small window beside him, which closes by itself.</summary>
public sealed class TaskDetailsUi : BaseUi
{
    const float OpenSeconds = 5;

    public Node TaskAdaptNode = null!,
        WaitRewardBtn = null!;
    public Text TitleText = null!,
        prNum = null!,
        Num = null!;
    public Image taskIcon = null!,
        passProgress = null!,
        icon = null!;
    public Button RewardBtn = null!;

    int m_TaskIndex;
    Action? m_CloseCallBack;

    protected override void InitOnceInfo() => RewardBtn.AddClickListener(ReceiveReward);

    public override void Init(object? arg) => CloseAfter(OpenSeconds, Clock.Game);

    public void InitDetailsInfo(NpcQuestItemDTO taskItem, int taskIndex, Node adaptNode, Action closeCallBack)
    {
        (m_TaskIndex, m_CloseCallBack) = (taskIndex, closeCallBack);
        TaskAdaptNode.Area!.Offset = UiTools.WorldToRectPos(Node, adaptNode.Position);
        // UnReceived means that the task is done and its reward unclaimed, so just one of the two
        // buttons shows.
        RewardBtn.Node.Active = taskItem.state == NpcState.UnReceived;
        WaitRewardBtn.Active = !RewardBtn.Node.Active;
        // The index and callback are already stored here, so closing still releases the survivor
        // when his entry has no task row.
        if (NpcMgr.TaskOf(taskItem) is not { } row)
            return;

        var task = new CampTaskInfo(row, taskItem.cur);
        (TitleText.Content, prNum.Content, passProgress.FillAmount) = (task.Title, task.Progress, task.Fill);
        AssetHelper.SetSpriteByName(taskIcon, task.TargetIcon);
        AssetHelper.SetSpriteByName(icon, task.Reward.image_grow);
        Num.Content = UiTools.FormateMoneyUP(task.RewardAmount);
    }

    void ReceiveReward()
    {
        SystemMgr.Current.m_NpcMgr.ReceiveQuestReward(m_TaskIndex, RewardBtn.Node.Position);
        TouchClose();
    }

    public override void TouchClose()
    {
        m_CloseCallBack?.Invoke();
        base.TouchClose();
    }
}
