namespace Vornic;

/// <summary>Runs the waves of a fight.</summary>
public sealed class WaveMgr
{
    /// <summary>The live waves by number, in the order in which they were made.</summary>
    public readonly SortedList<int, Wave> m_Wave = [];
    /// <summary>Kills by monster id.</summary>
    public readonly Dictionary<int, int> m_KillMonsterInfo = [];
    public bool m_Has3004;
    public int MaxCreateCount = 100, CurCreateMonsterCount;

    public SortedList<int, Wave> GetWaves() => m_Wave;
    /// <summary>Puts all live monsters into the list, which may then be walked while monsters die and come. Every search for a target goes this way.</summary>
    public List<Monster> GetMonsters(List<Monster> into)
    {
        into.Clear();
        for (int i = 0; i < m_Wave.Count; i++) into.AddRange(m_Wave.Values[i].m_Monsters);
        return into;
    }
    public Wave? GetWavesById(int waveId) => null;
    public Monster? GetMonsterById(int monsterId) => null;
    public Dictionary<int, int> GetCurKillMonsterInfo() => m_KillMonsterInfo;
    public double GetHpParam(int monsterType) => 1;
    public void SetHas3004(bool has) => m_Has3004 = has;
}
