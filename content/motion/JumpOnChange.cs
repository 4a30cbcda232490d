namespace Vornic.Content;

/// <summary>Makes a widget jump a little whenever its text changes, and plays a sound if one is set.</summary>
public sealed class JumpOnChange : Component
{
    public string Sound = "";
    string said = "";

    protected override void OnUpdate()
    {
        if (Get<Text>()!.Content is var now && now == said)
            return;
        said = now;
        AudioManager.Instance.PlayOneShot(Sound);
        Tween.StopAll(Node);
        Tween.Run(Node, .3f, t => Node.LocalScale = new(1.35f - .35f * t)).Easing(Ease.OutCubic);
    }
}
