namespace Vornic;

/// <summary>Fades its node in once no reward flies to a counter any more, so that the player sees his reward before the tutorial goes on.</summary>
public sealed class AfterRewards : Component
{
    const float LookSeconds = .5f,
        FadeSeconds = .25f;

    WidgetGroup group = null!;
    float wait;

    protected override void OnCreate() => (group = Node.Get<WidgetGroup>() ?? Node.Add<WidgetGroup>()).Alpha = 0;

    protected override void OnUpdate()
    {
        if (UIManager.Instance.GetUICompent<RewardEffectUi>(Wndid.RewardEffectUi) is { IsFlying: true })
            wait = LookSeconds; // the counter is still counting up when the last icon has arrived
        else if (wait > 0)
            wait -= Time.Delta;
        else
            group.Alpha = MathF.Min(group.Alpha + Time.Delta / FadeSeconds, 1);
    }
}
