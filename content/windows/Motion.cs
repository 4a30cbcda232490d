namespace Vornic.Content;

/// <summary>Grows into place when its window opens.</summary>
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

/// <summary>Turns all the time.</summary>
public sealed class Spin : Component
{
    public float DegreesASecond = 24;
    protected override void OnUpdate() => Node.Rotate(new(0, 0, DegreesASecond * Time.Delta));
}

/// <summary>Moves a little to and fro, to be noticed.</summary>
public sealed class Nudge : Component
{
    public Vector3 By = new(-14, 14, 0);
    protected override void OnEnable() { var from = Node.LocalPosition; Tween.Run(Node, .45f, t => Node.LocalPosition = from + By * t).Easing(Ease.InOutSine).Loop(andBack: true); }
    protected override void OnDisable() => Tween.StopAll(Node);
}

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
