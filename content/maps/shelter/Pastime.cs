namespace Vornic.Content;

/// <summary>Plays a clip from some moment on, so that neighbours don't move as one.</summary>
public sealed class Pastime : Component
{
    public string Clip = "";
    public float From;

    protected override void OnEnable() => Node.Get<Animator>()?.Play(Clip, 0, From);
}
