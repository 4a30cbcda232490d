namespace Vornic;

/// <summary>
/// Moves a node along paths to another one, and reports when it arrives there and when the other moves away again. Used by pets, survivors and
/// soldiers.
/// </summary>
public sealed class PetAutoPath : Component
{
    const float m_RotationSpeed = 360;

    /// <summary>A factor on the speed along the path. Reset when a new target is set.</summary>
    [NotCopied]
    public float m_MoveSpeedScale = 1;
    PathFollower follower = null!;
    Avoidance avoidance = null!;
    Node? m_LockTsf;
    Player? m_PlayerCompt;
    Action<bool>? m_EndCallBack;
    bool m_ReachPlace,
        m_SynPlayerSpeed;
    float m_MoveSpeed,
        m_DisSqrOffset;

    protected override void OnCreate()
    {
        avoidance = Node.Add<Avoidance>();
        follower = Node.Add<PathFollower>();
        follower.Radius = Get<CircleCollider>()?.Radius ?? follower.Radius;
        (follower.ReplanSeconds, follower.TurnSpeed, follower.WalksToExactPoint) = (.2f, m_RotationSpeed, false);
        m_PlayerCompt = General.mg.CurScene.GetMainPlayerComp();
        Stop();
    }

    /// <summary>Starts moving to within <paramref name="disOffset"/> of a node, or stops. Whoever follows the hero has the hero's speed.</summary>
    /// <param name="callBack">Called with true on arrival, and with false when the target has moved away again.</param>
    public void SetAutoPathEnable(bool enable, float disOffset, float maxSpeed, Node? lockTsf, Action<bool>? callBack)
    {
        SetReachPlaceState(false);
        (m_MoveSpeedScale, m_MoveSpeed, follower.MaxSpeed) = (1, maxSpeed, 0);
        Enabled = follower.Enabled = avoidance.Enabled = enable;
        (m_LockTsf, m_EndCallBack) = (lockTsf, callBack);
        (m_DisSqrOffset, follower.ArrivalDistance) = (disOffset * disOffset, disOffset);
        m_SynPlayerSpeed = lockTsf != null && lockTsf == m_PlayerCompt?.Node;
    }

    public void Stop() => SetAutoPathEnable(false, .5f, 6, null, null);

    /// <summary>Disables avoidance, for pets that are small or fly.</summary>
    public void SetAutoInfoTypeOne() => (follower.Radius, follower.MaxAcceleration, avoidance.MaxNeighbours) = (.01f, 100, 0);

    /// <summary>Sets whether the node turns in the direction in which it moves.</summary>
    public void SetEanbleRotation(bool on) => follower.TurnSpeed = on ? m_RotationSpeed : 0;

    [Kept]
    public void SetSpeedScale(float scale) => m_MoveSpeedScale = scale;

    public void SetReachPlaceState(bool reached)
    {
        if (m_ReachPlace == reached)
            return;
        m_ReachPlace = reached;
        m_EndCallBack?.Invoke(reached);
    }

    protected override void OnUpdate()
    {
        follower.MaxSpeed = 0;
        if (!m_LockTsf.IsAlive())
            return;
        follower.Destination = m_LockTsf.Position.AsVector2();
        if (BaseScene.GetDtTime() <= 0)
            return;
        bool there = Vector2.DistanceSquared(Node.Position.AsVector2(), follower.Destination) <= m_DisSqrOffset;
        if (!there)
            follower.MaxSpeed = (m_SynPlayerSpeed ? m_PlayerCompt!.GetSpeed() : m_MoveSpeed) * m_MoveSpeedScale;
        SetReachPlaceState(there);
    }
}
