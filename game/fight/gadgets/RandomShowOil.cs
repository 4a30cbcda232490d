namespace Vornic;

/// <summary>Places oil drums on some of its child nodes, chosen at random in each fight.</summary>
public sealed class RandomShowOil : Component, ISpawner
{
    /// <summary>How many times a place is drawn. A place that is drawn twice gets only one drum.</summary>
    public int ShowCount = 10;
    public double DamageCoefficient = 1;
    readonly Stack<Node> m_ShowOil = [];

    IEnumerable<string> ISpawner.Spawned => [EffectConfig.OilPath];

    protected override void OnCreate() => ResManager.Instance.LoadPrefab(EffectConfig.OilPath);

    protected override void OnStart()
    {
        var spots = Node.Children;
        if (spots.Count == 0)
            GameLogger.LogError($"'{Node}' has no spot for a drum.");
        for (int i = 0; i < ShowCount && spots.Count > 0; i++)
            if (spots[GameRandom.Range(0, spots.Count)] is var spot && !m_ShowOil.Contains(spot))
                m_ShowOil.Push(spot);
    }

    protected override void OnUpdate()
    {
        if (m_ShowOil.TryPop(out var spot))
            ResManager.Instance.LoadGameObject(EffectConfig.OilPath, spot).Get<OilDrum>()!.SetDamageCoefficient(DamageCoefficient);
    }
}
