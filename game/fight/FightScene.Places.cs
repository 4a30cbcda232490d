namespace Vornic;

// Where the hero, monsters, people and finds come in.
public partial class FightScene
{
    /// <summary>Where the hero starts, and where strays come back to.</summary>
    public Vector3 GetPlayerBornPos()
    {
        if (m_MapGo.Find("BornPos") is not { } start)
            return Vector3.Zero;
        int drawn = start.Children.Count > 0 ? GameRandom.Range(0, start.Children.Count + 1) : 0;
        return (drawn < start.Children.Count ? start.Children[drawn] : start).Position with { Z = 0 };
    }

    /// <summary>Where something may lie or come in: the first free point of the ring from a random one on, or in a stage without a ring a place of the map.</summary>
    public Node? FindFreePlace()
    {
        int count = m_BornNodes.Length;
        if (count == 0)
            return m_MapBornNode.Children is { Count: > 0 } places ? places[GameRandom.Range(0, places.Count)] : null;
        int from = GameRandom.Range(0, count),
            step = GameRandom.Chance(.5f) ? 1 : count - 1;
        for (int i = 0; i < count; i++)
            if (m_BornNodes[(from + i * step) % count] is { m_RealOutMap: true } free)
                return free.Node;
        return null;
    }

    /// <summary>The first free point of the ring: people come from there and leave for it.</summary>
    public BornNode? FirstFreeBornNode() => Array.Find(m_BornNodes, point => point.m_RealOutMap);

    /// <summary>From where the hero would walk to a place: where he stands, or a portal in the closed area that it lies in.</summary>
    public Vector2 WayInto(Vector2 place)
    {
        var hero = m_MainPlayer.Position.AsVector2();
        if (NavGrid.AreConnected(place, hero))
            return hero;
        foreach (var portal in portals)
            if (NavGrid.AreConnected(place, portal))
                return portal;
        return hero;
    }
}
