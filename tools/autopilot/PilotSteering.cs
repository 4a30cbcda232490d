namespace Vornic.Tools;

/// <summary>
/// Moves the hero with the keys. Without monsters nearby he goes where the objective needs him. In a fight he predicts a few paths
/// for the next moments, and takes the one with the most free space.
/// </summary>
/// <param name="dodges">Whether the pilot avoids monsters. Otherwise he walks only where an objective sends him.</param>
/// <param name="reaction">The seconds between two decisions.</param>
/// <param name="post">The place to which the pilot returns whenever the objective doesn't need him elsewhere.</param>
sealed class PilotSteering(bool dodges, Vector2? post = null, float reaction = PilotSteering.Attentive)
{
    /// <summary>The seconds between two decisions of an attentive player.</summary>
    public const float Attentive = .19f;

    // How many steps ahead a path is predicted, and how many seconds each takes. A path may turn after the first few.
    const int Steps = 10,
        StepsBeforeBend = 3;
    const float StepSeconds = .15f;
    static readonly int[] turnsToTry = [0, 1, 7, 2, 6];

    /// <summary>The distance that the pilot tries to keep from monsters, and the one within which he looks at them.</summary>
    const float ComfortDistance = 1.7f,
        Sight = 11;
    public const float HeroRadius = .45f;

    /// <summary>The pilot likes to stay within this distance of the centre of the open ground.</summary>
    const float OpenGroundRadius = 5;

    /// <summary>How much it counts for the pilot to stay where a progress bar is filling.</summary>
    const float StayBonus = 14;

    /// <summary>After how many seconds with a monster too close to shoot at the pilot breaks out at any cost.</summary>
    const float MaxCrowdedSeconds = 15;

    static readonly (Key, Vector2)[] keys = [(Key.W, new(0, 1)), (Key.S, new(0, -1)), (Key.A, new(-1, 0)), (Key.D, new(1, 0))];

    /// <summary>The eight directions of the keys on the screen, and last standing still.</summary>
    static readonly Vector2[] directions =
    [
        .. Enumerable.Range(0, 8).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 4), MathF.Cos(i * MathF.PI / 4))),
        default,
    ];
    const int Stand = 8;

    /// <summary>A monster whose movement is predicted. With a course it keeps that, otherwise it follows the hero.</summary>
    record struct Threat(Vector2 Place, float Speed, float Radius, Vector2? Course);

    readonly List<Monster> monsters = [];
    readonly List<Threat> threats = [];
    readonly List<Vector2> finds = [];
    readonly PilotMarks marks = new();
    readonly PilotErrand errand = new();
    readonly RandomStream random = new(1);
    Vector2 before,
        earlier,
        middle;
    Vector2? goal;
    int direction = Stand;

    /// <summary>Whether the pilot has a second weapon that is thrown. Most of them work only while he stands still.</summary>
    bool throwsWeapons;

    /// <summary>Whether the objective needs the pilot somewhere, so that he doesn't wait until the street is empty.</summary>
    bool hasErrand;

    /// <summary>Whether a monster that isn't asleep is in sight. If he guards something, they go there and not to him, so only those in the gun's range count.</summary>
    bool seesMonster;

    /// <summary>The place of a boss in the picture. The pilot likes him in the gun's range, but not at any price: people flee for half of such a fight.</summary>
    Vector2? boss;
    float sinceThought = float.PositiveInfinity,
        crowdedFor,
        range,
        speed;

    public void Steer(FightScene scene)
    {
        if (Think(scene) is { } chosen)
            foreach (var (key, direction) in keys)
                Input.SetKeyDown(key, Vector2.Dot(chosen, direction) > .5f);
    }

    /// <summary>The direction on the screen in which the pilot wants to go; null between two decisions. To be called once a frame.</summary>
    public Vector2? Think(FightScene scene)
    {
        sinceThought += BaseScene.GetDtTime();
        if (sinceThought < reaction || BaseScene.TimeScale == 0)
            return null;
        sinceThought = 0;
        var here = Flat(scene.m_MainPlayer);
        (range, speed) = (scene.m_MainPlayerComp.m_Fight.GetRadius(), scene.m_MainPlayerComp.GetSpeed());
        LookAround(scene, here);
        goal = errand.Goal(scene, here, range);
        hasErrand = goal != null && scene.m_TaskModeMgr.GetCurTaskMode()?.Target?.Get<Monster>() == null;
        goal ??= post is { } place && !NavGrid.AreConnected(place, here) ? PilotErrand.WayToPortal(here) : post;
        throwsWeapons = seesMonster && !hasErrand && scene.m_MainPlayerComp.m_WeaponMgr.m_SecondGun != null;
        if (scene.Ended)
        {
            // The hero can't be hurt any more, and has a few seconds to collect the remaining pickups.
            threats.Clear();
            goal = finds.Count > 0 ? finds.MinBy(find => Vector2.Distance(find, here)) : null;
        }
        else if (dodges)
        {
            errand.LookAtGadgets(here, finds, marks);
            goal ??= MonsterToSeek(scene, here);
        }
        // When something blocks the way that isn't on the navigation grid, or he goes to and fro in front of it, he tries another direction, as a person would.
        bool stuck = direction != Stand && (Vector2.Distance(here, before) < .1f || here == earlier);
        (before, earlier) = (here, before);
        crowdedFor = dodges && threats.Exists(threat => Vector2.Distance(threat.Place, here) < threat.Radius + HeroRadius) ? crowdedFor + reaction : 0;
        direction =
            !scene.IsNormalHandlePass() ? Drive(here)
            : stuck || crowdedFor > MaxCrowdedSeconds ? random.Range(0, 8)
            : dodges && !scene.Ended && (threats.Count > 0 || marks.Any) ? BestWay(here)
            : WayTo(here, goal);
        return directions[direction];
    }

    public void Rest()
    {
        foreach (var (key, _) in keys)
            Input.SetKeyDown(key, false);
    }

    // ---- what he sees ----

    void LookAround(FightScene scene, Vector2 here)
    {
        scene.m_WaveMgr.GetMonsters(monsters).RemoveAll(monster => monster.m_InDeath);
        bool guards = scene.m_CrystalCtrl.IsAlive();
        threats.Clear();
        seesMonster = false;
        foreach (var monster in monsters)
        {
            var (place, distance) = (Flat(monster.Node), Vector2.Distance(Flat(monster.Node), here));
            if (distance > Sight || scene.WayInto(place) != here) // monsters behind glass or water don't matter to him
                continue;
            bool sleeps = monster.Node.GetBelow<AIPauseAct>() != null,
                chases = !sleeps && monster.Get<AIPursueAct>() != null && (!guards || distance < 3.5f);
            seesMonster |= !sleeps && (!guards || distance < range);
            float radius = monster.Get<CircleCollider>()!.Radius * monster.Node.LocalScale.X + (monster.m_IsNormalMonster ? 0 : .6f);
            threats.Add(new(place, monster.GetMonsterSpeed(), radius, chases ? null : monster.Get<Body>()!.Velocity));
        }
        boss = monsters.Find(static monster => monster is { IsBoss: true, InCameraView: true }) is { } seen ? Flat(seen.Node) : null;
        marks.Read(monsters);

        finds.Clear();
        bool hurt = scene.m_MainPlayerComp.m_PlayerData.CheckCanAddHp();
        foreach (var prop in scene.m_PropMgr.GetProps())
            if (prop.IsAlive() && prop.Get<Collider>() is { Enabled: true } && (scene.Ended ? IsLoot(prop) : hurt || prop.Get<CureProp>() == null))
                finds.Add(Flat(prop));
    }

    /// <summary>Whether a pickup is loot that the hero keeps after the fight.</summary>
    public static bool IsLoot(Node prop) =>
        prop.Get<BaseProp>() is CampChipProp or WeaponChipProp { m_ChipGainType: WeaponChipProp.ChipGainType.TriggerGain }
        || prop.Get<ResProp>() != null && prop.Get<Collider>()!.Enabled;

    // ---- where he wants to go ----

    /// <summary>Steers a vehicle on a road toward the next monster.</summary>
    int Drive(Vector2 here)
    {
        const int right = 2,
            left = 6;
        var next = monsters.Where(monster => Flat(monster.Node).Y > here.Y + 2).MinBy(monster => Flat(monster.Node).Y);
        float aside = next == null ? 0 : Flat(next.Node).X - here.X;
        return !dodges || MathF.Abs(aside) < .8f ? Stand
            : aside > 0 ? right
            : left;
    }

    /// <summary>A monster that the pilot has to go to: one that attacks what he guards, or one of the last if they can't reach him.</summary>
    Vector2? MonsterToSeek(FightScene scene, Vector2 here)
    {
        if (
            scene.m_CrystalCtrl is { } guarded
            && guarded.IsAlive()
            && guarded.m_BaseCrystals.FindAll(crystal => !crystal.GetICrystalDestroyed()) is { Count: > 0 } standing
        )
        {
            var beset = Flat(
                standing.MaxBy(crystal => monsters.Sum(monster => 1 / (1 + Vector2.DistanceSquared(Flat(monster.Node), Flat(crystal.Node)))))!.Node
            );
            if (Vector2.Distance(beset, here) > range - 1)
                return beset;
        }
        if (boss is { } chief && Vector2.Distance(chief, here) > range)
            return chief;
        if (monsters.Exists(monster => Vector2.Distance(Flat(monster.Node), here) < range))
            return null;
        var goals = finds.Count > 0 && threats.Count == 0 ? finds : monsters.ConvertAll(monster => Flat(monster.Node));
        if (goals.Count == 0)
            return null;
        var nearest = goals.MinBy(place => Vector2.Distance(place, here));
        return goals.Exists(place => NavGrid.AreConnected(scene.WayInto(place), here)) ? nearest : PilotErrand.WayToPortal(here) ?? nearest;
    }

    static int WayTo(Vector2 here, Vector2? goal)
    {
        if (goal is not { } there || Vector2.Distance(here, there) < .5f)
            return Stand;
        var toward = NavGrid.NextWaypoint(here, there) - here;
        return Enumerable.Range(0, 8).MaxBy(i => Vector2.Dot(OnPlane(directions[i]), toward));
    }

    // ---- how he gets there ----

    /// <summary>The centre of the most open ground nearby. The pilot circles around it, since backing away all the time ends in a corner.</summary>
    static Vector2 OpenGround(Vector2 here)
    {
        var (best, most) = (here, float.MinValue);
        for (int x = -15; x <= 15; x += 3)
        for (int y = -15; y <= 15; y += 3)
        {
            var place = here + new Vector2(x, y);
            if (!NavGrid.IsWalkable(place))
                continue;
            float room = -.15f * Vector2.Distance(place, here);
            for (int i = 0; i < 8; i++)
            for (int far = 4; far <= 13; far += 3)
                room += NavGrid.IsWalkable(place + directions[i] * far) ? 1 : 0;
            if (room > most)
                (best, most) = (place, room);
        }
        return best;
    }

    int BestWay(Vector2 here)
    {
        middle = goal ?? OpenGround(here);
        var lead = OnPlane(directions[WayTo(here, goal)]);
        var (best, most) = (
            Stand,
            Worth(here, Stand, Stand)
                + (
                    errand.Holds ? StayBonus
                    : throwsWeapons ? 3
                    : 0
                )
        );
        for (int first = 0; first < 8; first++)
        {
            float liking = Vector2.Dot(OnPlane(directions[first]), lead) * (hasErrand ? 5 : 2.5f) + Vector2.Dot(directions[first], directions[direction]) * .2f;
            Try(Stand);
            foreach (int bend in turnsToTry)
                Try((first + bend) % 8);

            void Try(int then)
            {
                if (liking + Worth(here, first, then) is var worth && worth > most)
                    (best, most) = (first, worth);
            }
        }
        return best;
    }

    float Worth(Vector2 here, int first, int then)
    {
        Span<Threat> ahead = stackalloc Threat[threats.Count];
        threats.CopyTo(ahead);
        var there = NavGrid.NearestWalkable(here);
        float worth = 0,
            found = 0;
        for (int step = 0; step < Steps; step++)
        {
            // The farther ahead, the less certain is the prediction.
            float weight = 1 - .085f * step;
            var next = there + OnPlane(directions[step < StepsBeforeBend ? first : then]) * speed * StepSeconds;
            if (NavGrid.IsWalkable(next) && NavGrid.HasStraightWay(there, next))
                there = next;
            else
                worth -= weight;
            float nearest = Sight;
            foreach (ref var threat in ahead)
            {
                var toward = there - threat.Place;
                float distance = MathF.Max(toward.Length(), .01f),
                    gap = distance - threat.Radius - HeroRadius;
                threat.Place += (threat.Course ?? toward * (threat.Speed / distance)) * StepSeconds;
                nearest = MathF.Min(nearest, distance);
                if (gap < ComfortDistance)
                    worth -= weight * ((ComfortDistance - gap) * (ComfortDistance - gap) * .6f + (gap < .45f ? 25 : 0));
            }
            // The gun fires only at monsters within its range.
            worth -=
                weight * (boss is { } chief ? Math.Clamp(Vector2.Distance(there, chief) - range + .7f, 0, 3) : .5f * Math.Clamp(nearest - range + .7f, 0, 2));
            worth -= marks.Cost(there, (step + 1) * StepSeconds);
            foreach (var find in finds)
                found = MathF.Max(found, weight * 5 / (1 + Vector2.Distance(find, there)));
        }
        // He avoids corners and the middle of a crowd.
        for (int i = 0; i < 8; i++)
            if (NavGrid.HasStraightWay(there, there + directions[i] * 2.5f))
                worth += NavGrid.HasStraightWay(there, there + directions[i] * 6) ? 1.1f : .6f;
        foreach (var threat in ahead)
            worth -= .12f * MathF.Max(0, 4 - Vector2.Distance(threat.Place, there));
        float astray = MathF.Max(0, Vector2.Distance(there, middle) - OpenGroundRadius);
        return worth + found - (goal == null ? .6f * astray * astray : 0);
    }

    /// <summary>Converts a direction on the screen to the ground plane, which is rotated by 30 degrees.</summary>
    static Vector2 OnPlane(Vector2 screenWay) => new(screenWay.X * .866f + screenWay.Y * .5f, screenWay.Y * .866f - screenWay.X * .5f);

    static Vector2 Flat(Node node) => node.Position.AsVector2();
}
