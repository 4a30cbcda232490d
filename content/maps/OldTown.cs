/*
 * Builds a sunlit scene and five town maps, each tied to a path by its Template attribute. The
 * maps share look, and each passes its own stage number, which selects the objectives and seeds
 * MapBuilder's random picks. A Put shape blocks the way only if its name begins with a footprint
 * entry, as tree_autumn does with tree.
 */
namespace Vornic.Content;

/// <summary>A late afternoon among brick houses.</summary>
static class OldTown
{
    static readonly Theme look = new("street", ["house_brick", "house_sand", "house_slate"], ["barrier", "tree", "tree_autumn"], "barrier", ["car_blue", "taxi", "car_cream"]);

    [Template("Scenes/oldtown")]
    static Node Scene()
    {
        var root = new Node();
        new Node("Sun", root) { Forward = new(.45f, -.5f, 1) }.Add<Sun>();
        return root;
    }

    [Template("Prefabs/MapData/oldtown_01")]
    static Node First() => new MapBuilder(100001, look,
        "s",
        "s")
        .Start(0, -8)
        .Put("car_blue", -3, 10, 20).Put("car_red", 3.4f, 4, -12).Put("taxi", 3, -14, 172).Put("car_cream", -3.2f, -22, 8)
        .Put("crate", -7, 0).Put("crate", -7.9f, .6f, 25).Put("drum", 7.4f, 12).Put("drum", 7, 13).Put("drum", -7.5f, -13)
        .Put("barrier", 0, 20, 8).Put("barrier", 2.6f, 20.4f, -5);

    /// <summary>
    /// The order of the starts matters: the first moves BornPos itself, the second becomes its
    /// child at an offset, here (16, 30) less (-16, -32), which is (32, 62).
    /// </summary>
    [Template("Prefabs/MapData/oldtown_02")]
    static Node Second() => new MapBuilder(100002, look,
        ".s",
        "ss",
        "s.")
        .Start(-16, -32).Start(16, 30)
        .Put("car_red", -13, -22, 15).Put("taxi", -19, -8, 96).Put("car_cream", 13, 12, -10).Put("crate", -9, 4).Put("crate", 8, -4, 40).Put("drum", 22, 22);

    [Template("Prefabs/MapData/oldtown_03")]
    static Node Third() => new MapBuilder(100003, look,
        "o")
        .Start(0, 0)
        .Put("tree", -7, 7).Put("tree", 7, 7).Put("tree_autumn", -7, -7).Put("tree", 7, -7).Put("barrier", 0, 9).Put("barrier", 0, -9).Put("crate", 10, 0).Put("crate", -10, 0);

    /// <summary>
    /// The square's centre is (-16, 0), so the crystals stand on either side of it. Stage 100004
    /// needs a crystal-guarding row, or Crystals throws.
    /// </summary>
    [Template("Prefabs/MapData/oldtown_04")]
    static Node Fourth() => new MapBuilder(100004, look,
        "s.",
        "os",
        "s.")
        .Crystals(260, (-18, 3), (-14, -3))
        .Start(-16, -6)
        .Put("car_blue", -24, 9, 60).Put("car_red", -13, 22, 12).Put("taxi", -19, -24, 190).Put("barrier", 4, 4, 80).Put("crate", 8, -5).Put("crate", 9, -5, 15);

    /// <summary>
    /// The lane is open only 6 units to each side, against 10 for a street, so its drums and crate
    /// keep within 4.4 of the middle.
    /// </summary>
    [Template("Prefabs/MapData/oldtown_05")]
    static Node Fifth() => new MapBuilder(100005, look,
        "o",
        "n",
        "s")
        .Start(0, -32)
        .Put("car_cream", 3, -24, 10).Put("drum", -4, -4).Put("drum", 4, 6).Put("crate", -4.4f, 10).Put("tree", -8, 38).Put("tree_autumn", 8, 38).Put("tree", 8, 26).Put("tree", -8, 26);
}
