namespace Vornic.Content;

/// <summary>Comes and goes, as what wants to be seen.</summary>
public sealed class FadePulse : Component
{
    public float Least = .35f,
        Seconds = .8f;

    protected override void OnUpdate() => Get<Graphic>()!.Alpha = Least + (1 - Least) * (.5f + .5f * MathF.Cos((float)Time.Total * MathF.Tau / Seconds));
}
