/*
 * Moves a ball along its own X axis, level with the ground, until it meets a wall, hits the hero
 * or runs out of time. These endings all go through OnHitted, which plays the end; after that
 * OnUpdate no longer moves the ball and only switches its collider off.
 */
namespace Vornic;

/// <summary>A ball that a monster hurls at the hero.</summary>
public sealed class RugbyBullet : BaseBullet
{
    /// <summary>Once stopped it can still be touched for so long.</summary>
    public float HitWallLiveTime = .2f;

    /// <summary>Its end is shown on the ground.</summary>
    public bool m_ForceGround;
    bool m_HittedWall;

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
        if (m_IsInDelayDestroy || m_HittedWall)
        {
            if (m_CurTime >= HitWallLiveTime)
                m_Collider2D!.Enabled = false;
        }
        else if (m_CurTime >= m_LiveTime)
            OnHitted(wall: true);
        else
            Node.Move(new(m_Speed * dt, 0, 0));
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_IsInDelayDestroy || m_HittedWall)
            return;
        if (other.Tag == GameConstVal.MapTag)
            OnHitted(wall: true);
        else if (other.Tag == GameConstVal.DamageRangeTag && other.Node.GetAbove<Player>() is { } hero && hero.OnHitted(1))
        {
            // m_HittedWall stays false on this path, so this flag has to stop the flight and
            // further touches. If hero.OnHitted returns false, the ball flies on.
            m_IsInDelayDestroy = true;
            hero.StartBackActOnPos(Node);
            OnHitted(wall: false);
            m_Collider2D!.Enabled = false;
        }
    }

    void OnHitted(bool wall)
    {
        m_HittedWall = wall;
        // Restarts the clock, so that HitWallLiveTime counts from the stop and not from the
        // launch.
        m_CurTime = 0;
        PlayAudio();
        PlayEnd(m_ForceGround ? EffectPlace with { Z = 0 } : EffectPlace);
    }
}
