namespace Vornic.Content;

/// <summary>Shakes the camera when its effect starts, less when it is far away.</summary>
public sealed class Rumble : Component
{
    public float Strength;

    public void Shake()
    {
        if (Strength > 0)
            CameraShake.Kick(Strength, Node.Position);
    }
}
