using System.Runtime.InteropServices;
using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Dynamics;
using Point = nkast.Aether.Physics2D.Common.Vector2;

namespace Vornic.Engine;

/// <summary>
/// The physics solver's broad phase: finds fixtures whose bounds overlap, by sweep and prune along the y axis. It replaces the solver's own
/// tree, which is made for objects that mostly rest. For a crowd in which everything moves, this is several times faster.
/// </summary>
sealed class SweepAndPrune : IBroadPhase
{
    // Bounds are this much larger than their fixtures, so that not every small movement changes them and makes the solver check pairs again.
    static readonly Vector2 margin = new(.1f);

    record struct Bounds(Vector2 Low, Vector2 High)
    {
        public static readonly Bounds Empty = new(new(float.MaxValue), new(float.MinValue));

        public static Bounds Of(in AABB box) => new(new(box.LowerBound.X, box.LowerBound.Y), new(box.UpperBound.X, box.UpperBound.Y));

        public readonly bool Overlaps(in Bounds other) => Vector4.LessThanOrEqualAll(new(Low, other.Low.X, other.Low.Y), new(other.High, High.X, High.Y));

        public readonly Bounds Intersect(in Bounds other) => new(Vector2.Max(Low, other.Low), Vector2.Min(High, other.High));
    }

    /// <param name="UnchangedBounds">The part of the bounds that has stayed the same since the last pass. If these parts of two entries overlap, the solver already knows the pair.</param>
    record struct Entry(int Id, Bounds Bounds, Bounds UnchangedBounds);

    // The bounds of all fixtures, as sorted along the y axis in the last pass.
    readonly List<Entry> entries = [];
    readonly List<(FixtureProxy Proxy, int EntryIndex)> proxiesById = [];
    readonly Stack<int> freeIds = [];

    Span<Entry> Entries => CollectionsMarshal.AsSpan(entries);

    public int ProxyCount => entries.Count;

    ref Entry GetEntry(int id) => ref Entries[proxiesById[id].EntryIndex];

    void PlaceEntry(in Entry entry, int index)
    {
        Entries[index] = entry;
        CollectionsMarshal.AsSpan(proxiesById)[entry.Id].EntryIndex = index;
    }

    static Bounds AddMargin(Bounds tight) => new(tight.Low - margin, tight.High + margin);

    public int AddProxy(ref AABB box)
    {
        if (!freeIds.TryPop(out int id))
        {
            id = proxiesById.Count;
            proxiesById.Add(default);
        }
        entries.Add(default);
        PlaceEntry(new(id, AddMargin(Bounds.Of(box)), Bounds.Empty), entries.Count - 1);
        return id;
    }

    public void RemoveProxy(int id)
    {
        PlaceEntry(entries[^1], proxiesById[id].EntryIndex);
        entries.RemoveAt(entries.Count - 1);
        proxiesById[id] = default;
        freeIds.Push(id);
    }

    public void MoveProxy(int id, ref AABB box, Point by)
    {
        ref var entry = ref GetEntry(id);
        var tight = Bounds.Of(box);
        if (tight.Intersect(entry.Bounds) == tight)
            return;
        entry.Bounds = AddMargin(tight);
        entry.UnchangedBounds = entry.UnchangedBounds.Intersect(entry.Bounds);
        if (!entry.UnchangedBounds.Overlaps(entry.UnchangedBounds))
            entry.UnchangedBounds = Bounds.Empty;
    }

    public void TouchProxy(int id) => GetEntry(id).UnchangedBounds = Bounds.Empty;

    public void SetProxy(int id, ref FixtureProxy proxy) => CollectionsMarshal.AsSpan(proxiesById)[id].Proxy = proxy;

    public FixtureProxy GetProxy(int id) => proxiesById[id].Proxy;

    public bool TestOverlap(int a, int b) => GetEntry(a).Bounds.Overlaps(GetEntry(b).Bounds);

    public void UpdatePairs(BroadphaseDelegate found)
    {
        Sort();
        var all = Entries;
        for (int i = 0; i < all.Length; i++)
        {
            var (id, now, kept) = all[i];
            all[i].UnchangedBounds = now;
            foreach (ref var other in all[(i + 1)..])
                if (other.Bounds.Low.Y > now.High.Y)
                    break;
                else if (other.Bounds.Overlaps(now) && !other.UnchangedBounds.Overlaps(kept))
                    found(id, other.Id);
        }
    }

    // An insertion sort, which is fast here because the entries are almost sorted since the last pass.
    void Sort()
    {
        var all = Entries;
        for (int i = 1; i < all.Length; i++)
        {
            var entry = all[i];
            int index = i;
            for (; index > 0 && all[index - 1].Bounds.Low.Y > entry.Bounds.Low.Y; index--)
                PlaceEntry(all[index - 1], index);
            PlaceEntry(entry, index);
        }
    }

    public void RayCast(BroadPhaseRayCastCallback hit, ref RayCastInput ray)
    {
        Vector2 from = new(ray.Point1.X, ray.Point1.Y),
            to = new(ray.Point2.X, ray.Point2.Y);
        var (way, left) = (new Bounds(Vector2.Min(from, to), Vector2.Max(from, to)), ray);
        foreach (ref var entry in Entries)
            if (entry.Bounds.Overlaps(way) && hit(ref left, entry.Id) is >= 0 and var part)
                left.MaxFraction = part;
    }

    // The interface requires the following methods, but they are never called: the engine has its SpatialGrid for queries, and never shifts the origin.
    public void Query(BroadPhaseQueryCallback found, ref AABB box) => throw new NotSupportedException();

    public void GetFatAABB(int id, out AABB box) => throw new NotSupportedException();

    public void ShiftOrigin(Point origin) => throw new NotSupportedException();
}
