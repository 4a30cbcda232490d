namespace Vornic.Engine;

/// <summary>All that is in the scene, and the phases of a frame that go through it.</summary>
static class World
{
    static readonly List<Node> roots = [];
    static readonly List<Component> updates = [],
        lateUpdates = [],
        focus = [],
        quits = [];
    static List<Component> starting = [],
        nextStarting = [];
    static readonly List<Node> doomedNodes = [];
    static readonly List<Component> doomedComponents = [];
    static readonly List<(Node? Node, Component? Component, double At)> later = [];
    static readonly List<Routine> routines = [];
    static long births;
    static bool holes;

    public static IReadOnlyList<Node> Roots => roots;
    public static int ComponentCount { get; private set; }

    public static void Reset()
    {
        foreach (var root in roots.ToArray())
            root.DestroyNow();
        CarryOutDestructions();
        roots.Clear();
        updates.Clear();
        lateUpdates.Clear();
        focus.Clear();
        quits.Clear();
        starting.Clear();
        nextStarting.Clear();
        doomedNodes.Clear();
        doomedComponents.Clear();
        later.Clear();
        routines.Clear();
        HasFocus = true;
        births = 0;
        ComponentCount = 0;
        Visibility.Reset();
        Effects.Reset();
    }

    public static void AddRoot(Node node)
    {
        if (!node.IsTemplate)
            roots.Add(node);
    }

    public static void RemoveRoot(Node node) => roots.Remove(node);

    public static void Register(Component c)
    {
        c.Birth = ++births;
        ComponentCount++;
        if ((c.Calls & Callbacks.Update) != 0)
            updates.Add(c);
        if ((c.Calls & Callbacks.LateUpdate) != 0)
            lateUpdates.Add(c);
        if ((c.Calls & Callbacks.Focus) != 0)
            focus.Add(c);
        if ((c.Calls & Callbacks.Quit) != 0)
            quits.Add(c);
        if ((c.Calls & (Callbacks.Visible | Callbacks.Hidden)) != 0)
            Visibility.Watch(c);
    }

    public static void Unregister()
    {
        ComponentCount--;
        holes = true;
    }

    public static void AwaitStart(Component c) => nextStarting.Add(c);

    public static void Starts()
    {
        if (nextStarting.Count == 0)
            return;
        (starting, nextStarting) = (nextStarting, starting);
        starting.Sort(static (a, b) => a.Birth.CompareTo(b.Birth));
        for (int i = 0; i < starting.Count; i++)
            starting[i].Start();
        starting.Clear();
    }

    public static void Updates() => Walk(updates, static c => c.OnUpdate());

    public static void LateUpdates() => Walk(lateUpdates, static c => c.OnLateUpdate());

    public static bool HasFocus { get; private set; } = true;

    public static void Focus(bool gained)
    {
        HasFocus = gained;
        Walk(focus, gained ? static c => c.OnFocus(true) : static c => c.OnFocus(false));
    }

    public static void Quit() => Walk(quits, static c => c.OnQuit());

    static void Walk(List<Component> list, Action<Component> call)
    {
        int count = list.Count;
        for (int i = 0; i < count && i < list.Count; i++)
        {
            var c = list[i];
            if (!c.Ready)
                continue;
            try
            {
                call(c);
            }
            catch (Exception e)
            {
                Guard.Note(c, e);
            }
        }
    }

    // ---- routines ----

    public static void Run(Routine routine)
    {
        if (routine.Advance())
            routines.Add(routine);
    }

    public static void Routines()
    {
        int count = routines.Count,
            kept = 0;
        for (int i = 0; i < count; i++)
        {
            var routine = routines[i];
            if (routine.Advance())
                routines[kept++] = routine;
        }
        for (int i = count; i < routines.Count; i++)
            routines[kept++] = routines[i];
        routines.RemoveRange(kept, routines.Count - kept);
    }

    // ---- destruction ----

    public static void Doom(Node node) => doomedNodes.Add(node);

    public static void Doom(Component component) => doomedComponents.Add(component);

    public static void DestroyLater(Node? node, Component? component, float seconds) => later.Add((node, component, Time.Total + seconds));

    public static void DelayedDestructions()
    {
        int kept = 0;
        for (int i = 0; i < later.Count; i++)
        {
            var (node, component, at) = later[i];
            if (Time.Total < at)
                later[kept++] = later[i];
            else if (node != null)
                node.Destroy();
            else
                component!.Destroy();
        }
        later.RemoveRange(kept, later.Count - kept);
    }

    public static void CarryOutDestructions()
    {
        // A destroy callback may doom more: the lists grow while they are walked.
        for (int i = 0; i < doomedComponents.Count; i++)
        {
            var c = doomedComponents[i];
            c.Bury();
            c.Node.Detach(c);
        }
        doomedComponents.Clear();
        for (int i = 0; i < doomedNodes.Count; i++)
            doomedNodes[i].CarryOutDestruction();
        doomedNodes.Clear();
        if (!holes)
            return;
        holes = false;
        updates.RemoveAll(static c => c.IsBuried);
        lateUpdates.RemoveAll(static c => c.IsBuried);
        focus.RemoveAll(static c => c.IsBuried);
        quits.RemoveAll(static c => c.IsBuried);
    }
}
