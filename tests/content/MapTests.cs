using Vornic.Content;
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tests;

public sealed class MapTests : IDisposable
{
    const float Body = .5f,
        Crowd = .7f,
        Cell = .5f;

    readonly Host host = new(new() { Seed = 1 });

    public void Dispose() => host.Dispose();

    public static TheoryData<string> Maps =>
        [
            .. new Tables(TemplateHelper.Folder)
                .Get<Pass>()
                .items.Where(stage => stage.passType != (int)PassType.CarPass)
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
        var portals = Templates.Find(path)!.GetAll<PortalEle>(hidden: true).ConvertAll(pad => pad.Node.Position.AsVector2());
        var start = map.Find("BornPos")!;

        NavGrid.Scan(new(-65), new(65), Cell, Crowd);
        var wide = Cells().Where(NavGrid.IsFree).Select(NavGrid.Center).ToArray();
        NavGrid.Scan(new(-65), new(65), Cell, Body);
        int area = NavGrid.AreaOf(NavGrid.CellAt(new(start.Position.X, start.Position.Y)));
        Assert.True(area > 0, "The hero starts in a wall");
        Assert.All(start.Children, other => Assert.Equal(area, NavGrid.AreaOf(NavGrid.CellAt(new(other.Position.X, other.Position.Y)))));
        // A monster that starts in a closed-off area never arrives, and the stage never ends.
        var islands = Cells()
            .Where(cell => NavGrid.IsFree(cell) && NavGrid.AreaOf(cell) != area)
            .GroupBy(NavGrid.AreaOf)
            .Where(cells => cells.Count() > 3 && !portals.Exists(at => NavGrid.AreaOf(NavGrid.CellAt(at)) == cells.Key))
            .Select(cells => map.ToLocal(new(NavGrid.Center(cells.First()), 0)))
            .Where(Inside);
        Assert.Empty(islands);

        var narrow = Cells()
            .Where(cell => NavGrid.AreaOf(cell) == area)
            .Select(NavGrid.Center)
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
            .Where(cell => NavGrid.AreaOf(cell) == area)
            .Select(NavGrid.Center)
            .Where(at => ring.Count(point => NavGrid.CellAt(at + point) is >= 0 and var cell && NavGrid.AreaOf(cell) == area) < 2)
            .Select(at => map.ToLocal(new(at, 0)))
            .Select(at => $"{at.X:0} {at.Y:0}")
            .Distinct();
        Assert.Empty(safe);

        static bool Inside(Vector3 at) => MathF.Abs(at.X) < 40 && MathF.Abs(at.Y) < 50;
        static IEnumerable<int> Cells() => Enumerable.Range(0, NavGrid.Columns * NavGrid.Rows);
    }

    /// <summary>The hero squeezes into any gap that is almost wide enough for him. Where no monster comes near enough to bite him he would be safe, and the fight might never end.</summary>
    [Theory, MemberData(nameof(Maps))]
    public void NoGapTakesTheHeroOutOfReach(string path)
    {
        const float fine = .125f,
            squeezedHero = .26f,
            monster = .4f,
            bite = .9f;
        var map = Open(path);
        var start = map.Find("BornPos")!.Position.AsVector2();
        NavGrid.Scan(new(-65), new(65));
        var ground = Reached().Select(NavGrid.Center).ToArray();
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
            .Select(cell => map.ToLocal(new(NavGrid.Center(cell), 0)))
            .Select(at => $"{at.X:0} {at.Y:0}")
            .Distinct();
        Assert.Empty(safe);

        IEnumerable<int> Reached()
        {
            int area = NavGrid.AreaOf(NavGrid.CellAt(start));
            return Enumerable.Range(0, NavGrid.Columns * NavGrid.Rows).Where(cell => NavGrid.AreaOf(cell) == area);
        }
    }

    /// <summary>No stage on this map spawns monsters on the ring around the hero.</summary>
    internal static bool AllHaveDoors(string path)
    {
        var tables = new Tables(TemplateHelper.Folder);
        int[] waves = [.. tables.Get<Pass>().items.Where(stage => stage.collider == path).SelectMany(stage => stage.waveID)];
        return waves.All(wave => tables.Get<Data.Wave>().Get(wave)!.nodeID.All(place => place != "RNode"));
    }
}
