namespace Vornic.Weapon;

/// <summary>A gun that fires the bullets of a volley one after the other in different directions. They fly to their target by themselves.</summary>
public abstract class SpreadGun : MainGun
{
    const float FirstCharge = .8f;
    int m_FireCount,
        m_CurFireCount,
        m_CreateCount;
    float m_FireCurTime;

    /// <summary>Seconds between two bullets of a volley.</summary>
    protected abstract float Gap { get; }

    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        m_CurTime = FirstCharge * GetDtTime();
    }

    protected override void Fire()
    {
        m_FireCount = GetBulletCount() * GetBulletCurves();
        m_CreateCount = Math.Max(1, m_FireCount / (m_BaseCount * m_BaseCurve));
        (m_CurFireCount, m_FireCurTime) = (0, 0);
        MustCallFire();
        InstanceNewBullet();
    }

    protected override void OnUpdate()
    {
        if (m_CurFireCount < m_FireCount && (m_FireCurTime += BaseScene.GetDtTime()) > Gap)
        {
            m_FireCurTime -= Gap;
            InstanceNewBullet();
        }
        base.OnUpdate();
    }

    void InstanceNewBullet()
    {
        InitFirePos();
        PlayAudio();
        FlashMuzzle();
        for (int i = 0; i < m_CreateCount && m_CurFireCount < m_FireCount; i++)
            InitNormalBullet(GetBullet(), GetDamage(), FirePoint!, m_Offset, -180f / m_FireCount * m_CurFireCount++);
    }
}
