namespace Vornic.Content;

/// <summary>
/// Finds the gaps between things that are too narrow for a crowd: who ran in there would be trapped, and who is large would get stuck. They are closed.
/// </summary>
sealed class Gaps(Vector2 size)
{
    const float Cell = .5f, Body = .4f, Crowd = 1.5f, Depth = .5f;

    readonly int columns = (int)(size.X / Cell), rows = (int)(size.Y / Cell);
    readonly List<(Vector2 Center, Vector2 Along, Vector2 Half, float Radius)> things = [];

    Vector2 Middle(int x, int y) => new Vector2(x + .5f, y + .5f) * Cell - size / 2;

    /// <summary>A box with half its sides, turned by degrees, or something round.</summary>
    public void Add(Vector2 center, float turn, Vector2 half, float radius = 0)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        things.Add((center, new(cos, sin), half, radius));
    }

    float Room(Vector2 at)
    {
        float room = Crowd + 1;
        foreach (var (center, along, half, radius) in things)
        {
            var from = at - center;
            if (MathF.Abs(from.X) + MathF.Abs(from.Y) > (half.X + half.Y + radius + room) * 1.5f) continue;
            var beyond = Vector2.Abs(new(Vector2.Dot(from, along), Vector2.Dot(from, new(-along.Y, along.X)))) - half;
            room = MathF.Min(room, Vector2.Max(beyond, default).Length() - radius);
        }
        return room;
    }

    /// <summary>What is to be closed, as middles and sizes.</summary>
    public IEnumerable<(Vector2 Center, Vector2 Size)> Find()
    {
        bool[,] free = new bool[columns, rows], wide = new bool[columns, rows];
        for (int x = 0; x < columns; x++)
            for (int y = 0; y < rows; y++)
            {
                float room = Room(Middle(x, y));
                (free[x, y], wide[x, y]) = (room > Body, room > Crowd);
            }
        int far = (int)((Crowd + Depth) / Cell);
        var around = (from x in Enumerable.Range(-far, far * 2 + 1) from y in Enumerable.Range(-far, far * 2 + 1) where x * x + y * y <= far * far select (X: x, Y: y)).ToArray();
        foreach (var (x, y, width, height) in Plan.Rectangles(columns, rows, IsTrap))
            yield return ((Middle(x, y) + Middle(x + width - 1, y + height - 1)) / 2, new Vector2(width, height) * Cell);

        bool IsTrap(int x, int y) => free[x, y] && !around.Any(a => x + a.X >= 0 && y + a.Y >= 0 && x + a.X < columns && y + a.Y < rows && wide[x + a.X, y + a.Y]);
    }
}
