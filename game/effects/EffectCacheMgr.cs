namespace Vornic;

/// <summary>Keeps short effects by name, so that each is made once and then used again and again.</summary>
public sealed class EffectCacheMgr
{
    static readonly Vector3 Parking = new(1000, 0, 0);

    // Both are kept in the order in which the effects came.
    readonly Dictionary<string, List<EffectNode>> m_EffectCache = [],
        m_UsedEffectCache = [];

    /// <summary>Makes some in advance, unless more than maxCount wait already. A maxCount of 0 or less sets no limit.</summary>
    public void CacheEffect(string name, int count, int maxCount)
    {
        if (maxCount > 0 && Living(m_EffectCache, name).Count > maxCount)
            return;
        for (int i = 0; i < count; i++)
            Recycle(name, CreateEffect(name));
    }

    /// <summary>An effect that has just begun to play. Whoever asks puts it in its place.</summary>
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

    /// <summary>The same with at most so many of a name in use: then nothing, or the oldest one begins again.</summary>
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

    /// <summary>Forgets them all; the layer they stand on takes them along when it goes.</summary>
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

    // The layer of parked effects may go before the scene does, and a used one with what carried it.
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
