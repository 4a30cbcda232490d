using Vornic;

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
        (float X, float Y)[] places =
        [
            (0, 18), (-3.5f, 18), (3.5f, 18), (-7, 17), (7, 17), (-8, 12), (8, 12), (-7, 7), (7, 7), (-6.2f, 2), (6.2f, 2), (-5.5f, -3), (5.5f, -3), (-2.5f, -9), (2.5f, -9),
        ];
        foreach (var (x, y) in places)
        {
            var point = new Node("Point", ring) { LocalPosition = new(x, y, 0) };
            point.Add<BornNode>();
            point.Add<CircleCollider>(c => { c.Radius = .5f; c.IsTrigger = true; });
        }
        return ring;
    }

    [Template("Prefabs/MapData/MapBorder/oldtown_border"), Template("Prefabs/MapData/MapBorder/city_02_border")]
    [Template("Prefabs/MapData/MapBorder/harbour_border"), Template("Prefabs/MapData/MapBorder/lianyouchang_04_border")]
    static Node Border() => new() { LocalScale = new(130, 130, 1) };

    [Template("Prefabs/MapData/oldtown_BornNode"), Template("Prefabs/MapData/city_02_BornNode"), Template("Prefabs/MapData/harbour_BornNode"), Template("Prefabs/MapData/lianyouchang_04_BornNode")]
    static Node Places()
    {
        var root = new Node();
        new Node("Place", root);
        return root;
    }
}
