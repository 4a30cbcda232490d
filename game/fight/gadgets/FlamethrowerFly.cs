/*
 * Moves a ball straight on, turns it for a short time, and replaces it with a burning patch once
 * it reaches the ground. Heights are negative z values, so z >= 0 means that it has landed.
 * SetDamage must be called first, because it also draws the speeds and times, and without it the
 * ball stands still.
 */
namespace Vornic;

/// <summary>A fireball. It flies along its y axis, tips over after a moment, and leaves fire on the ground where it lands.</summary>
public sealed class FlamethrowerFly : Component
{
    /// <summary>
    /// A ball that hasn't landed after this many seconds vanishes without leaving fire.
    /// </summary>
    const float LongestFlight = 10;

    // Each fireball draws random values between these limits.
    public float TranslateMinSpeed = 3,
        TranslateMaxSpeed = 3;
    public float RotateMinSpeed = 3,
        RotateMaxSpeed = 3;
    public float RotateMinDelayTime = 1,
        RotateMaxDelayTime = 1;
    public float RotateMinTime = .8f,
        RotateMaxTime = .8f;

    double m_Damage;
    float m_CurTime,
        TranslateSpeed,
        RotateDelayTime,
        RotateTime,
        RotateSpeed;

    public void SetDamage(double damage)
    {
        m_Damage = damage;
        TranslateSpeed = GameRandom.Range(TranslateMinSpeed, TranslateMaxSpeed);
        RotateDelayTime = GameRandom.Range(RotateMinDelayTime, RotateMaxDelayTime);
        RotateTime = GameRandom.Range(RotateMinTime, RotateMaxTime);
        RotateSpeed = GameRandom.Range(RotateMinSpeed, RotateMaxSpeed);
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        m_CurTime += dt;
        Node.Position += Node.Up * (dt * TranslateSpeed);
        // Until the delay is over, the ball neither turns nor lands, whatever its height.
        if (m_CurTime <= RotateDelayTime)
            return;
        // With the default values the ball turns from 1 s to 1.8 s and then keeps its direction.
        if (m_CurTime < RotateDelayTime + RotateTime)
            Node.Rotation = Rotations.FromEuler(Node.Right * (dt * RotateSpeed)) * Node.Rotation;
        if (Node.Position.Z >= 0)
            Land();
        else if (m_CurTime > LongestFlight)
            Node.Destroy();
    }

    void Land()
    {
        var flames = General.mg.gGameCtrl.BulletCache.GetBullet(BulletConfig.Bullet_FlameThrower);
        flames.SetBulletId(WeaponBulletId.Office_flamethrower);
        flames.Init(m_Damage, Node, 0, 0, 0);
        Node.Destroy();
    }
}
