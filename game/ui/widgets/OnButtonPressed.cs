namespace Vornic;

/// <summary>A button that goes on while it is held.</summary>
public sealed class OnButtonPressed : Component
{
    /// <summary>Held so long it begins, and then repeats.</summary>
    public float m_PressTime = .3f,
        m_EveryAction = .1f;
    public event Action? m_ClickAction,
        m_PressAction;

    float next;
    bool held,
        repeated;

    protected override void OnCreate()
    {
        var pointer = Node.Get<Pointer>() ?? Node.Add<Pointer>();
        pointer.Down += _ => (held, repeated, next) = (true, false, m_PressTime);
        pointer.Up += _ => End();
        pointer.Exit += _ => End();
        Node.Get<Button>()!
            .AddClick(() =>
            {
                if (!repeated)
                    m_ClickAction?.Invoke();
            });
    }

    /// <summary>Stops repeating until the next finger.</summary>
    public void End() => held = false;

    protected override void OnDisable() => End();

    protected override void OnUpdate()
    {
        if (!held || (next -= Time.Delta) > 0)
            return;
        next = MathF.Max(0, next + m_EveryAction);
        repeated = true;
        m_PressAction?.Invoke();
    }
}
