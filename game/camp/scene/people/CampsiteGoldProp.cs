namespace Vornic;

/// <summary>The coin that a zombie at the gate drops. After a moment it flies to the guard, faster and faster.</summary>
public sealed class CampsiteGoldProp : BaseProp
{
    public Particles m_Partical = null!;
    public float m_Time = 1;

    Vector3 m_DestPos;
    float m_StartTime,
        m_CurTime;

    public void Init(Vector3 destPos, Vector3 startPos)
    {
        (m_DestPos, m_StartTime, m_CurTime) = (destPos, GameRandom.Cosmetic.Range(.4f, .8f), 0);
        Node.Position = startPos;
        m_Partical.SkipTo(GameRandom.Cosmetic.Fraction);
    }

    public void Stop()
    {
        Enabled = false;
        m_Partical.Stop();
    }

    protected override void OnUpdate()
    {
        if ((m_CurTime += Time.Delta) <= m_StartTime)
            return;
        float part = (m_CurTime - m_StartTime) / m_Time;
        if (part < 1 && Vector3.DistanceSquared(Node.Position, m_DestPos) > 1)
            Node.Position = Vector3.Lerp(Node.Position, m_DestPos, part) with { Z = 0 };
        else
            Node.Destroy();
    }
}
