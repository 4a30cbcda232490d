/*
 * Follows the guard with a gold amount set through Fresh, and on a tap asks the roster to pay it
 * out, then removes itself.
 */
namespace Vornic;

/// <summary>The bubble over the guard with the gold that can be collected.</summary>
public sealed class GuardRewardNode : UIView
{
    public Button m_RewardStateBg = null!;
    public Text m_RewardCount = null!;

    public void Init(Node followNode)
    {
        m_RewardStateBg.AddClickListener(AddReward);
        Get<FollowNode>()!.SetFloowNode(followNode);
    }

    public void Fresh(double count) => m_RewardCount.Content = UiTools.FormateMoney(count);

    Vector3 GetTextPos() => m_RewardCount.Node.Position;

    public void AddReward()
    {
        // When nothing was paid the bubble stays, without a sound, and can be tapped again.
        if (SystemMgr.Current.m_NpcMgr.AddGuardReward(GetTextPos()) <= 0)
            return;
        AudioManager.Instance.PlayOneShot(AudioConfig.COIN_BOX);
        Node.Destroy();
    }
}
