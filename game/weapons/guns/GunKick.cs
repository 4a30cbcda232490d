namespace Vornic.Weapon;

/// <summary>The recoil of a gun's model, which jumps back and up with each shot, and returns.</summary>
public sealed class GunKick : Component
{
    /// <summary>The recoil's distance backwards, its angle upwards in degrees, and the seconds until the gun has returned.</summary>
    public float Back = .08f,
        Rise = 4,
        Seconds = .12f;

    /// <summary>The strength with which the gun's recoil shakes the camera.</summary>
    public float Shake;
    Vector3 place,
        angles;
    float left;

    protected override void OnCreate() => (place, angles) = (Node.LocalPosition, Node.LocalAngles);

    public void Play()
    {
        left = 1;
        if (Shake > 0)
            CameraShake.Kick(Shake);
    }

    protected override void OnUpdate()
    {
        if (left <= 0)
            return;
        left = MathF.Max(0, left - BaseScene.GetDtTime() / Seconds);
        float part = left * left;
        Node.LocalPosition = place - new Vector3(0, 0, Back * part);
        Node.LocalAngles = angles - new Vector3(Rise * part, 0, 0);
    }
}
