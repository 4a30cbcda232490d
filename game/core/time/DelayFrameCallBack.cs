namespace Vornic;

/// <summary>Calls an action after a number of frames. Those during a pause count only if that is asked for.</summary>
public sealed class DelayFrameCallBack : RepeatingCall
{
    public int m_CallFrame = 1;
    public bool m_IgnoreSceneTimeScale;
    int m_CurFrame;

    public void SetAction(Action action, int callFrame, bool ignoreSceneTimeScale = false)
    {
        m_Acton = action;
        m_CallFrame = callFrame;
        m_CurFrame = 0;
        m_IgnoreSceneTimeScale = ignoreSceneTimeScale;
    }

    [Kept]
    public void SetCallFrame(int frames) => m_CallFrame = frames;

    [Kept]
    public void SetIgnoreSceneTimeScale(bool ignore) => m_IgnoreSceneTimeScale = ignore;

    protected override void OnUpdate()
    {
        if (!m_IgnoreSceneTimeScale && BaseScene.GetDtTime() <= 0)
            return;
        if (++m_CurFrame < m_CallFrame)
            return;
        m_CurFrame -= m_CallFrame;
        Call();
    }
}
