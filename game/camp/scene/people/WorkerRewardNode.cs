namespace Vornic;

/// <summary>What a builder has earned, over his head.</summary>
public sealed class WorkerRewardNode : View
{
    public Button RewardStateBg = null!;
    public Text Count = null!;

    public void Init(NpcBehavior body, int units)
    {
        Count.Content = $"X{units}";
        RewardStateBg.ClearClicks();
        RewardStateBg.AddClick(() => body.RespondClickWorkerDiamond(RewardStateBg.Node.Position));
    }
}
