namespace Vornic;

/// <summary>The pool of monsters, by monster id. The one that has waited longest is used first.</summary>
public sealed class MonsterCache
{
    static readonly Vector3 Parking = new(1000, 0, 0);
    readonly Dictionary<int, Queue<Monster>> m_MonsterCache = [];
    static readonly HashSet<int> reportedIds = [];

    static MonsterCache() => Host.Ended += reportedIds.Clear;

    /// <summary>Returns a monster's row in Monster.csv, or null if the row or its template is missing, which is logged once.</summary>
    public static MonsterItem? Usable(int monsterId)
    {
        var item = TemplateHelper.MosterData.Get(monsterId);
        if (item != null && ResManager.Instance.LoadPrefab(item.path)?.Get<Monster>() != null)
            return item;
        if (reportedIds.Add(monsterId))
            GameLogger.LogError(item == null ? $"EnemyId {monsterId} does not exist!" : $"Monster {monsterId}: there is no monster at '{item.path}'.");
        return null;
    }

    public Monster GetMonster(MonsterItem item) =>
        m_MonsterCache.TryGetValue(item.tag, out var parked) && parked.TryDequeue(out var monster) ? monster : CreateMonster(item);

    public Monster CreateMonster(MonsterItem item)
    {
        var node = ResManager.Instance.LoadGameObject(item.path);
        node.SetParent(General.roleLayer);
        return node.Get<Monster>()!;
    }

    public void Recycle(MonsterItem item, Monster monster)
    {
        if (!m_MonsterCache.TryGetValue(item.tag, out var parked))
            m_MonsterCache[item.tag] = parked = new();
        monster.Node.Position = Parking;
        parked.Enqueue(monster);
    }

    public void ClearMonsters()
    {
        foreach (var parked in m_MonsterCache.Values)
        foreach (var monster in parked)
            monster.DestroySelf();
        m_MonsterCache.Clear();
    }
}
