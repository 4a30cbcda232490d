using Vornic.Content;
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tests;

public sealed class MapTests : IDisposable
{
    const float Body = .5f,
        Crowd = .7f,
        Cell = .5f,
        HeroRadius = .44f;

    readonly Host host = new(new() { Seed = 1 });

    public void Dispose() => host.Dispose();

    public static TheoryData<string> Maps => MapsOf(except: [PassType.CarPass]);

    /// <summary>Without the hard line, which is played on the same maps.</summary>
    public static TheoryData<string> Layouts => MapsOf(except: [PassType.CarPass, PassType.HardPass]);

    /// <summary>Without the camp's defences too: beside their road an invisible wall runs along the grass.</summary>
    public static TheoryData<string> BuiltUp => MapsOf(except: [PassType.CarPass, PassType.HardPass, PassType.CampPass]);

    /// <summary>With the roads of the vehicle stages.</summary>
    public static TheoryData<string> Scenery => MapsOf(except: [PassType.HardPass]);

    static TheoryData<string> MapsOf(PassType[] except) =>
        [
            .. new Tables(TemplateHelper.Folder)
                .Get<Pass>()
                .items.Where(stage => !except.Contains((PassType)stage.passType))
                .Select(stage => stage.collider)
                .Distinct(),
        ];

    /// <summary>The map's ground, things and walls, without anything that moves.</summary>
    Node Open(string path)
    {
        GameContent.Register();
        NavGrid.WallMask = 1 << GameConstVal.StaticMapLayer | 1 << GameConstVal.StaticMapLayer2;
        var map = Tools.Gallery.Bare(Templates.Find(path)!).Copy();
        host.Step(1 / 30f);
        return map;
    }

    /// <summary>A hero who runs from a crowd must never be led into a gap that is too narrow to fight in, and every start must be connected with the whole map.</summary>
    [Theory, MemberData(nameof(Maps))]
    public void LanesAreWideEnough(string path)
    {
        var map = Open(path);
        var portals = Templates.Find(path)!.GetAll<PortalEle>(includeInactive: true).ConvertAll(pad => pad.Node.Position.AsVector2());
        var start = map.Find("BornPos")!;

        NavGrid.Scan(new(-65), new(65), Cell, Crowd);
        var wide = Cells().Where(NavGrid.IsWalkableCell).Select(NavGrid.CenterOf).ToArray();
        NavGrid.Scan(new(-65), new(65), Cell, Body);
        int area = NavGrid.RegionOf(NavGrid.CellAt(new(start.Position.X, start.Position.Y)));
        Assert.True(area > 0, "The hero starts in a wall");
        Assert.All(start.Children, other => Assert.Equal(area, NavGrid.RegionOf(NavGrid.CellAt(new(other.Position.X, other.Position.Y)))));
        // A monster that starts in a closed-off area never arrives, and the stage never ends.
        var islands = Cells()
            .Where(cell => NavGrid.IsWalkableCell(cell) && NavGrid.RegionOf(cell) != area)
            .GroupBy(NavGrid.RegionOf)
            .Where(cells => cells.Count() > 3 && !portals.Exists(at => NavGrid.RegionOf(NavGrid.CellAt(at)) == cells.Key))
            .Select(cells => map.ToLocal(new(NavGrid.CenterOf(cells.First()), 0)))
            .Where(Inside);
        Assert.Empty(islands);

        var narrow = Cells()
            .Where(cell => NavGrid.RegionOf(cell) == area)
            .Select(NavGrid.CenterOf)
            .Where(at => !wide.Any(w => Vector2.DistanceSquared(w, at) < 6.5f))
            .Select(at => map.ToLocal(new(at, 0)))
            .Select(at => $"{at.X:0} {at.Y:0}")
            .Distinct();
        Assert.Empty(narrow);

        // Wherever the hero is, monsters must be able to come from more than one place. Where they all come through doors, they always can.
        if (AllHaveDoors(path))
            return;
        var ring = Templates
            .Find("Prefabs/MapData/BornNode")!
            .Copy()
            .GetAll<BornNode>()
            .Select(point => new Vector2(point.Node.Position.X, point.Node.Position.Y))
            .ToArray();
        var safe = Cells()
            .Where(cell => NavGrid.RegionOf(cell) == area)
            .Select(NavGrid.CenterOf)
            .Where(at => ring.Count(point => NavGrid.CellAt(at + point) is >= 0 and var cell && NavGrid.RegionOf(cell) == area) < 2)
            .Select(at => map.ToLocal(new(at, 0)))
            .Select(at => $"{at.X:0} {at.Y:0}")
            .Distinct();
        Assert.Empty(safe);

        static bool Inside(Vector3 at) => MathF.Abs(at.X) < 40 && MathF.Abs(at.Y) < 50;
        static IEnumerable<int> Cells() => Enumerable.Range(0, NavGrid.Columns * NavGrid.Rows);
    }

    /// <summary>The hero squeezes into any gap that is almost wide enough for him. Where no monster comes near enough to bite him he would be safe, and the fight might never end.</summary>
    [Theory, MemberData(nameof(Layouts))]
    public void NoGapTakesTheHeroOutOfReach(string path)
    {
        const float fine = .125f,
            squeezedHero = .26f,
            monster = .4f,
            bite = .9f;
        var map = Open(path);
        var start = map.Find("BornPos")!.Position.AsVector2();
        NavGrid.Scan(new(-65), new(65));
        var ground = Reached().Select(NavGrid.CenterOf).ToArray();
        Vector2 low = ground.Aggregate(Vector2.Min) - new Vector2(3),
            high = ground.Aggregate(Vector2.Max) + new Vector2(3);

        NavGrid.Scan(low, high, fine, monster);
        var monsters = Reached().ToHashSet();
        int far = (int)(bite / fine);
        var around = from x in Enumerable.Range(-far, far * 2 + 1) from y in Enumerable.Range(-far, far * 2 + 1) where x * x + y * y <= far * far select (x, y);
        int[] steps = [.. around.OrderBy(by => by.x * by.x + by.y * by.y).Select(by => by.x + by.y * NavGrid.Columns)];
        NavGrid.Scan(low, high, fine, squeezedHero);
        var safe = Reached()
            .Where(cell => !steps.Any(step => monsters.Contains(cell + step)))
            .Select(cell => map.ToLocal(new(NavGrid.CenterOf(cell), 0)))
            .Select(at => $"{at.X:0} {at.Y:0}")
            .Distinct();
        Assert.Empty(safe);

        IEnumerable<int> Reached()
        {
            int area = NavGrid.RegionOf(NavGrid.CellAt(start));
            return Enumerable.Range(0, NavGrid.Columns * NavGrid.Rows).Where(cell => NavGrid.RegionOf(cell) == area);
        }
    }

    /// <summary>Wherever the hero is stopped, a house or an object stands close by, and he can't walk into an object.</summary>
    [Theory, MemberData(nameof(BuiltUp))]
    public void WhatStopsTheHeroCanBeSeen(string path)
    {
        const float step = .25f,
            farthest = 1.1f,
            farthestAtSlope = 1.5f, // one that leads him past something
            deepest = .5f;
        var map = Open(path);
        var models = map.GetAll<StaticBatchRenderer>(includeInactive: true)
            .SelectMany(batch => batch.Batch!.MergedModels.Select(model => (model.Name, Place: model.Transform * batch.Node.Matrix)))
            .Concat(map.GetAll<Model>().Select(model => (Name: model.ModelName, Place: model.Node.Matrix)))
            .Select(model =>
            {
                var (middle, radius) = Models.BoundingSphere(model.Name);
                float size = new Vector3(model.Place.M11, model.Place.M12, model.Place.M13).Length();
                Matrix4x4.Invert(model.Place, out var toModel);
                return (model.Name, size, toModel, Middle: Vector3.Transform(middle, model.Place).AsVector2(), Radius: radius * size);
            })
            .ToArray();

        NavGrid.Scan(new(-65), new(65), step, HeroRadius);
        int area = NavGrid.RegionOf(NavGrid.CellAt(map.Find("BornPos")!.Position.AsVector2()));
        var (unseen, entered, walls) = (new HashSet<string>(), new HashSet<string>(), new List<Collider>());
        for (int cell = 0; cell < NavGrid.Columns * NavGrid.Rows; cell++)
        {
            if (NavGrid.RegionOf(cell) != area)
                continue;
            var here = NavGrid.CenterOf(cell);
            if (Nearest(here, -deepest, .6f, 1) is { Length: > 0 } solid)
                entered.Add(solid);
            foreach (var way in (ReadOnlySpan<Vector2>)[Vector2.UnitX, Vector2.UnitY, -Vector2.UnitX, -Vector2.UnitY])
            {
                if (NavGrid.IsWalkable(here + way * step))
                    continue;
                var stop = here + way * (HeroRadius + step / 2);
                Physics.FindCollidersInCircle(here + way * step, HeroRadius + .1f, NavGrid.WallMask, walls, includeTriggers: false);
                bool isSlope = walls.Exists(static wall => wall.Node.Name == "Slope");
                if (
                    !walls.Exists(static wall => wall.Node.Layer == GameConstVal.StaticMapLayer)
                    && Nearest(stop, isSlope ? farthestAtSlope : farthest, .1f, .4f, .8f, 1.3f, 1.9f) == ""
                )
                    unseen.Add($"{map.ToLocal(new(stop, 0)).AsVector2():0}");
            }
        }
        Assert.Empty(unseen);
        Assert.Empty(entered);

        string Nearest(Vector2 at, float within, params ReadOnlySpan<float> heights)
        {
            foreach (var (shape, size, toModel, middle, radius) in models)
                if (Vector2.Distance(middle, at) < radius + within)
                    foreach (float height in heights)
                        if (Models.Distance(shape, Vector3.Transform(new(at, -height), toModel)) * size < within)
                            return shape;
            return "";
        }
    }

    /// <summary>
    /// Who runs along a wall and meets a pole right in front of him stands still, and the crowd has him. At the wall itself it only pushes him aside, and
    /// where it stands well clear he passes it. In between, slopes that nobody sees would close the gap.
    /// </summary>
    [Theory, MemberData(nameof(BuiltUp))]
    public void PolesStandAtTheWallOrClearOfIt(string path)
    {
        const float thickestPole = .34f,
            atWall = .12f,
            clear = HeroRadius * 2 - .1f;
        var map = Open(path);
        var near = new List<Collider>();
        Assert.Empty(
            map.GetAll<CircleCollider>()
                .Where(pole =>
                    pole.Radius <= thickestPole
                    && Others(pole, atWall).TrueForAll(IsUnseen)
                    && Others(pole, clear).Exists(static other => other.Node.Name != "Gap")
                )
                .Select(pole => $"{map.ToLocal(pole.Node.Position).AsVector2():0.0}")
        );

        List<Collider> Others(CircleCollider pole, float within)
        {
            const int walls = 1 << GameConstVal.StaticMapLayer | 1 << GameConstVal.StaticMapLayer2;
            Physics.FindCollidersInCircle(pole.Node.Position.AsVector2(), pole.Radius + within, walls, near, includeTriggers: false);
            return [.. near.Where(other => other != pole)];
        }
    }

    static bool IsUnseen(Collider other) => other.Node.Name is "Slope" or "Gap";

    /// <summary>No stage on this map spawns monsters on the ring around the hero.</summary>
    internal static bool AllHaveDoors(string path)
    {
        var tables = new Tables(TemplateHelper.Folder);
        int[] waves = [.. tables.Get<Pass>().items.Where(stage => stage.collider == path).SelectMany(stage => stage.waveID)];
        return waves.All(wave => tables.Get<Data.Wave>().Get(wave)!.nodeID.All(place => place != "RNode"));
    }
}
