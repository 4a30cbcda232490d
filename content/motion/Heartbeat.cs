/*
 * Swells the node twice a second, by about 12% and then 9%.
 */
namespace Vornic.Content;

public sealed class Heartbeat : Component
{
    protected override void OnUpdate()
    {
        float t = (float)Time.Total % 1;
        Node.LocalScale = new(1 + .12f * MathF.Exp(-t * 9) + .07f * MathF.Exp(-MathF.Abs(t - .22f) * 14));
    }
}
