/*
 * Shows one of several marks by task state and removes itself once the state needs no bubble.
 * NpcBehavior calls Init after creating or reusing it, and SetTaskState at each later change. Taps
 * go back to NpcBehavior, which decides what they do.
 */
namespace Vornic;

/// <summary>The bubble over a survivor with a task: a mark while the task runs, the reward when it is done, a tick once that is claimed.</summary>
public sealed class TaskStateNode : UIView
{
    const float TickSeconds = 3,
        EmptySeconds = .5f;

    public Node m_TaskNode = null!,
        m_RewardNode = null!,
        m_Received = null!,
        m_UnReceive = null!,
        m_Complet = null!;
    public Button m_TaskStateBg = null!,
        m_RewardStateBg = null!;
    public Image m_Reward = null!;

    NpcBehavior m_NpcBehavior = null!;
    /// <summary>
    /// Infinity less any frame time stays infinity, so the bubble lasts until a state sets a limit.
    /// </summary>
    float m_TimeLeft = float.PositiveInfinity;

    protected override void OnCreate()
    {
        m_TaskStateBg.AddClickListener(OpenTaskDetails);
        m_RewardStateBg.AddClickListener(OpenTaskDetails);
    }

    public void Init(NpcBehavior npcBehavior)
    {
        m_NpcBehavior = npcBehavior;
        SetTaskState(npcBehavior.GetTaskState());
    }

    public void SetTaskState(int taskState)
    {
        bool runs = taskState == NpcState.OnGoing,
            ofOldWoman = m_NpcBehavior.IsTargetNpc(GameConstVal.Npc_OldWoman);
        m_TaskNode.Active = runs || taskState == NpcState.Received;
        m_Received.Active = runs && !ofOldWoman;
        // While the task runs, the old woman gets this mark in place of m_Received.
        m_UnReceive.Active = runs && ofOldWoman;
        m_Complet.Active = taskState == NpcState.Received;
        m_RewardNode.Active = taskState == NpcState.UnReceived;
        if (m_RewardNode.Active && TemplateHelper.CampTasksConfig.Get(m_NpcBehavior.GetTaskId())?.reward is [var item, ..])
            AssetHelper.SetSpriteByName(m_Reward, TemplateHelper.ItemData.Get(Parse.Int(item))?.image_grow ?? "");
        // Each call restarts the countdown: a claimed task keeps its tick for 3 seconds from the
        // latest refresh.
        m_TimeLeft = taskState switch
        {
            NpcState.Received => TickSeconds,
            NpcState.None => EmptySeconds,
            _ => float.PositiveInfinity,
        };
    }

    /// <summary>
    /// Despite the name, this opens the details just for a running task; in state UnReceived it
    /// claims the reward.
    /// </summary>
    void OpenTaskDetails() => m_NpcBehavior.RespondClick();

    protected override void OnUpdate()
    {
        if ((m_TimeLeft -= Time.Delta) < 0)
            Node.Destroy();
    }
}
