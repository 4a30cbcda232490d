namespace Vornic;

/// <summary>Calls an action after a delay, which may begin anew after each call.</summary>
public abstract class RepeatingDelay : RepeatingCall
{
    public float LiveTime = 1;
    public float m_TimeOffset;
    float m_CurTime;

    protected abstract float Step { get; }

    protected void Arm(Action action, float time)
    {
        m_Acton = action;
        LiveTime = time;
        m_CurTime = 0;
    }

    [Kept]
    public void SetLiveTime(float time) => LiveTime = time;

    /// <summary>Lengthens the delay by this much after each call.</summary>
    public void SetLiveOffset(float offset) => m_TimeOffset = offset;

    public void ResteTime() => m_CurTime = 0;

    [Kept]
    public float GetLiveTime() => LiveTime;

    [Kept]
    public float GetTimeOffset() => m_TimeOffset;

    protected override void OnUpdate()
    {
        m_CurTime += Step;
        if (m_CurTime < LiveTime)
            return;
        m_CurTime -= LiveTime;
        LiveTime += m_TimeOffset;
        Call();
    }
}

/// <summary>Calls an action after a delay in game time, which stops in a pause, or in frame time, which doesn't.</summary>
public sealed class DelayCallBack : RepeatingDelay
{
    public bool m_IgnoreSceneTimeScale;
    protected override float Step => m_IgnoreSceneTimeScale ? Time.Delta : BaseScene.GetDtTime();

    public void SetAction(Action action, float time, bool ignoreSceneTimeScale = false)
    {
        Arm(action, time);
        m_IgnoreSceneTimeScale = ignoreSceneTimeScale;
    }

    [Kept]
    public void SetIgnoreSceneTimeScale(bool ignore) => m_IgnoreSceneTimeScale = ignore;
}

/// <summary>Calls an action after a delay in the time of a monster's act, which stops while the monster is frozen.</summary>
public sealed class DelayCallBackUpByAct : RepeatingDelay
{
    public AiBase? m_AiBase;
    protected override float Step => m_AiBase.IsAlive() ? m_AiBase.GetDtTime() : BaseScene.GetDtTime();

    public void SetAction(Action action, float time, AiBase aiBase)
    {
        Arm(action, time);
        m_AiBase = aiBase;
    }
}
