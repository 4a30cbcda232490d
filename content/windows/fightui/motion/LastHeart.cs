namespace Vornic.Content;

/// <summary>Plays a heartbeat while its node is shown, on every second pulse of the screen's red edges. It becomes quieter, so that it doesn't annoy.</summary>
public sealed class LastHeart : Component
{
    const float Loudest = .8f,
        Softest = .3f,
        Sinks = .06f;
    float strength;
    int beat;

    protected override void OnEnable() => strength = Loudest;

    protected override void OnUpdate()
    {
        int now = (int)(Time.Total / (2 * Get<FadePulse>()!.Seconds));
        if (now == beat || BaseScene.TimeScale == 0)
            return;
        beat = now;
        AudioManager.Instance.PlayOneShot("heartbeat", strength);
        strength = MathF.Max(Softest, strength - Sinks);
    }
}
