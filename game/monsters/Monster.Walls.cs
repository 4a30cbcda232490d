namespace Vornic;

// Unseen a monster walks through walls, so it may stand in one when it turns solid. Each piece of a wall would push it to its own
// nearest side, which is often the next piece: between a train and a house it would stay for good. So it is slid to the street instead.
public partial class Monster
{
    const float SlidingSpeed = 8;

    /// <summary>So far from all ground he is in a slit between two walls, even if he fits into it.</summary>
    const float Astray = 1.5f;

    /// <summary>Where it is being slid to. Nothing else moves it meanwhile.</summary>
    Vector2? wayOut;

    bool MeetsWalls => m_RightBody is { Simulated: true, Kind: BodyKind.Dynamic } && Node.Layer == m_OriLayer && !Flies;

    void LookForWayOut()
    {
        var place = Node.Position.AsVector2();
        wayOut = !MeetsWalls || NavGrid.IsWalkable(place) ? null : wayOut ?? WayOut(place);
        if (wayOut != null)
            m_RightBody.FixedPosition = true;
    }

    /// <summary>None for one who only leans on a wall.</summary>
    Vector2? WayOut(Vector2 place)
    {
        var ground = NavGrid.Nearest(place);
        bool leans = Vector2.Distance(place, ground) < Astray && !NavGrid.HasWallWithin(place, m_Collider.Radius * Node.LocalScale.X / 2);
        if (leans || General.mg.CurScene is not FightScene scene)
            return null;
        var street = NavGrid.Nearest(place, from: scene.WayInto(ground));
        return street == place ? null : street;
    }

    void SlideOutOfWalls(float dt)
    {
        LookForWayOut();
        if (wayOut - Node.Position.AsVector2() is { } way)
            Node.Position += new Vector3(way * MathF.Min(1, SlidingSpeed * dt / way.Length()), 0);
    }
}
