namespace Vornic.Content;

/// <summary>What every fight map needs besides its ground.</summary>
static class FightGround
{
    /// <summary>The ring of spawn points around the hero, just outside what the camera sees of the ground: little below him, much above.</summary>
    [Template("Prefabs/MapData/BornNode")]
    static Node Ring()
    {
        var ring = new Node { LocalAngles = new(0, 0, -30) };
        ring.Add<LockRotation>();
        ring.Add<Body>(b => b.Kind = BodyKind.Kinematic);
        // By their distance up the screen. The far ones serve where walls are near.
        (float Y, float[] X)[] rows =
        [
            (18, [0, -3.5f, 3.5f]),
            (17, [-7, 7]),
            (12, [-8, 8]),
            (7, [-7, 7]),
            (2, [-6.2f, 6.2f]),
            (-3, [-5.5f, 5.5f]),
            (-9, [-2.5f, 2.5f]),
            (21, [0, -3.5f, 3.5f]),
            (12, [-12, 12]),
            (7, [-11, 11]),
            (2, [-10, 10, -14, 14]),
            (-3, [-9, 9, -13, 13]),
            (-9, [0, -5, 5, -9, 9]),
            (-12, [0, -3, 3, -6, 6]),
            (-15, [0, -4, 4]),
        ];
        foreach (var (y, row) in rows)
        foreach (float x in row)
        {
            var point = new Node("Point", ring) { LocalPosition = new(x, y, 0) };
            point.Add<BornNode>();
            point.Add<CircleCollider>(c =>
            {
                c.Radius = .5f;
                c.IsTrigger = true;
            });
        }
        return ring;
    }

    /// <summary>Gives names of the column "scene" in Pass.csv what the rules load by them.</summary>
    public static void AddScenes(params ReadOnlySpan<string> names)
    {
        foreach (string name in names)
        {
            Templates.Add($"Scenes/{name}", () => new());
            Templates.Add($"Prefabs/MapData/MapBorder/{name}_border", () => new() { LocalScale = new(130, 130, 1) });
            Templates.Add($"Prefabs/MapData/{name}_BornNode", Places);
        }
    }

    static Node Places()
    {
        var root = new Node();
        new Node("Place", root);
        return root;
    }
}
