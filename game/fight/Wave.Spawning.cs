/*
 * Decides which monsters a wave holds and releases them in batches. The constructor calls
 * DrawMonsters first, because the wave's totals are taken from the filled m_CreateInfo. Once the
 * trigger and delay are over, StartSpawning picks the places and sets a timer that calls Spawn
 * until both lists are empty. A monster refused by Spawn moves to m_RoundRoleCreateInfo, which
 * later batches serve first. Monsters still in either list count as left to kill, so the wave
 * can't end before they have come.
 */
namespace Vornic;

// How a wave creates its monsters, a few at a time.
public sealed partial class Wave
{
    public enum BornNodeType
    {
        Scene = 1,
        MainRole,
        Area,
    }

    /// <summary>Whether each monster id has its own number, or one number is drawn at random from several ids.</summary>
    public enum RandomType
    {
        RandCreateInfo,
        RandMonster,
    }

    // Monsters that haven't appeared yet, and those that found no place and will appear around the hero later.
    readonly List<MonsterItem> m_CreateInfo = [],
        m_RoundRoleCreateInfo = [];
    readonly List<Node> m_BornNodeList = [];
    BornNodeType m_BornNodeType = BornNodeType.MainRole;

    /// <summary>
    /// With enemyNum [5] and enemyID [11, 12], five monsters are drawn, each either 11 or 12. With
    /// enemyNum [5, 3], there are five of 11 and three of 12.
    /// </summary>
    RandomType m_RandomType => m_WaveData is { enemyNum.Length: 1, enemyID.Length: > 1 } ? RandomType.RandMonster : RandomType.RandCreateInfo;

    /// <summary>Whether the wave ignores the limit on living monsters. Bosses do, because an objective's time limit may already be running.</summary>
    bool IsForced => m_WaveData.BornMode > 0;

    void DrawMonsters()
    {
        var (ids, counts) = (m_WaveData.enemyID, m_WaveData.enemyNum);
        if (m_RandomType == RandomType.RandMonster)
            for (int i = 0; i < counts[0]; i++)
                AddToWave(ids[GameRandom.Range(0, ids.Length)], 1);
        else
            for (int i = 0; i < Math.Min(ids.Length, counts.Length); i++)
                AddToWave(ids[i], counts[i]);
    }

    void AddToWave(int monsterId, int count)
    {
        if (DebugMgr.GetInstance().MonsterId is > 0 and var forced)
            monsterId = forced;
        // An unusable id adds nothing to the list, so the wave doesn't wait for kills that can't
        // happen.
        if (MonsterCache.Usable(monsterId) is not { } item)
            return;
        for (int i = 0; i < count; i++)
            m_CreateInfo.Add(item);
        m_WaveMgr.CacheMonster(monsterId, count);
    }

    void StartSpawning()
    {
        m_WaveMgr.WaveStart();
        FindBornNodes();
        if (m_MonsterCount > 0)
        {
            // The timer has to exist before the first batch: if that batch empties both lists,
            // Spawn removes the timer by this id.
            m_TimeId = m_WaveMgr.GetTimerMgr().AddTimer(m_WaveData.dtTime, 0, (_, _) => Spawn());
            Spawn();
        }
        else
            EndWhenEmpty();
    }

    /// <summary>
    /// Leaves m_BornNodeList empty if the first name contains "RNode" or no place is found. Spawn
    /// then uses SpawnAround.
    /// </summary>
    void FindBornNodes()
    {
        string first = m_WaveData.nodeID.FirstOrDefault("RNode");
        if (first.Contains("RNode"))
            return;
        foreach (string name in m_WaveData.nodeID)
            if (Scenes.Find(name) is { } node)
                m_BornNodeList.Add(node);
        if (m_BornNodeList.Count > 0)
            m_BornNodeType = first.Contains('S') ? BornNodeType.Scene : BornNodeType.Area;
        else
            GameLogger.LogError($"Wave {m_WaveData.id}: the map has none of the places {string.Join(", ", m_WaveData.nodeID)}.");
    }

    void Spawn()
    {
        // Both loops share this budget: with NumTime 5 and two waiting monsters placed, three new
        // ones may follow. At least 1, or the lists would never empty.
        int budget = Math.Max(1, m_WaveData.NumTime);
        var point = scene.m_BornNodes.Length > 0 ? scene.m_BornNodes[GameRandom.Range(0, scene.m_BornNodes.Length)] : null;
        for (; budget > 0 && m_RoundRoleCreateInfo.Count > 0; budget--)
        {
            int i = GameRandom.Range(0, m_RoundRoleCreateInfo.Count);
            // A refused monster stays in the list, and the rest of the budget goes to new ones.
            if (!SpawnAround(point, m_RoundRoleCreateInfo[i], waited: true))
                break;
            m_RoundRoleCreateInfo.RemoveAt(i);
        }
        var place = m_BornNodeList.Count > 0 ? m_BornNodeList[GameRandom.Range(0, m_BornNodeList.Count)] : null;
        for (; budget > 0 && m_CreateInfo.Count > 0; budget--)
        {
            int i = GameRandom.Range(0, m_CreateInfo.Count);
            var item = m_CreateInfo[i];
            m_CreateInfo.RemoveAt(i);
            if (!(place == null ? SpawnAround(point, item, waited: false) : SpawnAt(place, item)))
                Postpone(item);
        }
        if (m_CreateInfo.Count + m_RoundRoleCreateInfo.Count == 0)
            m_WaveMgr.GetTimerMgr().RemoveTimer(m_TimeId);
        // Needed here too, because Postpone may have dropped the last monsters, and no kill would
        // follow to end the wave.
        EndWhenEmpty();
    }

    bool SpawnAround(BornNode? point, MonsterItem item, bool waited)
    {
        var place = point is { m_RealOutMap: true } ? point.Node : scene.FindFreePlace();
        // The place is checked first, since creating a monster already raises the count of living
        // ones.
        if (place == null || (waited ? m_WaveMgr.CreateMonsterFromCacheInfo(item, IsForced) : m_WaveMgr.CreateMonster(item, IsForced)) is not { } monster)
            return false;
        Add(monster, item, place.Position);
        return true;
    }

    bool SpawnAt(Node place, MonsterItem item)
    {
        if (m_WaveMgr.CreateMonster(item, IsForced) is not { } monster)
            return false;
        var at = place.Position;
        // Spreads monsters over the area: at a scale of 4, up to 2 to either side of the centre.
        if (m_BornNodeType == BornNodeType.Area)
            at += new Vector3(GameRandom.Range(-.5f, .5f), GameRandom.Range(-.5f, .5f), 0) * place.LocalScale;
        Add(monster, item, at);
        return true;
    }

    // In a vehicle stage, a monster that finds no place is dropped for good and no longer counts towards the wave.
    void Postpone(MonsterItem item)
    {
        if (scene.IsNormalHandlePass())
        {
            m_RoundRoleCreateInfo.Add(item);
            return;
        }
        m_MonsterCount--;
        // Takes off the parts it would have split into as well: 13 for tag 2007, but only 1 from
        // m_MonsterCount.
        m_RealCountCount -= Weight(item);
    }
}
