namespace Vornic.Weapon;

/// <summary>Rotates a gun's barrels while it fires. They take a moment to reach full speed, and longer to stop.</summary>
public sealed class BarrelSpin : Component
{
    /// <summary>The barrels' full speed in degrees per second, and the seconds to reach it and to stop.</summary>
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
