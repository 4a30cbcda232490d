namespace Vornic.Engine;

/// <summary>
/// A reference counter that knows its owners: the game, for example, is paused while anybody holds its pause counter. What an owner hasn't
/// released is released when the owner is destroyed, or when <see cref="RefCounters.ReleaseAll"/> is called.
/// </summary>
public sealed class RefCounter
{
    readonly Dictionary<object, int> countsByOwner = new(ReferenceEqualityComparer.Instance);

    /// <summary>Called with the new total when the reference counter changes.</summary>
    public Action<int>? Changed;
    public int Total { get; private set; }

    public RefCounter() => RefCounters.Add(this);

    /// <summary>Raises the reference counter by one for this owner. A destroyed owner is ignored, since it would never release the counter again.</summary>
    public void Acquire(object owner)
    {
        if (owner is Component { IsDestroyed: true })
            return;
        countsByOwner[owner] = countsByOwner.GetValueOrDefault(owner) + 1;
        Total++;
        Changed?.Invoke(Total);
    }

    /// <summary>Lowers the reference counter by one for this owner. False if this owner doesn't hold it.</summary>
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

    /// <summary>Ends this counter, even if it still has owners. Nobody is told that it is 0 then.</summary>
    public void Dispose()
    {
        Changed = null;
        Clear();
        RefCounters.Remove(this);
    }
}

public static class RefCounters
{
    static readonly List<RefCounter> counters = [];

    internal static void Add(RefCounter counter) => counters.Add(counter);

    internal static void Remove(RefCounter counter) => counters.Remove(counter);

    /// <summary>Releases all reference counters that this owner still holds.</summary>
    public static void ReleaseAll(object owner)
    {
        for (int i = counters.Count - 1; i >= 0; i--)
            counters[i].ReleaseAll(owner);
    }

    static RefCounters() => Host.Ended += counters.Clear;
}
