namespace Vornic;

/// <summary>
/// Chases a target: a charm mine or another decoy if there is one, then a generator (crystal), then the hero. Only a limited number of monsters find
/// paths at a time (<see cref="PathInit"/>); the others move straight towards the target.
/// </summary>
public sealed class AIPursueAct : AiBase
{
    const float Near = .5f,
        TurnPerSpeed = 240 / 2.5f, // degrees per second while following a path, for each unit of speed
        GroanChance = .02f;
    const int MaxNeighbours = 2;

    /// <summary>Below 1, hits don't push the monster but slow it down to this fraction of its speed.</summary>
    public float HitSpeedScale = 1;

    /// <summary>How many seconds a hit slows the monster down.</summary>
    public float HitScaleEffectTime = 1;

    float m_HitScaleEffectTime = -1,
        m_HitSpeedScale = 1,
        m_BaseSpeed;
    float m_CurFindTargetTime,
        m_DtFindTargetTime = .2f;
    Node? m_TargetMineNode,
        m_PlayerNode,
        m_CrystalNode;

    PathFollower? follower;
    Avoidance avoidance = null!;
    CircleCollider m_collider = null!;
    bool m_AutomaticPath,
        isNoUsePath;

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        m_BaseSpeed = monster.GetMonsterSpeed();
        m_TargetMineNode = m_PlayerNode = m_CrystalNode = null;
        // A random interval, so that the monsters of a crowd don't all search in the same frame.
        m_DtFindTargetTime = GameRandom.Range(1f, 2f);
        m_CurFindTargetTime = 0;
        PathInit.Ask(this);
    }

    // ---- slowed down by hits ----

    public bool TriggerScalePursue() => HitSpeedScale < 1;

    public void SetHittedSpeedScaleEnable() => (m_HitScaleEffectTime, m_HitSpeedScale) = (HitScaleEffectTime, HitSpeedScale);

    public void SetHittedSpeedScaleDisable() => (m_HitScaleEffectTime, m_HitSpeedScale) = (-1, 1);

    // ---- the target ----

    public void SetTargetMineNode(Node? node) => m_TargetMineNode = node;

    public void SetPlayerPauseGo(Node? node)
    {
        m_PlayerNode = node;
        if (node != null)
            m_CrystalNode = null;
    }

    Node? GetTargetNode(float dt = 0)
    {
        if (m_TargetMineNode.IsAlive())
            return m_TargetMineNode;
        m_CurFindTargetTime += dt;
        if (m_CurFindTargetTime > m_DtFindTargetTime)
        {
            m_CurFindTargetTime = 0;
            if (!m_PlayerNode.IsAlive())
                m_CrystalNode = (General.mg.CurScene as FightScene)?.m_CrystalCtrl is { } crystals ? NearestCrystal(crystals.m_BaseCrystals) : null;
            if (m_Monster.InCameraView && GameRandom.Cosmetic.Chance(GroanChance))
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

    // ---- movement ----

    protected override void OnEnable()
    {
        SetHittedSpeedScaleDisable();
        if (m_Monster == null)
            return;
        PathInit.Ask(this); // also in a pause or in ice: who wakes up there would run against the next wall for good
        if (GetDtTime() > 0)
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
        else if (m_AutomaticPath)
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
        float speed = there ? 0 : m_BaseSpeed * m_HitSpeedScale;
        m_Monster.PaceLegs(m_BaseSpeed * m_HitSpeedScale, dt);
        if (m_AutomaticPath)
        {
            Follow(goal, speed * (1 + m_Monster.GetIncMoveSpeed()));
            return;
        }
        m_Monster.SetSpeed(Toward(target.Position) * speed);
        if (!there)
            m_Monster.Face(target.Position);
    }

    // ---- pathfinding ----

    /// <summary>Lets the monster follow paths from now on. <see cref="PathInit"/> calls this when it is the monster's turn.</summary>
    internal void BeAutoPath()
    {
        if (follower == null)
            Prepare();
        EnablePath();
    }

    void Prepare()
    {
        m_collider = Node.Get<CircleCollider>()!;
        avoidance = Node.Add<Avoidance>(a => a.MaxNeighbours = MaxNeighbours);
        follower = Node.Add<PathFollower>(f => (f.Enabled, f.Radius, f.TurnSpeed) = (false, m_collider.Radius * Node.LocalScale.X, m_BaseSpeed * TurnPerSpeed));
        (Node.Get<PathRequester>() ?? Node.Add<PathRequester>()).PathFound += pathCall;
    }

    /// <summary>
    /// A path that doesn't begin at the monster means that it stands off the walkable ground. It then looks for a new path less often.
    /// </summary>
    void pathCall(IReadOnlyList<Vector2> path) => isNoUsePath = path.Count > 0 && Vector2.Distance(path[0], Node.Position.AsVector2()) > .1f;

    void EnablePath()
    {
        m_AutomaticPath = follower!.Enabled = avoidance.Enabled = true;
        follower.Velocity = Node.Get<Body>()!.Velocity;
        if (GetTargetNode() is { } target)
            follower.Destination = target.Position.AsVector2();
    }

    void DisablePath()
    {
        m_collider.IsTrigger = false;
        m_AutomaticPath = follower!.Enabled = avoidance.Enabled = false;
    }

    void Follow(Vector2 goal, float speed)
    {
        bool near = m_Monster.InShadowView;
        // Who is wedged passes through. A large monster may hang between a wall and something that isn't on the navigation grid.
        bool passes = !near || follower!.IsWedged;
        if (m_collider.IsTrigger != passes)
            m_collider.IsTrigger = passes;
        follower!.ReplanSeconds =
            isNoUsePath ? .8f
            : near ? .2f
            : .5f;
        (avoidance.LookAheadSeconds, avoidance.WallLookAheadSeconds) = near ? (.4f, .6f) : (1, 1);
        follower.Destination = goal;
        follower.MaxSpeed = speed;
        m_Monster.StandFirm(speed == 0);
    }

    protected override void OnDisable()
    {
        PathInit.GiveBack(this);
        if (m_AutomaticPath)
            DisablePath();
    }
}
