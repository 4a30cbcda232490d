namespace Vornic.Content;

/// <summary>Starts a clip at a random moment, so that people next to each other don't move in step.</summary>
public sealed class Pastime : Component
{
    public string Clip = "";
    public float From;

    protected override void OnEnable() => Node.Get<Animator>()?.Play(Clip, 0, From);
}
