namespace Vornic;

/// <summary>A button that repeats its action while it is held.</summary>
public sealed class OnButtonPressed : Component
{
    /// <summary>Seconds until a held button begins to repeat, and between two repetitions.</summary>
    public float m_PressTime = .3f,
        m_EveryAction = .1f;
    public event Action? m_ClickAction,
        m_PressAction;

    float m_PressTotalTime,
        m_EveryTotalTime;
    bool m_IsDown,
        m_IsPress;

    /// <summary>Whether lifting the finger isn't a click: the button has been held long enough to repeat, or the finger has left it.</summary>
    bool clickIgnored;

    protected override void OnCreate()
    {
        var touches = Node.Get<TouchEvents>() ?? Node.Add<TouchEvents>();
        touches.Pressed += _ => OnDown();
        touches.Released += _ => OnUp();
        touches.Exited += _ => OnExit();
        Node.Get<Button>()!.AddClickListener(OnClick);
    }

    void OnDown()
    {
        GameLogger.Log("Down");
        (m_IsDown, clickIgnored) = (true, false);
    }

    void OnUp()
    {
        GameLogger.Log("Up");
        End();
    }

    void OnExit()
    {
        GameLogger.Log("Exit");
        clickIgnored |= m_IsDown;
        End();
    }

    void OnClick()
    {
        if (!clickIgnored)
            m_ClickAction?.Invoke();
    }

    /// <summary>Stops the button's repetition until the next touch.</summary>
    public void End() => (m_IsDown, m_IsPress, m_PressTotalTime, m_EveryTotalTime) = (false, false, 0, 0);

    protected override void OnDisable() => End();

    protected override void OnUpdate()
    {
        if (m_IsPress && (m_EveryTotalTime += Time.Delta) > m_EveryAction)
            Press("每次调用长按");
        else if (m_IsDown && !m_IsPress && (m_PressTotalTime += Time.Delta) > m_PressTime)
            Press("触发长按");
    }

    void Press(string log)
    {
        (m_IsPress, clickIgnored, m_EveryTotalTime) = (true, true, 0);
        GameLogger.Log(log);
        m_PressAction?.Invoke();
    }
}
