namespace Vornic.Content;

/// <summary>Jumps a little whenever the text on its node changes.</summary>
public sealed class JumpOnChange : Component
{
    string said = "";

    protected override void OnUpdate()
    {
        if (Get<Text>()!.Content is var now && now == said)
            return;
        said = now;
        Tween.StopAll(Node);
        Tween.Run(Node, .3f, t => Node.LocalScale = new(1.35f - .35f * t)).Easing(Ease.OutCubic);
    }
}
