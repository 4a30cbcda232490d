using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The harbour: quays, containers, warehouses, piers.</summary>
static class Harbour
{
    static readonly Earth ground = new(0x5a6068, 0x9a9f9e, 0x7d858a, 0x7f8660, 0xb8bab4, 0xe8e6da, 0xe8a83a) { Plates = true };
    static readonly Theme port = new(ground, Houses.Kind.Hall, "lamp_mast", "railing", ["pallets", "cargo", "drum", "tyres", "net_crates", "crate", "cable_drum", "lifebuoy"], ["bush_dry", "rubble", "tyres"], 0x2f7f94), yard = port with { Houses = Houses.Kind.Stack };

    [Template("Scenes/harbour"), Template("Scenes/lianyouchang_04")]
    static Node Scene() => new();

    /// <summary>The fishermen's quay on a clear morning.</summary>
    [Template("Prefabs/MapData/harbour_01")]
    static Node Quay() => new MapBuilder(100006, port, TimeOfDay.ClearMorning, """
        ~~~~~......####  13
        ~~~~~.........#  4
        ~~~~~......####  5
        ~~www......####  2
        ~~~~~......####  16
        """)
        .Start(0, -4)
        .Draw(g => g.Line(-3.6f, -40, -3.6f, 40, .16f, 0xe8a83a).Line(3.4f, -40, 3.4f, 40, .12f, null, 1.6f, 1.2f).Puddle(0, -7, 1.5f, .8f).Puddle(2, 5, 1, 1.4f).Puddle(-1.6f, 13, 1.2f, .7f).Stain(1, -1, .7f).Cracks(1, -3, 5, 5).Cracks(1, 12, 5, 5).Drag(1.6f, 1, -2.6f, 2.6f).Rails(.4f, -40, 40).Hatch(5.2f, .2f, 1.5f, 2.2f).Chalk(-1.8f, -9.4f, Four, 0xe8a83a, .34f, 1.1f).Drain(2.4f, 2, 2.2f).Drain(2.4f, -14, 2.2f))
        .PutAll("bollard", (-4.4f, -14, 0), (-4.4f, -9, 0), (-4.4f, -1, 0), (-4.4f, 4, 0), (-4.4f, 9.5f, 0), (-4.4f, 16, 0))
        .Afloat("cutter_blue", -7.3f, 1.4f, 3).Afloat("cutter_red", -7.4f, 12, -4).Afloat("cutter_green", -7.2f, -13.4f, 176).Afloat("boat", -9, -6.2f, 80)
        .Put("net_heap", -2.6f, 6.4f, 20, 1, false).Put("net_heap", 1.6f, -11, 80, 1, false).PutAll("net_crates", (-2.9f, -3.4f, 10), (-2.2f, -4.2f, 60), (4.4f, 2.2f, 90), (4.8f, 1.2f, 80), (-8, -5.2f, 0)).Put("forklift", 3.6f, 7.8f, 150).Put("van", 1.7f, 16.5f, 12).Put("buoys", -2.6f, 10.6f, 30).Put("lifebuoy", -4.2f, -6.6f, 90)
        .Put("container_yellow", 10.4f, 11, 90).Put("pallets", 8.6f, 8.4f, 5).Put("cargo", 10.2f, 8.2f, 12).Put("car_red", 4.4f, -8.4f, 6).Put("crane_blue", -2.9f, 25.5f, 70).Put("tyres", 5.7f, -15, 0)
        .Put("van_green", 0, 22, 84).Put("barrier", 4.8f, 21.4f, 5).Close(0, 31, 14, 19).Put("container_red", -1, -24, 88).Put("skip_blue", 4.6f, -23.4f, 96).Close(0, -32, 14, 17)
        .Lamp(5.8f, -4, 90).Lamp(5.8f, 4.8f, 90).Lamp(5.8f, 16, 90).Lamp(5.8f, -18, 90)
        .Gulls((-9, 0, 5), (-9, 14, 5), (-9.5f, -12, 6))
        .Furnish(.3f);

    /// <summary>A maze of containers in the heat of noon.</summary>
    [Template("Prefabs/MapData/harbour_02")]
    static Node Maze() => new MapBuilder(100007, yard, TimeOfDay.HotNoon, """
        ~~~~~~~~~~~~~~~~~~~  6
        ###.............###  19
        ~~~~~~~~~~~~~~~~~~~  5
        """)
        .Start(0, -13).Start(0, 6)
        .Draw(g => g.Line(-6.6f, -20, -6.6f, 18, .14f, 0xe8a83a).Line(0, -20, 0, 18, .14f, 0xe8a83a, 1.6f, 1.2f).Line(6.6f, -20, 6.6f, 18, .14f, 0xe8a83a).Stain(1, -8, .9f).Stain(-6, 3, .7f).Stain(6, 10, .8f).Cracks(0, -8, 9, 7).Cracks(0, 8, 9, 7).Hatch(0, -15.4f, 2.6f, 1.2f).Hatch(8.4f, 8, 1.5f, 2).Chalk(-7.6f, -1, One, 0xf0ece0, .36f, 1.3f).Chalk(7.6f, -8.4f, Seven, 0xf0ece0, .36f, 1.3f).Drain(0, 11, 2, true).Skid(-.6f, -17, .4f, -10.5f, .6f).Chalk(0, -5.6f, Arrow, 0xf6f2e6, .18f, 1.1f).Drag(6, -2, 6.6f, 2.4f))
        .PutAll("container_red", (-3.9f, -9.6f, 2), (11.6f, 1.4f, 0)).PutAll("container_blue", (3.9f, -10, -1), (-3.9f, 10, 0)).PutAll("container_yellow", (-11.6f, -4, 0), (3.9f, 2.4f, 0)).PutAll("container_green", (-3.9f, .4f, -2), (11.6f, -11.6f, 0)).PutAll("container_white", (-11.6f, 9.6f, 0), (3.9f, 13.6f, 2)).Put("container_orange", 11.6f, 11.4f, 0)
        .PutAll("skip_yellow", (-9.9f, -14.6f, 90)).PutAll("skip_red", (8, -4.4f, 92)).PutAll("skip_blue", (-8, 4.6f, 88))
        .Put("forklift", .2f, -2.4f, 30).Put("cargo", 1.2f, .4f, 10).Put("pallets", -9.4f, -8.2f, 4).Put("cable_drum", 9.6f, 6.2f, 20).Put("drum", -1, 5, 0).Put("drum", -.4f, 5.6f, 0).PutAll("cargo", (11.4f, 16, 5), (-9, 14, 30)).Put("cone", .8f, -7.4f, 0, 1, false).Put("cone", -.7f, -7.2f, 0, 1, false)
        .Afloat("ship_blue", -12, 22.6f).Afloat("ship_blue", 0, 22.6f).Afloat("ship_blue", 12, 22.6f).Afloat("ship_bridge", 8, 22.8f, 0, 4.1f).PutAll("bollard", (-9, 17.4f, 0), (0, 17.4f, 0), (9, 17.4f, 0), (-6, -19.4f, 0), (6, -19.4f, 0)).Afloat("boat", 4, -22.4f, 86)
        .Gulls((-6, 20, 6), (6, 21, 6), (0, -21, 6));

    /// <summary>The yard behind the warehouses, in the rain. The generators are the last that run.</summary>
    [Template("Prefabs/MapData/harbour_03")]
    static Node Warehouses() => new MapBuilder(100008, port, TimeOfDay.Rain, """
        ###################  5
        ###.............###  7
        ###.===============  3
        ###.............###  4
        ###,,,,,===,,,,,###  7
        """)
        .Crystals(700, (-2.5f, 2), (2.5f, 2))
        .Start(0, -3)
        .Draw(g => g.Damp(0, 0, 30, 30, .2f).Puddle(0, -5.4f, 1.9f, .8f).Puddle(-6, 1, 1.4f, 1).Puddle(6.4f, 7, 1.8f, .9f).Puddle(-3, 8.4f, 1.3f, .6f).Puddle(9, -2, 1.4f, .6f).Puddle(1.6f, -11, .8f, 1.4f).Line(-10, -.9f, 20, -.9f, .13f, null, 1.4f, 1.2f).Cracks(0, 3, 9, 7).Hatch(-2.5f, 2, 1.4f, 1.4f).Hatch(2.5f, 2, 1.4f, 1.4f).Drain(0, -2.4f, 5, true).Chalk(-3.4f, -5.2f, Seven, 0xf0ece0, .34f, 1.2f).Stain(-4, -4, .7f).Chalk(0, 5, Cross, 0xe8a83a, .2f, 1.5f))
        .Put("van", 8.6f, .6f, 82).Put("forklift", -7.4f, 6, 200).PutAll("cargo", (-9.6f, 9.6f, 4), (-8.2f, 9.8f, 20), (5, 10.2f, 0)).PutAll("pallets", (-10.6f, 3, 5), (9.8f, 10, 0)).Put("container_green", 11, 6.8f, 2).Put("skip_yellow", -9.4f, -10.4f, 90).Put("cable_drum", 8.6f, -10.4f, 40).PutAll("drum", (10.8f, -10.2f, 0), (11.4f, -9.6f, 0))
        .PutAll("sandbags", (-7.4f, 1.2f, 70), (7.2f, 4.4f, -60)).Put("tent_blue", -10.6f, -2.4f, 60).Put("suitcases", -8.6f, -3.8f, 30)
        .Put("container_red", 16, 1.6f, 8).Put("barrier", 16.4f, -2.6f, 82).Close(18, 0, 5, 10).Put("car_police", 0, -16, 80).Beacon(0, -16, 1.3f, 0x2f6aff, 0xff3020).Put("police_fence", -1, -13.6f, 4).Put("police_fence", 1.2f, -13.8f, -5).Close(0, -21, 10, 12)
        .Lamp(-5, -7.4f, 0).Lamp(5.4f, 9, 180).Lamp(-11.6f, -1.6f, -90).Lamp(12, -6.6f, 0).Lamp(-5, 11, 180).Lamp(3.8f, -11, 90)
        .Furnish(.35f);

    /// <summary>Piers in the sea fog: narrow planks, and water on all sides.</summary>
    [Template("Prefabs/MapData/harbour_04")]
    static Node Piers() => new MapBuilder(100009, port, TimeOfDay.SeaFog, """
        ~~~~~~~~~~~~~~~~~~~  9
        ~~~wwwwwwwwwwwww~~~  4
        ~~~www~~~~~~~www~~~  5
        ~~~wwwwwwwwwwwww~~~  4
        ~~~~~~~~www~~~~~~~~  4
        ~~~.............~~~  5
        ~~~~~~~~~~~~~~~~~~~  5
        """)
        .Start(0, -5)
        .Draw(g => g.Puddle(-4, -4, 1.3f, .5f).Puddle(5, 14, 1.2f, .5f).Puddle(0, -20, 1.8f, .8f).Stain(2, -4.6f, .5f, 0x5c1614, .5f).Drag(2, -4.6f, 6, -6.8f).Chalk(0, -12, Arrow, 0xf6f2e6, .16f, 1.1f).Cracks(0, -20, 8, 8))
        .PutAll("net_heap", (-9, -5, 20), (8.6f, 12, 70)).PutAll("net_crates", (4.4f, -1.4f, 8), (5.3f, -1.5f, 50), (-4, 16.4f, 0), (-11.6f, 6, 90)).PutAll("crate", (-5, -7.2f, 10), (11.6f, 5, 5)).Put("buoys", 10.6f, -6.6f, 0).Put("buoys", -11, 15.4f, 90).Put("lifebuoy", -2.4f, -.8f, 180).Put("lifebuoy", 3.4f, 17.2f, 180).Put("drum", -11.8f, -1, 0)
        .PutAll("bollard", (-12.4f, 2, 0), (12.4f, 8, 0), (-6, -7.6f, 0), (6.6f, -7.6f, 0), (0, 17.4f, 0), (-8, 17.4f, 0))
        .Afloat("cutter_red", -3.6f, 5.4f, 86).Afloat("cutter_blue", 3.8f, 4.6f, 268).Afloat("cutter_green", 15.6f, 4, 4).Afloat("boat", -15.2f, 11, 8).Afloat("boat", 6, -12, 60).Afloat("cutter_blue", -8.6f, -11.8f, 88).Afloat("cutter_red", 1, 21, 94)
        .Put("car_cream", -6, -20, 70).Put("van_green", 7, -21, 100).Put("container_blue", -11, -20.4f, 4).Put("pallets", 2.6f, -18, 10).Put("cargo", 11.4f, -18, 0)
        .Lamp(-7.4f, -.8f, 180).Lamp(7.4f, -.8f, 180).Lamp(-12.4f, 12, -90).Lamp(12.4f, 13, 90).Lamp(2.6f, -11, 90).Lamp(-4, -17, 180).Lamp(0, 10.8f, 0)
        .Air("mist", .6f, (0, -5), (-9, 5), (9, 5), (0, 14), (0, -18)).Gulls((-1, 5, 3.5f), (12, -12, 5));

    /// <summary>The terminal at sundown, under the freighter that should have taken them all.</summary>
    [Template("Prefabs/MapData/harbour_05")]
    static Node Terminal() => new MapBuilder(100010, yard, TimeOfDay.Sundown, """
        ~~~~~~~~~~~~~~~~~~~~~  6
        ###...............###  3
        ###..===========..###  14
        #####,,,,===,,,,#####  7
        """)
        .Start(0, -9)
        .Draw(g => g.Line(-15, 15.2f, 15, 15.2f, .2f, 0x3a3e46).Line(-15, 13.4f, 15, 13.4f, .2f, 0x3a3e46).Line(-15, 11.6f, 15, 11.6f, .16f, 0xe8a83a).Line(-5, -14, -5, 11, .13f, null, 1.6f, 1.2f).Line(5, -14, 5, 11, .13f, null, 1.6f, 1.2f)
            .Puddle(-2, -6, 1.6f, .9f).Puddle(4, 3, 2, 1).Puddle(-7, 6, 1.6f, .8f).Puddle(8, -9, 1.2f, .8f).Stain(0, 0, 1).Cracks(0, -4, 10, 7).Cracks(0, 8, 10, 7).Hatch(0, -13.4f, 3, 1).Hatch(-8, 7, 1.6f, 2).Chalk(7.4f, -6, One, 0xe8a83a, .4f, 1.5f).Chalk(0, 4, Sos, 0xf6f2e6, .24f, 2).Skid(2, -16, 0, -10, .5f))
        .Afloat("ship_red", -18, 19.8f).Afloat("ship_red", -6, 19.8f).Afloat("ship_red", 6, 19.8f).Afloat("ship_red", 18, 19.8f).Afloat("ship_bridge", -9, 20, 0, 4.1f)
        .Put("crane_yellow", 11, 13.4f, 10).Put("crane_yellow", -12, 13.4f, -14).PutAll("bollard", (-6, 17.2f, 0), (0, 17.2f, 0), (6, 17.2f, 0))
        .Put("container_blue", -10.4f, 3, 4).Put("container_orange", 10.8f, 4.4f, -3).Put("skip_green", -6.4f, -11, 70).Put("container_white", 11.6f, -7, 2).Put("container_red", -12.4f, -7.6f, 0).Put("skip_yellow", 4.6f, 9, 84)
        .PutAll("suitcases", (-2.6f, 10, 10), (1, 11, 70), (-4.6f, 8.6f, 140)).Put("pram", .8f, 8.4f, 30).Put("bus", 8, -12.6f, 72).Put("forklift", -7, -2, 40).PutAll("cargo", (6.8f, -1.6f, 10), (7.9f, -1.2f, 30)).Put("barrier", -1, 6.8f, 8).Put("cable_drum", -6.6f, 8.2f, 60)
        .Put("police_fence", -1, -18.2f, 4).Put("police_fence", 1.1f, -18, -5).Close(0, -24, 10, 12)
        .Lamp(-5, -4, 0).Lamp(5, -5, 0).Lamp(-5, 10.8f, 0).Lamp(7, 11, 0).Lamp(-9, -13, 0)
        .Gulls((0, 18, 6), (8, 19, 5));

    /// <summary>Something in the water, whose line is so far below the quay.</summary>
    static MapBuilder Afloat(this MapBuilder map, string shape, float x, float y, float turn = 0, float above = 0) => map.Put(shape, x, y, turn, 1, false, above - 1.1f);
}
