namespace Vornic;

/// <summary>The flight of a homing missile: it starts sideways and then turns towards the hero's target, or to where that died.</summary>
public sealed class PatriotRocketFly : Component
{
    const float Near = 1;

    /// <summary>The fractions of the missile's flight for turning towards the target, and for flying straight before that.</summary>
    public float FaceToEnemyTimeRate = .85f,
        UnLockTimeRate = .85f;

    Monster? m_LockMonster;
    Vector3 m_LockPos,
        way;
    bool m_InLockState;
    float m_CurTime,
        UnLockTimeTime,
        m_FaceToTargetTime,
        m_LockSpeed;
    Action? m_ReachCall;

    /// <param name="angle">The direction around the muzzle in which the missile starts, in degrees: 0 and −180 are the sides.</param>
    /// <param name="radio">The distance from the muzzle at which the missile starts.</param>
    public void Init(Node firePoint, float angle, float radio, float liveTime, float speed, Action reachCallBack)
    {
        (m_ReachCall, m_LockSpeed, m_CurTime, m_InLockState, m_LockMonster) = (reachCallBack, speed, 0, false, null);
        m_FaceToTargetTime = FaceToEnemyTimeRate * liveTime;
        UnLockTimeTime = MathF.Min(UnLockTimeRate * GameRandom.Range(.5f, 1.2f), 1 - FaceToEnemyTimeRate) * liveTime;

        var (sin, cos) = MathF.SinCos((angle + GameRandom.Range(-10, 10)) * MathF.PI / 180);
        var side = firePoint.Up * cos - Vector3.UnitZ * MathF.Abs(sin);
        Node.Position = firePoint.Position + side * radio;
        float aside = GameRandom.Range(.5f, .75f);
        if (GameRandom.Range(0, 2) == 0)
            side = side with { X = -side.X, Y = -side.Y };
        Turn(side * aside + firePoint.Right * GameRandom.Range(.5f, 1f));
        Look();
    }

    void Turn(Vector3 direction) => Node.Right = way = Vector3.Normalize(direction);

    void Look()
    {
        if (m_LockMonster != null)
            return;
        m_LockMonster = General.mg.CurScene.GetMainPlayerComp()?.m_Fight.GetLockEnemyTsf()?.Get<Monster>();
        // Set the position now, because the target may die before the first update.
        if (m_LockMonster != null)
            m_LockPos = m_LockMonster.m_BodyNode.Position;
    }

    protected override void OnUpdate()
    {
        Look();
        if (m_LockMonster == null)
            return;
        // Dead monsters return to the pool and move away, so keep the place where the target died.
        if (!m_InLockState && (!m_LockMonster.IsAlive() || m_LockMonster.m_InDeath))
            m_InLockState = true;
        if (!m_InLockState)
            m_LockPos = m_LockMonster.m_BodyNode.Position;

        float dt = BaseScene.GetDtTime();
        m_CurTime += dt;
        if (m_CurTime > UnLockTimeTime)
        {
            var aim = m_LockPos - Node.Position;
            if (m_InLockState && aim.LengthSquared() <= Near)
            {
                m_ReachCall?.Invoke();
                return;
            }
            float part = MathF.Min((m_CurTime - UnLockTimeTime) / m_FaceToTargetTime, 1);
            if (aim != default)
                Turn(Vector3.Normalize(aim) * part + way * (1 - part));
        }
        Node.Position += way * m_LockSpeed * dt;
    }
}
