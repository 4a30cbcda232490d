namespace Vornic.Engine;

/// <summary>
/// A reference counter that knows who holds it. For example, the game is paused as long as any object holds the pause counter.
/// A component that is destroyed releases its counters by itself. Any other owner has to call <see cref="RefCounters.ReleaseAll"/>.
/// </summary>
public sealed class RefCounter
{
    readonly Dictionary<object, int> countsByOwner = new(ReferenceEqualityComparer.Instance);

    /// <summary>Called with the new total whenever it changes.</summary>
    public Action<int>? Changed;
    public int Total { get; private set; }

    public RefCounter() => RefCounters.Add(this);

    /// <summary>Raises the counter by one for this owner. A component that has been removed is ignored, because it would never release the counter.</summary>
    public void Acquire(object owner)
    {
        if (owner is Component { IsRemoved: true })
            return;
        countsByOwner[owner] = countsByOwner.GetValueOrDefault(owner) + 1;
        Total++;
        Changed?.Invoke(Total);
    }

    /// <summary>Lowers the counter by one for this owner. Returns false if this owner doesn't hold it.</summary>
    public bool Release(object owner)
    {
        if (!countsByOwner.TryGetValue(owner, out int count))
            return false;
        if (count == 1)
            countsByOwner.Remove(owner);
        else
            countsByOwner[owner] = count - 1;
        Total--;
        Changed?.Invoke(Total);
        return true;
    }

    /// <summary>Releases the counter as often as this owner holds it.</summary>
    public void ReleaseAll(object owner)
    {
        if (!countsByOwner.Remove(owner, out int count))
            return;
        Total -= count;
        Changed?.Invoke(Total);
    }

    public void Clear()
    {
        if (Total == 0)
            return;
        countsByOwner.Clear();
        Total = 0;
        Changed?.Invoke(0);
    }

    /// <summary>Empties the counter and forgets it, for an object that is no longer used. <see cref="Changed"/> isn't called.</summary>
    public void Dispose()
    {
        Changed = null;
        Clear();
        RefCounters.Remove(this);
    }
}

/// <summary>All reference counters that exist.</summary>
public static class RefCounters
{
    static readonly List<RefCounter> counters = [];

    internal static void Add(RefCounter counter) => counters.Add(counter);

    internal static void Remove(RefCounter counter) => counters.Remove(counter);

    /// <summary>Releases everything that this owner still holds, on all counters.</summary>
    public static void ReleaseAll(object owner)
    {
        for (int i = counters.Count - 1; i >= 0; i--)
            counters[i].ReleaseAll(owner);
    }

    static RefCounters() => Host.Ended += counters.Clear;
}
