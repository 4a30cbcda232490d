namespace Vornic;

/// <summary>
/// A mark near the hero that is hit by a bullet after some time. The time stops while the shooter is frozen. It hurts the hero at most once.
/// </summary>
public sealed class SniperrifleBullet : MonsterMissile
{
    public const string MissEffect = "Prefabs/Effect/enemy/2005_miss",
        HitEffect = "Prefabs/Effect/enemy/2005_hit";
    const float Scatter = 2,
        MarkSize = .5f,
        MarkHeight = -.15f,
        Lingers = .1f;

    /// <summary>Seconds until the bullet hits the mark.</summary>
    public float m_StartDamageTime = 1.8f;
    AiBase m_BaseAi = null!;

    public void Init(AiBase act, Vector3 target)
    {
        m_BaseAi = act;
        AddToBulletRoot(false);
        var (sin, cos) = MathF.SinCos(GameRandom.Range(0, 360));
        Node.Position = target + new Vector3(cos, sin, 0) * Scatter * (1 - GameRandom.Range(0, 1f));
        InitBulletEffect(Node);
        if (m_BulletEffect == null)
            return;
        (m_BulletEffect.LocalScale, m_BulletEffect.LocalPosition) = (new(MarkSize), new(0, 0, MarkHeight));
        m_BulletEffect.Get<DangerMark>()?.CountDown(m_StartDamageTime, act);
    }

    protected override void OnUpdate()
    {
        if (m_IsInDelayDestroy)
            return;
        m_CurTime += m_BaseAi.GetDtTime();
        if (m_CurTime >= m_StartDamageTime)
            Get<Collider>()!.Enabled = true;
        if (m_CurTime < m_LiveTime)
            return;
        ResManager.Instance.LoadGameObject(MissEffect).Position = Node.Position;
        Node.Destroy();
    }

    protected override void OnHero(Player hero, Node body)
    {
        if (!hero.OnHitted(1))
            return;
        hero.StartBackActOnVec(Node);
        PlayAudio();
        ResManager.Instance.LoadGameObject(HitEffect, body);
        Disarm();
        Node.Destroy(Lingers);
    }
}
