namespace Vornic;

/// <summary>A ball that a monster throws at the hero.</summary>
public sealed class RugbyBullet : MonsterMissile
{
    /// <summary>How many seconds the ball can still hurt after it has stopped.</summary>
    public float HitWallLiveTime = .2f;

    /// <summary>Whether the effect of the ball's end is shown on the ground.</summary>
    public bool m_ForceGround;

    public void Init(float damage, Node firePoint, Vector3 direction)
    {
        InitImp();
        m_Damage = damage;
        AddToBulletRoot(false);
        Node.Position = firePoint.Position with { Z = 0 };
        Node.Right = direction with { Z = 0 };
        InitBulletEffect(firePoint);
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        m_CurTime += dt;
        if (m_IsInDelayDestroy)
        {
            if (m_CurTime >= HitWallLiveTime)
                Disarm();
        }
        else if (m_CurTime >= m_LiveTime)
            OnHitted();
        else
            Node.Move(new(m_Speed * dt, 0, 0));
    }

    protected override void OnWall() => OnHitted();

    protected override void OnHero(Player hero, Node body)
    {
        if (!hero.OnHitted(1))
            return;
        hero.StartBackActOnPos(Node);
        OnHitted();
        Disarm();
    }

    void OnHitted()
    {
        (m_IsInDelayDestroy, m_CurTime) = (true, 0);
        PlayAudio();
        PlayEnd(m_ForceGround ? EffectPlace with { Z = 0 } : EffectPlace);
    }
}
