namespace Vornic;

/// <summary>A row of the wave table put into play.</summary>
public sealed class Wave
{
    /// <summary>Those alive, in the order in which they came.</summary>
    public readonly List<Monster> m_Monsters = [];
    public PassItem m_PassData = null!;

    public List<Monster> GetMonsters() => m_Monsters;
    public PassItem GetPassData() => m_PassData;
    public Monster? GetMonserById(int monsterId) => null;
    public int GetRealMonsterCount() => 0;
    public int GetRealTotalMonsterCount() => 0;
    public int GetWaveId() => 0;
    public double GetHpParam(int monsterType) => 1;
    public float GetWaveSpeedParam() => 0;
    public float GetDeadTime(Animator? animator, MonsterItem item) => 1;
    public void CacheDamage(int bulletId, double damage) { }
    public void RemoveMonster(Monster monsterCom, bool ingoreBroad) { }
    public void CreateFassionMonster(int monsterId, Vector3 place) { }
}
