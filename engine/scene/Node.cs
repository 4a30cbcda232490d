namespace Vornic.Engine;

/// <summary>A place in the scene: a position, a name, components that act there, and the nodes below it.</summary>
public sealed partial class Node
{
    // Most nodes never have children, and share this.
    static readonly List<Node> noChildren = [];

    List<Node> children = noChildren;
    Component[] components = [];
    Node[]? liveChildren;
    Node? parent;
    string name;
    bool active = true;
    bool destroyRequested;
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
    internal bool IsGone { get; private set; }
    internal bool OutlivesScene { get; set; }

    /// <summary>The last look at the scene in which something here or below was in view.</summary>
    internal long VisibleInPass;

    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            UpdateActiveInScene();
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
    public IReadOnlyList<Node> Children => LiveChildren;
    internal Node[] LiveChildren =>
        liveChildren ??= children.Exists(c => c.destroyRequested) ? [.. children.Where(c => !c.destroyRequested)] : children.ToArray();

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
            for (int living = 0; at < siblings.Count && (siblings[at].destroyRequested || living++ < value); )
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
        liveChildren = null;
        Area?.ChildrenChanged();
    }

    public void SetParent(Node? newParent, bool keepPlace = true)
    {
        if (newParent == parent || IsDestroyed)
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
            if (parent.children == noChildren)
                parent.children = [];
            parent.children.Add(this);
            parent.ChildrenChanged();
        }
        else if (!IsTemplate)
            World.AddRoot(this);
        InvalidateTransform();
        if (keepPlace)
        {
            var above = parent?.WorldScale ?? Vector3.One;
            LocalScale = new(Ratio(scale.X, above.X), Ratio(scale.Y, above.Y), Ratio(scale.Z, above.Z));
            Rotation = rotation;
            Position = position;
        }
        Area?.ParentChanged(keepPlace);
        UpdateIsGone();
        UpdateActiveInScene();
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
        if (ActiveInScene && !IsGone)
        {
            component.Create();
            component.UpdateIsOn();
        }
        return component;
    }

    /// <summary>The same for a type known only at run time.</summary>
    public Component Add(Type type)
    {
        var component = (Component)Activator.CreateInstance(type)!;
        Attach(component);
        if (ActiveInScene && !IsGone)
        {
            component.Create();
            component.UpdateIsOn();
        }
        return component;
    }

    void Attach(Component component)
    {
        component.Attach(this);
        components = [.. components, component];
        CacheReference(component);
        if (!IsTemplate)
            World.Register(component);
    }

    // What the engine asks for often is kept at hand.
    void CacheReference(Component component)
    {
        Calls |= component.Calls;
        if ((component.Calls & Contacts.ContactCallbacks) != 0)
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
    internal List<Node> AllChildren => children;

    /// <summary>The rectangle of a widget, where the node is one.</summary>
    public Area? Area { get; private set; }

    public IEnumerable<Component> Components => components.Where(c => !c.IsGone);

    /// <summary>The first of its kind on this node. On a destroyed node, too: who hears that it has gone can still ask what it was.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (var c in components)
            if (c is T found && !c.DestroyRequested)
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
            if (!child.destroyRequested && child.GetBelow<T>(hidden) is { } found)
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
            if (c is T found && !c.DestroyRequested)
                into.Add(found);
        foreach (var child in children)
            if (!child.destroyRequested)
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
                if (!child.destroyRequested && path.AsSpan()[part].SequenceEqual(child.name))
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
            if (child.destroyRequested)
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

    static readonly Stack<List<Node>> listPool = [];

    static List<Node> RentList() => listPool.TryPop(out var list) ? list : [];

    static void ReturnList(List<Node> list)
    {
        list.Clear();
        listPool.Push(list);
    }

    void UpdateActiveInScene()
    {
        bool now = active && !IsTemplate && (parent == null || parent.ActiveInScene);
        if (now == ActiveInScene)
            return;
        // Callbacks may show and hide others meanwhile, which takes a list of its own.
        var changed = RentList();
        SetActiveInScene(now, changed);
        foreach (var n in changed)
            n.Area?.ShownChanged();
        if (now)
            EnableComponents(changed);
        else
            foreach (var n in changed)
                n.DisableComponents();
        ReturnList(changed);
    }

    void SetActiveInScene(bool now, List<Node> changed)
    {
        if (ActiveInScene == now)
            return;
        ActiveInScene = now;
        changed.Add(this);
        foreach (var child in children)
            if (child.active)
                child.SetActiveInScene(now, changed);
    }

    // Everything is created before anything is told that it is switched on.
    static void EnableComponents(List<Node> nodes)
    {
        foreach (var n in nodes)
            for (int i = 0; i < n.components.Length; i++)
                if (n.ActiveInScene && !n.IsGone)
                    n.components[i].Create();
        foreach (var n in nodes)
            for (int i = 0; i < n.components.Length; i++)
                n.components[i].UpdateIsOn();
    }

    void DisableComponents()
    {
        for (int i = 0; i < components.Length; i++)
        {
            components[i].UpdateIsOn();
            components[i].StopRoutinesIfHidden();
        }
    }

    /// <summary>Takes the node and all below it away: gone from now on, carried out at the end of the frame. With a delay it lives on until then.</summary>
    public void Destroy(float afterSeconds = 0)
    {
        if (afterSeconds > 0)
        {
            World.DestroyDelayed(this, null, afterSeconds);
            return;
        }
        if (destroyRequested)
            return;
        destroyRequested = true;
        if (parent != null)
            parent.ChildrenChanged();
        UpdateIsGone();
        if (!IsTemplate)
            World.QueueDestruction(this);
    }

    public void DestroyNow()
    {
        destroyRequested = true;
        UpdateIsGone();
        RemoveDestroyed();
    }

    void UpdateIsGone()
    {
        bool now = destroyRequested || parent is { IsGone: true };
        if (now == IsGone)
            return;
        IsGone = now;
        foreach (var child in children)
            child.UpdateIsGone();
    }

    internal bool IsDestroyed { get; private set; }

    internal void RemoveDestroyed()
    {
        if (IsDestroyed || !destroyRequested)
            return;
        FinishDestruction();
        if (parent != null)
        {
            parent.children.Remove(this);
            parent.ChildrenChanged();
        }
        else
            World.RemoveRoot(this);
    }

    void FinishDestruction()
    {
        IsDestroyed = true;
        ActiveInScene = false;
        for (int i = 0, count = components.Length; i < count; i++)
            components[i].FinishDestruction();
        // Callbacks may move children elsewhere meanwhile.
        var below = RentList();
        below.AddRange(children);
        foreach (var child in below)
            if (child.parent == this)
                child.FinishDestruction();
        ReturnList(below);
    }

    public override string ToString() => parent == null ? name : $"{parent}/{name}";
}

/// <summary>The one test for "set and not destroyed".</summary>
public static class Life
{
    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Node? node) => node is { IsGone: false };

    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Component? component) => component is { IsGone: false };
}
