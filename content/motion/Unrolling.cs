namespace Vornic.Content;

/// <summary>Makes a widget widen from its centre when it is shown.</summary>
public sealed class Unrolling : Component
{
    public float Seconds = .35f;

    protected override void OnEnable()
    {
        Node.LocalScale = new(0, 1, 1);
        Tween.StopAll(Node);
        Tween.Run(Node, Seconds, t => Node.LocalScale = new(t, 1, 1)).Easing(Ease.OutBack);
    }
}
