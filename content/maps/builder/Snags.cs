namespace Vornic.Content;

/// <summary>
/// Finds snags: places where something stands a step out from a wall, so that a hero who runs along the wall is held there and the crowd catches
/// him. A slope beside it, a slanted box, lets him slide past.
/// </summary>
sealed class Snags(Vector2 size, Obstacles obstacles)
{
    const float Cell = .125f,
        HeroRadius = .44f,
        Thickness = .3f;

    // How much a slope rises on each unit, and the deepest step before which it is used. The gentler it is, the better it leads who also runs against the
    // wall, but before a deep step it would take too much ground.
    static readonly (float Rise, float Deepest)[] kinds = [(.6f, 1.2f), (1, 2.4f)];

    static readonly (int X, int Y)[] sides = [(1, 0), (0, 1), (-1, 0), (0, -1)];

    readonly int columns = (int)(size.X / Cell),
        rows = (int)(size.Y / Cell);

    // The room around the centre of each cell. The hero can stand where it is more than his radius.
    readonly float[,] room = obstacles.Rooms((int)(size.X / Cell), (int)(size.Y / Cell), Cell, HeroRadius + Cell * 2);

    /// <summary>Returns the slopes that are missing, each with its centre, its turn in degrees and its size.</summary>
    public List<(Vector2 Center, float Turn, Vector2 Size)> Find()
    {
        var slopes = new List<(Vector2, float, Vector2)>();
        foreach (var wall in sides)
        foreach (var along in ((int X, int Y)[])[(wall.Y, wall.X), (-wall.Y, -wall.X)])
            for (int x = 0; x < columns; x++)
            for (int y = 0; y < rows; y++)
                if (IsFree(x, y) && !IsFree(x + wall.X, y + wall.Y) && Slope(x, y, wall, along) is { } slope)
                    slopes.Add(slope);
        return slopes;
    }

    bool IsFree(int x, int y) => x >= 0 && y >= 0 && x < columns && y < rows && room[x, y] > HeroRadius;

    // The hero stands at the wall here, or at something that stands out from it. Where that ends, a slope leads back to the wall.
    (Vector2 Center, float Turn, Vector2 Size)? Slope(int x, int y, (int X, int Y) wall, (int X, int Y) along)
    {
        float top = Depth(0);
        foreach (var (rise, deepest) in kinds)
        {
            const float rough = .03f; // a smaller step only pushes him aside
            if (Depth(1) - top < rise * Cell + rough || top - Depth(-1) > rise * Cell + rough)
                continue;
            float step = 0;
            for (int run = 1; step < deepest && run * Cell * rise < deepest; run++)
            {
                float below = Depth(run) - top - run * Cell * rise;
                step = MathF.Max(step, below);
                if (below <= 0)
                    return Between(run * Cell, run * Cell * rise);
            }
        }
        return null;

        // How far from this cell towards the wall the hero can go, so many cells farther along. It is negative where he would have to step aside.
        float Depth(int run)
        {
            const int mostBack = 4,
                farthest = (int)(4 / Cell);
            int cx = x + along.X * run,
                cy = y + along.Y * run,
                steps = 0;
            while (steps > -mostBack && !IsFree(cx + wall.X * steps, cy + wall.Y * steps))
                steps--;
            while (steps >= 0 && steps < farthest && IsFree(cx + wall.X * (steps + 1), cy + wall.Y * (steps + 1)))
                steps++;
            return steps * Cell + (steps > -mostBack ? room[cx + wall.X * steps, cy + wall.Y * steps] - HeroRadius : 0);
        }

        // The hero's centre goes along the slope, so its face lies his radius beside that. It ends inside the wall.
        (Vector2, float, Vector2) Between(float far, float deep)
        {
            Vector2 w = new(wall.X, wall.Y),
                a = new(along.X, along.Y),
                down = Vector2.Normalize(a * far + w * deep),
                into = w * Vector2.Dot(down, a) - a * Vector2.Dot(down, w),
                start = new Vector2(x + .5f, y + .5f) * Cell - size / 2 + w * top + into * HeroRadius,
                end = start + a * far + w * deep + down * HeroRadius / 2;
            return ((start + end + into * Thickness) / 2, MathF.Atan2(down.Y, down.X) * 180 / MathF.PI, new(Vector2.Distance(start, end), Thickness));
        }
    }
}
