namespace Vornic;

/// <summary>
/// Chases the hero, or what draws it more: a charm mine, an attraction, a crystal. Only some monsters follow paths of their own
/// at a time (<see cref="PathInit"/>); the others make for their target, and for the next corner where a wall is in the way.
/// </summary>
public sealed class AIPursueAct : AiBase
{
    const float Near = .5f,
        CornerSeconds = .3f,
        TurnRate = 12,
        FollowTurnRate = 4,
        FlankTurn = 1.6f,
        GroanChance = .02f,
        Spread = .4f,
        Widest = 2.4f;
    const int MaxNeighbours = 2;

    /// <summary>Below 1, hits slow it down to this share of its speed and don't push it.</summary>
    public float HitSpeedScale = 1;

    /// <summary>Seconds that a hit slows it down.</summary>
    public float HitScaleEffectTime = 1;

    float m_HitScaleEffectTime = -1,
        m_HitSpeedScale = 1,
        m_BaseSpeed;
    float m_CurFindTargetTime,
        m_DtFindTargetTime = .2f;
    Node? m_TargetMineNode,
        m_PlayerNode,
        m_CrystalNode;

    Vector2 corner;
    float cornerTime,
        lane;
    bool atCorner;

    PathFollower? follower;
    Avoidance avoidance = null!;
    CircleCollider m_collider = null!;
    bool isNoUsePath;

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        m_BaseSpeed = monster.GetMonsterSpeed();
        m_TargetMineNode = m_PlayerNode = m_CrystalNode = null;
        m_DtFindTargetTime = Chance.Range(1f, 2f);
        // So that a crowd doesn't look around in the same frame.
        m_CurFindTargetTime = m_DtFindTargetTime;
        cornerTime = Chance.Range(0, CornerSeconds);
        atCorner = false;
        lane = monster.m_Guid * .618f % 1 * 2 - 1;
    }

    // ---- what a hit does to its pace ----

    public bool TriggerScalePursue() => HitSpeedScale < 1;

    public void SetHittedSpeedScaleEnable() => (m_HitScaleEffectTime, m_HitSpeedScale) = (HitScaleEffectTime, HitSpeedScale);

    public void SetHittedSpeedScaleDisable() => (m_HitScaleEffectTime, m_HitSpeedScale) = (-1, 1);

    // ---- whom it chases ----

    public void SetTargetMineNode(Node? node) => m_TargetMineNode = node;

    public void SetPlayerPauseGo(Node? node)
    {
        m_PlayerNode = node;
        if (node != null)
            m_CrystalNode = null;
    }

    Node? GetTargetNode(float dt)
    {
        if (m_TargetMineNode.IsAlive())
            return m_TargetMineNode;
        m_CurFindTargetTime += dt;
        if (m_CurFindTargetTime > m_DtFindTargetTime)
        {
            m_CurFindTargetTime = 0;
            m_CrystalNode = (General.mg.CurScene as FightScene)?.m_CrystalCtrl is { } crystals ? NearestCrystal(crystals.m_BaseCrystals) : null;
            PathInit.Ask(this);
            if (m_Monster.InCameraView && Chance.Looks.Hit(GroanChance))
                AudioManager.Instance.PlayOneShot(AudioConfig.MonsterGroan, .4f);
        }
        return m_PlayerNode.IsAlive() ? m_PlayerNode
            : m_CrystalNode.IsAlive() ? m_CrystalNode
            : m_Player.IsAlive() ? m_Player
            : null;
    }

    Node? NearestCrystal(List<BaseCrystal> crystals)
    {
        Node? nearest = null;
        float least = 1e6f;
        foreach (var crystal in crystals)
        {
            if (!crystal.IsAlive() || crystal.GetICrystalDestroyed())
                continue;
            float distance = (crystal.Node.Position - Node.Position).LengthSquared();
            if (distance < least || distance == least && crystal.Node == m_CrystalNode)
                (least, nearest) = (distance, crystal.Node);
        }
        return nearest;
    }

    // ---- how it gets there ----

    protected override void OnEnable()
    {
        SetHittedSpeedScaleDisable();
        if (m_Monster != null && GetDtTime() > 0)
            MoveToRole(0);
    }

    protected override void OnUpdate()
    {
        float dt = GetDtTime();
        if (dt > 0)
        {
            if (m_HitScaleEffectTime > 0 && (m_HitScaleEffectTime -= dt) <= 0)
                m_HitSpeedScale = 1;
            MoveToRole(dt);
        }
        else if (FollowsPath)
            follower!.MaxSpeed = 0;
        else
            m_Monster.SetSpeed(default);
    }

    void MoveToRole(float dt)
    {
        if (GetTargetNode(dt) is not { } target)
            return;
        var (place, goal) = (Node.Position.AsVector2(), target.Position.AsVector2());
        bool there = Vector2.DistanceSquared(place, goal) <= Near * Near;
        float speed = m_BaseSpeed * m_HitSpeedScale;
        if (speed <= 0)
            return;
        float heldUp = m_Monster.PaceLegs(speed, dt);
        if (FollowsPath)
        {
            Follow(goal, there ? 0 : speed * (1 + m_Monster.GetIncMoveSpeed()));
            // In a throng its way changes all the time: then it rather looks at whom it wants.
            if (!there)
                Turn(follower!.Velocity / speed + Vector2.Normalize(goal - place), dt * FollowTurnRate);
            return;
        }
        if (there)
        {
            m_Monster.SetSpeed(default);
            return;
        }
        var way = Vector2.Normalize(NextPoint(place, goal, dt) - place);
        if (float.IsNaN(way.X))
            return;
        // Held up by those ahead it makes for their flank, so that a crowd closes in from all sides.
        var (sin, cos) = MathF.SinCos(heldUp * (m_Monster.m_Guid % 2 == 0 ? FlankTurn : -FlankTurn));
        m_Monster.SetSpeed(new Vector2(way.X * cos - way.Y * sin, way.X * sin + way.Y * cos) * speed);
        Turn(way, dt * TurnRate);
    }

    void Turn(Vector2 toward, float part) => m_Monster.FaceAlong(Vector2.Lerp(Node.Up.AsVector2(), toward, MathF.Min(1, part)));

    // The target itself, or the corner around which the way there leads.
    Vector2 NextPoint(Vector2 place, Vector2 goal, float dt)
    {
        cornerTime += dt;
        if (cornerTime >= CornerSeconds || atCorner && Vector2.DistanceSquared(place, corner) < Near * Near)
        {
            cornerTime = 0;
            corner = Ground.NextCorner(place, goal);
            atCorner = corner != goal;
        }
        return atCorner ? corner : goal + Aside(goal - place);
    }

    // From afar each makes for its own side of the target, so that they come as a crowd and not in single file.
    Vector2 Aside(Vector2 way) => new Vector2(-way.Y, way.X) * (lane * MathF.Min(Spread, Widest / way.Length()));

    // ---- a path of its own ----

    internal bool FollowsPath => follower is { Enabled: true };

    /// <summary>Its turn has come.</summary>
    internal void BeAutoPath()
    {
        if (follower == null)
            Prepare();
        follower!.Enabled = true;
        avoidance.Enabled = true;
        follower.Velocity = Node.Get<Body>()!.Velocity;
    }

    void Prepare()
    {
        m_collider = Node.Get<CircleCollider>()!;
        avoidance = Node.Add<Avoidance>(a => a.MaxNeighbours = MaxNeighbours);
        follower = Node.Add<PathFollower>(f => (f.Enabled, f.Radius) = (false, m_collider.Radius * Node.LocalScale.X));
        (Node.Get<Seeker>() ?? Node.Add<Seeker>()).Found += path => isNoUsePath = path.Count > 0 && Vector2.Distance(path[0], Node.Position.AsVector2()) > .1f;
    }

    void Follow(Vector2 goal, float speed)
    {
        bool near = m_Monster.InShadowView;
        if (m_collider.IsTrigger == near)
            m_collider.IsTrigger = !near;
        follower!.ReplanSeconds =
            isNoUsePath ? .8f
            : near ? .2f
            : .5f;
        (avoidance.LookAhead, avoidance.WallLookAhead) = near ? (.4f, .6f) : (1, 1);
        follower.Destination = goal;
        follower.MaxSpeed = speed;
    }

    protected override void OnDisable()
    {
        PathInit.GiveBack(this);
        if (!FollowsPath)
            return;
        m_collider.IsTrigger = false;
        follower!.Enabled = avoidance.Enabled = false;
    }
}
