namespace Vornic.Weapon;

// What stands at the muzzle as long as the gun fires: light, flames and lightning.
public abstract partial class Gun
{
    /// <summary>Enough to make the current leap, too little to matter.</summary>
    const double OnlyShown = 1;

    /// <summary>Flame guns: the last of a flame, once the gun stops. Has to remove itself.</summary>
    public Node? m_StopEffect;

    float m_EffectTime;
    bool m_HassEffect = true;

    /// <summary>How large the last of a flame is.</summary>
    protected virtual float FlameScale => 1;

    /// <summary>Makes a beam for each bullet of a volley, unless there are as many already.</summary>
    protected void InstanceFireBulletEffect()
    {
        var fan = Fan();
        if (m_FireBullets.Count == fan.Count)
            return;
        DropFireBullets();
        foreach (var (angle, offset) in fan)
        {
            var beam = FireBulletEffect!.Copy(FirePoint);
            beam.Angles = FirePoint!.Angles + new Vector3(0, 0, angle);
            beam.Position = FirePoint.Position + beam.Up * offset;
            m_FireBullets.Add(beam);
        }
    }

    void DropFireBullets()
    {
        foreach (var beam in m_FireBullets)
            beam.Destroy();
        m_FireBullets.Clear();
    }

    void LeaveLastFlames()
    {
        if (m_StopEffect == null || !FirePoint.IsAlive())
            return;
        foreach (var flame in m_FireBullets)
        {
            if (!flame.IsAlive())
                continue;
            var last = m_StopEffect.Copy(FirePoint);
            (last.Position, last.LocalRotation, last.LocalScale) = (flame.Position, flame.LocalRotation, new(FlameScale, FlameScale, 1));
        }
    }

    // ---- lightning ----

    /// <summary>Its beam is fired anew in every frame, but hurts only once an interval. Such a gun never calls <see cref="Fire"/>.</summary>
    protected virtual bool HasBeamRhythm => false;

    /// <summary>The beam has struck something.</summary>
    protected virtual void OnBeamShot() { }

    /// <summary>In each frame between two strikes, before the beam is fired.</summary>
    protected virtual void OnBeamFrame() { }

    void UpdateBeam()
    {
        float dt = BaseScene.GetDtTime(),
            interval = GetDtTime();
        if (dt <= 0)
            return;
        m_CurTime += dt;
        m_EffectTime += dt;
        bool strikes = m_CurTime >= interval,
            halfway = m_EffectTime > interval / 2;
        if (strikes)
            m_CurTime -= interval;
        if (strikes || halfway)
            m_EffectTime = 0;

        // All that this frame fires takes its damage from the gun, the ring around the hero too.
        double cacheDamage = m_Damage;
        if (!strikes)
            m_Damage = halfway || m_HassEffect ? OnlyShown : 0;
        m_HassEffect = false;
        FireBeam(strikes);
        m_Damage = cacheDamage;
    }

    void FireBeam(bool strikes)
    {
        if (!strikes)
            OnBeamFrame();
        InstanceFireBulletEffect();
        InstanceNormalBullet(synScaleToEffect: true);
        if (strikes && m_FireBullets.Exists(static beam => beam.LocalScale.X > 0))
            OnBeamShot();
    }
}
