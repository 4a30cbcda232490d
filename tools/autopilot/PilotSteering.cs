namespace Vornic.Tools;

/// <summary>Moves the hero with the keys: where there is room to run on, past the crowd, to what lies about and what has to be guarded.</summary>
sealed class PilotSteering
{
    const float ThinkPeriod = .1f,
        Danger = 3.6f,
        FireRange = 4.4f;

    // Looked at ahead, in seconds, with how much each counts.
    static readonly (float Seconds, float Weight)[] ahead = [(.25f, 1), (.6f, .8f), (1.1f, .5f), (1.8f, .3f)];
    static readonly (Key, Vector2)[] keys = [(Key.W, new(0, 1)), (Key.S, new(0, -1)), (Key.A, new(-1, 0)), (Key.D, new(1, 0))];
    static readonly Vector2[] ways = [.. Enumerable.Range(0, 8).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 4), MathF.Cos(i * MathF.PI / 4))), default];

    readonly List<Monster> monsters = [];
    readonly List<Vector2> finds = [];

    // Where something is about to rush or fly along.
    readonly List<(Vector2 From, Vector2 To)> lanes = [];
    readonly List<Collider> around = [];
    Vector2 way,
        before;
    float sinceThought = ThinkPeriod;

    public void Steer(FightScene scene)
    {
        sinceThought += Time.Delta;
        if (sinceThought < ThinkPeriod || BaseScene.TimeScale == 0)
            return;
        sinceThought = 0;
        var here = Flat(scene.m_MainPlayer);
        scene.m_WaveMgr.GetMonsters(monsters);
        monsters.RemoveAll(monster => monster.m_InDeath);
        finds.Clear();
        bool hurt = scene.m_MainPlayerComp.m_PlayerData.CheckCanAddHp();
        foreach (var prop in scene.m_PropMgr.GetProps())
            if (prop.IsAlive() && prop.Get<GoldProp>() == null && (hurt || prop.Get<CureProp>() == null))
                finds.Add(Flat(prop));
        lanes.Clear();
        foreach (var monster in monsters)
            if (monster.m_UsingSkill)
                AddLane(monster.Node.Position, monster.Node.Up, 8);
        Physics.InCircle(here, 9, 1 << Layers.Bullet, around);
        foreach (var shot in around)
            if (shot.Tag == GameConstVal.MonsterBulletTag)
                AddLane(shot.Node.Position, shot.Node.Right, 6);
        var lead = Lead(here, scene.m_CrystalCtrl.IsAlive());
        // Held up by something that the plan doesn't know, a person tries another way.
        bool stuck = lead != default && Vector2.Distance(here, before) < .1f;
        before = here;
        way = stuck ? ways[Chance.Looks.Range(0, 8)] : ways.MaxBy(w => lead != default ? Vector2.Dot(OnPlane(w), lead) : Worth(scene, here, w));
        foreach (var (key, direction) in keys)
            Input.PressKey(key, Vector2.Dot(way, direction) > .5f);
    }

    // With nobody near, around the corners to what lies about, or to the next monster. Those who gnaw at something else, or can't come, must be gone to.
    Vector2 Lead(Vector2 here, bool guards)
    {
        float near = guards || monsters.Count < 4 ? FireRange + .4f : 2 * FireRange;
        if (monsters.Exists(monster => Vector2.Distance(Flat(monster.Node), here) < near))
            return default;
        var goals = finds.Count > 0 ? finds : monsters.ConvertAll(monster => Flat(monster.Node));
        if (goals.Count == 0)
            return default;
        var next = Ground.NextCorner(here, goals.MinBy(goal => Vector2.Distance(goal, here)));
        return next == here ? default : Vector2.Normalize(next - here);
    }

    void AddLane(Vector3 from, Vector3 way, float length) => lanes.Add((new(from.X, from.Y), new Vector2(from.X, from.Y) + new Vector2(way.X, way.Y) * length));

    static float Distance(Vector2 place, (Vector2 From, Vector2 To) lane)
    {
        var along = lane.To - lane.From;
        return Vector2.Distance(place, lane.From + along * Math.Clamp(Vector2.Dot(place - lane.From, along) / along.LengthSquared(), 0, 1));
    }

    public void Rest()
    {
        foreach (var (key, _) in keys)
            Input.PressKey(key, false);
    }

    float Worth(FightScene scene, Vector2 here, Vector2 screenWay)
    {
        Vector2 step = OnPlane(screenWay) * scene.m_MainPlayerComp.GetSpeed(),
            there = Ground.Nearest(here);
        float worth = Vector2.Dot(screenWay, way) * .15f,
            nearest = float.MaxValue;
        bool free = true;
        foreach (var (seconds, weight) in ahead)
        {
            var next = here + step * seconds;
            free = free && Ground.IsWalkable(next) && Ground.Clear(there, next);
            if (free)
                there = next;
            else
                worth -= 2 * weight;
            // The nearest is what bites; the rest only says on which side the crowd is.
            float tightest = float.MaxValue,
                crowd = 0;
            foreach (var monster in monsters)
            {
                var at = Flat(monster.Node);
                float distance = Vector2.Distance(at, there);
                nearest = MathF.Min(nearest, distance);
                var toward = Vector2.Dot(monster.Node.Get<Body>()!.Velocity, Vector2.Normalize(there - at + new Vector2(1e-4f)));
                float gap = distance - MathF.Max(0, toward) * seconds * .8f - (monster.m_IsNormalMonster ? 0 : .8f);
                tightest = MathF.Min(tightest, gap);
                crowd += MathF.Max(0, Danger - gap);
            }
            if (tightest < Danger)
                worth -= weight * ((Danger - tightest) * (Danger - tightest) + MathF.Min(crowd, 8) * .5f);
        }
        foreach (var lane in lanes)
            worth -= 5 * MathF.Max(0, 1.6f - Distance(here + step * .3f, lane));
        for (int i = 0; i < 8; i++)
            if (Ground.Clear(there, there + ways[i] * 5))
                worth += .25f;
        foreach (var find in finds)
            worth += 1.5f / (1 + Vector2.Distance(find, there));
        // Who goes for what he guards doesn't come to him.
        bool guards = scene.m_CrystalCtrl.IsAlive();
        if (guards)
            worth -= .5f * MathF.Max(0, Vector2.Distance(there, Guarded(scene.m_CrystalCtrl!)) - 5);
        if (nearest is > FireRange and < float.MaxValue)
            worth -= (guards ? 2 : .3f) * (nearest - FireRange);
        return worth;
    }

    /// <summary>What is up on the screen lies to the right of the plane's y axis.</summary>
    static Vector2 OnPlane(Vector2 screenWay) => new(screenWay.X * .866f + screenWay.Y * .5f, screenWay.Y * .866f - screenWay.X * .5f);

    static Vector2 Guarded(CrystalCtrl group) => Flat((group.m_BaseCrystals.Find(crystal => !crystal.GetICrystalDestroyed()) ?? group.m_BaseCrystals[0]).Node);

    static Vector2 Flat(Node node) => new(node.Position.X, node.Position.Y);
}
