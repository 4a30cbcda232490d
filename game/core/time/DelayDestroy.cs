namespace Vornic;

/// <summary>Destroys its node after a while of game time, or of frame time, which goes on in a pause.</summary>
public sealed class DelayDestroy : Component
{
    public float LiveTime = 1;
    public bool m_IgnoreSceneTimeScale;
    float m_CurTime;

    public void SetLiveTime(float time) => LiveTime = time;

    protected override void OnUpdate()
    {
        m_CurTime += m_IgnoreSceneTimeScale ? Time.Delta : BaseScene.GetDtTime();
        if (m_CurTime >= LiveTime) Node.Destroy();
    }
}
