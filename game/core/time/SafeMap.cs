/*
 * Add and Remove write to m_Datas directly while m_TraversalCount is zero; otherwise they park the
 * change in a cache, because altering a Dictionary during foreach can throw. Update and Foreach
 * raise the count, skip keys already parked for removal, and leave the merging to ClearCacheData.
 * Lookups and GetCount read m_Datas alone, so a parked change isn't visible to them yet.
 */
namespace Vornic;

/// <summary>A map that can be changed while it is being iterated. Changes take effect when the iteration has ended.</summary>
public sealed class SafeMap<K, V>
    where K : notnull
{
    readonly Dictionary<K, V> m_Datas = [],
        m_AddCache = [];
    readonly HashSet<K> m_RemoveCache = [];
    /// <summary>
    /// Counts nested iterations, since a callback may start another one; only the end of the
    /// outermost merges the caches.
    /// </summary>
    int m_TraversalCount;
    bool m_IsClearData;

    public void Add(K key, V val)
    {
        if (m_TraversalCount == 0)
        {
            m_Datas[key] = val;
            return;
        }
        m_AddCache[key] = val;
        m_RemoveCache.Remove(key);
    }

    public void Remove(K key)
    {
        if (m_TraversalCount == 0)
        {
            m_Datas.Remove(key);
            return;
        }
        m_RemoveCache.Add(key);
        // A key added and then removed within one iteration is thereby never merged.
        m_AddCache.Remove(key);
    }

    [Kept]
    public bool TryGetValue(K key, [System.Diagnostics.CodeAnalysis.MaybeNullWhen(false)] out V value) => m_Datas.TryGetValue(key, out value);

    public bool ContainsKey(K key) => m_Datas.ContainsKey(key);

    public V? Get(K key) => m_Datas.GetValueOrDefault(key);

    [Kept]
    public int GetCount() => m_Datas.Count;

    public Dictionary<K, V> GetAll() => m_Datas;

    public void Update(float dt, Action<V, float> upFunc)
    {
        // Carries out a Clear that was asked for during an iteration; it waits for an Update
        // outside any iteration.
        if (m_IsClearData && m_TraversalCount == 0)
            Clear();
        m_TraversalCount++;
        try
        {
            foreach (var (key, value) in m_Datas)
                if (!m_RemoveCache.Contains(key))
                    upFunc(value, dt);
        }
        finally
        {
            // Runs even if a callback throws, otherwise the count would stay above zero and later
            // changes would remain parked.
            ClearCacheData();
        }
    }

    /// <summary>Iterates until the function returns true.</summary>
    [Kept]
    public void Foreach(Func<K, V, bool> func)
    {
        m_TraversalCount++;
        try
        {
            foreach (var (key, value) in m_Datas)
                if (!m_RemoveCache.Contains(key) && func(key, value))
                    break;
        }
        finally
        {
            ClearCacheData();
        }
    }

    /// <summary>Removes all entries, but during an iteration only when it has ended.</summary>
    public void Clear()
    {
        m_IsClearData = m_TraversalCount != 0;
        if (m_IsClearData)
            return;
        m_Datas.Clear();
        m_AddCache.Clear();
        m_RemoveCache.Clear();
    }

    public void OnDestroy() => Clear();

    void ClearCacheData()
    {
        if (--m_TraversalCount > 0)
            return;
        foreach (var (key, value) in m_AddCache)
            m_Datas.TryAdd(key, value);
        m_AddCache.Clear();
        foreach (var key in m_RemoveCache)
            m_Datas.Remove(key);
        m_RemoveCache.Clear();
    }
}
