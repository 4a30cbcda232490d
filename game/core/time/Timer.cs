namespace Vornic;

/// <summary>Calls back at an interval. A timer fires at most once an update, and carries the remaining time over.</summary>
public sealed class Timer(TimerMgr timerMgr, int guid, float dtTime, int callTimes, Action<float, bool> callBack)
{
    float m_CurTime,
        m_scale = 1;
    int m_CurCallTimes;
    bool m_IsEnd;

    public void Update(float dt)
    {
        m_CurTime += m_scale * dt;
        if (m_CurTime < dtTime)
            return;
        m_CurTime -= dtTime;
        m_CurCallTimes++;
        CheckEnd();
        callBack(dt, m_IsEnd);
    }

    public float GetLeftTime() => dtTime - m_CurTime;

    public void SetTimeScale(float scale = 1) => m_scale = scale;

    public void CheckEnd()
    {
        if (callTimes != 0 && m_CurCallTimes >= callTimes)
            RemoveSelf();
    }

    void RemoveSelf()
    {
        timerMgr.RemoveTimer(guid);
        m_IsEnd = true;
    }
}
