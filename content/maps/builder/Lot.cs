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

/// <summary>The space of one building, with its centre at the origin. x points east, which is right on the screen, and z north.</summary>
/// <param name="Fronts">The sides that don't touch another building.</param>
/// <param name="Lit">The share of windows that are lit.</param>
sealed record Lot(float HalfWidth, float HalfDepth, Sides Fronts, float Lit, Random Random)
{
    /// <summary>
    /// Calls the function for each free side. The space is turned so that the front looks along z, and the parameter is half the width. It lies a little
    /// before the building: two faces in the same plane would flicker.
    /// </summary>
    public void EachFront(Sculpt s, Action<float> build)
    {
        const float before = .01f;
        var (w, d) = (HalfWidth, HalfDepth);
        foreach (
            var (side, turn, half, away) in (ReadOnlySpan<(Sides, float, float, float)>)
                [(Sides.North, 0, w, d + before), (Sides.East, 90, d, w + before), (Sides.South, 180, w, d + before), (Sides.West, 270, d, w + before)]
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
