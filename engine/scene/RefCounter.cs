namespace Vornic.Engine;

/// <summary>
/// A counter that knows who has raised it, like the number of those who keep the game paused. What an owner has not released
/// is released when the owner is destroyed, or when <see cref="RefCounters.ReleaseAll"/> is called.
/// </summary>
public sealed class RefCounter
{
    readonly Dictionary<object, int> byOwner = new(ReferenceEqualityComparer.Instance);

    /// <summary>Called with the counter's new total when it changes.</summary>
    public Action<int>? Changed;
    public int Total { get; private set; }

    public RefCounter() => RefCounters.Add(this);

    /// <summary>Raises the counter. A destroyed owner is ignored, since it could never release it.</summary>
    public void Acquire(object owner)
    {
        if (owner is Component { IsDestroyed: true })
            return;
        byOwner[owner] = byOwner.GetValueOrDefault(owner) + 1;
        Total++;
        Changed?.Invoke(Total);
    }

    /// <summary>Lowers the counter. False when this owner has nothing left to release.</summary>
    public bool Release(object owner)
    {
        if (!byOwner.TryGetValue(owner, out int count))
            return false;
        if (count == 1)
            byOwner.Remove(owner);
        else
            byOwner[owner] = count - 1;
        Total--;
        Changed?.Invoke(Total);
        return true;
    }

    public void ReleaseAll(object owner)
    {
        if (!byOwner.Remove(owner, out int count))
            return;
        Total -= count;
        Changed?.Invoke(Total);
    }

    public void Clear()
    {
        if (Total == 0)
            return;
        byOwner.Clear();
        Total = 0;
        Changed?.Invoke(0);
    }

    /// <summary>Ends the counter, whoever still holds it.</summary>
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

    /// <summary>Releases everything that this owner still holds, in all counters.</summary>
    public static void ReleaseAll(object owner)
    {
        for (int i = counters.Count - 1; i >= 0; i--)
            counters[i].ReleaseAll(owner);
    }

    static RefCounters() => Host.Ended += counters.Clear;
}
