namespace Vornic;

/// <summary>Lets the effect of a thrown object fall and bounce, and calls back when it lies still.</summary>
public sealed class BounceTools : Component
{
    public float G = 9.8f;
    public int MaxBounceTimes = 8;
    float m_ThreadHold,
        m_Damp,
        m_StartSpeed,
        m_StartZ,
        m_CurTime,
        m_BounceTime;
    bool falls;
    Action? m_EndCall;

    /// <param name="startSpeed">The object's speed downwards at the beginning.</param>
    /// <param name="damp">The factor on the speed after each bounce.</param>
    /// <param name="threadHold">The speed below which the object stops bouncing.</param>
    public void SetBounceInfo(float startSpeed, float damp, float threadHold, float startZ, Action endCall)
    {
        (m_StartSpeed, m_Damp, m_ThreadHold, m_EndCall, falls, m_CurTime) = (startSpeed, damp, threadHold, endCall, true, 0);
        m_StartZ = MathF.Abs(startZ);
        m_BounceTime = (MathF.Sqrt(m_StartSpeed * m_StartSpeed + 2 * G * m_StartZ) - m_StartSpeed) / G;
        MaxBounceTimes--;
    }

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime > m_BounceTime && !Bounce())
            return;
        float t = MathF.Min(m_CurTime, m_BounceTime),
            now = falls ? m_StartZ - t * m_StartSpeed - G * t * t / 2 : t * m_StartSpeed - G * t * t / 2;
        Node.LocalPosition = Node.LocalPosition with { Z = -MathF.Max(0, now) };
    }

    bool Bounce()
    {
        m_CurTime -= m_BounceTime;
        m_StartSpeed = (falls ? G * m_BounceTime + m_StartSpeed : m_StartSpeed) * m_Damp;
        m_BounceTime = 2 * m_StartSpeed / G;
        falls = false;
        if (m_StartSpeed >= m_ThreadHold && MaxBounceTimes-- > 0)
            return true;
        Enabled = false;
        m_EndCall?.Invoke();
        return false;
    }
}
