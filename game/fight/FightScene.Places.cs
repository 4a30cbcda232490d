namespace Vornic;

// Where the hero, monsters, survivors and pickups appear.
public partial class FightScene
{
    /// <summary>Where the hero starts. Monsters that have left the map are moved here too.</summary>
    public Vector3 GetPlayerBornPos()
    {
        if (m_MapGo.Find("BornPos") is not { } start)
            return Vector3.Zero;
        int drawn = start.Children.Count > 0 ? GameRandom.Range(0, start.Children.Count + 1) : 0;
        return (drawn < start.Children.Count ? start.Children[drawn] : start).Position with { Z = 0 };
    }

    /// <summary>
    /// A place where a pickup or a survivor can appear: a random free spawn point around the hero, or a place of the map in a stage without such
    /// points.
    /// </summary>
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

    /// <summary>A free spawn point around the hero. Survivors come from there and leave there.</summary>
    public BornNode? FirstFreeBornNode() => Array.Find(m_BornNodes, point => point.m_RealOutMap);

    /// <summary>The point from which the hero could walk to a place: his own position, or a portal if the place lies in a closed area.</summary>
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
