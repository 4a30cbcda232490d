namespace Vornic.Content;

/// <summary>Moves a widget back and forth to draw attention.</summary>
public sealed class Nudge : Component
{
    public Vector3 By = new(-14, 14, 0);

    protected override void OnEnable()
    {
        var from = Node.LocalPosition;
        Tween.Run(Node, .45f, t => Node.LocalPosition = from + By * t).Easing(Ease.InOutSine).Loop(backAndForth: true);
    }

    protected override void OnDisable() => Tween.StopAll(Node);
}
