namespace Vornic.Engine;

/// <summary>A place in the scene: a position, a name, components that act there, and the nodes below it.</summary>
public sealed partial class Node
{
    // Most nodes never have children, and share this.
    static readonly List<Node> childless = [];

    List<Node> children = childless;
    Component[] components = [];
    Node[]? shownChildren;
    Node? parent;
    string name;
    bool active = true;
    bool doomed;
    int layer;

    /// <summary>Makes an empty node. While a template is being built the node belongs to the template, else to the scene.</summary>
    public Node(string name = "Node", Node? parent = null)
    {
        this.name = name;
        IsTemplate = Templates.Building || parent is { IsTemplate: true };
        if (!IsTemplate && parent == null)
            World.AddRoot(this);
        if (parent != null)
            SetParent(parent, keepPlace: false);
        else
            ActiveInScene = !IsTemplate;
    }

    public string Name
    {
        get => name;
        set => name = value;
    }
    public string Tag { get; set; } = "";

    /// <summary>0 to 31. Steers which bodies meet and which cameras draw the node.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            if (layer != value)
            {
                layer = value;
                ShapesChanged();
            }
        }
    }

    /// <summary>Part of a template: never stepped, drawn or touched, only copied.</summary>
    public bool IsTemplate { get; private set; }

    /// <summary>Shown, and so is everything above it.</summary>
    public bool ActiveInScene { get; private set; }

    /// <summary>Destroyed, or below something that is. Test it through <see cref="Life.IsAlive(Node?)"/>.</summary>
    internal bool Gone { get; private set; }
    internal bool IsKept { get; set; }

    /// <summary>The last look at the scene in which something here or below was in view.</summary>
    internal long SeenInRun;

    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            RefreshActive();
        }
    }

    public Node? Parent
    {
        get => parent;
        set => SetParent(value);
    }
    public Node Root
    {
        get
        {
            var n = this;
            while (n.parent != null)
                n = n.parent;
            return n;
        }
    }

    /// <summary>What stands directly below, without what has been destroyed. The list is a snapshot: it may be walked while nodes come and go.</summary>
    public IReadOnlyList<Node> Children => Living;
    internal Node[] Living => shownChildren ??= children.Exists(c => c.doomed) ? [.. children.Where(c => !c.doomed)] : children.ToArray();

    /// <summary>The place among the parent's children. A place beyond the last means last.</summary>
    public int Index
    {
        get => parent == null ? 0 : Math.Max(0, IndexIn(parent.Children));
        set
        {
            if (parent == null)
                return;
            var siblings = parent.children;
            siblings.Remove(this);
            int at = 0;
            for (int living = 0; at < siblings.Count && (siblings[at].doomed || living++ < value); )
                at++;
            siblings.Insert(at, this);
            parent.ChildrenChanged();
        }
    }

    int IndexIn(IReadOnlyList<Node> nodes)
    {
        for (int i = 0; i < nodes.Count; i++)
            if (nodes[i] == this)
                return i;
        return -1;
    }

    void ChildrenChanged()
    {
        shownChildren = null;
        Area?.ChildrenChanged();
    }

    public void SetParent(Node? newParent, bool keepPlace = true)
    {
        if (newParent == parent || Buried)
            return;
        for (var n = newParent; n != null; n = n.parent)
            if (n == this)
                throw new InvalidOperationException($"'{Name}' can't stand below itself.");
        var (position, rotation, scale) = keepPlace ? (Position, Rotation, WorldScale) : default;
        if (parent != null)
        {
            parent.children.Remove(this);
            parent.ChildrenChanged();
        }
        else
            World.RemoveRoot(this);
        parent = newParent;
        if (parent != null)
        {
            if (parent.children == childless)
                parent.children = [];
            parent.children.Add(this);
            parent.ChildrenChanged();
        }
        else if (!IsTemplate)
            World.AddRoot(this);
        MarkMoved();
        if (keepPlace)
        {
            var above = parent?.WorldScale ?? Vector3.One;
            LocalScale = new(Ratio(scale.X, above.X), Ratio(scale.Y, above.Y), Ratio(scale.Z, above.Z));
            Rotation = rotation;
            Position = position;
        }
        Area?.ParentChanged(keepPlace);
        RefreshGone();
        RefreshActive();
    }

    static float Ratio(float a, float b) => b == 0 ? a : a / b;

    // ---- components ----

    /// <summary>Adds a component. Its creation callbacks run before this returns; <paramref name="set"/> runs before them.</summary>
    public T Add<T>(Action<T>? set = null)
        where T : Component, new()
    {
        var component = new T();
        Attach(component);
        set?.Invoke(component);
        if (ActiveInScene && !Gone)
        {
            component.Wake();
            component.RefreshOn();
        }
        return component;
    }

    /// <summary>The same for a type known only at run time.</summary>
    public Component Add(Type type)
    {
        var component = (Component)Activator.CreateInstance(type)!;
        Attach(component);
        if (ActiveInScene && !Gone)
        {
            component.Wake();
            component.RefreshOn();
        }
        return component;
    }

    void Attach(Component component)
    {
        component.Attach(this);
        components = [.. components, component];
        Take(component);
        if (!IsTemplate)
            World.Register(component);
    }

    // What the engine asks for often is kept at hand.
    void Take(Component component)
    {
        Calls |= component.Calls;
        if ((component.Calls & Contacts.Heard) != 0)
            ShapesChanged();
        if (component is Area area)
            Area = area;
        if (component is Body body)
            Body = body;
    }

    internal void Detach(Component component)
    {
        int at = Array.IndexOf(components, component);
        components = [.. components.AsSpan(0, at), .. components.AsSpan(at + 1)];
        if (component == Area)
            Area = null;
        if (component == Body)
            Body = null;
    }

    /// <summary>What any component here listens to.</summary>
    internal Callbacks Calls { get; private set; }
    internal List<Node> Below => children;

    /// <summary>The rectangle of a widget, where the node is one.</summary>
    public Area? Area { get; private set; }

    public IEnumerable<Component> Components => components.Where(c => !c.Gone);

    /// <summary>The first of its kind on this node. On a destroyed node, too: who hears that it has gone can still ask what it was.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (var c in components)
            if (c is T found && !c.Doomed)
                return found;
        return null;
    }

    /// <summary>The nearest on this node or above it.</summary>
    public T? GetAbove<T>()
        where T : class
    {
        for (var n = this; n != null; n = n.parent)
            if (n.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first on this node or below it, from the top down.</summary>
    public T? GetBelow<T>(bool hidden = false)
        where T : class
    {
        if (!hidden && !active)
            return null;
        if (Get<T>() is { } here)
            return here;
        foreach (var child in children)
            if (!child.doomed && child.GetBelow<T>(hidden) is { } found)
                return found;
        return null;
    }

    /// <summary>All on this node and below it, from the top down. The list is emptied first.</summary>
    public void GetAll<T>(List<T> into, bool hidden = false)
        where T : class
    {
        into.Clear();
        Collect(into, hidden);
    }

    public List<T> GetAll<T>(bool hidden = false)
        where T : class
    {
        var found = new List<T>();
        Collect(found, hidden);
        return found;
    }

    void Collect<T>(List<T> into, bool hidden)
        where T : class
    {
        if (!hidden && !active)
            return;
        foreach (var c in components)
            if (c is T found && !c.Doomed)
                into.Add(found);
        foreach (var child in children)
            if (!child.doomed)
                child.Collect(into, hidden);
    }

    /// <summary>The node at "a/b" below this one, hidden ones too.</summary>
    public Node? Find(string path)
    {
        var node = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            Node? next = null;
            foreach (var child in node.children)
                if (!child.doomed && path.AsSpan()[part].SequenceEqual(child.name))
                {
                    next = child;
                    break;
                }
            if (next == null)
                return null;
            node = next;
        }
        return node;
    }

    /// <summary>The first node of that name anywhere below, hidden ones too.</summary>
    public Node? FindDeep(string wanted)
    {
        foreach (var child in children)
        {
            if (child.doomed)
                continue;
            if (child.name == wanted)
                return child;
            if (child.FindDeep(wanted) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Sets the layer of this node and everything below it.</summary>
    public void SetLayerBelow(int layer)
    {
        Layer = layer;
        foreach (var child in children)
            child.SetLayerBelow(layer);
    }

    // ---- birth, sleep and death ----

    static readonly Stack<List<Node>> spareLists = [];

    static List<Node> BorrowList() => spareLists.TryPop(out var list) ? list : [];

    static void GiveBack(List<Node> list)
    {
        list.Clear();
        spareLists.Push(list);
    }

    void RefreshActive()
    {
        bool now = active && !IsTemplate && (parent == null || parent.ActiveInScene);
        if (now == ActiveInScene)
            return;
        // Callbacks may show and hide others meanwhile, which takes a list of its own.
        var changed = BorrowList();
        Spread(now, changed);
        foreach (var n in changed)
            n.Area?.ShownChanged();
        if (now)
            WakeAll(changed);
        else
            foreach (var n in changed)
                n.Sleep();
        GiveBack(changed);
    }

    void Spread(bool now, List<Node> changed)
    {
        if (ActiveInScene == now)
            return;
        ActiveInScene = now;
        changed.Add(this);
        foreach (var child in children)
            if (child.active)
                child.Spread(now, changed);
    }

    // Everything is created before anything is told that it is switched on.
    static void WakeAll(List<Node> nodes)
    {
        foreach (var n in nodes)
            for (int i = 0; i < n.components.Length; i++)
                if (n.ActiveInScene && !n.Gone)
                    n.components[i].Wake();
        foreach (var n in nodes)
            for (int i = 0; i < n.components.Length; i++)
                n.components[i].RefreshOn();
    }

    void Sleep()
    {
        for (int i = 0; i < components.Length; i++)
        {
            components[i].RefreshOn();
            components[i].EndRoutines();
        }
    }

    /// <summary>Takes the node and all below it away: gone from now on, carried out at the end of the frame. With a delay it lives on until then.</summary>
    public void Destroy(float afterSeconds = 0)
    {
        if (afterSeconds > 0)
        {
            World.DestroyLater(this, null, afterSeconds);
            return;
        }
        if (doomed)
            return;
        doomed = true;
        if (parent != null)
            parent.ChildrenChanged();
        RefreshGone();
        if (!IsTemplate)
            World.Doom(this);
    }

    public void DestroyNow()
    {
        doomed = true;
        RefreshGone();
        CarryOutDestruction();
    }

    void RefreshGone()
    {
        bool now = doomed || parent is { Gone: true };
        if (now == Gone)
            return;
        Gone = now;
        foreach (var child in children)
            child.RefreshGone();
    }

    internal bool Buried { get; private set; }

    internal void CarryOutDestruction()
    {
        if (Buried || !doomed)
            return;
        Bury();
        if (parent != null)
        {
            parent.children.Remove(this);
            parent.ChildrenChanged();
        }
        else
            World.RemoveRoot(this);
    }

    void Bury()
    {
        Buried = true;
        ActiveInScene = false;
        for (int i = 0, count = components.Length; i < count; i++)
            components[i].Bury();
        // Callbacks may move children elsewhere meanwhile.
        var below = BorrowList();
        below.AddRange(children);
        foreach (var child in below)
            if (child.parent == this)
                child.Bury();
        GiveBack(below);
    }

    public override string ToString() => parent == null ? name : $"{parent}/{name}";
}

/// <summary>The one test for "set and not destroyed".</summary>
public static class Life
{
    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Node? node) => node is { Gone: false };

    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Component? component) => component is { Gone: false };
}
