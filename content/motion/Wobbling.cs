/*
 * Widens a node while flattening it by the same share, at most 7%, starting at a random phase.
 */
namespace Vornic.Content;

/// <summary>Makes a node wobble like a bubble.</summary>
public sealed class Wobbling : Component
{
    float age;

    protected override void OnCreate() => age = GameRandom.Cosmetic.Range(0, 6f);

    protected override void OnUpdate()
    {
        age += Time.Delta;
        float by = .07f * MathF.Sin(age * 11);
        Node.LocalScale = new(1 + by, 1 - by, 1);
    }
}
