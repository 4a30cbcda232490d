namespace Vornic.Engine;

/// <summary>What a node does. Override what you need; the rest costs nothing.</summary>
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
    internal Callbacks Calls;
    internal long CreationOrder;
    List<Coroutine>? coroutines;
    internal Component? CopyTarget; // while its node is being copied
    internal int CopyId;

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
                UpdateIsOn();
        }
    }

    /// <summary>Switched on, on a shown node, and alive.</summary>
    public bool IsOn => (state & State.On) != 0 && !IsGone;
    internal bool IsGone => destroyRequested || Node is { IsGone: true };

    /// <summary>Taken away by itself, not only with its node.</summary>
    internal bool DestroyRequested => destroyRequested;
    internal bool IsDestroyed => (state & State.Destroyed) != 0;
    internal bool ReceivesCallbacks => (state & (State.On | State.Started)) == (State.On | State.Started) && !IsGone;
    internal bool NeedsStart => (state & (State.On | State.Started)) == State.On && !IsGone;

    /// <summary>Takes this component alone away.</summary>
    public void Destroy(float afterSeconds = 0)
    {
        if (afterSeconds > 0)
        {
            World.DestroyDelayed(null, this, afterSeconds);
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

    // ---- what callers of any component reach for ----

    public Area Area => Node.Area ?? throw new InvalidOperationException($"'{Node}' is no widget.");

    public T? Get<T>()
        where T : class => Node.Get<T>();

    /// <summary>Starts a stepwise routine. Its first part runs at once. It ends with its node, or when the node is hidden; on a hidden node it never begins.</summary>
    public Coroutine Run(IEnumerator steps)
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

    internal void RemoveRoutine(Coroutine routine) => coroutines?.Remove(routine);

    internal void StopRoutinesIfHidden()
    {
        if (coroutines == null || Node.ActiveInScene && !IsGone)
            return;
        foreach (var routine in coroutines.ToArray())
            routine.Stop();
    }

    // ---- callbacks ----

    /// <summary>Once, before whoever made the component gets it back, or when its node is first shown.</summary>
    protected internal virtual void OnCreate() { }

    protected internal virtual void OnEnable() { }

    /// <summary>Once, before the first update.</summary>
    protected internal virtual void OnStart() { }

    protected internal virtual void OnUpdate() { }

    /// <summary>After the updates of everything.</summary>
    protected internal virtual void OnLateUpdate() { }

    protected internal virtual void OnDisable() { }

    protected internal virtual void OnDestroy() { }

    /// <summary>On the node that carries the collider; <paramref name="other"/> is the other collider itself.</summary>
    protected internal virtual void OnTriggerEnter(Collider other) { }

    protected internal virtual void OnTriggerStay(Collider other) { }

    protected internal virtual void OnTriggerExit(Collider other) { }

    protected internal virtual void OnCollisionEnter(Collider other) { }

    /// <summary>Something drawn on this node or below it has come into the view of a camera.</summary>
    protected internal virtual void OnVisible() { }

    protected internal virtual void OnHidden() { }

    protected internal virtual void OnFocus(bool gained) { }

    protected internal virtual void OnQuit() { }

    // ---- the life that the engine leads it through ----

    internal void Attach(Node node)
    {
        Node = node;
        Calls = Callbacks.Of(GetType());
    }

    /// <summary>Hears every component that comes to life, for tools that ask what a run has met.</summary>
    public static event Action<Component>? AnyCreated;

    internal void Create()
    {
        if ((state & State.Created) != 0 || IsGone)
            return;
        state |= State.Created;
        BeforeCreate();
        AnyCreated?.Invoke(this);
        Guard.Call(this, static c => c.OnCreate());
    }

    internal void UpdateIsOn()
    {
        bool on = enabled && Node.ActiveInScene && !IsGone && (state & (State.Created | State.Destroyed)) == State.Created;
        if (on == ((state & State.On) != 0))
            return;
        if (on)
        {
            state |= State.On;
            if ((state & State.Started) == 0)
                World.QueueStart(this);
            SwitchedOn();
            Guard.Call(this, static c => c.OnEnable());
        }
        else
            SwitchOff();
    }

    void SwitchOff()
    {
        state &= ~State.On;
        SwitchedOff();
        Guard.Call(this, static c => c.OnDisable());
    }

    internal void Start()
    {
        if (!NeedsStart)
            return;
        state |= State.Started;
        if ((Calls & Callbacks.Start) != 0)
            Guard.Call(this, static c => c.OnStart());
    }

    internal void FinishDestruction()
    {
        if ((state & State.Destroyed) != 0)
            return;
        if ((state & State.On) != 0)
            SwitchOff();
        state |= State.Destroyed;
        if (coroutines != null)
            foreach (var routine in coroutines.ToArray())
                routine.Stop();
        if ((state & State.Created) != 0)
            Guard.Call(this, static c => c.OnDestroy());
        AfterDestroy();
        Owners.Release(this);
        World.Unregister();
    }

    /// <summary>For the engine's own components: told before the game's callbacks.</summary>
    internal virtual void BeforeCreate() { }

    private protected virtual void SwitchedOn() { }

    private protected virtual void SwitchedOff() { }

    private protected virtual void AfterDestroy() { }

    public override string ToString() => $"{GetType().Name} on '{Node}'";
}
