namespace Vornic;

/// <summary>
/// Fades its node in once no reward flies to a counter any more, so that the player sees his reward before the tutorial goes on. Until he has seen the
/// node for a moment, it lets his taps through to what he was about to tap.
/// </summary>
public sealed class AfterRewards : Component
{
    const float LookSeconds = .5f,
        FadeSeconds = .25f;

    WidgetGroup group = null!;
    float wait,
        seen;

    protected override void OnCreate()
    {
        group = Node.Get<WidgetGroup>() ?? Node.Add<WidgetGroup>();
        (group.Alpha, group.TakesTouches) = (0, false);
    }

    protected override void OnUpdate()
    {
        if (UIManager.Instance.GetUICompent<RewardEffectUi>(Wndid.RewardEffectUi) is { IsFlying: true })
            wait = LookSeconds; // the counter is still counting up when the last icon has arrived
        else if (wait > 0)
            wait -= Time.Delta;
        else
        {
            seen += Time.Delta;
            (group.Alpha, group.TakesTouches) = (MathF.Min(seen / FadeSeconds, 1), seen > BaseUi.Quiet);
        }
    }
}
