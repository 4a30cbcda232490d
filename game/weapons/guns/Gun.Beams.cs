namespace Vornic.Weapon;

// The beams, flames and lightning at the muzzle of a firing gun.
public abstract partial class Gun
{
    /// <summary>Enough damage to make the lightning jump, but too little to matter.</summary>
    const double NegligibleDamage = 1;

    /// <summary>For flame-throwers: the last flame when the gun stops. It has to destroy itself.</summary>
    public Node? m_StopEffect;

    /// <summary>The beams or flames that are seen at the muzzle now.</summary>
    public IEnumerable<Node> Beams => m_FireBullets.Where(static beam => beam.IsAlive());

    float m_EffectTime;
    bool m_HassEffect = true;

    /// <summary>The scale of the flame-thrower's last flame.</summary>
    protected virtual float FlameScale => 1;

    /// <summary>Creates a beam for each bullet of a volley, unless they exist already.</summary>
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

    /// <summary>
    /// Whether the gun fires its beam in every frame, but does damage only once per interval. Such a gun doesn't call <see cref="Fire"/>.
    /// </summary>
    protected virtual bool HasBeamRhythm => false;

    /// <summary>Called when the gun's beam has done damage.</summary>
    protected virtual void OnBeamShot() { }

    /// <summary>Called in each frame in which the gun's beam does no damage, before it is fired, and when it should do some but reaches nobody.</summary>
    protected virtual void OnBeamFrame() { }

    /// <summary>Whether what the gun fires now is only the beam between two strikes.</summary>
    bool Scratches => HasBeamRhythm && m_Damage <= NegligibleDamage;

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

        // Set the gun's damage for everything that is fired in this frame, including the ring around the hero.
        double cacheDamage = m_Damage;
        if (!strikes)
            m_Damage = halfway || m_HassEffect ? NegligibleDamage : 0;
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
        if (!strikes)
            return;
        if (m_FireBullets.Exists(static beam => beam.LocalScale.X > 0))
            OnBeamShot();
        else
            OnBeamFrame(); // those around the hero stand behind the muzzle, and only the ring before him reaches them
    }
}
