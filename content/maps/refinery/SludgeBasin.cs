/*
 * Builds one refinery map from two descriptions: a drawing in characters for the ground, and Dress
 * for what is painted and placed on it. The Map constructor receives Dress as a callback, together
 * with a fixed seed. Paint and props have separate coordinates around one origin in the middle of
 * the deck, so moving one doesn't move the other.
 */
namespace Vornic.Content;

/// <summary>A landing deck in the basin for the refinery's waste, with fire engines.</summary>
static class SludgeBasin
{
    /// <summary>
    /// The positions in Dress fit cells of 2 units, with each row repeated by the number behind it.
    /// So 33 rows run from y 33 down to -33, and the 6 rows of wall end at 21, just behind the
    /// outfalls at 20.6.
    /// </summary>
    const string Drawing = """
        #######################  6
        ###~~~~~~~~~~~~~~~~~###  3
        ###~~~~~.......~~~~~###
        ###~~~...........~~~###
        ###~~...ggggggg...~~###  2
        ###~~..gg=====gg..~~###
        ###~~..g=======g..~~###  5
        ###~~..gg=====gg..~~###
        ###~~...ggggggg...~~###  2
        ###~~~...........~~~###
        ###~~~~~.......~~~~~###
        ###~~~~~~~ggg~~~~~~~###  4
        ###,,,,,,,===,,,,,,,###  5
        """;

    public static readonly Map Map = new(Refinery.Works, Seed: 100025, Drawing, Dress);

    // Three toes and a heel.
    const string Footprint = "M0 -.4 L0 .6 M0 -.4 L-.55 .4 M0 -.4 L.55 .4";

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.KeepClear(0, 0, 4.2f).PipeTrench(0, 4.6f, 0, 15).PipeTrench(-13, 0, -4.6f, 0).PipeTrench(4.6f, 0, 13, 0);
            g.Spill(3.4f, 12, 1.8f)
                .Spill(-9.6f, 4, 1.3f)
                .Spill(6, -8, 1.2f)
                .Slick(-3.6f, -5.4f, 1.4f)
                .Slick(4.4f, 4.4f, 1.3f)
                .Slick(-4, 9, 1.2f)
                .Slick(10, -4, 1);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(2.4f, 8.6f), (4.4f, 8.2f), (-5.4f, 3.2f), (-3.4f, 3.6f), (1.6f, -6.4f), (3.6f, -6)])
                g.Chalk(x, y, Footprint, 0x1c120c, .26f);
            g.Puddle(-6, -2.6f, 1, .8f).Puddle(1, -12, 1.5f, .7f).Puddle(7, 6.6f, 1, .7f);
        });

        map.Put("outfall", -5, 20.6f, 180, solid: false).Put("outfall", 4, 20.6f, 180, solid: false);
        map.Put("outfall", -16.6f, 3, -90, solid: false).Put("outfall", 16.6f, -3, 90, solid: false);
        foreach (
            var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)
                [(-2, 17, 20), (8.6f, 15.4f, 70), (-15, -4, 0), (15, 6, 40), (-6, -18, 10), (7, -17.4f, 60)]
        )
            map.Put("syrup_tote", x, y, turn, 1, false, -1.6f);
        map.Air("mist", .2f, (0, 18), (-15, 0), (15, 0));

        map.Flare(-6, 14)
            .Flare(6, 14)
            .Put("pump_set", -12.4f, 5.2f, 90)
            .PutAll("syrup_tote", (-10.5f, 12.1f, 5), (-9.8f, -11, 45))
            .Put("heat_exchanger", 11.9f, 8.7f)
            .Put("gas_vessel", -11.5f, -9.3f, 45)
            .Put("pipe_manifold", 12.4f, -5.4f, 90);
        map.Steaming("steam_vent", -7.4f, 0).Steaming("steam_vent", 7.4f, 0);
        // Read as centre and size, Close covers y -33 to -15, from the lower edge of the drawing
        // to the end of the narrow strip. The engine stands inside it, and the barriers line its
        // upper end at -15.4.
        map.Put("works_fire_engine", 0, -17.8f, 8).Beacon(0, -16.4f, 2.1f, 0x2f6aff, 0x2f6aff).Close(0, -24, 8, 18);
        map.PutAll("barrier", (-2.4f, -15.4f, 5), (2.6f, -15.4f, -7));
        map.Put("fire_hose", -.6f, -13, 110).Put("fire_hose", -3.4f, 10.4f, 60).PutAll("hard_hats", (-2.4f, 12.6f, 0), (4.6f, -3.6f, 130));
        map.Lamp(-5, -9.4f, -45).Lamp(5, -9.4f, 45).Lamp(-7.4f, 7.4f, -135).Lamp(7.4f, 7.4f, 135);
    }
}
