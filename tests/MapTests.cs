/*
 * Scans each map twice with the static Ground grid, once for a wide body and once for a narrow
 * one, and compares the results. The narrow scan also shows whether the start positions are
 * connected.
 */
using Vornic.Content;

namespace Vornic.Tests;

public sealed class MapTests : IDisposable
{
    const float Body = .4f, Crowd = 1.4f, Cell = .5f;

    readonly Host host = new(new() { Seed = 1 });
    public void Dispose() => host.Dispose();

    public static TheoryData<string> Maps => ["oldtown_01", "oldtown_02", "oldtown_03", "oldtown_04", "oldtown_05", "harbour_01", "harbour_02", "harbour_03", "harbour_04", "harbour_05"];

    /// <summary>Whoever runs from a crowd is never led into a gap that is too narrow to fight in, and every start leads everywhere.</summary>
    [Theory, MemberData(nameof(Maps))]
    public void LanesAreWideEnough(string name)
    {
        GameContent.Register();
        Ground.WallMask = 1 << GameConstVal.StaticMapLayer | 1 << GameConstVal.StaticMapLayer2;
        var map = Templates.Find("Prefabs/MapData/" + name)!.Copy();
        host.Step(1 / 30f);
        var start = map.Find("BornPos")!;

        Ground.Scan(new(-65), new(65), Cell, Crowd);
        // ToArray has to run before the next Scan, because the query reads the grid that Scan
        // replaces.
        var wide = Cells().Where(Ground.IsFree).Select(Ground.Center).ToArray();
        Ground.Scan(new(-65), new(65), Cell, Body);
        int area = Ground.AreaOf(Ground.CellAt(new(start.Position.X, start.Position.Y)));
        Assert.True(area > 0, "The hero starts in a wall");
        // An equal area number means that a body of the narrow size can walk between the two
        // starts.
        foreach (var other in start.Children) Assert.Equal(area, Ground.AreaOf(Ground.CellAt(new(other.Position.X, other.Position.Y))));

        // Keeps the cells reachable from the start that have no wide cell centre within about 2.3
        // units, the root of 5.3. Rounding and Distinct merge neighbouring cells in the failure
        // message.
        var narrow = Cells().Where(cell => Ground.AreaOf(cell) == area).Select(Ground.Center).Where(at => !wide.Any(w => Vector2.DistanceSquared(w, at) < 5.3f))
            .Select(at => map.ToLocal(new(at, 0))).Select(at => $"{at.X:0} {at.Y:0}").Distinct();
        Assert.Empty(narrow);

        static IEnumerable<int> Cells() => Enumerable.Range(0, Ground.Columns * Ground.Rows);
    }
}
