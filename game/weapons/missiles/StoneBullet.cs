namespace Vornic;

/// <summary>A boulder that is thrown high up and falls on a place. It only hurts the hero at the moment when it lands.</summary>
public sealed class StoneBullet : MonsterMissile
{
    public const string Stone = "stone";
    public const float FlySeconds = m_UpFlyTime + m_DropFlyTime;
    const float m_UpFlyTime = .8f,
        m_DropFlyTime = .2f,
        Height = 50,
        HurtSeconds = .1f,
        CraterSeconds = 2.1f;

    Vector3 m_StartPos,
        m_DestPos2;
    bool m_StartRun;

    public void Run(Vector3 destination)
    {
        AddToBulletRoot(true);
        Node.LocalAngles = default;
        (m_StartPos, m_DestPos2, m_StartRun) = (Node.Position, destination, true);
    }

    /// <summary>It is too high up to be seen bursting, so it just doesn't come down.</summary>
    public override void EndSoon() => Node.Destroy();

    protected override void OnUpdate()
    {
        if (!m_StartRun)
            return;
        m_CurTime += BaseScene.GetDtTime();
        var up = new Vector3(0, 0, -Height);
        Node.Position =
            m_CurTime < m_UpFlyTime ? m_StartPos + up * (m_CurTime / m_UpFlyTime) : m_DestPos2 + up * MathF.Max(0, (FlySeconds - m_CurTime) / m_DropFlyTime);
        if (m_CurTime >= FlySeconds)
            StartDamage();
    }

    void StartDamage()
    {
        m_StartRun = false;
        if (BulletEffect?.Copy() is { } crater)
        {
            crater.Position = Node.Position;
            crater.Destroy(CraterSeconds);
        }
        Get<Collider>()!.Enabled = true;
        Node.Find(Stone)!.Active = false;
        Node.Destroy(HurtSeconds);
    }
}
