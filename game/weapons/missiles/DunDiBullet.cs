namespace Vornic;

/// <summary>The track of a monster that moves underground. The monster comes up where the track ends or hits the hero.</summary>
public sealed class DunDiBullet : MonsterMissile
{
    const float ShortestTime = .1f,
        Lingers = 1.2f;

    AIDunLandAct m_dunDiAct = null!;
    Vector3 m_StartPos,
        m_LockPos;
    float m_ActTime = 1;

    /// <summary>Where the monster will come up, and how many seconds it takes.</summary>
    public Vector3 Goal => m_LockPos;
    public float Seconds => m_ActTime;

    public void Init(float damage, AIDunLandAct act, Vector3 start, Vector3 lockPos)
    {
        (m_dunDiAct, m_StartPos, m_LockPos) = (act, start, lockPos);
        m_ActTime = MathF.Max(Vector3.Distance(start, lockPos) / m_Speed, ShortestTime);
        AddToBulletRoot(false);
        InitBulletPose(damage, act.Node, 0, 0);
        InitBulletEffect(act.Node);
    }

    protected override void OnUpdate()
    {
        if (m_IsInDelayDestroy)
            return;
        m_CurTime += BaseScene.GetDtTime();
        Node.Position = Vector3.Lerp(m_StartPos, m_LockPos, MathF.Min(1, m_CurTime / m_ActTime));
        if (m_CurTime > m_ActTime)
            Arrive(Lingers);
    }

    protected override void OnHero(Player hero, Node body)
    {
        if (!hero.OnHitted(1))
            return;
        hero.StartBackActOnPos(Node);
        Arrive(0);
    }

    void Arrive(float lingers)
    {
        PlayAudio();
        Disarm();
        m_BulletEffectParticleSystem?.Stop();
        if (m_dunDiAct.IsAlive())
            m_dunDiAct.ArriveAtDst(Node.Position);
        Node.Destroy(lingers);
    }
}
