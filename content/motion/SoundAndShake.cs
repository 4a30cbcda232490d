namespace Vornic.Content;

/// <summary>
/// Plays a sound and shakes the camera each time its node is shown. The sound is equally loud everywhere; <see cref="PositionalSound"/> plays one that isn't.
/// </summary>
public sealed class SoundAndShake : Component
{
    public string Sound = "";
    public float Shake;

    protected override void OnEnable()
    {
        AudioManager.Instance.PlayOneShot(Sound);
        CameraShake.Kick(Shake, Node.Position);
    }
}
