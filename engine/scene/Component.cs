namespace Vornic.Engine;

/// <summary>Behaviour of a node. Override the callbacks you need; the others cost nothing.</summary>
public abstract class Component
{
    [Flags]
    enum State
    {
        None = 0,
        Created = 1,
        On = 2,
        Started = 4,
        Destroyed = 8,
    }

    State state;
    bool enabled = true,
        destroyRequested;
    internal Callbacks OverriddenCallbacks;
    internal long CreationOrder;
    List<Coroutine>? coroutines;
    internal Component? CopyTarget; // set only while the node is being copied
    internal int CopyOperationId;

    public Node Node { get; private set; } = null!;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (Node != null)
                UpdateIsEnabledInScene();
        }
    }

    /// <summary>Whether the component is enabled, on a node that is active in the scene, and not destroyed.</summary>
    public bool IsEnabledInScene => (state & State.On) != 0 && !IsGone;
    internal bool IsGone => destroyRequested || Node is { IsGone: true };

    /// <summary>Whether <see cref="Destroy"/> was called for the component itself, and not only for its node.</summary>
    internal bool DestroyRequested => destroyRequested;
    internal bool IsDestroyed => (state & State.Destroyed) != 0;
    internal bool ReceivesCallbacks => (state & (State.On | State.Started)) == (State.On | State.Started) && !IsGone;
    internal bool NeedsStart => (state & (State.On | State.Started)) == State.On && !IsGone;

    /// <summary>Destroys this component, and leaves its node alone.</summary>
    public void Destroy(float afterSeconds = 0)
    {
        if (afterSeconds > 0)
        {
            World.DestroyAfterDelay(null, this, afterSeconds);
            return;
        }
        if (destroyRequested)
            return;
        destroyRequested = true;
        if (Node.IsTemplate)
            Node.Detach(this);
        else
            World.QueueDestruction(this);
    }

    // ---- shortcuts to the node ----

    public WidgetArea Area => Node.Area ?? throw new InvalidOperationException($"'{Node}' is no widget.");

    public T? Get<T>()
        where T : class => Node.Get<T>();

    /// <summary>Starts a coroutine, and runs its first step at once. It ends when the node is destroyed or hidden. On a hidden node it never starts.</summary>
    public Coroutine StartCoroutine(IEnumerator steps)
    {
        var routine = new Coroutine(steps, this);
        if (!Node.ActiveInScene || IsGone)
        {
            routine.Stop();
            return routine;
        }
        (coroutines ??= []).Add(routine);
        World.StartCoroutine(routine);
        return routine;
    }

    internal void RemoveCoroutine(Coroutine routine) => coroutines?.Remove(routine);

    internal void StopCoroutinesIfInactive()
    {
        if (coroutines == null || Node.ActiveInScene && !IsGone)
            return;
        foreach (var routine in coroutines.ToArray())
            routine.Stop();
    }

    // ---- callbacks ----

    /// <summary>Called once, while the component is being added. On a hidden node it is called when the node is first shown.</summary>
    protected internal virtual void OnCreate() { }

    protected internal virtual void OnEnable() { }

    /// <summary>Called once, before the first <see cref="OnUpdate"/>.</summary>
    protected internal virtual void OnStart() { }

    protected internal virtual void OnUpdate() { }

    /// <summary>Called each frame, after all components have had their <see cref="OnUpdate"/>.</summary>
    protected internal virtual void OnLateUpdate() { }

    protected internal virtual void OnDisable() { }

    protected internal virtual void OnDestroy() { }

    /// <summary>Called when a trigger and another collider begin to overlap: on the nodes of both colliders, but not on the nodes of their bodies. <paramref name="other"/> is the collider on the other node.</summary>
    protected internal virtual void OnTriggerEnter(Collider other) { }

    protected internal virtual void OnTriggerStay(Collider other) { }

    protected internal virtual void OnTriggerExit(Collider other) { }

    protected internal virtual void OnCollisionEnter(Collider other) { }

    /// <summary>Called when a renderer on this node or below it has come into a camera's view.</summary>
    protected internal virtual void OnVisible() { }

    protected internal virtual void OnHidden() { }

    protected internal virtual void OnFocus(bool gained) { }

    protected internal virtual void OnQuit() { }

    // ---- life cycle, driven by the engine ----

    internal void Attach(Node node)
    {
        Node = node;
        OverriddenCallbacks = Callbacks.OverriddenBy(GetType());
    }

    /// <summary>Raised for every component that is created, for tools that record what a run has used.</summary>
    [field: OutlivesHost]
    public static event Action<Component>? AnyCreated;

    internal void Initialize()
    {
        if ((state & State.Created) != 0 || IsGone)
            return;
        state |= State.Created;
        BeforeCreate();
        AnyCreated?.Invoke(this);
        ExceptionGuard.Call(this, static c => c.OnCreate());
    }

    internal void UpdateIsEnabledInScene()
    {
        bool on = enabled && Node.ActiveInScene && !IsGone && (state & (State.Created | State.Destroyed)) == State.Created;
        if (on == ((state & State.On) != 0))
            return;
        if (on)
        {
            state |= State.On;
            if ((state & State.Started) == 0)
                World.QueueStart(this);
            BeforeEnable();
            ExceptionGuard.Call(this, static c => c.OnEnable());
        }
        else
            Disable();
    }

    void Disable()
    {
        state &= ~State.On;
        BeforeDisable();
        ExceptionGuard.Call(this, static c => c.OnDisable());
    }

    internal void Start()
    {
        if (!NeedsStart)
            return;
        state |= State.Started;
        if ((OverriddenCallbacks & Callbacks.Start) != 0)
            ExceptionGuard.Call(this, static c => c.OnStart());
    }

    internal void FinishDestruction()
    {
        if ((state & State.Destroyed) != 0)
            return;
        if ((state & State.On) != 0)
            Disable();
        state |= State.Destroyed;
        if (coroutines != null)
            foreach (var routine in coroutines.ToArray())
                routine.Stop();
        if ((state & State.Created) != 0)
            ExceptionGuard.Call(this, static c => c.OnDestroy());
        AfterDestroy();
        RefCounters.ReleaseAll(this);
        World.HandleComponentDestroyed();
    }

    /// <summary>For the engine's own components: called before <see cref="OnCreate"/>.</summary>
    internal virtual void BeforeCreate() { }

    private protected virtual void BeforeEnable() { }

    private protected virtual void BeforeDisable() { }

    private protected virtual void AfterDestroy() { }

    public override string ToString() => $"{GetType().Name} on '{Node}'";
}
