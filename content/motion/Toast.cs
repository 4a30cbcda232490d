namespace Vornic.Content;

/// <summary>Pops up, rises and fades within a second.</summary>
public sealed class Toast : Component
{
    protected override void OnCreate()
    {
        var group = Node.Add<Group>();
        Tween.Run(Node, .2f, t => Node.LocalScale = new(.7f + .3f * t)).Easing(Ease.OutBack);
        Tween.Run(Node, .3f, t => (group.Alpha, Node.Area!.Place) = (1 - t, new(0, 220 + 60 * t))).After(.7f);
    }
}
