namespace Vornic.Engine;

/// <summary>
/// Shortest ways over the ground. Many walk to the same few places, so a search spreads out from the goal,
/// is kept, and goes on only as far as the next one who asks stands.
/// </summary>
static class Routes
{
    const int Straight = 10,
        Diagonal = 14,
        Kept = 12;

    // What a cell costs more for each step of girth by which it is too tight: a wide walker takes a long way round first.
    const int Squeeze = 80,
        LongestStep = Diagonal + Squeeze * Ground.MostGirth;

    static readonly List<Spread> spreads = [];
    static long asked;

    public static void Forget() => spreads.Clear();

    /// <summary>The waypoints from here to there, both included; to the nearest place that can be reached when the goal can't be.</summary>
    public static void Find(Vector2 from, Vector2 to, int girth, List<Vector2> into)
    {
        into.Clear();
        into.Add(from);
        if (!Ground.IsKnown || Ground.Clear(from, to, girth))
        {
            into.Add(to);
            return;
        }
        int start = Ground.NearestCell(from);
        if (start < 0)
        {
            into.Add(to);
            return;
        }
        if (Ground.CellAt(from) != start)
            into[0] = Ground.Center(start);
        int area = Ground.AreaOf(start),
            goal = Ground.CellAt(to);
        bool reached = goal >= 0 && Ground.AreaOf(goal) == area;
        if (!reached)
            goal = Ground.NearestCell(to, area);
        if (goal < 0)
        {
            into.Clear();
            return;
        }
        var end = reached ? to : Ground.Center(goal);
        var spread = To(goal, girth);
        spread.Reach(start);

        // From each corner on as far as one can see; only where the way bends there is anything to ask.
        Vector2 corner = into[0],
            seen = corner;
        for (int cell = start, step = 0; cell != goal; )
        {
            int next = spread.Next(cell),
                last = step;
            step = next - cell;
            if (step != last && cell != start)
                Look(Ground.Center(cell));
            cell = next;
        }
        Look(end);
        into.Add(end);

        void Look(Vector2 place)
        {
            if (seen != corner && !Ground.Clear(corner, place, girth))
            {
                into.Add(seen);
                corner = seen;
            }
            seen = place;
        }
    }

    static Spread To(int goal, int girth)
    {
        asked++;
        Spread? spread = null;
        foreach (var known in spreads)
            if (known.Goal == goal && known.Girth == girth)
                spread ??= known;
        if (spread == null)
        {
            if (spreads.Count < Kept)
                spreads.Add(spread = new());
            else
                spread = spreads.MinBy(static s => s.Used)!;
            spread.Begin(goal, girth);
        }
        spread.Used = asked;
        return spread;
    }

    /// <summary>How far every cell lies from one goal, as far as it has been asked for.</summary>
    sealed class Spread
    {
        readonly int[] lengths = new int[Ground.Columns * Ground.Rows],
            next = new int[Ground.Columns * Ground.Rows];
        readonly bool[] settled = new bool[Ground.Columns * Ground.Rows];

        // Cells by their length: no step is longer than the longest, so that so many lists taken in turn are enough.
        readonly List<int>[] open = [.. Enumerable.Range(0, LongestStep + 1).Select(_ => new List<int>())];
        int length;

        public int Goal { get; private set; } = -1;
        public int Girth { get; private set; }
        public long Used;

        public void Begin(int goal, int girth)
        {
            (Goal, Girth) = (goal, girth);
            Array.Fill(lengths, int.MaxValue);
            Array.Clear(settled);
            foreach (var list in open)
                list.Clear();
            length = 0;
            lengths[goal] = 0;
            open[0].Add(goal);
        }

        /// <summary>The next cell on the way to the goal.</summary>
        public int Next(int cell) => next[cell];

        public void Reach(int cell)
        {
            for (int empty = 0; !settled[cell] && empty <= LongestStep; length++)
            {
                var now = open[length % open.Length];
                empty = now.Count == 0 ? empty + 1 : 0;
                for (int i = 0; i < now.Count; i++)
                    Settle(now[i]);
                now.Clear();
            }
        }

        void Settle(int cell)
        {
            if (settled[cell])
                return;
            settled[cell] = true;
            int width = Ground.Columns,
                x = cell % width,
                y = cell / width;
            bool left = x > 0 && Try(cell, cell - 1, Straight),
                right = x < width - 1 && Try(cell, cell + 1, Straight);
            bool below = y > 0 && Try(cell, cell - width, Straight),
                above = y < Ground.Rows - 1 && Try(cell, cell + width, Straight);
            if (left && below)
                Try(cell, cell - 1 - width, Diagonal);
            if (right && below)
                Try(cell, cell + 1 - width, Diagonal);
            if (left && above)
                Try(cell, cell - 1 + width, Diagonal);
            if (right && above)
                Try(cell, cell + 1 + width, Diagonal);
        }

        bool Try(int from, int cell, int step)
        {
            if (!Ground.IsFree(cell))
                return false;
            int far = lengths[from] + step + Squeeze * Ground.Tightness(cell, Girth);
            if (far >= lengths[cell])
                return true;
            lengths[cell] = far;
            next[cell] = from;
            open[far % open.Length].Add(cell);
            return true;
        }
    }
}
