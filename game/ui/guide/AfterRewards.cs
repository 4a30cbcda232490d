namespace Vornic;

/// <summary>Shows its node once nothing flies to a counter any more: first the player sees what he has won, then the guide speaks.</summary>
public sealed class AfterRewards : Component
{
    const float LookSeconds = .5f,
        FadeSeconds = .25f;

    Group group = null!;
    float wait;

    protected override void OnCreate() => (group = Node.Get<Group>() ?? Node.Add<Group>()).Alpha = 0;

    protected override void OnUpdate()
    {
        if (UIManager.Instance.GetUICompent<RewardEffectUi>(Wndid.RewardEffectUi) is { IsFlying: true })
            wait = LookSeconds; // the counter still runs up when the last piece has landed
        else if (wait > 0)
            wait -= Time.Delta;
        else
            group.Alpha = MathF.Min(group.Alpha + Time.Delta / FadeSeconds, 1);
    }
}
