namespace Vornic;

/// <summary>Shakes the camera's rig for a moment.</summary>
public sealed class CameraShake : Component
{
    const float FadeRate = 9,
        Swings = 26,
        Most = .7f,
        Hearing = 9;

    static CameraShake? one;

    static CameraShake() => Host.Ended += static () => one = null;

    float strength;

    protected override void OnCreate() => one = this;

    /// <summary>Shakes the camera by up to this many units. Ignored while a stronger shake is running.</summary>
    public static void Kick(float strength)
    {
        if (one.IsAlive())
            one.strength = MathF.Min(MathF.Max(one.strength, strength), Most);
    }

    /// <summary>Shakes the camera for something that happens at a place: the less, the further it is from the middle of the view.</summary>
    public static void Kick(float strength, Vector3 at)
    {
        if (!one.IsAlive())
            return;
        float far = Vector3.Distance(at, General.autoCameraHelper.Node.Position);
        if (far < Hearing)
            Kick(strength * (1 - far / Hearing));
    }

    protected override void OnUpdate()
    {
        if (strength == 0)
            return;
        strength *= MathF.Exp(-FadeRate * Time.Delta);
        if (strength < .004f)
            strength = 0;
        float t = (float)Time.Total * Swings;
        Node.LocalPosition = new Vector3(MathF.Sin(t * 1.7f), MathF.Sin(t * 2.3f + 1), MathF.Sin(t + 2) * .4f) * strength;
    }
}
