namespace Vornic.Content;

/// <summary>Fades a widget in and out again and again to draw attention.</summary>
public sealed class FadePulse : Component
{
    public float Least = .35f,
        Seconds = .8f;

    protected override void OnUpdate() => Get<Graphic>()!.Alpha = Least + (1 - Least) * (.5f + .5f * MathF.Cos((float)Time.Total * MathF.Tau / Seconds));
}
