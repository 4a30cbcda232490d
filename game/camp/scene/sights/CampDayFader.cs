namespace Vornic;

/// <summary>Gives all that is drawn below its node the share of night, 0 to 1, and lets it follow the camp's clock.</summary>
public abstract class CampDayFader(float CheckDayDtTime, float m_ChangeTime) : Component
{
    /// <summary>A stall doesn't make the light jump.</summary>
    const float LongestStep = .034f;

    // Hidden ones too: what is built at night must not keep the look of the day.
    List<Renderer> m_MeshRenderers = [];
    float m_Share,
        m_CheckTime;
    CurTimeEnum m_CurTimeRealState;

    public static bool IsNight => Now == CurTimeEnum.Night;
    static CurTimeEnum Now => (CurTimeEnum)SystemMgr.Current.m_CampNpcBhvrMgr.GetCurDayTime();

    /// <summary>It shows the night, or is fading to it.</summary>
    bool Dark => m_CurTimeRealState == CurTimeEnum.Night;

    protected override void OnStart()
    {
        m_MeshRenderers = Node.GetAll<Renderer>(hidden: true);
        m_CurTimeRealState = Now;
        if (!Dark)
            OnDaybreak();
        SetRata(Dark ? 1 : 0);
    }

    protected override void OnUpdate()
    {
        CheckTime();
        float goal = Dark ? 1 : 0,
            step = MathF.Min(Time.Delta, LongestStep) / m_ChangeTime;
        if (m_Share != goal)
            SetRata(Math.Clamp(goal, m_Share - step, m_Share + step));
    }

    void CheckTime()
    {
        if ((m_CheckTime += Time.Delta) > CheckDayDtTime)
            CheckCurTime();
    }

    void CheckCurTime()
    {
        bool wasDark = Dark;
        (m_CheckTime, m_CurTimeRealState) = (0, Now);
        if (wasDark && !Dark)
            OnDaybreak();
    }

    void SetRata(float share)
    {
        m_Share = share;
        foreach (var renderer in m_MeshRenderers)
            renderer.SetValue(Model.Night, share);
        if (share == 1)
            OnNightfall();
    }

    /// <summary>Has the next look at the clock come in so many seconds.</summary>
    protected void CheckIn(float seconds) => m_CheckTime = CheckDayDtTime - seconds;

    /// <summary>The night begins to fade.</summary>
    protected virtual void OnDaybreak() { }

    /// <summary>It has become quite dark.</summary>
    protected virtual void OnNightfall() { }
}

/// <summary>For any model that follows the day.</summary>
public sealed class CampTaskModeTools() : CampDayFader(5, 2);
