namespace Vornic.Engine;

/// <summary>
/// Something held for others, counted, with the one who holds it. What an owner has not given back
/// is given back for it when it is destroyed, or when <see cref="Owners.Release"/> is called for it.
/// </summary>
public sealed class Hold
{
    readonly Dictionary<object, int> byOwner = new(ReferenceEqualityComparer.Instance);

    /// <summary>Called when the total changes, with the new total.</summary>
    public Action<int>? Changed;
    public int Total { get; private set; }

    public Hold() => Owners.Add(this);

    /// <summary>One that is gone already could never give it back, so it gets nothing.</summary>
    public void Take(object owner)
    {
        if (owner is Component { IsBuried: true })
            return;
        byOwner[owner] = byOwner.GetValueOrDefault(owner) + 1;
        Total++;
        Changed?.Invoke(Total);
    }

    /// <summary>Gives one back. Giving back more than was taken changes nothing.</summary>
    public bool Give(object owner)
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

    public void GiveAll(object owner)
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

    /// <summary>Nobody will ask for it any more.</summary>
    public void End()
    {
        Changed = null;
        Clear();
        Owners.Remove(this);
    }
}

public static class Owners
{
    static readonly List<Hold> holds = [];

    internal static void Add(Hold hold) => holds.Add(hold);

    internal static void Remove(Hold hold) => holds.Remove(hold);

    /// <summary>Gives back all that this owner still holds.</summary>
    public static void Release(object owner)
    {
        for (int i = holds.Count - 1; i >= 0; i--)
            holds[i].GiveAll(owner);
    }

    internal static void Reset() => holds.Clear();
}
