namespace Vornic.Engine;

/// <summary>The cells of a <see cref="SpatialGrid"/> that a collider covers, and whether it is in the buckets for colliders with contact callbacks.</summary>
record struct CellRange(int Left, int Bottom, int Right, int Top, bool HasContactCallbacks = false)
{
    public readonly long CellCount => (Right - Left + 1L) * (Top - Bottom + 1L);
}

/// <summary>
/// A spatial hash grid that finds the colliders in an area. Very large colliders are kept in a separate list. Colliders whose nodes have contact
/// callbacks have separate buckets, so that a collider without callbacks needs to be compared only with these and not with a whole crowd.
/// </summary>
sealed class SpatialGrid
{
    const float CellSize = 2;
    const int BucketCountPerKind = 4096,
        MaxCellsPerCollider = 200;

    readonly List<Collider>[] buckets = new List<Collider>[2 * BucketCountPerKind];
    readonly List<Collider> largeColliders = [],
        allColliders = [];
    int queryId;

    public SpatialGrid()
    {
        for (int i = 0; i < buckets.Length; i++)
            buckets[i] = [];
    }

    // Several cells can share a bucket. That costs a little time, but never gives a wrong result.
    static int BucketOf(int x, int y, bool hasContactCallbacks) =>
        ((x * 73 + y * 1021) & (BucketCountPerKind - 1)) + (hasContactCallbacks ? BucketCountPerKind : 0);

    static int CellAt(float at) => (int)Math.Clamp(MathF.Floor(at / CellSize), -1e9f, 1e9f);

    static CellRange CellsIn(Vector2 low, Vector2 high) => new(CellAt(low.X), CellAt(low.Y), CellAt(high.X), CellAt(high.Y));

    static readonly CellRange noCells = new(0, 0, -1, -1);

    public void Add(Collider c)
    {
        allColliders.Add(c);
        c.Cells = noCells;
    }

    public void Remove(Collider c)
    {
        RemoveFromCells(c);
        allColliders.Remove(c);
    }

    public void UpdateCells(Collider c)
    {
        var range = c.Shape.IsEmpty ? noCells : CellsIn(c.Shape.BoundsMin, c.Shape.BoundsMax) with { HasContactCallbacks = c.HasContactCallbacks };
        if (range == c.Cells)
            return;
        RemoveFromCells(c);
        c.Cells = range;
        if (range.CellCount > MaxCellsPerCollider)
        {
            largeColliders.Add(c);
            return;
        }
        for (int y = range.Bottom; y <= range.Top; y++)
        for (int x = range.Left; x <= range.Right; x++)
            buckets[BucketOf(x, y, range.HasContactCallbacks)].Add(c);
    }

    void RemoveFromCells(Collider c)
    {
        var range = c.Cells;
        c.Cells = noCells;
        if (range.CellCount > MaxCellsPerCollider)
        {
            largeColliders.Remove(c);
            return;
        }
        for (int y = range.Bottom; y <= range.Top; y++)
        for (int x = range.Left; x <= range.Right; x++)
        {
            var bucket = buckets[BucketOf(x, y, range.HasContactCallbacks)];
            int at = bucket.IndexOf(c);
            bucket[at] = bucket[^1];
            bucket.RemoveAt(bucket.Count - 1);
        }
    }

    /// <summary>Finds the colliders whose bounds touch a rectangle. If <paramref name="includeWithoutCallbacks"/> is false, most colliders without contact callbacks are skipped.</summary>
    public void Query(Vector2 low, Vector2 high, List<Collider> into, bool includeWithoutCallbacks = true)
    {
        into.Clear();
        queryId++;
        var range = CellsIn(low, high);
        if (range.CellCount > MaxCellsPerCollider)
        {
            AddOverlapping(allColliders, low, high, into);
            return;
        }
        for (int y = range.Bottom; y <= range.Top; y++)
        for (int x = range.Left; x <= range.Right; x++)
        {
            AddOverlapping(buckets[BucketOf(x, y, hasContactCallbacks: true)], low, high, into);
            if (includeWithoutCallbacks)
                AddOverlapping(buckets[BucketOf(x, y, hasContactCallbacks: false)], low, high, into);
        }
        AddOverlapping(largeColliders, low, high, into);
    }

    void AddOverlapping(List<Collider> from, Vector2 low, Vector2 high, List<Collider> into)
    {
        foreach (var c in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(from))
        {
            if (c.LastQueryId == queryId)
                continue;
            c.LastQueryId = queryId;
            if (c.Shape.BoundsMin.X <= high.X && c.Shape.BoundsMax.X >= low.X && c.Shape.BoundsMin.Y <= high.Y && c.Shape.BoundsMax.Y >= low.Y)
                into.Add(c);
        }
    }
}
