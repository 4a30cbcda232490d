/*
 * Lights the quay scene and builds its five maps, each tied to a path by its Template attribute. A
 * map method gives MapBuilder a stage number, the shared look and a plan, then chains Start and
 * Put, and the builder's implicit conversion to Node hands back the root. The stage number picks
 * the objective rows and also seeds the random houses and cars, so changing it changes both.
 */
namespace Vornic.Content;

/// <summary>A blue evening on the quays.</summary>
static class Harbour
{
    static readonly Theme look = new("quay", ["house_slate", "house_sand"], ["barrier", "crate"], "barrier", ["car_blue", "car_cream"]);

    [Template("Scenes/harbour")]
    static Node Scene()
    {
        var root = new Node();
        new Node("Sun", root) { Forward = new(-.5f, -.3f, 1) }.Add<Sun>(s => { s.Color = 0xffb27a; s.SkyColor = 0x6f86c8; s.FogColor = 0x4c5a86; });
        return root;
    }

    /// <summary>
    /// With two rows of two, block centres lie 16 from the middle either way, so this start is just
    /// below the centre of the lower left block.
    /// </summary>
    [Template("Prefabs/MapData/harbour_01")]
    static Node First() => new MapBuilder(100006, look,
        "ss",
        "s.")
        .Start(-16, -18)
        .Put("crate", -20, 4).Put("crate", -20, 5, 10).Put("crate", -11, 12).Put("drum", 4, 12).Put("drum", 5, 12.5f).Put("car_blue", 16, 19, 80);

    [Template("Prefabs/MapData/harbour_02")]
    static Node Second() => new MapBuilder(100007, look,
        "so",
        "ss")
        .Start(-16, -16)
        .Put("crate", -13, 0).Put("crate", 20, 10).Put("crate", 20.9f, 10).Put("drum", 10, 20).Put("car_cream", 0, -13, 85).Put("barrier", 16, -3);

    /// <summary>
    /// Crystals finds its objective with First, so it throws unless stage 100008 has a
    /// crystal-guarding row.
    /// </summary>
    [Template("Prefabs/MapData/harbour_03")]
    static Node Third() => new MapBuilder(100008, look,
        "oo")
        .Crystals(300, (-2.5f, 0), (2.5f, 0))
        .Start(0, -4)
        .Put("crate", -12, 6).Put("crate", 12, 6).Put("crate", -12, -6).Put("crate", 12, -6).Put("drum", 22, 0).Put("drum", -22, 0);

    [Template("Prefabs/MapData/harbour_04")]
    static Node Fourth() => new MapBuilder(100009, look,
        "ns",
        "so")
        .Start(16, -16)
        .Put("crate", 8, -22).Put("crate", 24, -10).Put("drum", -13, 10).Put("barrier", -16, -10, 12).Put("car_blue", 13, 18, 30);

    [Template("Prefabs/MapData/harbour_05")]
    static Node Fifth() => new MapBuilder(100010, look,
        "oo",
        "ss")
        .Start(-16, -16)
        .Put("crate", -20, 14).Put("crate", 20, 14).Put("crate", 0, 20).Put("drum", -10, 8).Put("drum", 10, 8).Put("car_cream", 16, -18, 88);
}
