namespace Vornic.Content;

/// <summary>Replaces the picture of a box on its node by a 3D model, which sways a little. An open box lifts its lid when it appears.</summary>
public sealed class LiveBox : Component
{
    const float OpenSeconds = .45f,
        SwayDegrees = 7;

    public Node Turning = null!;
    public Model Body = null!,
        Lid = null!,
        Hoard = null!;

    Sprite? shown;
    bool isOpen;
    float age;

    /// <summary>Creates the picture of a box with this component. Like all models in windows it is drawn above the widgets of its canvas.</summary>
    public static Node Make(Node parent, string name, string picture, float size)
    {
        var node = Kit.Icon(parent, name, picture, size).SetPivot(.5f, .1f);
        var tilted = new Node("tilted", node)
        {
            LocalPosition = new(0, size * .08f, 0),
            LocalAngles = new(-Boxes.Pitch, 0, 0),
            LocalScale = new(size * .74f),
        };
        var live = node.Add<LiveBox>();
        live.Turning = new("turning", tilted);
        live.Body = new Node("body", live.Turning).Add<Model>();
        live.Hoard = new Node("hoard", live.Turning).Add<Model>();
        live.Lid = new Node("lid", live.Turning) { LocalPosition = Boxes.Hinge }.Add<Model>();
        live.Follow();
        return node;
    }

    void Follow()
    {
        var picture = Get<Image>()!;
        var box = Boxes.In(shown = picture.Sprite);
        (picture.Enabled, Turning.Active) = (box == null, box != null);
        if (box is not var (shape, hoard))
            return;
        (Body.ModelName, Lid.ModelName) = (shape + "_body", shape + "_lid");
        isOpen = hoard != null;
        if (hoard != null)
            Hoard.ModelName = hoard;
    }

    protected override void OnEnable()
    {
        age = 0;
        Move();
    }

    protected override void OnLateUpdate()
    {
        age += Time.Delta;
        Move();
    }

    void Move()
    {
        if (Get<Image>()!.Sprite != shown)
            Follow();
        Turning.LocalAngles = new(0, 180 + Boxes.Yaw + SwayDegrees * MathF.Sin((float)Time.Total * 1.3f), 0);
        Hoard.Node.Active = isOpen && age > 0; // it would stick out of the closed lid
        Lid.Node.LocalAngles = new(isOpen ? Boxes.OpenDegrees * Tween.ApplyEase(Ease.OutBack, MathF.Min(1, age / OpenSeconds)) : 0, 0, 0);
    }
}
