namespace Vornic;

/// <summary>Shows the moving model of a gun, a second weapon or a pet in a window.</summary>
public sealed class Showcase : Component
{
    const float DegreesASecond = 26,
        WhirlSeconds = 1.1f;

    /// <summary>The radius of the sphere that the model fills, whatever its shape.</summary>
    public float Radius = 205;

    string shown = "";
    int kind;
    Node? stand,
        table;
    float age,
        spinTime = WhirlSeconds;

    public void Show(ItemItem item, bool raised)
    {
        string path = MenuHero.ModelOf(item, raised);
        if (path == shown)
            return;
        (shown, kind, age) = (path, item.showtype, 0);
        stand?.Destroy();
        stand = new("stand", Node)
        {
            LocalAngles = kind switch
            {
                ItemTypeConstVal.PET => new(-12, 0, 0),
                ItemTypeConstVal.SUB_WEAPON => new(-26, 0, 0),
                _ => new(-16, 0, 9),
            },
        };
        table = new("table", stand);

        // The template also contains how the hero carries the weapon. Only the model is used.
        var worn = ResManager.Instance.LoadGameObject(path, table);
        var model = worn.GetBelow<Model>()!;
        var (middle, radius) = kind == ItemTypeConstVal.PET ? Figure(model.ModelName) : Models.BoundingSphere(model.ModelName);
        model.Node.SetParent(table);
        if (worn != model.Node)
            worn.Destroy();
        model.Node.LocalAngles = default;
        model.Node.LocalScale = new(Radius / radius);
        model.Node.LocalPosition = -middle * model.Node.LocalScale;
        model.Node.Get<Animator>()?.Play(GameConstVal.IdleUi);
        OnUpdate();
    }

    // The bounding sphere of a pet includes all its movements. Here it only stands, so a smaller one is enough.
    static (Vector3 Middle, float Radius) Figure(string shape)
    {
        var (low, high) = Models.BoundingBox(shape);
        var reach = Vector3.Max(high, -low);
        return (new(0, (low.Y + high.Y) / 2, 0), MathF.Max((high.Y - low.Y) * .58f, MathF.Max(reach.X, reach.Z) * 1.02f));
    }

    public void Jump(float by)
    {
        Tween.StopAll(Node, finish: true);
        Tween.PunchScale(Node, by, .35f);
    }

    /// <summary>Makes the model grow from nothing while it spins, and stop.</summary>
    public void Whirl() => spinTime = 0;

    protected override void OnUpdate()
    {
        if (stand == null)
            return;
        age += Time.Delta;
        spinTime = MathF.Min(WhirlSeconds, spinTime + Time.Delta);
        float arrived = spinTime / WhirlSeconds;
        table!.LocalAngles = new(0, Yaw() + 720 * Tween.ApplyEase(Ease.OutCubic, arrived), 0);
        stand.LocalScale = new(MathF.Max(.01f, Tween.ApplyEase(Ease.OutBack, MathF.Min(1, 2 * arrived))));
        stand.LocalPosition = new(0, kind == ItemTypeConstVal.PET ? 0 : Radius * .04f * MathF.Sin(age * 2), 0);
    }

    float Yaw()
    {
        if (kind != ItemTypeConstVal.BASE_MAIN_WEAPON)
            return 205 + 28 * MathF.Sin(age * .9f); // others have a face or a better side, so they only swing
        // Guns turn more slowly while their side is visible.
        float turned = 60 + DegreesASecond * age;
        return turned - 24 * MathF.Sin((turned - 90) * MathF.PI / 90);
    }
}
