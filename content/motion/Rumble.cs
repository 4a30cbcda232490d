namespace Vornic.Content;

/// <summary>Shakes the view when its effect begins, less from afar.</summary>
public sealed class Rumble : Component
{
    public float Strength;

    public void Shake()
    {
        if (Strength > 0)
            CameraShake.Kick(Strength, Node.Position);
    }
}
