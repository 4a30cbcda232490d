namespace Vornic.Content;

/// <summary>Makes a widget grow to its full size when its window opens.</summary>
public sealed class Opening : Component
{
    public float Seconds = .22f;

    protected override void OnEnable()
    {
        Node.LocalScale = new(.8f);
        Tween.StopAll(Node);
        Tween.Run(Node, Seconds, t => Node.LocalScale = new(.8f + .2f * t)).Easing(Ease.OutBack);
    }
}
