namespace Vornic;

/// <summary>Timers on one clock, which advances when the owner calls Update.</summary>
public sealed class TimerMgr
{
    readonly SafeMap<int, Timer> m_TimerMap = new();
    static readonly Action<Timer, float> m_Action = TimerUpdate;
    int m_Guid;

    /// <summary>Adds a timer: calls back every dtTime seconds, with the time of the update and whether this was the last call. 0 calls repeat it without end.</summary>
    public int AddTimer(float dtTime, int callTimes, Action<float, bool> callBack)
    {
        int guid = GetNewGuid();
        m_TimerMap.Add(guid, new(this, guid, dtTime, callTimes, callBack));
        return guid;
    }

    int GetNewGuid() => ++m_Guid;

    static void TimerUpdate(Timer timer, float dt) => timer.Update(dt);

    public void RemoveTimer(int guid) => m_TimerMap.Remove(guid);

    public Timer? GetTimer(int guid) => m_TimerMap.Get(guid);

    [Kept]
    public void SetTimerScale(int guid, float scale) => GetTimer(guid)?.SetTimeScale(scale);

    public void Update(float dt)
    {
        if (dt > 0)
            m_TimerMap.Update(dt, m_Action);
    }

    /// <summary>Advances the clock until the next timer fires.</summary>
    public void UpdateToRecentOne(float dt)
    {
        if (dt <= 0)
            return;
        float next = 100000000;
        foreach (var timer in m_TimerMap.GetAll().Values)
            next = MathF.Min(next, timer.GetLeftTime());
        m_TimerMap.Update(MathF.Max(dt, next), m_Action);
    }

    public void Destroy() => m_TimerMap.OnDestroy();
}
