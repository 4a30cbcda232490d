namespace Vornic;

/// <summary>
/// The monsters of one row in Wave.csv. This file counts those that live and those still to come; the others handle the wave's start and spawning.
/// </summary>
public sealed partial class Wave
{
    /// <summary>
    /// How many monsters have to die before a splitting monster is gone, itself included. Each splits into three of the next smaller kind.
    /// </summary>
    const int m_Big2008 = 4,
        m_Big2007 = 13,
        m_Big20072 = 40,
        m_Big20071 = 121;

    /// <summary>The living monsters, oldest first.</summary>
    public readonly List<Monster> m_Monsters = [];
    public readonly PassItem m_PassData;

    readonly WaveMgr m_WaveMgr;
    readonly FightScene scene;
    readonly WaveItem m_WaveData;
    readonly int m_Guid;

    // The monsters left to kill, and the same number including all into which splitting monsters will split: now, and at the beginning.
    int m_MonsterCount,
        m_RealCountCount,
        m_RealTotalMonsterCount;
    bool ended;

    public Wave(int waveId, WaveMgr waveMgr, FightScene fight, int guid)
    {
        (m_WaveMgr, scene, m_Guid) = (waveMgr, fight, guid);
        m_PassData = fight.GetPassData();
        m_WaveData = TemplateHelper.WaveData.Get(waveId) ?? throw new KeyNotFoundException($"Wave.csv has no row {waveId}");
        DrawMonsters();
        m_MonsterCount = m_CreateInfo.Count;
        m_RealCountCount = m_RealTotalMonsterCount = m_CreateInfo.Sum(Weight);
        AwaitTrigger();
    }

    static int Weight(MonsterItem item) =>
        item.tag switch
        {
            20071 => m_Big20071,
            20072 => m_Big20072,
            2007 => m_Big2007,
            2008 => m_Big2008,
            _ => 1,
        };

    public List<Monster> GetMonsters() => m_Monsters;

    public PassItem GetPassData() => m_PassData;

    public int GetWaveId() => m_WaveData.id;

    public Monster? GetMonserById(int monsterId) => m_Monsters.Find(monster => monster.m_MonsterId == monsterId);

    public int GetRealMonsterCount() => m_RealCountCount;

    public int GetRealTotalMonsterCount() => m_RealTotalMonsterCount;

    /// <summary>The factor on the health of a type of monster.</summary>
    public double GetHpParam(int monsterType) => (m_WaveData.HpParam > 0 ? m_WaveData.HpParam : 1) * m_WaveMgr.GetHpParam(monsterType);

    public float GetWaveSpeedParam() => m_WaveData.SpeedParam;

    /// <summary>How many seconds a dead monster stays on the ground.</summary>
    [Kept]
    public float GetDeadTime(Animator? animator, MonsterItem item) => m_WaveMgr.GetDeadTime(animator, item.path);

    public void CacheDamage(int bulletId, double damage) => m_WaveMgr.CacheDamage(bulletId, damage);

    /// <summary>Adds a small random offset: physics can't separate two monsters at exactly the same position.</summary>
    internal static Vector3 ScatterAround(Vector3 place) => new Vector3(GameRandom.PointInCircle() * .2f, 0) + place with { Z = 0 };

    void Add(Monster monster, MonsterItem item, Vector3 place)
    {
        monster.Node.Position = ScatterAround(place);
        m_Monsters.Add(monster);
        monster.Init(scene.m_MainPlayer, this, item);
    }

    /// <summary>Creates a part of a splitting monster. The wave's remaining count already includes it.</summary>
    public void CreateFassionMonster(int monsterId, Vector3 place)
    {
        if (MonsterCache.Usable(monsterId) is not { } item)
            return;
        m_MonsterCount++;
        Add(m_WaveMgr.CreateMonster(item, true)!, item, place);
    }

    /// <param name="ingoreBroad">Whether the monster only disappeared and doesn't count as a kill.</param>
    public void RemoveMonster(Monster monsterCom, bool ingoreBroad)
    {
        if (!m_Monsters.Remove(monsterCom))
            return;
        m_MonsterCount--;
        m_RealCountCount--;
        m_WaveMgr.RemoveMonster();
        if (!ingoreBroad)
        {
            m_WaveMgr.RecordKillMonster(monsterCom.m_MonsterId);
            Events.MonsterDead.Send(monsterCom.m_Guid, monsterCom.m_MonsterId, monsterCom);
        }
        EndWhenEmpty();
    }

    void EndWhenEmpty()
    {
        if (m_MonsterCount > 0 || ended)
            return;
        ended = true;
        Events.WaveEnded.Send(m_Guid, m_WaveData.id);
        m_WaveMgr.RemoveWave(m_Guid);
    }

    /// <summary>Removes the wave and its monsters. Unless forced, fails if any of them is alive.</summary>
    public bool Destroy(bool forceDestroy)
    {
        if (!forceDestroy && m_Monsters.Count > 0)
        {
            GameLogger.LogError($" 创建怪物数量 与删除的 不匹配 wave id {m_WaveData.id}");
            return false;
        }
        Stop();
        foreach (var monster in m_Monsters)
            monster.DestroySelf();
        m_Monsters.Clear();
        return true;
    }

    /// <summary>Lets no more monsters come. Those on the map stay.</summary>
    public void Stop()
    {
        ForgetTriggers();
        m_WaveMgr.GetTimerMgr().RemoveTimer(m_TimeId);
    }
}
