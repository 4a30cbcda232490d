namespace Vornic;

/// <summary>The gold that waits at the guard.</summary>
public sealed class GuardRewardNode : View
{
    public Button m_RewardStateBg = null!;
    public Text m_RewardCount = null!;

    public void Init(Node followNode)
    {
        m_RewardStateBg.AddClick(AddReward);
        Get<FollowNode>()!.SetFloowNode(followNode);
    }

    public void Fresh(double count) => m_RewardCount.Content = UiTools.FormateMoney(count);

    public void AddReward()
    {
        if (SystemMgr.Current.m_NpcMgr.AddGuardReward(m_RewardCount.Node.Position) <= 0)
            return;
        AudioManager.Instance.PlayOneShot(AudioConfig.COIN_BOX);
        Node.Destroy();
    }
}
