namespace Vornic;

/// <summary>Calls an action after a delay, once or so many times, then takes itself away. It counts game time, or frame time, which goes on in a pause.</summary>
public sealed class DelayCallBack : Component
{
    public float LiveTime = 1;
    public int m_CallTimes = 1;
    public bool m_IgnoreSceneTimeScale;
    Action? m_Acton;
    float m_CurTime;
    int m_HasCallTimes;

    public void SetAction(Action action, float time, bool ignoreSceneTimeScale = false)
    {
        m_Acton = action;
        LiveTime = time;
        m_CurTime = 0;
        m_IgnoreSceneTimeScale = ignoreSceneTimeScale;
    }

    /// <summary>0 calls go on for ever.</summary>
    public void SetCallTimes(int times) => m_CallTimes = times;
    public void ResteTime() => m_CurTime = 0;

    protected override void OnUpdate()
    {
        m_CurTime += m_IgnoreSceneTimeScale ? Time.Delta : BaseScene.GetDtTime();
        if (m_CurTime < LiveTime) return;
        m_CurTime -= LiveTime;
        m_HasCallTimes++;
        try { m_Acton?.Invoke(); }
        finally { if (m_HasCallTimes == m_CallTimes) Destroy(); }
    }
}
