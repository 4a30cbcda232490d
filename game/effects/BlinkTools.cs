namespace Vornic;

/// <summary>Makes a node blink after some time, as a sign that it will disappear soon.</summary>
public sealed class BlinkTools : Component
{
    const float FlashSpeed = 20;

    public float m_StartTime = 1;
    List<Renderer> m_AllRenders = [];
    float m_CurTime;
    bool m_StartBlink;

    protected override void OnCreate()
    {
        m_AllRenders = Node.GetAll<Renderer>(includeInactive: true);
        Flash(0);
    }

    /// <summary>Stops blinking, and starts again after this many seconds of game time.</summary>
    public void SetStartTime(float startTime)
    {
        (m_StartTime, m_CurTime, m_StartBlink) = (startTime, 0, false);
        Flash(0);
    }

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (m_StartBlink || m_CurTime <= m_StartTime)
            return;
        m_StartBlink = true;
        Flash(FlashSpeed);
    }

    void Flash(float speed)
    {
        foreach (var renderer in m_AllRenders)
            if (renderer.IsAlive() && renderer.HasShaderValue(GameConstVal.Shader_BlinkSpeed))
                renderer.SetShaderValue(GameConstVal.Shader_BlinkSpeed, speed);
    }
}
