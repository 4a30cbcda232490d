namespace Vornic.Engine;

/// <summary>An element of the scene tree, with a transform, a name, components and child nodes.</summary>
public sealed partial class Node
{
    // Most nodes have no children. They share this empty list to save memory.
    [OutlivesHost]
    static readonly List<Node> noChildren = [];

    List<Node> children = noChildren;
    Component[] components = [];
    Node[]? liveChildren;
    Node? parent;
    string name;
    bool active = true;
    bool destroyRequested;
    int layer;

    /// <summary>Creates a node without components. It belongs to the scene, or to a template if one is being built or the parent belongs to one.</summary>
    public Node(string name = "Node", Node? parent = null)
    {
        this.name = name;
        IsTemplate = Templates.IsBuilding || parent is { IsTemplate: true };
        if (!IsTemplate && parent == null)
            World.AddRoot(this);
        if (parent != null)
            SetParent(parent, keepWorldTransform: false);
        else
            ActiveInScene = !IsTemplate;
    }

    public string Name
    {
        get => name;
        set => name = value;
    }
    public string Tag { get; set; } = "";

    /// <summary>The node's layer, from 0 to 31. It decides which other colliders the node's colliders can touch, and which cameras draw the node.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            if (layer != value)
            {
                layer = value;
                MarkCollidersChanged();
            }
        }
    }

    /// <summary>Whether the node belongs to a template. Templates are only copied: they are never updated or drawn, and get no callbacks.</summary>
    public bool IsTemplate { get; private set; }

    /// <summary>Whether the node and all nodes above it are active. Always false in a template.</summary>
    public bool ActiveInScene { get; private set; }

    /// <summary>Whether the node or one above it is destroyed, or will be at the end of the frame. Outside the engine, use <see cref="LifeExtensions.IsAlive(Node?)"/>.</summary>
    internal bool IsGone { get; private set; }
    internal bool OutlivesScene { get; set; }

    /// <summary>The number of the last <see cref="Visibility"/> pass in which a camera saw a renderer on the node or below it.</summary>
    internal long LastVisiblePass;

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

    /// <summary>The child nodes that aren't destroyed. Each change makes a new list, so children may be added and removed while this one is enumerated.</summary>
    public IReadOnlyList<Node> Children => LiveChildren;
    internal Node[] LiveChildren =>
        liveChildren ??= children.Exists(c => c.destroyRequested) ? [.. children.Where(c => !c.destroyRequested)] : children.ToArray();

    /// <summary>The node's index among its parent's children. Setting it moves the node there; a number that is too high puts it last.</summary>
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
            parent.HandleChildrenChanged();
        }
    }

    int IndexIn(IReadOnlyList<Node> nodes)
    {
        for (int i = 0; i < nodes.Count; i++)
            if (nodes[i] == this)
                return i;
        return -1;
    }

    void HandleChildrenChanged()
    {
        liveChildren = null;
        Area?.OnChildrenChanged();
    }

    /// <summary>Moves the node below another one, or to the top of the scene with null. With <paramref name="keepWorldTransform"/> its position, rotation and scale in the world stay the same.</summary>
    public void SetParent(Node? newParent, bool keepWorldTransform = true)
    {
        if (newParent == parent || IsRemoved)
            return;
        for (var n = newParent; n != null; n = n.parent)
            if (n == this)
                throw new InvalidOperationException($"'{Name}' can't stand below itself.");
        var (position, rotation, scale) = keepWorldTransform ? (Position, Rotation, WorldScale) : default;
        if (parent != null)
        {
            parent.children.Remove(this);
            parent.HandleChildrenChanged();
        }
        else
            World.RemoveRoot(this);
        parent = newParent;
        if (parent != null)
        {
            if (parent.children == noChildren)
                parent.children = [];
            parent.children.Add(this);
            parent.HandleChildrenChanged();
        }
        else if (!IsTemplate)
            World.AddRoot(this);
        InvalidateTransform();
        if (keepWorldTransform)
        {
            var above = parent?.WorldScale ?? Vector3.One;
            LocalScale = new(DivideScale(scale.X, above.X), DivideScale(scale.Y, above.Y), DivideScale(scale.Z, above.Z));
            Rotation = rotation;
            Position = position;
        }
        Area?.OnParentChanged(keepWorldTransform);
        UpdateIsGone();
        UpdateActiveInScene();
    }

    static float DivideScale(float a, float b) => b == 0 ? a : a / b;

    // ---- components ----

    /// <summary>Adds a component and calls <paramref name="set"/> to set it up. On an active node <see cref="Component.OnCreate"/> and <see cref="Component.OnEnable"/> follow before this method returns.</summary>
    public T Add<T>(Action<T>? set = null)
        where T : Component, new()
    {
        var component = new T();
        Attach(component);
        set?.Invoke(component);
        if (ActiveInScene && !IsGone)
        {
            component.Initialize();
            component.UpdateIsEnabledInScene();
        }
        return component;
    }

    /// <summary>Adds a component of a type that is known only at run time.</summary>
    public Component Add(Type type)
    {
        var component = (Component)Activator.CreateInstance(type)!;
        Attach(component);
        if (ActiveInScene && !IsGone)
        {
            component.Initialize();
            component.UpdateIsEnabledInScene();
        }
        return component;
    }

    void Attach(Component component)
    {
        component.Attach(this);
        components = [.. components, component];
        NoteCallbacksAndReferences(component);
        if (!IsTemplate)
            World.Register(component);
    }

    // Notes which callbacks the component overrides, and keeps a direct reference if the engine needs the component often. If it has contact callbacks, the node's colliders search for contacts again.
    void NoteCallbacksAndReferences(Component component)
    {
        OverriddenCallbacks |= component.OverriddenCallbacks;
        if ((component.OverriddenCallbacks & Contacts.ContactCallbacks) != 0)
            MarkCollidersChanged();
        if (component is WidgetArea area)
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

    /// <summary>All callbacks that the node's components override, including those of removed components.</summary>
    internal Callbacks OverriddenCallbacks { get; private set; }
    internal List<Node> ChildrenIncludingDestroyed => children;

    /// <summary>The node's rectangle if it is a widget, otherwise null.</summary>
    public WidgetArea? Area { get; private set; }

    public IEnumerable<Component> Components => components.Where(c => !c.IsGone);

    /// <summary>The first component of this type on this node. Also works on a destroyed node, for code that runs because of the destruction.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (var c in components)
            if (c is T found && !c.DestroyRequested)
                return found;
        return null;
    }

    /// <summary>The nearest component of this type, on this node or on one above it in the scene tree.</summary>
    public T? GetAbove<T>()
        where T : class
    {
        for (var n = this; n != null; n = n.parent)
            if (n.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first component of this type on this node or below it, parents before children. Inactive nodes and all below them are skipped, unless <paramref name="includeInactive"/> is set.</summary>
    public T? GetBelow<T>(bool includeInactive = false)
        where T : class
    {
        if (!includeInactive && !active)
            return null;
        if (Get<T>() is { } here)
            return here;
        foreach (var child in children)
            if (!child.destroyRequested && child.GetBelow<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>Replaces the list's content with all components of this type on this node and below it, parents before children. Inactive nodes and all below them are skipped, unless <paramref name="includeInactive"/> is set.</summary>
    public void GetAll<T>(List<T> into, bool includeInactive = false)
        where T : class
    {
        into.Clear();
        CollectComponents(into, includeInactive);
    }

    public List<T> GetAll<T>(bool includeInactive = false)
        where T : class
    {
        var found = new List<T>();
        CollectComponents(found, includeInactive);
        return found;
    }

    void CollectComponents<T>(List<T> into, bool includeInactive)
        where T : class
    {
        if (!includeInactive && !active)
            return;
        foreach (var c in components)
            if (c is T found && !c.DestroyRequested)
                into.Add(found);
        foreach (var child in children)
            if (!child.destroyRequested)
                child.CollectComponents(into, includeInactive);
    }

    /// <summary>The node at a path below this one: "a/b" is the child "b" of the child "a". Inactive nodes are found too.</summary>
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

    /// <summary>The first node with this name at any depth below this one. Inactive nodes are found too.</summary>
    public Node? FindDescendant(string wanted)
    {
        foreach (var child in children)
        {
            if (child.destroyRequested)
                continue;
            if (child.name == wanted)
                return child;
            if (child.FindDescendant(wanted) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Sets the layer of this node and everything below it.</summary>
    public void SetLayerRecursively(int layer)
    {
        Layer = layer;
        foreach (var child in children)
            child.SetLayerRecursively(layer);
    }

    // ---- activation and destruction ----

    [OutlivesHost]
    static readonly Stack<List<Node>> nodeListPool = [];

    static List<Node> RentList() => nodeListPool.TryPop(out var list) ? list : [];

    static void ReturnList(List<Node> list)
    {
        list.Clear();
        nodeListPool.Push(list);
    }

    void UpdateActiveInScene()
    {
        bool now = active && !IsTemplate && (parent == null || parent.ActiveInScene);
        if (now == ActiveInScene)
            return;
        // Callbacks may activate other nodes, which calls this method again, so each call needs its own list.
        var changed = RentList();
        SetActiveInScene(now, changed);
        foreach (var n in changed)
            n.Area?.OnActiveChanged();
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

    // OnCreate is called on all components before OnEnable is called on the first.
    static void EnableComponents(List<Node> nodes)
    {
        foreach (var n in nodes)
            for (int i = 0; i < n.components.Length; i++)
                if (n.ActiveInScene && !n.IsGone)
                    n.components[i].Initialize();
        foreach (var n in nodes)
            for (int i = 0; i < n.components.Length; i++)
                n.components[i].UpdateIsEnabledInScene();
    }

    void DisableComponents()
    {
        for (int i = 0; i < components.Length; i++)
        {
            components[i].UpdateIsEnabledInScene();
            components[i].StopCoroutinesIfInactive();
        }
    }

    /// <summary>Destroys the node and all nodes below it. They count as destroyed at once, and are removed at the end of the frame. With a delay all this happens later.</summary>
    public void Destroy(float afterSeconds = 0)
    {
        if (afterSeconds > 0)
        {
            World.DestroyAfterDelay(this, null, afterSeconds);
            return;
        }
        if (destroyRequested)
            return;
        destroyRequested = true;
        if (parent != null)
            parent.HandleChildrenChanged();
        UpdateIsGone();
        if (!IsTemplate)
            World.QueueDestruction(this);
    }

    /// <summary>Destroys the node and all nodes below it, and removes them at once instead of at the end of the frame.</summary>
    public void DestroyNow()
    {
        destroyRequested = true;
        UpdateIsGone();
        DestroyIfRequested();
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

    /// <summary>Whether the node was destroyed and has been removed, which happens at the end of the frame or in <see cref="DestroyNow"/>.</summary>
    internal bool IsRemoved { get; private set; }

    internal void DestroyIfRequested()
    {
        if (IsRemoved || !destroyRequested)
            return;
        FinishDestruction();
        if (parent != null)
        {
            parent.children.Remove(this);
            parent.HandleChildrenChanged();
        }
        else
            World.RemoveRoot(this);
    }

    void FinishDestruction()
    {
        IsRemoved = true;
        ActiveInScene = false;
        for (int i = 0, count = components.Length; i < count; i++)
            components[i].FinishDestruction();
        // Callbacks may change the list of children, so this loop goes through a copy.
        var below = RentList();
        below.AddRange(children);
        foreach (var child in below)
            if (child.parent == this)
                child.FinishDestruction();
        ReturnList(below);
    }

    public override string ToString() => parent == null ? name : $"{parent}/{name}";
}

/// <summary>Tests whether a node or component is neither null nor destroyed.</summary>
public static class LifeExtensions
{
    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Node? node) => node is { IsGone: false };

    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Component? component) => component is { IsGone: false };
}
