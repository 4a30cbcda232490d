/*
 * Derives angle and height from the total time plus a random start, so that nodes created together
 * don't move in step.
 */
namespace Vornic.Content;

/// <summary>Turns about the upright and may float up and down.</summary>
public sealed class Turning : Component
{
    public float Speed = 120,
        Bob,
        Height;
    float start;

    protected override void OnCreate() => start = Chance.Looks.Range(0, 10f);

    protected override void OnUpdate()
    {
        float t = start + (float)Time.Total;
        Node.LocalAngles = new(0, 0, t * Speed);
        // Up is negative Z: the node floats between Height and Height + 2 * Bob.
        if (Bob > 0)
            Node.LocalPosition = Node.LocalPosition with { Z = -Height - Bob * (1 + MathF.Sin(t * 3)) };
    }
}
