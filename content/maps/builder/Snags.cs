namespace Vornic.Content;

/// <summary>
/// Finds snags: places where something stands a step out from a wall, so that a hero who runs along the wall is held there and the crowd catches
/// him. A slope in the corner, a slanted box, lets him slide past.
/// </summary>
sealed class Snags(Vector2 size, Obstacles obstacles)
{
    // The hero is tried along the walls at the centres of cells of this size.
    const float Cell = .25f,
        AtWall = Cell * 1.5f;

    // He is .88 wide. He is tried a little thinner, so that the wall he runs along doesn't stop him.
    const float Touch = .04f,
        Radius = .44f - Touch;

    // What stands out farther than this is a corner of the map, and the hero sees that he can't go on there.
    const float Deepest = 1.6f;

    // How far the hero must come to have passed something.
    const float Past = 1;

    // Where less than this of a corner is steeper than 45 degrees, he slides past it.
    const float Harmless = .07f;

    const float Step = .05f,
        Thickness = .3f;

    static readonly Vector2[] sides = [Vector2.UnitX, Vector2.UnitY, -Vector2.UnitX, -Vector2.UnitY];

    /// <summary>Returns the slopes that are missing, each with its centre, its turn in degrees and its size. From then on they are obstacles too.</summary>
    public List<(Vector2 Center, float Turn, Vector2 Size)> Find()
    {
        var slopes = new List<(Vector2, float, Vector2)>();
        int columns = (int)(size.X / Cell),
            rows = (int)(size.Y / Cell);
        var room = obstacles.Rooms(columns, rows, Cell, Radius + Touch + AtWall);
        for (int x = 0; x < columns; x++)
        for (int y = 0; y < rows; y++)
        {
            if (room[x, y] <= Radius + Touch || room[x, y] >= Radius + Touch + AtWall)
                continue;
            var at = new Vector2(x + .5f, y + .5f) * Cell - size / 2;
            var near = obstacles.Near(at, Deepest + Past);
            if (near.Count < 2)
                continue;
            foreach (var wall in sides)
            {
                if (!IsStopped(near, at, wall, AtWall, out float there))
                    continue;
                foreach (var ahead in (ReadOnlySpan<Vector2>)[new(wall.Y, wall.X), new(-wall.Y, -wall.X)])
                    if (Slope(near, at + wall * (there - Touch), wall, ahead) is { } slope)
                    {
                        slopes.Add(slope);
                        obstacles.Add(slope.Center, slope.Turn, slope.Size / 2);
                        near.Add(slope.Center, slope.Turn, slope.Size / 2);
                    }
            }
        }
        return slopes;
    }

    // Runs the hero along a wall. If something holds him that he could pass a little farther from the wall, returns the slope that leads him there.
    static (Vector2 Center, float Turn, Vector2 Size)? Slope(Obstacles near, Vector2 start, Vector2 wall, Vector2 ahead)
    {
        if (!IsStopped(near, start, ahead, Cell * 2, out float far))
            return null;
        var held = start + ahead * (far - Touch);
        if (!Enumerable.Range(1, 8).Any(part => Way(Deepest * part / 8) == Past))
            return null;

        // The slope of 45 degrees touches what holds him at the place that leans out most against it.
        float lean = 0,
            way;
        var top = held;
        for (float aside = Step; (way = Way(aside)) < Past; aside += Step)
            if (aside > Deepest || way == -Past)
                return null;
            else if (aside - way > lean)
                (lean, top) = (aside - way, held - wall * aside + ahead * way);
        if (lean < Harmless)
            return null;

        // It begins at the wall. Where that is a little too short, it is steeper. A much steeper one would only hold him itself.
        float back = lean;
        while (!IsStopped(near, held - ahead * back, wall, Touch * 2, out _))
            if ((back -= Step) < lean * .6f)
                return null;
        var bottom = held - ahead * back;
        Vector2 up = Vector2.Normalize(top - bottom),
            into = wall * Vector2.Dot(up, ahead) - ahead * Vector2.Dot(up, wall);
        // The hero's centre goes from the bottom to the top, and the face of the slope lies his radius beside it. It ends inside the wall.
        Vector2 low = bottom + into * Radius - up * Radius / 2,
            high = top + into * Radius;
        return ((low + high + into * Thickness) / 2, MathF.Atan2(up.Y, up.X) * 180 / MathF.PI, new(Vector2.Distance(low, high), Thickness));

        // How far ahead the hero comes at this distance from the place where he was held: up to Past. Before something round it may be less than 0.
        float Way(float aside)
        {
            const float roundest = .4f;
            float back = 0;
            while (near.Room(held - wall * aside - ahead * back, 1) < Radius)
                if ((back += Step) > roundest)
                    return -Past;
            return IsStopped(near, held - wall * aside - ahead * back, ahead, back + Past, out float far) ? far - back : Past;
        }
    }

    // Whether something stops the hero before he has run this far in a direction, and where.
    static bool IsStopped(Obstacles near, Vector2 from, Vector2 direction, float distance, out float far)
    {
        for (far = 0; far < distance; )
        {
            float free = near.Room(from + direction * far, Radius * 2) - Radius;
            if (free < Touch * .1f)
                return true;
            far += MathF.Max(free, Touch * .5f);
        }
        return false;
    }
}
