using Vornic.Data;

namespace Vornic.Tools;

/// <summary>
/// Where somebody may try to win a stage by standing still: at its start, between the generators, and in its tightest places, where few monsters can get at
/// him at a time.
/// </summary>
static class TightPlaces
{
    const int Count = 20,
        Directions = 16;
    const float Apart = 3.4f,
        Sight = 4.5f,
        Step = .5f;

    /// <param name="OnMap">The place in the map's own coordinates, which its file uses.</param>
    public readonly record struct Place(Vector2 Position, Vector2 OnMap);

    public static List<Place> Of(int stage)
    {
        using var host = new Host(new() { Seed = 1 });
        Layers.Apply();
        var template = Templates.Find(new Tables(TemplateHelper.Folder).Get<Pass>().Get(stage)!.collider)!;
        var map = Gallery.Bare(template).Copy();
        host.Step(1 / 30f);
        NavGrid.Scan(new(-65), new(65));
        var start = map.Find("BornPos")!.Position.AsVector2();
        var areas = template
            .GetAll<PortalEle>(includeInactive: true)
            .Select(portal => portal.Node.Position.AsVector2())
            .Prepend(start)
            .Select(AreaAt)
            .ToHashSet();
        List<Vector2> found = [.. BetweenGenerators(template).Prepend(start).Distinct()];
        int most = found.Count + Count;
        foreach (
            var place in Enumerable
                .Range(0, NavGrid.Columns * NavGrid.Rows)
                .Where(cell => NavGrid.IsWalkableCell(cell) && areas.Contains(NavGrid.RegionOf(cell)))
                .Select(NavGrid.CenterOf)
                .OrderBy(Room)
        )
            if (found.Count < most && !found.Exists(other => Vector2.Distance(other, place) < Apart))
                found.Add(place);
        return found.ConvertAll(place => new Place(place, map.ToLocal(new(place, 0)).AsVector2()));
    }

    static IEnumerable<Vector2> BetweenGenerators(Node template)
    {
        Vector2[] generators = [.. template.GetAll<BaseCrystal>(includeInactive: true).Select(generator => generator.Node.Position.AsVector2())];
        return generators.SelectMany((one, i) => generators.Skip(i + 1).Select(other => (one + other) / 2));
    }

    static int AreaAt(Vector2 place) => NavGrid.RegionOf(NavGrid.NearestCell(place));

    /// <summary>How far one can walk from a place, over all directions.</summary>
    static float Room(Vector2 place)
    {
        float room = 0;
        for (int i = 0; i < Directions; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Directions);
            float free = 0;
            while (free < Sight && NavGrid.IsWalkable(place + new Vector2(sin, cos) * (free + Step)))
                free += Step;
            room += free;
        }
        return room;
    }
}
