/*
 * Builds a hall whose cables join the machines on its floor. Map passes the drawing and Dress on
 * with the Substation theme as it is. Dress paints hatches, cables and stains, then puts the
 * machines, lamps and clearings in place, with Furnish last. Cables and machines are tied only by
 * their coordinates, so whoever moves a transformer must move its cable too.
 */
namespace Vornic.Content;

/// <summary>A hall with transformers at the walls, the main switch in the middle, and a leaking roof.</summary>
static class Substation
{
    /// <summary>
    /// A cell is two units and y falls from 32 to -32, so the tread plate covers x -5 to 5 and y 6
    /// to -6.
    /// </summary>
    const string Drawing = """
        ###################  8
        ######ccccccc######  2
        #####ccccccccc#####  3
        #####cctttttcc#####  6
        #####ccccccccc#####  3
        ######ccccccc######  2
        ###################  8
        """;

    public static readonly Map Map = new(Underground.Substation, Seed: 100028, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Hatch(0, 2, 1.2f, 1.2f).Hatch(0, 12.6f, 6.6f, .4f).Drain(0, -8, 4, across: true).Drain(0, 8, 4, across: true).Manhole(-2.4f, -11);
            // These three end at y 14, just short of the transformers that stand at y 14.6.
            g.Cable("M0 2 C-1 6 1.5 9 0 14", 0x6c3428).Cable("M0 2 C-3 4 -5 9 -4.6 14").Cable("M0 2 C3 3 5 10 4.6 14", 0x2c4468);
            // The first two run to x -12 and 12, past the floor's edge at 9, so no loose end shows
            // on the floor.
            g.Cable("M0 2 C-4 1 -7 3 -12 1").Cable("M0 2 C4 0 8 2 12 -1", 0x6c3428).Cable("M0 2 C1 -3 -2 -6 -1 -9 S3 -13 2 -16", 0x2c4468);
            g.Cable("M-12 -6 C-9 -3 -7 -1 -2.1 -1.1").Cable("M12 7 C8 9 3 10 -.5 7.7").Cable("M8 -13 C6 -6 3 -3 -.1 -5.3");
            g.Stain(-2, -4, .9f, 0x101014, .5f)
                .Stain(7, 2, .7f, 0x101014, .5f)
                .Cracks(0, -11, 4, 7)
                .Cracks(-6, -6, 3, 5)
                .Cracks(6, 8, 3, 5)
                .Drag(2, -10, 6, -12);
        });

        map.PutAll("transformer", (-4.6f, 14.6f, 180), (0, 14.6f, 180), (4.6f, 14.6f, 180), (-7.8f, 1, -90), (7.8f, -1, 90), (-7.8f, 4, -90), (7.8f, 2, 90));
        map.PutAll("busbars", (-8, -2, 90), (8, -4, 90));
        map.PutAll("cable_drum", (5.8f, -14.8f, 30), (-8, -11, 100))
            .Put("accumulators", 3, -15, 10)
            .PutAll("control_desk", (-2.3f, 14.8f, 180), (2.3f, 14.8f, 180));
        map.Lamp(1.6f, -11.6f, 160).Lamp(-4.2f, 0, -90).Lamp(3.4f, 10.6f, 180).Lamp(4.4f, -3, 120).Beacon(0, 13, 2.4f, 0xffa030, 0xffa030);
        // With one from each Dormitory below, the map has six clearings.
        map.Clearing(0, 2).Clearing(0, 13).Clearing(-7.8f, 2.4f).Clearing(7.8f, 0);
        map.Put("upagain_spill", -1.6f, -13.4f, 40).Mould((-5.6f, -13), (2.4f, -2.6f), (-2.6f, 7.6f), (5, 4)).Dormitory(-6, 9).Dormitory(6, 9);
        map.Furnish(.55f);
    }
}
