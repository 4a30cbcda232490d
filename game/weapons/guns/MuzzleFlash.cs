namespace Vornic.Weapon;

/// <summary>Plays all particles and lights all lamps below it anew with each shot.</summary>
public sealed class MuzzleFlash : Component
{
    readonly List<Particles> particles = [];
    readonly List<Lamp> lamps = [];

    protected override void OnCreate()
    {
        Node.GetAll(particles);
        Node.GetAll(lamps);
    }

    public void Play()
    {
        foreach (var p in particles) p.Play();
        foreach (var lamp in lamps)
        {
            lamp.Enabled = false;
            lamp.Enabled = true;
        }
    }
}

/// <summary>On a gun's model: jumps back and up with each shot and settles again.</summary>
public sealed class GunKick : Component
{
    /// <summary>Units back, degrees up, and seconds until it lies still.</summary>
    public float Back = .08f, Rise = 4, Seconds = .12f;
    /// <summary>What the camera feels of it.</summary>
    public float Shake;
    Vector3 place, angles;
    float left;

    protected override void OnCreate() => (place, angles) = (Node.LocalPosition, Node.LocalAngles);

    public void Play()
    {
        left = 1;
        if (Shake > 0) CameraShake.Kick(Shake);
    }

    protected override void OnUpdate()
    {
        if (left <= 0) return;
        left = MathF.Max(0, left - BaseScene.GetDtTime() / Seconds);
        float part = left * left;
        Node.LocalPosition = place - new Vector3(0, 0, Back * part);
        Node.LocalAngles = angles - new Vector3(Rise * part, 0, 0);
    }
}

/// <summary>Barrels that turn while their gun fires: they take a moment to come up to speed, and longer to stand still again.</summary>
public sealed class BarrelSpin : Component
{
    /// <summary>Degrees a second at full speed, and seconds to get there and to run out.</summary>
    public float Speed = 1500, Start = .35f, End = 1.2f;
    Gun? gun;
    float part;

    protected override void OnCreate() => gun = Node.GetAbove<Gun>();

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        part = Math.Clamp(part + (gun is { Enabled: true } ? dt / Start : -dt / End), 0, 1);
        if (part > 0) Node.Rotate(new(0, 0, Speed * part * dt));
    }
}
