using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>An old town, each stage in another corner of it and at another hour.</summary>
static class OldTown
{
    static readonly Theme town = new(new(0x60646b, 0xa69c90, 0x8f857a, 0x6a7f4c, 0xc9c1b0, 0xeae4d2, 0xe0b848), Houses.Kind.Town, "lantern", "railing",
        ["planter_red", "planter_yellow", "planter_violet", "bin", "barrels", "bicycle", "rubbish", "post_box", "bench"], ["bush", "bush_dry", "flower_bed", "washing"], 0x3f6f78) { Rail = "railing" };

    [Template("Scenes/oldtown"), Template("Scenes/city_02")]
    static Node Scene() => new();

    /// <summary>The main street on an evening that began like any other.</summary>
    [Template("Prefabs/MapData/oldtown_01")]
    static Node MainStreet() => new MapBuilder(100001, town, TimeOfDay.Evening, """
        ####..===..####  16
        ####..===..ooo#  5
        ####..===..####  5
        #ooo..===..####  4
        ####..===..####  9
        """)
        .Start(-1, -6)
        .Draw(g => g.Rails(1.5f, -40, 40).Line(-1, -40, -1, 40, .13f, null, 1.4f, 1.2f).Zebra(0, -13, 3).Zebra(0, 9, 3).Manhole(-2, -3).Patch(-1.6f, 2.5f, 1, .7f).Cracks(-1, -4, 3, 7).Cracks(0, 12, 3, 5)
            .Puddle(-2.1f, -8.5f, 1, .6f).Stain(2, -3, .6f).Leaves(-4, -7, 4, 90).Leaves(4, 4, 4, 80).Leaves(-5, 10, 3, 60).Drag(-1, 5, 1, 8.5f).Chalk(5.2f, -7, Hopscotch, 0xf8d0d8))
        .Put("tram", 1.5f, 12.5f, 3).Put("car_blue", -2.4f, 6, 14).Put("taxi", 2.2f, -17, 172).Put("car_cream", -2.2f, -22, 30)
        .Cafe(9.8f, 3.2f, 0, "parasol_red").Put("piano", 8.2f, -1.8f, 200).Put("ad_column", -5.4f, 2.6f).Put("street_clock", 5.6f, 8.2f, 90).Put("pram", -4.2f, -5.6f, 50)
        .Put("stall_red", -10.6f, -14.4f, 180).Put("stall_green", -10.2f, -18.4f, 90).Put("crate", -7, -19, 20).Put("tree_autumn", -5.6f, -9.5f, 0, 1.15f).Put("tree_autumn", 5.6f, -11.5f, 70, 1.2f).Put("tree_autumn", -5.6f, 13, 30, 1.1f)
        .PoliceLine(0, 20, 0, 5).Close(0, 30, 30, 20).Put("bus", 0, -28.5f, 84).Close(0, -34, 30, 9).Put("car_burnt", 2, 30, 30)
        .Lamp(-4, -1).Lamp(4, -5).Lamp(-4, 8.5f).Lamp(4, 16).Lamp(4, -15).Lamp(-4, -17)
        .Air("falling_leaves", 5, (-3, -6), (2, 10))
        .Furnish(.32f);

    /// <summary>Where two streets meet, in the rain.</summary>
    [Template("Prefabs/MapData/oldtown_02")]
    static Node Crossing() => new MapBuilder(100002, town, TimeOfDay.WetMorning, """
        ########..===..########  14
        ..........===..........
        =======================  3
        ..........===..........
        ########..===..########  16
        """)
        .Start(0, -5).Start(0, 10)
        .Draw(g => g.Zebra(0, 8.6f, 3).Zebra(0, -4.6f, 3).Zebra(-4.7f, 2, 3, true).Zebra(4.7f, 2, 3, true).Line(0, 10, 0, 36, .13f, null, 1.4f, 1.2f).Line(0, -6, 0, -36, .13f, null, 1.4f, 1.2f).Line(6.5f, 2, 24, 2, .13f, null, 1.4f, 1.2f).Line(-6.5f, 2, -24, 2, .13f, null, 1.4f, 1.2f)
            .Damp(0, 0, 30, 40, .22f).Puddle(-1.2f, -1.6f, 1.7f, .9f).Puddle(1.8f, 6, 1.3f, .6f).Puddle(-1.6f, -10, 1.1f, 1.6f).Puddle(9, 1, 1.8f, .7f).Puddle(-10, 3.6f, 1.5f, .7f).Puddle(1.7f, 14, .8f, 1.5f).Puddle(5, -9, .9f, .6f).Puddle(-5, 11, .8f, 1).Manhole(1.2f, 1.2f).Cracks(0, 2, 4, 8))
        .Ambulance(-1.8f, 4.4f, 38).Put("traffic_light", 3.7f, 5.8f, 200).Put("traffic_light", -3.7f, -1.9f, 20).Put("traffic_light", 3.7f, -1.9f, 110).Put("car_red", 8.5f, 3.2f, 80).Put("taxi", -9.5f, .4f, 262).Put("van", 1.7f, -14, 176).Put("car_blue", -1.5f, 15, 12)
        .Put("bus_stop", 5.8f, -8, 90).Put("ad_column", -5.3f, 6.6f).Put("phone_box", 5.5f, 12, 90).Put("shopping_cart", -4.6f, -6.4f, 60).Put("suitcases", 4.6f, -12.4f, 30).Put("bicycle", -5.4f, -12, 10)
        .PoliceLine(0, 20, 0, 5).Close(0, 30, 46, 18).Put("car_burnt", -1, -25.5f, 75).Put("barrier", 2, -25, 8).Put("barrier", -2.5f, -23.4f, -6).Close(0, -31, 46, 10)
        .Put("bus", 18.6f, 2, 4).Close(20.6f, 2, 5, 12).Put("van_green", -18.4f, 3.6f, -8).Put("car_cream", -18.6f, -.2f, 12).Close(-20, 2, 6, 12)
        .Lamp(-5, -4).Lamp(6.5f, 6.4f, 90).Lamp(-4, 14).Lamp(4, -16).Lamp(-12, -2.2f).Lamp(13, -2.2f)
        .Furnish(.25f);

    /// <summary>A square at noon, with a wedding that ended early.</summary>
    [Template("Prefabs/MapData/oldtown_03")]
    static Node Square() => new MapBuilder(100003, town, TimeOfDay.AutumnNoon, """
        #####################  5
        ####ooooooooooooo####  4
        ==ooooooooooooooo####  3
        ####ooooooooooooo####  4
        ####,,,,,...,,,,,####  2
        ####,,,,,...,,,,,####  6
        """)
        .Start(0, -4)
        .Draw(g => g.Leaves(-8, 6, 6, 260).Leaves(8, 7, 6, 260).Leaves(-8, -4, 6, 240).Leaves(8, -5, 6, 240).Leaves(0, 2, 9, 140).Puddle(3.6f, -2.4f, .9f, .5f).Chalk(2.6f, -5, Heart, 0xf090a0, .12f, 1.2f).Chalk(6.4f, -3.4f, Smile, 0xf4dc70))
        .Put("fountain", 0, 2.5f).Live(0, 2.5f, n => n.Add<Particles>(p => p.Recipe = "fountain"), 3.2f)
        .PutAll("tree_autumn", (-9.5f, 9, 0), (9.4f, 9.5f, 90), (-9.6f, -2, 40), (9.6f, -2.5f, 200)).PutAll("tree", (-9.4f, 3.6f, 20), (9.6f, 3.6f, 130))
        .Wedding(0, 8, 0).Put("car_wedding", 6.4f, 6, 24).Put("wedding_garland", 6.4f, 6, 24, 1, false)
        .Cafe(-5.4f, -6.2f, 0, "parasol_yellow").Put("stall_blue", -10.5f, -6, 90).Put("stall_red", 10.6f, -6.5f, -90).Put("stall_green", 11, 1, -90).PutAll("bench", (-5, 3, 90), (5, 1.6f, -90)).Put("statue", -7, 6.5f, 200)
        .Put("van_green", -15, 3.2f, 85).Close(-18, 3, 6, 8).Close(0, -17, 8, 12).Put("police_fence", -1, -10.4f).Put("police_fence", 1.1f, -10.6f, 8)
        .Air("falling_leaves", 5, (-6, 4), (6, 4), (0, -5))
        .Furnish(.3f);

    /// <summary>Blue hour on the canal. Those who camp here need their light.</summary>
    [Template("Prefabs/MapData/oldtown_04")]
    static Node Canal() => new MapBuilder(100004, town, TimeOfDay.BlueHour, """
        ####..===..########  13
        ####oooooooooooo###  6
        ####............###  2
        ~~~~~~~~ooo~~~~~~~~  4
        ...................  3
        ###################  6
        """)
        .Crystals(300, (-2.2f, 5.4f), (2.2f, 4.2f))
        .Start(0, 1)
        .Draw(g => g.Line(-4, 8, -4, 36, .13f, null, 1.4f, 1.2f).Puddle(-1, 2.2f, 1.4f, .6f).Puddle(7, 6, 1.1f, .7f).Puddle(-4.6f, 12, .8f, 1.3f).Puddle(3, -11, 1.6f, .6f).Leaves(-7, 1, 4, 90).Leaves(9, 3, 5, 90).Chalk(2, .4f, Sos, 0xf6f2e6, .14f, 1.1f).Cracks(0, 4, 6, 8))
        .Camp(10, 7, 10).Put("lamp_string", 9, 11.4f, 4, 1, false, 2.7f).Put("lamp_string", 3.2f, 11.6f, -2, 1, false, 2.7f).Put("couch", -7.6f, 5, 70).Put("radio", -6.2f, 6.5f, 160).Put("car_red", -2.6f, 15, 8).Put("van", -5.3f, 20, 176)
        .PutAll("sandbags", (-7.4f, .2f, 20), (7.4f, .2f, -14)).Put("crate", 11.4f, 1, 15).Put("crate", 12.2f, .9f, 40).Put("barrels", -9.2f, 2.6f)
        .Put("police_fence", -5.5f, 24).Put("police_fence", -3.4f, 24.3f, 9).Put("police_fence", -7.6f, 24.2f, -8).Close(0, 30, 40, 10)
        .Put("boat", -10, -5.4f, 84, 1, false, -1.2f).Put("boat", 9.5f, -6.6f, 98, 1, false, -1.2f).Close(-17.5f, -12, 3, 10).Close(17.5f, -12, 3, 10)
        .Lamp(-9.4f, -.6f).Lamp(4.6f, -.6f).Lamp(-8, 9.2f).Lamp(12, 1.4f).Lamp(-8, 17).Lamp(-5, -13)
        .Furnish(.3f);

    /// <summary>Lanes in the fog, up to the court with the old general.</summary>
    [Template("Prefabs/MapData/oldtown_05")]
    static Node Lanes() => new MapBuilder(100005, town, TimeOfDay.Fog, """
        ################  5
        ###oooooooooo###  8
        ######ooo#######  6
        ###oooooo#######  3
        ###ooo##########  4
        ###ooooooooo####  3
        #########ooo####  6
        ####,,,,,ooo,,,#  4
        """)
        .Start(5, -22)
        .Draw(g => g.Puddle(5, -17, .9f, 1.2f).Puddle(-4, -9.4f, 1.5f, .7f).Puddle(-1, 8, .8f, 1.2f).Puddle(3, 21, 1.6f, .9f).Leaves(4, -20, 4, 80).Leaves(-6, -7, 4, 80).Leaves(-5, 22, 5, 160).Drag(5, -13, 1, -9.5f).Drag(-1, 3, -1, 8).Chalk(-6.6f, -2, Arrow, 0xf6f2e6, .16f, 1.2f).Chalk(-1, 12.2f, Cross, 0xe05040, .18f, 1.3f))
        .Put("statue", 0, 22, 180).Put("barrels", 7, -18).Put("shopping_cart", 3.6f, -10.6f, 40).Put("rubbish", -8.6f, -11).Put("bicycle", -9.3f, 0, 8).Put("crate", 1.2f, 5, 12).Put("suitcases", -1.9f, 11, 50)
        .PutAll("tree_autumn", (-7.5f, 24.5f, 0), (7.6f, 24, 120)).PutAll("bench", (-3.4f, 22, 90), (3.4f, 22, -90)).Put("car_burnt", 7, 17, 60).Put("stall_red", -8.4f, 18, 90)
        .Put("barrier", 3.9f, -25.4f, 4).Put("barrier", 6.3f, -25.7f, -7).Put("car_burnt", 5, -31, 70).Close(5, -32.5f, 20, 13)
        .Lamp(2.5f, -19).Lamp(7.4f, -11.4f).Lamp(-9.4f, -7).Lamp(-4.6f, 3.4f).Lamp(-3.4f, 9.6f).Lamp(-6, 20).Lamp(6, 20)
        .Air("mist", .8f, (5, -18), (-4, -8), (0, 6), (0, 20))
        .Furnish(.36f);
}
