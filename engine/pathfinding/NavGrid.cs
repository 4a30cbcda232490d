using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>The navigation grid, which tells where characters can walk. <see cref="Scan"/> computes it from the static colliders on the wall layers. Before that everything is walkable.</summary>
public static class NavGrid
{
    const int MaxSearchRings = 40;

    // Clearance is the distance from a cell's centre to the nearest wall, counted in steps of this length. Bodies with a radius up to MaxRadiusWithoutClearance ignore it.
    const float ClearanceStep = .125f,
        MaxRadiusWithoutClearance = .56f;
    internal const byte MaxClearance = 10;

    /// <summary>A bit mask of the layers whose colliders are walls for pathfinding.</summary>
    public static int WallMask { get; set; }

    static Vector2 origin;
    static float cellSize = 1;

    // For each cell the number of the connected region that it belongs to, or 0 if it is blocked.
    static int[] regions = [];

    // For each cell its clearance, in steps, at most MaxClearance.
    static byte[] clearances = [];

    // For a cell and a region: how many rings of cells around the cell contain nothing of the region. NearestCell skips them the next time.
    static readonly Dictionary<(int Cell, int Region), int> emptyRingCounts = [];

    internal static int Columns { get; private set; }
    internal static int Rows { get; private set; }
    internal static bool IsScanned => regions.Length > 0;

    /// <summary>Computes the navigation grid for a rectangle, from cells of the given size. Those closer to a wall than <paramref name="bodyRadius"/> are blocked. Must be called again when a wall has been added or removed.</summary>
    public static void Scan(Vector2 low, Vector2 high, float cell = .5f, float bodyRadius = .4f)
    {
        origin = low;
        cellSize = cell;
        Columns = Math.Max(1, (int)MathF.Ceiling((high.X - low.X) / cell));
        Rows = Math.Max(1, (int)MathF.Ceiling((high.Y - low.Y) / cell));
        regions = new int[Columns * Rows];
        Array.Fill(regions, -1);
        emptyRingCounts.Clear();
        clearances = new byte[regions.Length];
        Array.Fill(clearances, MaxClearance);
        var walls = new List<Collider>();
        Physics.FindStaticColliders(low, high, WallMask, walls);
        foreach (var wall in walls)
            BlockCellsAndMeasureClearance(wall.Shape, bodyRadius);
        FindRegions();
        BlockTinyRegions();
        Pathfinder.ForgetFlowFields();
    }

    static void BlockCellsAndMeasureClearance(in ConvexShape wall, float bodyRadius)
    {
        var reach = new Vector2(MathF.Max(bodyRadius, MaxClearance * ClearanceStep));
        Vector2 from = (wall.BoundsMin - reach - origin) / cellSize,
            to = (wall.BoundsMax + reach - origin) / cellSize;
        for (int y = Math.Max(0, (int)from.Y); y <= Math.Min(Rows - 1, to.Y); y++)
        for (int x = Math.Max(0, (int)from.X); x <= Math.Min(Columns - 1, to.X); x++)
        {
            int cell = y * Columns + x;
            if (wall.IsWithin(CenterOf(cell), bodyRadius))
                regions[cell] = 0;
            while (regions[cell] != 0 && clearances[cell] > 0 && wall.IsWithin(CenterOf(cell), clearances[cell] * ClearanceStep))
                clearances[cell]--;
        }
    }

    static void FindRegions()
    {
        var open = new Stack<int>();
        int region = 0;
        for (int start = 0; start < regions.Length; start++)
        {
            if (regions[start] >= 0)
                continue;
            AddToRegion(start, ++region);
            while (open.TryPop(out int cell))
            {
                int x = cell % Columns;
                if (x > 0)
                    AddToRegion(cell - 1, region);
                if (x < Columns - 1)
                    AddToRegion(cell + 1, region);
                if (cell >= Columns)
                    AddToRegion(cell - Columns, region);
                if (cell < regions.Length - Columns)
                    AddToRegion(cell + Columns, region);
            }
        }
        void AddToRegion(int cell, int to)
        {
            if (regions[cell] < 0)
            {
                regions[cell] = to;
                open.Push(cell);
            }
        }
    }

    // Blocks regions of very few cells, like a gap between a post and a wall. A character in there would be cut off from all others.
    static void BlockTinyRegions()
    {
        const int smallestRegion = 4;
        var sizes = new int[regions.Max() + 1];
        foreach (int region in regions)
            sizes[region]++;
        for (int cell = 0; cell < regions.Length; cell++)
            if (sizes[regions[cell]] < smallestRegion)
                regions[cell] = 0;
    }

    internal static Vector2 CenterOf(int cell) => origin + new Vector2(cell % Columns + .5f, cell / Columns + .5f) * cellSize;

    internal static bool IsWalkableCell(int cell) => regions[cell] > 0;

    /// <summary>The clearance that a body with this radius needs, in steps. Small bodies need none.</summary>
    internal static int ClearanceFor(float radius) =>
        radius <= MaxRadiusWithoutClearance ? 0 : Math.Min(MaxClearance, (int)MathF.Ceiling(radius / ClearanceStep));

    /// <summary>By how much a cell's clearance is less than the given one. 0 if it is enough.</summary>
    internal static int MissingClearance(int cell, int clearance) => Math.Max(0, clearance - clearances[cell]);

    internal static int RegionOf(int cell) => regions[cell];

    /// <summary>The cell at a position, or −1 outside the navigation grid.</summary>
    internal static int CellAt(Vector2 position)
    {
        var at = (position - origin) / cellSize;
        return at.X >= 0 && at.Y >= 0 && at.X < Columns && at.Y < Rows ? (int)at.Y * Columns + (int)at.X : -1;
    }

    /// <summary>The walkable cell nearest to a position, or −1 if there is none nearby. Only the given region is searched, or all with 0.</summary>
    internal static int NearestCell(Vector2 position, int region = 0)
    {
        if (!IsScanned)
            return -1;
        var at = Vector2.Clamp((position - origin) / cellSize, Vector2.Zero, new(Columns - .01f, Rows - .01f));
        int column = (int)at.X,
            row = (int)at.Y,
            best = -1;
        ref int empty = ref CollectionsMarshal.GetValueRefOrAddDefault(emptyRingCounts, (row * Columns + column, region), out _);
        float nearest = float.MaxValue;
        for (int ring = empty; ring <= MaxSearchRings && (best < 0 || (ring - 1) * cellSize < nearest); ring++)
        {
            for (int y = Math.Max(0, row - ring); y <= Math.Min(Rows - 1, row + ring); y++)
            {
                int step = Math.Abs(y - row) == ring ? 1 : Math.Max(1, 2 * ring);
                for (int x = column - ring; x <= column + ring; x += step)
                {
                    if (x < 0 || x >= Columns)
                        continue;
                    int cell = y * Columns + x;
                    if (region == 0 ? regions[cell] <= 0 : regions[cell] != region)
                        continue;
                    float distance = Vector2.Distance(CenterOf(cell), position);
                    if (distance < nearest)
                        (nearest, best) = (distance, cell);
                }
            }
            if (best < 0)
                empty = ring + 1;
        }
        return best;
    }

    public static bool IsWalkable(Vector2 position) => !IsScanned || CellAt(position) is >= 0 and var cell && IsWalkableCell(cell);

    static readonly List<Collider> wallBuffer = [];

    /// <summary>Whether there is a wall within this distance. Tests the colliders themselves, which is slower but more exact than the grid.</summary>
    public static bool HasWallWithin(Vector2 position, float distance)
    {
        Physics.FindCollidersInCircle(position, distance, WallMask, wallBuffer, includeTriggers: false);
        return wallBuffer.Count > 0;
    }

    /// <summary>The walkable position nearest to this one, or the position itself if there is none nearby.</summary>
    public static Vector2 NearestWalkable(Vector2 position) =>
        IsWalkable(position) || NearestCell(position) is not (>= 0 and var cell) ? position : CenterOf(cell);

    /// <summary>The position nearest to <paramref name="position"/> to which one can walk from <paramref name="from"/>, or the position itself if there is none nearby.</summary>
    public static Vector2 NearestReachable(Vector2 position, Vector2 from)
    {
        if (NearestCell(from) is not (>= 0 and var home) || NearestCell(position, regions[home]) is not (>= 0 and var cell))
            return position;
        return cell == CellAt(position) ? position : CenterOf(cell);
    }

    /// <summary>Whether one can walk from one point to the other. Also true if one of them is inside a wall or outside the grid.</summary>
    public static bool AreConnected(Vector2 a, Vector2 b) =>
        !IsScanned
        || CellAt(a) is var one
            && CellAt(b) is var other
            && (one < 0 || other < 0 || !IsWalkableCell(one) || !IsWalkableCell(other) || regions[one] == regions[other]);

    /// <summary>Whether one can walk from one point to the other in a straight line.</summary>
    public static bool HasStraightWay(Vector2 from, Vector2 to) => HasStraightWay(from, to, clearance: 0);

    internal static bool HasStraightWay(Vector2 from, Vector2 to, int clearance)
    {
        if (!IsScanned)
            return true;
        int cell = CellAt(from),
            last = CellAt(to);
        if (cell < 0 || last < 0 || !IsWalkableCell(cell) || !IsWalkableCell(last))
            return false;
        // Goes through the cells on the line, from each to the neighbour that the line enters next.
        Vector2 at = (from - origin) / cellSize,
            line = (to - from) / cellSize;
        int stepX = Math.Sign(line.X),
            stepY = Math.Sign(line.Y) * Columns;
        float acrossX = MathF.Abs(1 / line.X),
            acrossY = MathF.Abs(1 / line.Y);
        float nextX = line.X == 0 ? float.MaxValue : (line.X > 0 ? 1 - at.X % 1 : at.X % 1) * acrossX;
        float nextY = line.Y == 0 ? float.MaxValue : (line.Y > 0 ? 1 - at.Y % 1 : at.Y % 1) * acrossY;
        int left = Math.Abs(last % Columns - cell % Columns) + Math.Abs(last / Columns - cell / Columns);
        for (; left > 0; left--)
        {
            if (nextX < nextY)
            {
                cell += stepX;
                nextX += acrossX;
            }
            else
            {
                cell += stepY;
                nextY += acrossY;
            }
            if ((uint)cell >= regions.Length || !IsWalkableCell(cell) || MissingClearance(cell, clearance) > 0)
                return false;
        }
        return true;
    }

    static readonly List<Vector2> pathBuffer = [];

    /// <summary>The next waypoint on the way to a destination: a corner on the path, or the destination itself if a straight line leads there.</summary>
    public static Vector2 NextWaypoint(Vector2 from, Vector2 to)
    {
        Pathfinder.Find(from, to, clearance: 0, pathBuffer);
        return pathBuffer.Count > 1 ? pathBuffer[1] : to;
    }

    static NavGrid() => Host.Ended += Reset;

    static void Reset()
    {
        regions = [];
        Columns = Rows = 0;
        WallMask = 0;
        emptyRingCounts.Clear();
    }
}
