namespace Vornic.Engine;

/// <summary>A part of a node that gives it behaviour. Subclasses override the callbacks that they need.</summary>
public abstract class Component
{
    [Flags]
    enum State
    {
        None = 0,
        Created = 1,
        Enabled = 2,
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

    /// <summary>Whether the component is enabled and not destroyed, and its node is active in the scene.</summary>
    public bool IsEnabledInScene => (state & State.Enabled) != 0 && !IsGone;

    /// <summary>Whether the component is destroyed, or will be at the end of the frame. Outside the engine, use <see cref="LifeExtensions.IsAlive(Component?)"/>.</summary>
    internal bool IsGone => destroyRequested || Node is { IsGone: true };

    /// <summary>Whether <see cref="Destroy"/> was called on the component itself, and not only on its node.</summary>
    internal bool DestroyRequested => destroyRequested;

    /// <summary>Whether the component was destroyed and has been removed, which happens at the end of the frame or in <see cref="Node.DestroyNow"/>.</summary>
    internal bool IsRemoved => (state & State.Destroyed) != 0;
    internal bool ReceivesCallbacks => (state & (State.Enabled | State.Started)) == (State.Enabled | State.Started) && !IsGone;
    internal bool NeedsStart => (state & (State.Enabled | State.Started)) == State.Enabled && !IsGone;

    /// <summary>Destroys this component, but not its node.</summary>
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

    /// <summary>The first component of this type on the same node.</summary>
    public T? Get<T>()
        where T : class => Node.Get<T>();

    /// <summary>Starts a coroutine and runs it at once up to its first <c>yield return</c>. It is stopped when the node becomes inactive or the component is destroyed. On an inactive node it doesn't start.</summary>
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

    /// <summary>Called once, before all other callbacks, as soon as the component is on an active node.</summary>
    protected internal virtual void OnCreate() { }

    protected internal virtual void OnEnable() { }

    /// <summary>Called once, before the first <see cref="OnUpdate"/>.</summary>
    protected internal virtual void OnStart() { }

    protected internal virtual void OnUpdate() { }

    /// <summary>Called each frame, after all components have had their <see cref="OnUpdate"/>.</summary>
    protected internal virtual void OnLateUpdate() { }

    protected internal virtual void OnDisable() { }

    protected internal virtual void OnDestroy() { }

    /// <summary>Called when a trigger and another collider begin to overlap. Only components on the two colliders' own nodes are called, not those on a node above that has the body.</summary>
    protected internal virtual void OnTriggerEnter(Collider other) { }

    /// <summary>Called in every physics step in which a trigger and another collider still overlap.</summary>
    protected internal virtual void OnTriggerStay(Collider other) { }

    protected internal virtual void OnTriggerExit(Collider other) { }

    /// <summary>Called when two colliders that aren't triggers begin to touch.</summary>
    protected internal virtual void OnCollisionEnter(Collider other) { }

    /// <summary>Called when the first renderer on this node or below it comes into a camera's view.</summary>
    protected internal virtual void OnVisible() { }

    /// <summary>Called when the last renderer on this node and below it has left the view of all cameras.</summary>
    protected internal virtual void OnHidden() { }

    /// <summary>Called when the game's window gets or loses the focus.</summary>
    protected internal virtual void OnFocus(bool gained) { }

    /// <summary>Called when the host ends, before the scene is destroyed.</summary>
    protected internal virtual void OnQuit() { }

    // ---- life cycle, driven by the engine ----

    internal void Attach(Node node)
    {
        Node = node;
        OverriddenCallbacks = Callbacks.OverriddenBy(GetType());
    }

    /// <summary>Raised before a component's <see cref="OnCreate"/>, for tools that record which components a run uses.</summary>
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
        if (on == ((state & State.Enabled) != 0))
            return;
        if (on)
        {
            state |= State.Enabled;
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
        state &= ~State.Enabled;
        BeforeDisable();
        ExceptionGuard.Call(this, static c => c.OnDisable());
    }

    internal void CallOnStart()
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
        if ((state & State.Enabled) != 0)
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

    /// <summary>Called before <see cref="OnCreate"/>. Only the engine's own components override it.</summary>
    internal virtual void BeforeCreate() { }

    /// <summary>Called before <see cref="OnEnable"/>. Only the engine's own components override it.</summary>
    private protected virtual void BeforeEnable() { }

    /// <summary>Called before <see cref="OnDisable"/>. Only the engine's own components override it.</summary>
    private protected virtual void BeforeDisable() { }

    /// <summary>Called after <see cref="OnDestroy"/>. Only the engine's own components override it.</summary>
    private protected virtual void AfterDestroy() { }

    public override string ToString() => $"{GetType().Name} on '{Node}'";
}
