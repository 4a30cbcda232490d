namespace Vornic.Content;

/// <summary>
/// Finds gaps that are too narrow for a monster, where it would get stuck and the hero couldn't be reached, and places that can't be reached at all.
/// They are closed by colliders.
/// </summary>
sealed class Gaps(Vector2 size, Obstacles obstacles)
{
    const float Cell = .5f,
        MonsterRadius = .4f,
        CrowdRadius = .75f,
        MaxRoom = CrowdRadius + 1,
        Depth = .5f;

    // The hero, who is .88 wide, squeezes into a gap of .7. Such a gap may run between the middles of two rows of cells, so he is tried at 5 × 5 places of a cell.
    const float SqueezedHero = .26f;
    const int Tries = 5;

    readonly int columns = (int)(size.X / Cell),
        rows = (int)(size.Y / Cell);

    Vector2 Middle(int x, int y) => new Vector2(x + .5f, y + .5f) * Cell - size / 2;

    /// <summary>Returns the centres and sizes of the areas to close. After that, every open place can be reached from one of the starts.</summary>
    public List<(Vector2 Center, Vector2 Size)> Find(Vector2[] starts)
    {
        var closed = new List<(Vector2, Vector2)>();
        // A closed area makes the space beside it narrower, so repeat until nothing changes.
        for (int before = -1; before < closed.Count; )
        {
            before = closed.Count;
            foreach (var (center, extent) in FindOnce(starts).ToArray())
            {
                closed.Add((center, extent));
                obstacles.Add(center, 0, extent / 2);
            }
        }
        return closed;
    }

    IEnumerable<(Vector2 Center, Vector2 Size)> FindOnce(Vector2[] starts)
    {
        var room = obstacles.Rooms(columns, rows, Cell, MaxRoom);
        var reached = new bool[columns, rows];
        var wide = Around(CrowdRadius + Depth);
        var beside = Around(Cell * 1.5f);

        Func<int, int, bool> isReached = (x, y) => reached[x, y],
            isWide = (x, y) => room[x, y] > CrowdRadius;

        var open = new Stack<(int X, int Y)>();
        foreach (var start in starts)
            Enter((int)((start.X + size.X / 2) / Cell), (int)((start.Y + size.Y / 2) / Cell));
        while (open.TryPop(out var at))
        {
            Enter(at.X - 1, at.Y);
            Enter(at.X + 1, at.Y);
            Enter(at.X, at.Y - 1);
            Enter(at.X, at.Y + 1);
        }
        foreach (var (x, y, width, height) in Plan.Rectangles(columns, rows, (x, y) => !IsNear(x, y, beside, isReached) && TakesHero(x, y)))
            yield return ((Middle(x, y) + Middle(x + width - 1, y + height - 1)) / 2, new Vector2(width, height) * Cell);

        static (int X, int Y)[] Around(float reach)
        {
            int far = (int)(reach / Cell);
            return
            [
                .. from x in Enumerable.Range(-far, far * 2 + 1)
                from y in Enumerable.Range(-far, far * 2 + 1)
                where (x * x + y * y) * Cell * Cell <= reach * reach
                select (x, y),
            ];
        }
        bool IsIn(int x, int y) => x >= 0 && y >= 0 && x < columns && y < rows;
        bool IsNear(int x, int y, (int X, int Y)[] around, Func<int, int, bool> wanted)
        {
            foreach (var by in around)
                if (IsIn(x + by.X, y + by.Y) && wanted(x + by.X, y + by.Y))
                    return true;
            return false;
        }
        bool TakesHero(int x, int y)
        {
            if (room[x, y] > SqueezedHero || room[x, y] < SqueezedHero - Cell * .6f)
                return room[x, y] > SqueezedHero;
            for (int i = 0; i < Tries * Tries; i++)
                if (obstacles.Room(Middle(x, y) + (new Vector2(i % Tries, i / Tries) - new Vector2(Tries / 2)) * Cell / Tries, MaxRoom) > SqueezedHero)
                    return true;
            return false;
        }
        void Enter(int x, int y)
        {
            if (!IsIn(x, y) || reached[x, y] || room[x, y] <= MonsterRadius || !IsNear(x, y, wide, isWide))
                return;
            reached[x, y] = true;
            open.Push((x, y));
        }
    }
}
