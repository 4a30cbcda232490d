namespace Vornic.Content;

/// <summary>A message that pops up, and in the end rises and fades.</summary>
public sealed class Toast : Component
{
    protected override void OnCreate()
    {
        Node.Add<WidgetGroup>();
        Tween.Run(Node, .2f, t => Node.LocalScale = new(.7f + .3f * t)).Easing(Ease.OutBack);
    }

    protected override void OnStart()
    {
        const float fade = .3f;
        var group = Get<WidgetGroup>()!;
        Tween.Run(Node, fade, t => (group.Alpha, Node.Area!.Offset) = (1 - t, new(0, 220 + 60 * t))).Delay(Get<GameTipsUi>()!.Seconds - fade);
    }
}
