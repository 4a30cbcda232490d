/*
 * Drives the scene from static lists that are filled at one moment and worked off at another.
 * Register puts a component into the listener lists that its overridden callbacks call for, and
 * CallEach walks one of these. Starts, coroutines and destructions wait in lists of their own
 * until the matching method is called. A destroyed component stays in the listener lists until
 * DestroyQueuedObjects purges them. Nothing is locked, so calls must not overlap between threads.
 */
namespace Vornic.Engine;

/// <summary>Keeps the scene's nodes and components, calls their callbacks, runs their coroutines and destroys them.</summary>
static class World
{
    static readonly List<Node> roots = [];
    static readonly List<Component> updateListeners = [],
        lateUpdateListeners = [],
        focusListeners = [],
        quitListeners = [];
    static List<Component> componentsToStart = [],
        nextComponentsToStart = [];
    static readonly List<Node> nodesToDestroy = [];
    static readonly List<Component> componentsToDestroy = [];
    /// <summary>
    /// At is a moment on the clock of Time.Total, not a remaining time. Component may be null only
    /// if Node is set, since Node is looked at first.
    /// </summary>
    static readonly List<(Node? Node, Component? Component, double At)> delayedDestructions = [];
    static readonly List<Coroutine> coroutines = [];
    static long lastCreationOrder;
    static bool hasDestroyedComponents;

    public static IReadOnlyList<Node> Roots => roots;
    public static int ComponentCount { get; private set; }

    public static void DestroyAll()
    {
        // Loops over a copy, because a root that is removed from the list meanwhile would make a
        // foreach over the list itself throw.
        foreach (var root in roots.ToArray())
            root.DestroyNow();
        DestroyQueuedObjects();
    }

    static World() => Host.Ended += Reset;

    /// <summary>
    /// Drops all entries without calling OnDestroy or OnQuit from here. Creation numbers begin at 1
    /// again afterwards.
    /// </summary>
    static void Reset()
    {
        roots.Clear();
        updateListeners.Clear();
        lateUpdateListeners.Clear();
        focusListeners.Clear();
        quitListeners.Clear();
        componentsToStart.Clear();
        nextComponentsToStart.Clear();
        nodesToDestroy.Clear();
        componentsToDestroy.Clear();
        delayedDestructions.Clear();
        coroutines.Clear();
        HasFocus = true;
        lastCreationOrder = 0;
        ComponentCount = 0;
    }

    /// <summary>
    /// Templates are left out, so they don't appear in Roots and DestroyAll doesn't reach them from
    /// here.
    /// </summary>
    public static void AddRoot(Node node)
    {
        if (!node.IsTemplate)
            roots.Add(node);
    }

    public static void RemoveRoot(Node node) => roots.Remove(node);

    public static void Register(Component c)
    {
        // The numbers rise with each registration and don't repeat before a reset, which gives
        // RunStarts an unambiguous order.
        c.CreationOrder = ++lastCreationOrder;
        ComponentCount++;
        if ((c.OverriddenCallbacks & Callbacks.Update) != 0)
            updateListeners.Add(c);
        if ((c.OverriddenCallbacks & Callbacks.LateUpdate) != 0)
            lateUpdateListeners.Add(c);
        if ((c.OverriddenCallbacks & Callbacks.Focus) != 0)
            focusListeners.Add(c);
        if ((c.OverriddenCallbacks & Callbacks.Quit) != 0)
            quitListeners.Add(c);
        if ((c.OverriddenCallbacks & (Callbacks.Visible | Callbacks.Hidden)) != 0)
            Visibility.Watch(c);
    }

    /// <summary>
    /// Must be called once for each registered component that is destroyed, or ComponentCount
    /// drifts. The flag makes the next DestroyQueuedObjects purge the listener lists.
    /// </summary>
    public static void HandleComponentDestroyed()
    {
        ComponentCount--;
        hasDestroyedComponents = true;
    }

    public static void QueueStart(Component c) => nextComponentsToStart.Add(c);

    /// <summary>
    /// Swaps the two lists before calling anything, so a component queued by a running CallOnStart
    /// goes into the other list and starts at the next call, not in this loop.
    /// </summary>
    public static void RunStarts()
    {
        if (nextComponentsToStart.Count == 0)
            return;
        (componentsToStart, nextComponentsToStart) = (nextComponentsToStart, componentsToStart);
        componentsToStart.Sort(static (a, b) => a.CreationOrder.CompareTo(b.CreationOrder));
        for (int i = 0; i < componentsToStart.Count; i++)
            componentsToStart[i].CallOnStart();
        componentsToStart.Clear();
    }

    public static void RunUpdates() => CallEach(updateListeners, static c => c.OnUpdate());

    public static void RunLateUpdates() => CallEach(lateUpdateListeners, static c => c.OnLateUpdate());

    public static bool HasFocus { get; private set; } = true;

    public static void SetFocus(bool gained)
    {
        // Set before the callbacks, so that a listener reading HasFocus already sees the new
        // state.
        HasFocus = gained;
        CallEach(focusListeners, gained ? static c => c.OnFocus(true) : static c => c.OnFocus(false));
    }

    public static void NotifyQuit() => CallEach(quitListeners, static c => c.OnQuit());

    static void CallEach(List<Component> list, Action<Component> call)
    {
        // The count is taken once, so listeners added by a callback wait for the next pass. The
        // second condition of the loop covers a list that shrinks meanwhile. An exception is
        // reported for its component, and the others are still called.
        int count = list.Count;
        for (int i = 0; i < count && i < list.Count; i++)
        {
            var c = list[i];
            if (!c.ReceivesCallbacks)
                continue;
            try
            {
                call(c);
            }
            catch (Exception e)
            {
                ExceptionGuard.Report(c, e);
            }
        }
    }

    // ---- coroutines ----

    public static void StartCoroutine(Coroutine routine)
    {
        // The first step runs at once, inside this call. A routine that finishes in it never
        // enters the list.
        if (routine.Advance())
            coroutines.Add(routine);
    }

    /// <summary>
    /// Moves the routines that go on to the front, in their old order, and cuts off the rest. With
    /// three routines of which the second ends, while another is started, kept is 2 after the first
    /// loop and 3 after the second, and one entry is removed.
    /// </summary>
    public static void AdvanceCoroutines()
    {
        int count = coroutines.Count,
            kept = 0;
        for (int i = 0; i < count; i++)
        {
            var routine = coroutines[i];
            if (routine.Advance())
                coroutines[kept++] = routine;
        }
        // Routines started during the first loop have already taken their first step in
        // StartCoroutine, so they are only moved down, not advanced again.
        for (int i = count; i < coroutines.Count; i++)
            coroutines[kept++] = coroutines[i];
        coroutines.RemoveRange(kept, coroutines.Count - kept);
    }

    // ---- destruction ----

    public static void QueueDestruction(Node node) => nodesToDestroy.Add(node);

    public static void QueueDestruction(Component component) => componentsToDestroy.Add(component);

    public static void DestroyAfterDelay(Node? node, Component? component, float seconds) => delayedDestructions.Add((node, component, Time.Total + seconds));

    /// <summary>
    /// Entries that aren't due yet are moved to the front and keep their order. One is due as soon
    /// as Time.Total reaches its moment.
    /// </summary>
    public static void RunDelayedDestructions()
    {
        int kept = 0;
        for (int i = 0; i < delayedDestructions.Count; i++)
        {
            var (node, component, at) = delayedDestructions[i];
            if (Time.Total < at)
                delayedDestructions[kept++] = delayedDestructions[i];
            else if (node != null)
                node.Destroy();
            else
                component!.Destroy();
        }
        delayedDestructions.RemoveRange(kept, delayedDestructions.Count - kept);
    }

    public static void DestroyQueuedObjects()
    {
        // OnDestroy may destroy other nodes and components, so the lists can grow during the loops.
        for (int i = 0; i < componentsToDestroy.Count; i++)
        {
            var c = componentsToDestroy[i];
            c.FinishDestruction();
            c.Node.Detach(c);
        }
        // A component queued from here on, while the nodes are destroyed, stays in the list until
        // the next call.
        componentsToDestroy.Clear();
        for (int i = 0; i < nodesToDestroy.Count; i++)
            nodesToDestroy[i].DestroyIfRequested();
        nodesToDestroy.Clear();
        if (!hasDestroyedComponents)
            return;
        hasDestroyedComponents = false;
        // Removing the components here in one go, and not one by one as they are destroyed, keeps
        // positions in the lists stable while CallEach walks them, and the flag saves the search
        // when nothing was destroyed.
        updateListeners.RemoveAll(static c => c.IsRemoved);
        lateUpdateListeners.RemoveAll(static c => c.IsRemoved);
        focusListeners.RemoveAll(static c => c.IsRemoved);
        quitListeners.RemoveAll(static c => c.IsRemoved);
    }
}
