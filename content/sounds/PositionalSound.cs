namespace Vornic.Content;

/// <summary>
/// Plays a sound each time its node is shown, more quietly the farther the hero is away. <see cref="SoundAndShake"/> plays one that is equally loud everywhere.
/// </summary>
public sealed class PositionalSound : Component
{
    const float Near = 4,
        Far = 14;

    public string Sound = "";
    bool due;

    protected override void OnEnable() => due = true;

    // The node gets its position after it is shown, so the sound is played at the end of the frame.
    protected override void OnLateUpdate()
    {
        if (due)
            Play(Sound, Node);
        due = false;
    }

    public static void Play(string sound, Node at)
    {
        if (General.mg?.CurScene?.GetMainPlayer() is not { } hero || !hero.IsAlive())
            return;
        float volume = (Far - Vector2.Distance(hero.Position.AsVector2(), at.Position.AsVector2())) / (Far - Near);
        if (volume > 0)
            AudioManager.Instance.PlayOneShot(sound, MathF.Min(volume, 1));
    }
}
