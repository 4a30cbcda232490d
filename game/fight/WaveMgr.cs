namespace Vornic;

/// <summary>Runs the waves of a fight: their timers, the limit on living monsters, the stage's difficulty factors and the number of kills.</summary>
public sealed class WaveMgr
{
    /// <summary>The wave that brings the peddler.</summary>
    public const int m_SpecialWaveId = 888888;

    const int m_SpecialEnemyId = 3004;
    const float SpecialWavePeriod = 30,
        m_OriSpeedUpTime = .5f,
        StrayPeriod = 2;
    const int m_MaxStartCacheCount = 30,
        m_MaxFrameCreateCount = 10;

    /// <summary>The unfinished waves by number, oldest first.</summary>
    public readonly SortedList<int, Wave> m_Wave = [];

    /// <summary>The number of kills by monster id.</summary>
    public readonly Dictionary<int, int> m_KillMonsterInfo = [];

    /// <summary>The damage done so far by bullet id, in units of 10,000.</summary>
    public readonly Dictionary<int, double> m_DamageInfo = [];

    /// <summary>The stage's factors on the health of elites, normal monsters and bosses.</summary>
    public double m_PassHpParam = 1,
        m_PassHpParam1 = 1,
        m_PassHpParam2 = 1;

    /// <summary>Whether the peddler (monster 3004) is on the map.</summary>
    public bool m_Has3004;
    public int MaxCreateCount = 100,
        CurCreateMonsterCount;

    readonly Dictionary<string, float> m_DeadTimes = [];
    readonly TimerMgr m_TimerMgr = new();
    readonly DynamicCalMst m_DynamicCalMonsterCountMgr;
    Dictionary<int, int>? m_InitCacheMonster = [];
    FightScene scene = null!;
    int m_GuidRef,
        m_WaveCount,
        m_WaveStartCount,
        m_SpecialGuid = -1,
        m_FrameCreateCount,
        m_PassMode;
    bool m_StartCreateMonster;
    float m_SpeedUpTime = m_OriSpeedUpTime,
        m_CurTime;

    public WaveMgr() => m_DynamicCalMonsterCountMgr = new(this);

    public void Init(FightScene fight, int passMode)
    {
        scene = fight;
        m_PassMode = passMode;
        var stage = scene.GetPassData();
        foreach (int id in stage.waveID)
            AddWave(id);
        m_WaveCount = m_Wave.Count;
        m_InitCacheMonster![m_SpecialEnemyId] = 1;
        foreach (var (id, count) in m_InitCacheMonster)
            if (MonsterCache.Usable(id) is { } item)
                for (int i = 0; i < count; i++)
                    scene.m_PlayerMgr.CreateMonsterForceCreate(item).InitForCache(scene.m_MainPlayer, null, item);
        m_InitCacheMonster = null;
        if (scene.m_MinBorder == scene.m_MaxBorder)
            GameLogger.LogError($"The map of stage {stage.id} has no border.");
    }

    int AddWave(int id)
    {
        m_Wave.Add(++m_GuidRef, new(id, this, scene, m_GuidRef));
        return m_GuidRef;
    }

    // ---- difficulty ----

    public void InitNormalPassInfo()
    {
        var stage = scene.GetPassData();
        SetHpParams(stage.hpParam, stage.hpParam1, stage.hpParam2, Replay);
        CallSpecialWaves(5);
    }

    public void InitBranchPassInfo() => FollowCurrentStage(Replay);

    public void InitCampPassInfo() => FollowCurrentStage(Replay);

    public void InitChallengePassInfo()
    {
        if (PassMgr.IsLastChallenge(scene.GetPassData().id))
            FollowCurrentStage(1);
        else
            InitNormalPassInfo();
    }

    public void InitCarPassInfo() => CallSpecialWaves(1);

    double Replay => m_PassMode > 0 ? Config.Double(ConfigKey.REPASS_HARDPARAM) : 1;

    // Sets the difficulty of the main line's stage that the player has reached.
    void FollowCurrentStage(double factor)
    {
        var stage = scene.GetPassData();
        var current = SystemMgr.Current.m_PassMgr.GetPassItem() ?? stage;
        SetHpParams(current.hpParam * stage.hpParam, current.hpParam1 * stage.hpParam1, current.hpParam2 * stage.hpParam2, factor);
    }

    void SetHpParams(double elites, double normal, double bosses, double factor) =>
        (m_PassHpParam, m_PassHpParam1, m_PassHpParam2) = (elites * factor, normal * factor, bosses * factor);

    void CallSpecialWaves(int times) => m_TimerMgr.AddTimer(SpecialWavePeriod, times, CreateSpecialWave);

    void CreateSpecialWave(float dt, bool end)
    {
        if (m_SpecialGuid < 0)
            m_SpecialGuid = AddWave(m_SpecialWaveId);
    }

    public double GetHpParam(int monsterType) =>
        (Monster.MonsterType)monsterType switch
        {
            Monster.MonsterType.Normal => m_PassHpParam1,
            Monster.MonsterType.Boss => m_PassHpParam2,
            _ => m_PassHpParam,
        };

    // ---- update ----

    /// <param name="dt">Seconds of game time.</param>
    public void Update(float dt)
    {
        CheckMonsterOutOfRange(dt);
        m_FrameCreateCount = scene.IsNormalHandlePass() ? m_MaxFrameCreateCount : int.MaxValue;
        TimerMgrUpdate(dt);
        if (m_StartCreateMonster)
            m_DynamicCalMonsterCountMgr.Update(dt);
    }

    // If only the peddler is left, skips the time until the next monsters come.
    void TimerMgrUpdate(float dt)
    {
        bool idle = CurCreateMonsterCount <= 1 && m_Has3004 && m_StartCreateMonster && scene.IsNormalHandlePass();
        m_SpeedUpTime = idle ? m_SpeedUpTime - dt : m_OriSpeedUpTime;
        if (m_SpeedUpTime > 0)
        {
            m_TimerMgr.Update(dt);
            return;
        }
        m_SpeedUpTime = m_OriSpeedUpTime;
        m_TimerMgr.UpdateToRecentOne(dt);
    }

    void CheckMonsterOutOfRange(float dt)
    {
        m_CurTime += dt;
        if (m_CurTime <= StrayPeriod)
            return;
        m_CurTime -= StrayPeriod;
        var (low, high) = (scene.m_MinBorder, scene.m_MaxBorder);
        if (low == high)
            return;

        foreach (var wave in m_Wave.Values)
        foreach (var monster in wave.m_Monsters)
        {
            var at = monster.Node.Position;
            // Monsters pass through houses off screen and may end up in a closed yard. Flying monsters get out by themselves.
            bool shutIn = !monster.Flies && !NavGrid.AreConnected(at.AsVector2(), scene.WayInto(at.AsVector2()));
            if (shutIn || at.X < low.X || at.X > high.X || at.Y < low.Y || at.Y > high.Y)
                monster.Node.Position = Wave.ScatterAround(
                    Array.FindLast(scene.m_BornNodes, node => node.m_RealOutMap)?.Node.Position ?? scene.GetPlayerBornPos()
                );
        }
    }

    // ---- used by waves ----

    public TimerMgr GetTimerMgr() => m_TimerMgr;

    /// <summary>Asks for monsters to be created before the fight begins, so that creating them doesn't slow the fight down.</summary>
    public void CacheMonster(int monsterId, int count)
    {
        if (m_InitCacheMonster != null)
            m_InitCacheMonster[monsterId] = Math.Min(m_InitCacheMonster.GetValueOrDefault(monsterId) + count, m_MaxStartCacheCount);
    }

    /// <summary>Creates a monster. Returns null if too many are alive, unless forced.</summary>
    public Monster? CreateMonster(MonsterItem item, bool forceCreate)
    {
        if (CurCreateMonsterCount >= MaxCreateCount && !forceCreate)
            return null;
        CurCreateMonsterCount++;
        m_StartCreateMonster |= item.tag != m_SpecialEnemyId;
        return scene.m_PlayerMgr.CreateMonster(item);
    }

    /// <summary>Creates a monster that had found no place before. Only a few of these appear in each frame.</summary>
    public Monster? CreateMonsterFromCacheInfo(MonsterItem item, bool forceCreate)
    {
        if (m_FrameCreateCount <= 0 || CreateMonster(item, forceCreate) is not { } monster)
            return null;
        m_FrameCreateCount--;
        return monster;
    }

    public void RemoveMonster()
    {
        if (--CurCreateMonsterCount < 0)
            GameLogger.LogError("========= error erro erro ============");
    }

    /// <summary>How many seconds dead monsters of this template stay on the ground.</summary>
    public float GetDeadTime(Animator? animator, string path)
    {
        if (m_DeadTimes.TryGetValue(path, out float seconds))
            return seconds;
        return animator?.GetClipSeconds(GameConstVal.Death) is > 0 and var length ? m_DeadTimes[path] = length : 1;
    }

    public void RecordKillMonster(int monsterId) => m_KillMonsterInfo[monsterId] = m_KillMonsterInfo.GetValueOrDefault(monsterId) + 1;

    public void CacheDamage(int bulletId, double damage)
    {
        if (damage > 0)
            m_DamageInfo[bulletId] = m_DamageInfo.GetValueOrDefault(bulletId) + damage / 10000;
    }

    public void WaveStart() => Events.WaveStart.Send(++m_WaveStartCount, m_WaveCount);

    public void RemoveWave(int guid)
    {
        if (guid == m_SpecialGuid)
            m_SpecialGuid = -1;
        if (!m_Wave.TryGetValue(guid, out var wave) || !wave.Destroy(forceDestroy: false))
            return;
        m_Wave.Remove(guid);
        if (m_Wave.Count == 0)
            Events.AllWaveEnded.Send();
    }

    // ---- queries ----

    [Kept]
    public SortedList<int, Wave> GetWaves() => m_Wave;

    /// <summary>Copies all living monsters into the list, so that the caller can loop over it while monsters die or appear.</summary>
    public List<Monster> GetMonsters(List<Monster> into)
    {
        into.Clear();
        for (int i = 0; i < m_Wave.Count; i++)
            into.AddRange(m_Wave.Values[i].m_Monsters);
        return into;
    }

    /// <summary>Finds the nearest monster in reach. If two are equally near, the older one wins. Both distances are squared.</summary>
    /// <param name="nearEnough">The search within a wave stops at a monster that is at least this near.</param>
    public Monster? FindNearest(Vector3 place, float reach, float nearEnough)
    {
        Monster? nearest = null;
        float best = 0;
        for (int w = 0; w < m_Wave.Count; w++)
            foreach (var monster in m_Wave.Values[w].m_Monsters)
            {
                float distance = Vector3.DistanceSquared(place, monster.Node.Position);
                if (distance > reach || nearest != null && distance >= best)
                    continue;
                (nearest, best) = (monster, distance);
                if (best <= nearEnough)
                    break;
            }
        return nearest;
    }

    public Wave? GetWavesById(int waveId) => m_Wave.Values.FirstOrDefault(wave => wave.GetWaveId() == waveId);

    public Monster? GetMonsterById(int monsterId) => m_Wave.Values.Select(wave => wave.GetMonserById(monsterId)).FirstOrDefault(monster => monster != null);

    public Dictionary<int, int> GetCurKillMonsterInfo() => m_KillMonsterInfo;

    public void SetHas3004(bool has) => m_Has3004 = has;

    /// <summary>Lets nobody else come, not even the peddler. The monsters on the map stay.</summary>
    public void Stop()
    {
        m_TimerMgr.Destroy();
        foreach (var wave in m_Wave.Values)
            wave.Stop();
    }

    public void Destroy()
    {
        m_TimerMgr.Destroy();
        foreach (var wave in m_Wave.Values.ToArray())
            wave.Destroy(forceDestroy: true);
        m_Wave.Clear();
    }
}
