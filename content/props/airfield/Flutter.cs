namespace Vornic.Content;

/// <summary>Swings in the wind, like a windsock.</summary>
public sealed class Flutter : Component
{
    protected override void OnUpdate()
    {
        float t = (float)Time.Total;
        Node.LocalAngles = new(0, -8 - 7 * MathF.Sin(t * 1.3f), 11 * MathF.Sin(t * 2.1f) + 3 * MathF.Sin(t * 9));
    }
}
