namespace Vornic.Weapon;

/// <summary>Barrels that turn while their gun fires: they take a moment to come up to speed, and longer to stand still again.</summary>
public sealed class BarrelSpin : Component
{
    /// <summary>Degrees a second at full speed, and seconds to get there and to run out.</summary>
    public float Speed = 1500,
        Start = .35f,
        End = 1.2f;
    Gun? gun;
    float part;

    protected override void OnCreate() => gun = Node.GetAbove<Gun>();

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        part = Math.Clamp(part + (gun is { Enabled: true } ? dt / Start : -dt / End), 0, 1);
        if (part > 0)
            Node.Rotate(new(0, 0, Speed * part * dt));
    }
}
