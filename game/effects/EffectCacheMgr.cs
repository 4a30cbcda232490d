namespace Vornic;

/// <summary>A pool of short effects, by name.</summary>
public sealed class EffectCacheMgr
{
    static readonly Vector3 Parking = new(1000, 0, 0);

    // Both lists are in the order in which the effects were added.
    readonly Dictionary<string, List<EffectNode>> m_EffectCache = [],
        m_UsedEffectCache = [];

    /// <summary>Creates effects for the pool, unless more than maxCount are waiting. A maxCount of 0 or less means no limit.</summary>
    public void CacheEffect(string name, int count, int maxCount)
    {
        if (maxCount > 0 && Living(m_EffectCache, name).Count > maxCount)
            return;
        for (int i = 0; i < count; i++)
            Recycle(name, CreateEffect(name));
    }

    /// <summary>Starts a pooled effect. The caller sets its position.</summary>
    public EffectNode GetEffect(string name)
    {
        var parked = Living(m_EffectCache, name);
        EffectNode effect;
        if (parked.Count > 0)
        {
            effect = parked[0];
            parked.RemoveAt(0);
        }
        else
            effect = CreateEffect(name);
        SignToUsed(name, effect);
        effect.Init();
        return effect;
    }

    /// <summary>Starts a pooled effect unless too many of this name run. Then returns null or restarts the oldest one.</summary>
    public EffectNode? GetEffect(string name, int createLimit, bool limitReturnNull)
    {
        var used = Living(m_UsedEffectCache, name);
        if (used.Count < createLimit || Living(m_EffectCache, name).Count > 0)
            return GetEffect(name);
        if (limitReturnNull || used.Count == 0)
            return null;
        used[0].Init();
        return used[0];
    }

    public void Recycle(string name, EffectNode effectNode)
    {
        if (!effectNode.IsAlive())
            return;
        SignToUnused(name, effectNode);
        var parked = Living(m_EffectCache, name);
        if (parked.Contains(effectNode))
            return;
        effectNode.Node.SetParent(General.bulletLayer);
        effectNode.Node.Position = Parking;
        parked.Add(effectNode);
    }

    /// <summary>Empties the pool. The effects are destroyed with their parent node.</summary>
    public void Clear()
    {
        m_EffectCache.Clear();
        m_UsedEffectCache.Clear();
    }

    void SignToUsed(string name, EffectNode effect) => Living(m_UsedEffectCache, name).Add(effect);

    void SignToUnused(string name, EffectNode effect) => Living(m_UsedEffectCache, name).Remove(effect);

    static EffectNode CreateEffect(string name)
    {
        var effect =
            ResManager.Instance.LoadGameObject(EffectConfig.EffectPath[name]).Get<EffectNode>()
            ?? throw new InvalidOperationException($"The effect {name} has no {nameof(EffectNode)}.");
        effect.SetName(name);
        return effect;
    }

    // Removes destroyed effects from the list first: their parent node may have been destroyed.
    static List<EffectNode> Living(Dictionary<string, List<EffectNode>> from, string name)
    {
        if (!from.TryGetValue(name, out var effects))
            from[name] = effects = [];
        for (int i = effects.Count - 1; i >= 0; i--)
            if (!effects[i].IsAlive())
                effects.RemoveAt(i);
        return effects;
    }
}
