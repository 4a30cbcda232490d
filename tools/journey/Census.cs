using System.Text.Json;
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Records which component types are created and which windows open, and reports those that no process has met.</summary>
sealed class Census : IDisposable
{
    /// <summary>Components that can't appear in the game, and the reason.</summary>
    // csharpier-ignore
    static readonly (string Why, string[] Names)[] unused =
    [
        ("helpers that a template may carry, and none needs",
        [
            nameof(BeginAni), nameof(KeepRotation), nameof(WeaponBip_update), nameof(FrameDestroy), nameof(DelayFarAway),
        ]),
        ("a page holder and a reel: no window has a book or draws lots on a reel", [nameof(BookInnerTools), nameof(FightUi_Scroll)]),
        ("a road that bends like a small planet; ours are flat", [nameof(CurveCtrol), nameof(CurveGroup), nameof(Vornic.Curve), nameof(MoveTools)]),
        ("plain forms of a blast; every gun has one of its own", [nameof(ShotBullet), nameof(ExplodeBullet)]),
        ("no act asks whether the hero is within it", [nameof(AIActiveRange)]),
        ("one of two ways for a map to show the camp's level; the defence takes the other, CampFightTools", [nameof(SynCampState)]),
        ("no item is of the kinds that it lists", [nameof(SupportUI_SupportItemUI)]),
        ("only where the start fails, which is an error here", [nameof(StartFailure)]),
    ];

    /// <summary>What one process has met and loaded, by name.</summary>
    sealed record Sightings(string[] Components, string[] Windows, string[] Templates);

    readonly HashSet<Type> kinds = [];
    readonly HashSet<string> closed = [.. Wndid.gWndInfo.Keys];

    public Census() => Component.AnyCreated += Meet;

    public void Dispose() => Component.AnyCreated -= Meet;

    void Meet(Component component)
    {
        for (var kind = component.GetType(); kind != null && kinds.Add(kind); )
            kind = kind.BaseType;
    }

    /// <summary>To be called every few frames, because a window may be open only for a moment.</summary>
    public void LookAtWindows() => closed.RemoveWhere(UIManager.Instance.CheckPanelExit);

    /// <summary>Saves what has been met, for the report.</summary>
    public void Save(string file) =>
        File.WriteAllText(
            file,
            JsonSerializer.Serialize(
                new Sightings([.. kinds.Select(kind => kind.FullName!)], [.. Wndid.gWndInfo.Keys.Except(closed)], [.. Templates.BuiltPaths])
            )
        );

    /// <summary>Names what is in none of the saved files. Returns true if that is nothing but what can't appear.</summary>
    public static bool Report(string[] files)
    {
        var met = files.Select(file => JsonSerializer.Deserialize<Sightings>(File.ReadAllText(file))!).ToList();
        var all = typeof(General).Assembly.GetTypes().Where(kind => kind.IsSubclassOf(typeof(Component)) && !kind.IsAbstract).ToList();
        var missed = all.ExceptBy(met.SelectMany(one => one.Components), kind => kind.FullName).ToList();
        var closed = Wndid.gWndInfo.Keys.Except(met.SelectMany(one => one.Windows)).ToList();
        Console.WriteLine(
            $"Met {all.Count - missed.Count} of {all.Count} kinds of component and {Wndid.gWndInfo.Count - closed.Count} of {Wndid.gWndInfo.Count} windows."
        );
        foreach (var (why, names) in unused)
            if (missed.Where(kind => names.Contains(kind.Name)).Select(kind => kind.Name).ToList() is { Count: > 0 } excused)
                Console.WriteLine($"Unused: {string.Join(", ", excused)}: {why}.");
        missed.RemoveAll(kind => unused.Any(excuse => excuse.Names.Contains(kind.Name)));
        if (missed.Count + closed.Count == 0)
            return true;
        GameContent.Register();
        var cause = new LikelyCause([.. met.SelectMany(one => one.Templates)]);
        foreach (var kind in missed.OrderBy(kind => kind.Name))
            Console.WriteLine($"Never met: {kind.Name}: {cause.Of(kind)}.");
        foreach (string id in closed.Order())
            Console.WriteLine($"Never met: the window {id}: {cause.OfWindow(id)}.");
        return false;
    }
}
