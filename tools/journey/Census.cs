namespace Vornic.Tools;

/// <summary>Notes every kind of component that comes to life and every window that opens, and names those of the rules that never did.</summary>
sealed class Census : IDisposable
{
    /// <summary>What no player and no developer can meet, and why.</summary>
    static readonly Dictionary<string, string> unused = new();

    readonly HashSet<Type> kinds = [];
    readonly HashSet<string> closed = [.. Wndid.gWndInfo.Keys];

    public Census() => Component.Woken += Meet;

    public void Dispose() => Component.Woken -= Meet;

    void Meet(Component component)
    {
        for (var kind = component.GetType(); kind != null && kinds.Add(kind); )
            kind = kind.BaseType;
    }

    /// <summary>To be called often: a window may be open for a moment only.</summary>
    public void LookAtWindows() => closed.RemoveWhere(UIManager.Instance.CheckPanelExit);

    /// <summary>True when all has been met that can be, and nothing is excused that has been.</summary>
    public bool Report()
    {
        var all = typeof(General).Assembly.GetTypes().Where(kind => kind.IsSubclassOf(typeof(Component)) && !kind.IsAbstract).ToList();
        var missed = all.Except(kinds).Select(kind => kind.Name).Concat(closed.Select(id => $"window {id}")).Order().ToList();
        Console.WriteLine(
            $"Met {all.Count(kinds.Contains)} of {all.Count} kinds of component and {Wndid.gWndInfo.Count - closed.Count} of {Wndid.gWndInfo.Count} windows."
        );
        foreach (string name in missed)
            Console.WriteLine(unused.TryGetValue(name, out string? why) ? $"unused: {name}: {why}" : $"never met: {name}");
        foreach (string name in unused.Keys.Except(missed))
            Console.WriteLine($"met, but listed as unused: {name}");
        return missed.ToHashSet().SetEquals(unused.Keys);
    }
}
