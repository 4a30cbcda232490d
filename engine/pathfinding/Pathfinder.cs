namespace Vornic.Engine;

/// <summary>
/// Finds paths on the <see cref="NavGrid"/>. Many path followers walk to the same few destinations, so the flow field of each destination is kept
/// for reuse. It is computed only as far as the path followers need it.
/// </summary>
static class Pathfinder
{
    const int StraightCost = 10,
        DiagonalCost = 14,
        MaxFlowFields = 12;

    // The extra cost of a cell for each step of clearance that is missing there. It makes wide bodies prefer a detour to a narrow gap.
    const int MissingClearanceCost = 80,
        MaxStepCost = DiagonalCost + MissingClearanceCost * NavGrid.MaxClearance;

    static readonly List<FlowField> flowFields = [];
    static long flowFieldRequestCount;

    static Pathfinder() => Host.Ended += ForgetFlowFields;

    public static void ForgetFlowFields() => flowFields.Clear();

    /// <summary>Finds a path and lists its waypoints, including start and end. If the end can't be reached, the path leads as near to it as possible. The list is empty if there is no path.</summary>
    public static void Find(Vector2 from, Vector2 to, int clearance, List<Vector2> into)
    {
        into.Clear();
        into.Add(from);
        if (!NavGrid.IsScanned || NavGrid.HasStraightWay(from, to, clearance))
        {
            into.Add(to);
            return;
        }
        int start = NavGrid.NearestCell(from);
        if (start < 0)
        {
            into.Add(to);
            return;
        }
        if (NavGrid.CellAt(from) != start)
            into[0] = NavGrid.CenterOf(start);
        int region = NavGrid.RegionOf(start),
            goal = NavGrid.CellAt(to);
        bool reached = goal >= 0 && NavGrid.RegionOf(goal) == region;
        if (!reached)
            goal = NavGrid.NearestCell(to, region);
        if (goal < 0)
        {
            into.Clear();
            return;
        }
        var end = reached ? to : NavGrid.CenterOf(goal);
        var field = GetFlowField(goal, clearance);
        field.ExpandTo(start);

        // Keeps only the waypoints that are needed to get around walls. Only cells where the path changes direction need a test.
        Vector2 corner = into[0],
            seen = corner;
        for (int cell = start, step = 0; cell != goal; )
        {
            int next = field.NextCell(cell),
                last = step;
            step = next - cell;
            if (step != last && cell != start)
                AddWaypointIfBlocked(NavGrid.CenterOf(cell));
            cell = next;
        }
        AddWaypointIfBlocked(end);
        into.Add(end);

        void AddWaypointIfBlocked(Vector2 position)
        {
            if (seen != corner && !NavGrid.HasStraightWay(corner, position, clearance))
            {
                into.Add(seen);
                corner = seen;
            }
            seen = position;
        }
    }

    static FlowField GetFlowField(int goal, int clearance)
    {
        flowFieldRequestCount++;
        FlowField? field = null;
        foreach (var known in flowFields)
            if (known.Goal == goal && known.Clearance == clearance)
                field ??= known;
        if (field == null)
        {
            if (flowFields.Count < MaxFlowFields)
                flowFields.Add(field = new());
            else
                field = flowFields.MinBy(static s => s.LastRequestNumber)!;
            field.StartSearch(goal, clearance);
        }
        field.LastRequestNumber = flowFieldRequestCount;
        return field;
    }

    /// <summary>A flow field: for each cell, the cost of the way to one destination and the next cell on it. It is filled in only as far as it was needed.</summary>
    sealed class FlowField
    {
        readonly int[] costs = new int[NavGrid.Columns * NavGrid.Rows],
            nextCells = new int[NavGrid.Columns * NavGrid.Rows];
        readonly bool[] settled = new bool[NavGrid.Columns * NavGrid.Rows];

        // A bucket queue: a list of cells for each cost. No step costs more than MaxStepCost, so MaxStepCost + 1 lists are enough if they are reused in turn.
        readonly List<int>[] openCells = [.. Enumerable.Range(0, MaxStepCost + 1).Select(_ => new List<int>())];
        int reachedCost;

        public int Goal { get; private set; } = -1;
        public int Clearance { get; private set; }
        public long LastRequestNumber;

        public void StartSearch(int goal, int clearance)
        {
            (Goal, Clearance) = (goal, clearance);
            Array.Fill(costs, int.MaxValue);
            Array.Clear(settled);
            foreach (var list in openCells)
                list.Clear();
            reachedCost = 0;
            costs[goal] = 0;
            openCells[0].Add(goal);
        }

        /// <summary>The next cell on the way from this cell to the destination.</summary>
        public int NextCell(int cell) => nextCells[cell];

        /// <summary>Extends the flow field until it includes this cell.</summary>
        public void ExpandTo(int cell)
        {
            for (int empty = 0; !settled[cell] && empty <= MaxStepCost; reachedCost++)
            {
                var now = openCells[reachedCost % openCells.Length];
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
            int width = NavGrid.Columns,
                x = cell % width,
                y = cell / width;
            bool left = x > 0 && VisitIfWalkable(cell, cell - 1, StraightCost),
                right = x < width - 1 && VisitIfWalkable(cell, cell + 1, StraightCost);
            bool below = y > 0 && VisitIfWalkable(cell, cell - width, StraightCost),
                above = y < NavGrid.Rows - 1 && VisitIfWalkable(cell, cell + width, StraightCost);
            if (left && below)
                VisitIfWalkable(cell, cell - 1 - width, DiagonalCost);
            if (right && below)
                VisitIfWalkable(cell, cell + 1 - width, DiagonalCost);
            if (left && above)
                VisitIfWalkable(cell, cell - 1 + width, DiagonalCost);
            if (right && above)
                VisitIfWalkable(cell, cell + 1 + width, DiagonalCost);
        }

        bool VisitIfWalkable(int from, int cell, int step)
        {
            if (!NavGrid.IsWalkableCell(cell))
                return false;
            int cost = costs[from] + step + MissingClearanceCost * NavGrid.MissingClearance(cell, Clearance);
            if (cost >= costs[cell])
                return true;
            costs[cell] = cost;
            nextCells[cell] = from;
            openCells[cost % openCells.Length].Add(cell);
            return true;
        }
    }
}
