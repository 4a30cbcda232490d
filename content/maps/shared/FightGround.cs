namespace Vornic.Content;

/// <summary>The nodes that all maps of fights need besides their ground.</summary>
static class FightGround
{
    /// <summary>The spawn points around the hero. They lie just outside the visible ground: close below him and far above him.</summary>
    [Template("Prefabs/MapData/BornNode")]
    static Node Ring()
    {
        var ring = new Node { LocalAngles = new(0, 0, -30) };
        ring.Add<LockRotation>();
        ring.Add<Body>(b => b.Kind = BodyKind.Kinematic);
        // Sorted by their distance up the screen. Most are at the sides, from where the way to the hero is shortest.
        // csharpier-ignore
        (float Y, float[] X)[] rows =
        [
            (19.5f, [-6, -2, 2, 6]),
(16, [-8.8f, 8.8f]),
            (13, [-8.6f, 8.6f]),
            (9.5f, [-8.2f, 8.2f]),
            (6, [-7.8f, 7.8f]),
            (3, [-7.4f, 7.4f]),
            (0, [-7.2f, 7.2f]),
            (-3, [-6.8f, 6.8f]),
            (-6, [-6.5f, 6.5f]),
            (-9, [-6.2f, 6.2f]),
            (-11.5f, [-4.5f, -1.5f, 1.5f, 4.5f]),
            // A few more, farther out, for when the hero stands in a corner.
            (22, [-2, 2]),
            (7, [-12, 12]),
            (2, [-11, 11, -14, 14]),
            (-3, [-10, 10, -13, 13]),
            (-9, [-10, 10]),
            (-14.5f, [-7, -3.5f, 0, 3.5f, 7]),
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

    // These names don't belong to maps of their own.
    [Registers]
    static void Rain() => AddScenes(FightScene.RainyScenes);

    /// <summary>Registers the templates that the code loads for names in the column "scene" of Pass.csv.</summary>
    public static void AddScenes(params ReadOnlySpan<string> names)
    {
        foreach (string name in names)
        {
            Templates.Register($"Scenes/{name}", () => new());
            Templates.Register($"Prefabs/MapData/MapBorder/{name}_border", () => new() { LocalScale = new(130, 130, 1) });
            Templates.Register($"Prefabs/MapData/{name}_BornNode", Places);
        }
    }

    static Node Places()
    {
        var root = new Node();
        new Node("Place", root);
        return root;
    }
}
