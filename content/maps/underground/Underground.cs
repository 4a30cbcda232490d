using static Vornic.Content.UndergroundFloors;

namespace Vornic.Content;

/// <summary>The underground: tiled stations, building sites, and caves. All of it is dark.</summary>
static class Underground
{
    // . clay   m mould   r cave floor   b ballast   c concrete   t tread plate   p platform   o, y octagons
    static readonly Earth ground = new(
        Kerb: 0x6c6a60,
        Paint: 0x9c9888,
        Yellow: 0x9c8038,
        new('.', Clay, 0x504238),
        new('r', Clay, 0x443c54, Verge.Ragged),
        new('m', Clay, 0x2c484c, Verge.Ragged),
        new('b', Tracks.Ballast, 0x34343a),
        new('c', Materials.Plates, 0x464c58),
        new('t', Treads, 0x3c485c, Verge.Border),
        new('p', Materials.Slabs, 0x545458, Verge.Border),
        new('o', Octagons, 0x4c5058),
        new('y', Octagons, 0x544a44)
    );

    public static readonly Theme Station = new(
        ground,
        Vaults.GreenTiles,
        "lamp_metro",
        "railing",
        ["snack_machine", "bin", "briefcases", "toadstools", "ticket_machine", "rubbish"],
        ["scree"]
    )
    {
        Ambience = "ambience_underground",
        LampColor = 0xffd8a0,
        Water = 0x143840,
        Stems = [("tall_toadstool", .4f)],
        Litter = ["briefcases", "busker", "toadstools", "toadstools_violet", "scree", "cocoon", "upagain_spill"],
    };

    public static readonly Theme Substation = Station with
    {
        Houses = Vaults.Concrete,
        Lamp = "lamp_works",
        LampColor = 0xa8c8ff,
        AtWalls = ["control_desk", "accumulators", "relay_cabinet", "toadstools"],
    };

    public static readonly Theme Tunnel = Substation with
    {
        Houses = Vaults.Rock,
        LampColor = 0xffb870,
        AtWalls = ["scree", "cave_boulder", "scree", "cocoon"],
    };

    public static readonly Theme Cave = Tunnel with { AtWalls = ["toadstools", "stalagmites", "toadstools_violet", "scree"] };

    // There is no sun underground. This light stands for the lamps that still burn.
    public static readonly TimeOfDay NightLights = Indoors(0xecf4e4, 0x748890, 0x0c1c18),
        Fluorescent = Indoors(0xf0e8f4, 0x807c9c, 0x181420),
        ArcLight = Indoors(0xb0ccff, 0x5c74b0, 0x0c1430),
        WorkLights = Indoors(0xffe4c4, 0x7c7890, 0x24140c) with { Lit = .2f },
        Foxfire = Indoors(0xb8d8f8, 0x7468b4, 0x141030),
        Sodium = Indoors(0xffecc8, 0x78809c, 0x1c1408);

    static TimeOfDay Indoors(uint light, uint walls, uint gloom) => new(light, .85f, walls, gloom, new(.25f, -.35f, 1)) { Lit = 1, Lamps = 5 };

    [Registers]
    static void Register() => FightGround.AddScenes("underground");

    [Vista(6)]
    static Vista FromAfar() => new(0x101c30, 0x48b0a8, 0x24505c, 0x14242e) { Skyline = TunnelMouth };

    /// <summary>Adds a light that can be seen from far away in the dark. A map can have eight of them, and one with a boss seven.</summary>
    public static MapBuilder Clearing(this MapBuilder map, float x, float y) => map.Live(x, y, n => n.Add<HoleInDarkness>());

    /// <summary>Adds toadstools at each of these places, with their roots in the floor.</summary>
    public static MapBuilder Mould(this MapBuilder map, params ReadOnlySpan<(float X, float Y)> places)
    {
        foreach (var (i, (x, y)) in places.ToArray().Index())
            map.Put(i % 3 == 2 ? "toadstools_violet" : "toadstools", x, y, x * 70 + y * 130).Draw(g => g.Mycelium(x, y, 1.9f));
        return map;
    }

    /// <summary>Adds a toadstool as high as a door, which lights the ground around it.</summary>
    public static MapBuilder TallToadstool(this MapBuilder map, float x, float y, bool violet = false) =>
        map.Put(violet ? "tall_toadstool_violet" : "tall_toadstool", x, y, x * 9, .85f)
            .Live(x, y - 1, n => n.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (violet ? Fungi.Violet : Fungi.Teal, 5, 1.5f)), 1.2f)
            .Air("foxfire_motes", 1.5f, (x, y))
            .Draw(g => g.Mycelium(x, y, 3.8f));

    /// <summary>Adds the belongings of a group of waiting commuters.</summary>
    public static MapBuilder Dormitory(this MapBuilder map, float x, float y) =>
        map.Draw(g => g.Newspapers(x, y, 2, 7))
            .Put("briefcases", x + 1.5f, y - 1.2f, x * 40)
            .Mould((x - 1.7f, y + .6f), (x + 1.2f, y + 1.8f))
            .Air("foxfire_motes", 1, (x, y))
            .Clearing(x, y);

    static void TunnelMouth(Brush b, Vista vista, Random dice)
    {
        b.Ink(vista.Far).Box(-Vista.Reach, -150, 2 * Vista.Reach, 152); // wall
        for (float x = -Vista.Reach; x < Vista.Reach; x += 22)
            b.Ink(0x88c8b8, .1f + .06f * dice.Next(3)).Box(x, -58, 20, 14).Box(x + 11, -42, 20, 14); // tiles
        for (float x = -380; x < Vista.Reach; x += 190)
            b.Transformed(
                x,
                0,
                1,
                0,
                b => b.Ink(0x58948c).Path("M-76 2 V-62 C-76 -160 76 -160 76 -62 V2 Z").Ink(0x080e18).Path("M-65 2 V-62 C-65 -146 65 -146 65 -62 V2 Z")
            ); // arches
        b.Ink(0xb04434).Box(-42, -100, 84, 94, 18).Ink(0xffdc98).Box(-32, -84, 28, 30, 4).Box(4, -84, 28, 30, 4); // train with its windows
        b.Ink(0xfff4d0).Dot(-25, -28, 7).Dot(25, -28, 7).Ink(vista.Near).Box(-36, -10, 72, 12); // lamps and frame
        foreach (var (x, high) in (ReadOnlySpan<(float, float)>)[(-88, 52), (-66, 26), (84, 38), (-250, 70), (130, 64), (270, 44)])
            b.Ink(0xa8c8b8).Box(x - 3, -high, 6, high + 2).Ink(Rot.Foxfire).Oval(x, -high, high * .42f, high * .17f); // toadstools
    }
}
