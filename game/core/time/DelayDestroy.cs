namespace Vornic;

/// <summary>Destroys its node after some seconds of game time, which stops in a pause, or of frame time, which doesn't.</summary>
public sealed class DelayDestroy : Component
{
    public float LiveTime = 1;
    public bool m_IgnoreSceneTimeScale;
    float m_CurTime;

    public void SetLiveTime(float time) => LiveTime = time;

    public void AddLiveTime(float time) => LiveTime += time;

    public void ResetTime() => m_CurTime = 0;

    public void SetIgnoreSceneTimeScale(bool ignore) => m_IgnoreSceneTimeScale = ignore;

    public float GetLiveTime() => LiveTime;

    protected override void OnUpdate()
    {
        m_CurTime += m_IgnoreSceneTimeScale ? Time.Delta : BaseScene.GetDtTime();
        if (m_CurTime >= LiveTime)
            Node.Destroy();
    }
}

/// <summary>Destroys its node after some seconds on the time of a monster's act, which stops while the monster is frozen.</summary>
public sealed class DelayDestroyUpByAct : Component
{
    public float m_LiveTime = 1;
    public AiBase m_AiBase = null!;
    float m_CurTime;

    public void SetLiveTime(float time, AiBase aiBase)
    {
        m_LiveTime = time;
        m_AiBase = aiBase;
    }

    [Kept]
    public float GetLiveTime() => m_LiveTime;

    protected override void OnUpdate()
    {
        m_CurTime += m_AiBase.GetDtTime();
        if (m_CurTime >= m_LiveTime)
            Node.Destroy();
    }
}

/// <summary>Destroys its node after a number of frames.</summary>
public sealed class FrameDestroy : Component
{
    public int DestroyFrame = 1;
    int m_CurFrame;

    protected override void OnUpdate()
    {
        if (++m_CurFrame >= DestroyFrame)
            Node.Destroy();
    }
}

/// <summary>Moves its node out of view after some seconds.</summary>
public sealed class DelayFarAway : Component
{
    public float LiveTime = 1;
    float m_CurTime;

    protected override void OnUpdate()
    {
        m_CurTime += Time.Delta;
        if (m_CurTime < LiveTime)
            return;
        Node.Position = new(1000, 1000, 10000);
        Destroy();
    }
}
