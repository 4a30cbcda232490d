namespace Vornic;

/// <summary>The bubble over a builder's head with the medals that he has earned.</summary>
public sealed class WorkerRewardNode : UIView
{
    public Button RewardStateBg = null!;
    public Text Count = null!;

    public void Init(NpcBehavior body, int units)
    {
        Count.Content = $"X{units}";
        RewardStateBg.ClearClickListeners();
        RewardStateBg.AddClickListener(() => body.RespondClickWorkerDiamond(RewardStateBg.Node.Position));
    }
}
