namespace Vornic;

/// <summary>Fades all models below its node between day (0) and night (1), by the camp's clock.</summary>
public abstract class CampDayFader(float CheckDayDtTime, float m_ChangeTime) : Component
{
    /// <summary>The longest step of a fade in seconds: a longer frame counts as this long, so that the light doesn't jump.</summary>
    const float LongestStep = .034f;

    // Hidden ones too, or a building that is first shown at night would look as by day.
    List<Renderer> m_MeshRenderers = [];
    float m_Share,
        m_CheckTime;
    CurTimeEnum m_CurTimeRealState;

    public static bool IsNight => Now == CurTimeEnum.Night;
    static CurTimeEnum Now => (CurTimeEnum)SystemMgr.Current.m_CampNpcBhvrMgr.GetCurDayTime();

    /// <summary>Whether the models show the night or fade to it.</summary>
    bool Dark => m_CurTimeRealState == CurTimeEnum.Night;

    protected override void OnStart()
    {
        m_MeshRenderers = Node.GetAll<Renderer>(includeInactive: true);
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
            renderer.SetShaderValue(Model.NightLight, share);
        if (share == 1)
            OnNightfall();
    }

    /// <summary>Sets in how many seconds the camp's clock is checked next.</summary>
    protected void CheckIn(float seconds) => m_CheckTime = CheckDayDtTime - seconds;

    /// <summary>Called when the night begins to fade.</summary>
    protected virtual void OnDaybreak() { }

    /// <summary>Called when it has become fully dark in the camp.</summary>
    protected virtual void OnNightfall() { }
}

/// <summary>Fades a single model with the time of day.</summary>
public sealed class CampTaskModeTools() : CampDayFader(5, 2);
