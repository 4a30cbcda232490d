namespace Vornic.Weapon;

/// <summary>A gun that fires the bullets of a volley one after the other in different directions. They fly to their target by themselves.</summary>
public abstract class SpreadGun : MainGun
{
    const float FirstCharge = .8f;

    /// <summary>The part of the interval in which the whole volley leaves, however fast the gun fires. What is left at the next shot would be lost.</summary>
    const float LongestVolley = .85f;
    int m_FireCount,
        m_CurFireCount,
        m_CreateCount;
    float m_FireCurTime;

    /// <summary>Seconds between two bullets of a volley. They follow each other faster if there isn't enough time for all.</summary>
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
        if (m_CurFireCount < m_FireCount)
            GoOn();
        base.OnUpdate();
    }

    void GoOn()
    {
        float gap = MathF.Min(Gap, LongestVolley * GetDtTime() * m_CreateCount / m_FireCount);
        if ((m_FireCurTime += BaseScene.GetDtTime()) <= gap)
            return;
        m_FireCurTime -= gap;
        InstanceNewBullet();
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
