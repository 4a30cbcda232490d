namespace Vornic;

// Off screen, monsters pass through walls, so one may stand inside a wall when its collisions are switched on. Physics would push it out of each part
// of the wall to the nearest side, which is often the next part: between a train and a house it would be stuck for good. So it is moved to the street
// instead.
public partial class Monster
{
    const float SlidingSpeed = 8;

    /// <summary>A monster farther than this from walkable ground is taken to be stuck between two walls, even if nothing overlaps it.</summary>
    const float StuckDistance = 1.5f;

    /// <summary>Where the monster is being moved to, or null. Nothing else moves it in the meantime.</summary>
    Vector2? wayOut;

    bool MeetsWalls => m_RightBody is { Simulated: true, Kind: BodyKind.Dynamic } && Node.Layer == m_OriLayer && !Flies;

    void LookForWayOut()
    {
        var place = Node.Position.AsVector2();
        wayOut = !MeetsWalls || NavGrid.IsWalkable(place) ? null : wayOut ?? WayOut(place);
        if (wayOut != null)
            m_RightBody.FixedPosition = true;
    }

    /// <summary>Finds the nearest place on the street. Returns null if the monster only touches a wall.</summary>
    Vector2? WayOut(Vector2 place)
    {
        var ground = NavGrid.NearestWalkable(place);
        bool leans = Vector2.Distance(place, ground) < StuckDistance && !NavGrid.HasWallWithin(place, m_Collider.Radius * Node.LocalScale.X / 2);
        if (leans || General.mg.CurScene is not FightScene scene)
            return null;
        var street = NavGrid.NearestReachable(place, from: scene.WayInto(ground));
        return street == place ? null : street;
    }

    void SlideOutOfWalls(float dt)
    {
        LookForWayOut();
        if (wayOut - Node.Position.AsVector2() is { } way)
            Node.Position += new Vector3(way * MathF.Min(1, SlidingSpeed * dt / way.Length()), 0);
    }
}
