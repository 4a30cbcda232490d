using static Vornic.Content.CampPlan;

namespace Vornic.Content;

/// <summary>
/// The camp as the map of a fight, at its present level and time of day. Positions are those of <see cref="CampPlan"/>: the fight takes place on the
/// square around (0, 0). The north gate at (1, 16) and the lane to the south gate are open, and the roads continue for 12 units beyond both.
/// </summary>
static class CampMap
{
    const int Columns = 24,
        Rows = 50;
    const float Road = 3.5f,
        RoadLength = 12;

    // Makes the ground and scenery darker than the figures in front of them.
    const uint DimGround = 0x9c9ca8,
        DimScenery = 0xcacacd;

    static readonly Map Defence = new(OldTown.Town, Seed: 1, Drawing(), Dress) { IsReadyMade = true };

    /// <summary>
    /// Creates a stage on this map. The hero starts at the edge of the square and sees what he guards. Waves from "A1" come through the north gate,
    /// those from "A2" up the lane.
    /// </summary>
    public static StageBuilder Stage()
    {
        var stage = new StageBuilder(Defence, TimeOfDay.AutumnNoon); // has no effect, because the camp has its own sun
        stage.Start(-1.6f, -3);
        stage.SpawnArea(1, 1, 19, 3);
        stage.SpawnArea(2, 0, -17, 2.5f);
        return stage;
    }

    [Registers]
    static void Register() => FightGround.AddScenes("camp_defence");

    static void Dress(MapBuilder map)
    {
        var camp = new Node("Camp", map.Root);
        var houses = CampGrounds.Build(camp);
        houses.Add<CampFightTools>();
        foreach (var floor in houses.GetAll<Floor>())
            floor.Tint = DimGround;
        foreach (var things in houses.GetAll<StaticBatchRenderer>(includeInactive: true))
            things.Tint = DimScenery;

        var paths = map.Root.Add<CampNavGraphTools>();
        for (int level = 1; level <= CampGrounds.Levels; level++)
        {
            // Hide the mats around the fire, because red and yellow marks on the ground mean danger in a fight.
            houses.Find($"Lv{level}/{CampLevels.Seats}")!.Active = false;

            var walls = camp.Find($"FightNode/Collider{level}")!;
            walls.Active = true; // so that everything placed on the map avoids the walls of all levels
            paths.Walls.Add(walls);
        }
        foreach (var wall in camp.GetAll<BoxCollider>())
            map.Mind(wall);
    }

    // A square that lies partly inside the camp is open, or it would stick out from the camp's wall, unseen.
    static string Drawing()
    {
        Vector2[] corners = [new(.02f, -.02f), new(.98f, -.02f), new(.02f, -.98f), new(.98f, -.98f)];
        return string.Join(
            '\n',
            Enumerable
                .Range(0, Rows)
                .Select(row => string.Concat(Enumerable.Range(0, Columns).Select(column => Square(new(column - Columns / 2, Rows / 2 - row)))))
        );

        char Square(Vector2 corner) =>
            IsOnRoad((corner + new Vector2(.5f, -.5f)) * Plan.Cell) || corners.Any(other => IsInside((corner + other) * Plan.Cell)) ? '.' : ',';
    }

    static bool IsOnRoad(Vector2 at) => MathF.Abs(at.X - .5f) < Road && at.Y < WestWall[0].Y + RoadLength && at.Y > WestWall[^1].Y - RoadLength;

    static bool IsInside(Vector2 at)
    {
        // A point is inside if a line to the east crosses the wall exactly once.
        Vector2[] ring = [.. WestWall, .. EastWall.AsEnumerable().Reverse(), WestWall[0]];
        int crossings = ring.Zip(ring.Skip(1), (a, b) => a.Y > at.Y != b.Y > at.Y && at.X < float.Lerp(a.X, b.X, (at.Y - a.Y) / (b.Y - a.Y)))
            .Count(crosses => crosses);
        return crossings % 2 == 1;
    }
}
