using static Vornic.Content.People;

namespace Vornic.Content;

[Flags]
enum Sides
{
    None = 0,
    North = 1,
    East = 2,
    South = 4,
    West = 8,
}

/// <summary>The ground of one building, round its middle. x runs east, which is to the right of the screen, and z north.</summary>
/// <param name="Fronts">The sides that no other building touches.</param>
/// <param name="Lit">The share of windows with light in them.</param>
sealed record Lot(float HalfWidth, float HalfDepth, Sides Fronts, float Lit, Random Random)
{
    /// <summary>Each front is built looking along z, in a space turned to its side, and is told half its width.</summary>
    public void EachFront(Sculpt s, Action<float> build)
    {
        var (w, d) = (HalfWidth, HalfDepth);
        foreach (
            var (side, turn, half, away) in (ReadOnlySpan<(Sides, float, float, float)>)
                [(Sides.North, 0, w, d), (Sides.East, 90, d, w), (Sides.South, 180, w, d), (Sides.West, 270, d, w)]
        )
        {
            if ((Fronts & side) == 0)
                continue;
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            s.At(V(sin * away, 0, cos * away), V(0, turn, 0));
            build(half);
        }
        s.At(default);
    }
}
