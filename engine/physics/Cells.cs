namespace Vornic.Engine;

record struct CellRange(int Left, int Bottom, int Right, int Top, bool Listens = false)
{
    public readonly long Count => (Right - Left + 1L) * (Top - Bottom + 1L);
}

/// <summary>
/// Colliders by the squares that they cover, so that neighbours are found fast. What covers very many is kept apart,
/// and so are those that listen for contacts: a crowd only has to look for them, and not at each other.
/// </summary>
sealed class Cells
{
    const float Side = 2;
    const int Buckets = 4096,
        Many = 200;

    readonly List<Collider>[] buckets = new List<Collider>[2 * Buckets];
    readonly List<Collider> large = [],
        all = [];
    int asked;

    public Cells()
    {
        for (int i = 0; i < buckets.Length; i++)
            buckets[i] = [];
    }

    // Far places wrap around: two squares may share a bucket, which costs a little time and no truth.
    static int Bucket(int x, int y, bool listens) => ((x * 73 + y * 1021) & (Buckets - 1)) + (listens ? Buckets : 0);

    static int Cell(float at) => (int)Math.Clamp(MathF.Floor(at / Side), -1e9f, 1e9f);

    static CellRange Range(Vector2 low, Vector2 high) => new(Cell(low.X), Cell(low.Y), Cell(high.X), Cell(high.Y));

    static readonly CellRange nowhere = new(0, 0, -1, -1);

    public void Add(Collider c)
    {
        all.Add(c);
        c.Cells = nowhere;
    }

    public void Remove(Collider c)
    {
        Take(c);
        all.Remove(c);
    }

    public void Place(Collider c)
    {
        var range = c.Outline.Empty ? nowhere : Range(c.Outline.Low, c.Outline.High) with { Listens = c.Listens };
        if (range == c.Cells)
            return;
        Take(c);
        c.Cells = range;
        if (range.Count > Many)
        {
            large.Add(c);
            return;
        }
        for (int y = range.Bottom; y <= range.Top; y++)
        for (int x = range.Left; x <= range.Right; x++)
            buckets[Bucket(x, y, range.Listens)].Add(c);
    }

    void Take(Collider c)
    {
        var range = c.Cells;
        c.Cells = nowhere;
        if (range.Count > Many)
        {
            large.Remove(c);
            return;
        }
        for (int y = range.Bottom; y <= range.Top; y++)
        for (int x = range.Left; x <= range.Right; x++)
        {
            var bucket = buckets[Bucket(x, y, range.Listens)];
            int at = bucket.IndexOf(c);
            bucket[at] = bucket[^1];
            bucket.RemoveAt(bucket.Count - 1);
        }
    }

    /// <summary>All whose bounds touch a rectangle, each once. Those that don't listen may be left out.</summary>
    public void Near(Vector2 low, Vector2 high, List<Collider> into, bool deafToo = true)
    {
        into.Clear();
        asked++;
        var range = Range(low, high);
        if (range.Count > Many)
        {
            Pick(all, low, high, into);
            return;
        }
        for (int y = range.Bottom; y <= range.Top; y++)
        for (int x = range.Left; x <= range.Right; x++)
        {
            Pick(buckets[Bucket(x, y, listens: true)], low, high, into);
            if (deafToo)
                Pick(buckets[Bucket(x, y, listens: false)], low, high, into);
        }
        Pick(large, low, high, into);
    }

    void Pick(List<Collider> from, Vector2 low, Vector2 high, List<Collider> into)
    {
        foreach (var c in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(from))
        {
            if (c.Seen == asked)
                continue;
            c.Seen = asked;
            if (c.Outline.Low.X <= high.X && c.Outline.High.X >= low.X && c.Outline.Low.Y <= high.Y && c.Outline.High.Y >= low.Y)
                into.Add(c);
        }
    }
}
