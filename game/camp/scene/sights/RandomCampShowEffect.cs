/*
 * Draws once, at start, and only switches a node on, so both must begin hidden.
 */
namespace Vornic;

/// <summary>Shows one of two decorations.</summary>
public sealed class RandomCampShowEffect : Component
{
    public Node FirstEffect = null!,
        SecondEffect = null!;

    protected override void OnStart() => (GameRandom.Cosmetic.Range(0, 100) > 50 ? FirstEffect : SecondEffect).Active = true;
}
