/*
 * Lays out a yard crossed by curving tracks, with wrecked wagons at the bottom and coal heaps and
 * standing wagons around the open middle. Map passes Drawing and Dress to its constructor, and
 * Dress paints the tracks before it puts anything on them. The tracks are path strings in map
 * units, and the wagons, engine and buffer stops repeat their numbers, so a track can't be moved
 * alone. Wagons, Signal and Weeds are RailYard's extension methods and return the builder for
 * chaining.
 */
namespace Vornic.Content;

/// <summary>A wide black coal yard, in which a train with new cars has run through the buffers.</summary>
static class CoalYard
{
    /// <summary>
    /// The x of the leftmost track. The path string in Dress writes -17.2 out again, so change
    /// both.
    /// </summary>
    public const float MainLine = -17.2f;

    const string Drawing = """
        ####,,,,,,,,,,,,,,,,,,######  9
        ####,,,.....cccccccc..######  4
        ####,,,...cccccccccc..######  5
        ####,,,..cccccccccc...######  3
        ####,,,.cccccccccc...o######  4
        ####,,,..cccccc.....oo######  3
        ####,,,,,,,,,,,,,,,,,,######  8
        """;

    public static readonly Map Map = new(RailYard.Yard, Seed: 100014, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Track("M-17.2 -36 V36").Track("M-11.6 -36 V-6 C-11.6 6 -6 8 -6 20 V36", "M-11.6 -8 V36").Track("M12.6 36 V-8");
            // The first path ends at (1, -9), where the buffer stop at (1.6, -8.4) stands knocked
            // askew. The second ends at (3, 17), just before the one at (3, 17.2).
            g.Track("M-2 -36 V-20 C-2 -14 1 -12 1 -9", "M-2 -24 C-2 -16 -2.6 -10 -2.6 -2 C-2.6 6 3 8 3 17");
            g.Track("M12.6 2 C12.6 -4 5.4 -2 5.4 -12 V-36");
            g.Skid(1, -9, 5, 1, -1.4f).Skid(0, -8, -5, 3, 1.6f).Skid(-2, 6, 7, 12, 2).Skid(9, -14, 9, -3, 2);
            g.Puddle(3, 5, 1.5f, .8f).Puddle(-6, -10, 1.2f, .7f).Puddle(8, -8, .9f, 1.2f).Stain(2, -7, 1.2f, 0x101014, .5f);
            g.Leaves(6, 12, 7, 260, 0x1c1d24, 0x464a58).Leaves(-4, -2, 9, 300, 0x1c1d24, 0x464a58).Leaves(7, -4, 7, 160, 0x1c1d24, 0x464a58); // coal
        });

        // The crashed train.
        map.Put("car_wagon", -1.4f, -16.4f, -14).Put("car_blue", -1.4f, -16.4f, -14, height: .85f);
        // Wagon and car share place and turn, and the height of .85 lifts the car onto the wagon's
        // bed. Move or turn both alike.
        map.Put("car_wagon", -2, -22.4f).Put("car_cream", -2, -22.4f, height: .85f);
        map.Put("wheelset", 2.6f, -13.4f, 35).Put("buffer_stop", 1.6f, -8.4f, 140);
        map.Put("car_burnt", 8.6f, -19, 84).Air("smoke_column", .8f, (8.6f, -19));

        map.PutAll("coal_heap", (6.6f, 6.6f, 0), (-6, -1, 120));
        map.Put("coal_heap", -1, 20.6f, 40, 1.6f).Put("coal_heap", 10, 16.8f, 0).Put("coal_heap", 4, 21.4f, 90, 2).Put("buffer_stop", 3, 17.2f, 180);
        map.Wagons(12.6f, 4, 0, "coal_wagon", "coal_wagon_grey", "coal_wagon", "coal_wagon");
        map.Put("coal_heap", 14.9f, 2.6f, 60); // closes the space behind the wagons, where no monster could reach the hero
        map.Put("buffer_stop", 12.6f, -8);
        map.Put("steam_engine_rust", -11.6f, 21.6f, 180).Put("water_crane", -13.7f, 15, -90);
        // The track bends until it reaches (-6, 20) and is straight from there, so a row that
        // starts at y 21.4 fits it.
        map.Wagons(-6, 21.4f, 0, "coal_wagon_grey", "van_upagain");
        map.Put("water_tower", 9, 21.4f).Put("sleeper_stack", -3.8f, -18.8f, 20).Put("upagain_pallet", 14.2f, -19, 10).Put("upagain_spill", 11, -12.4f);
        map.Put("handcar", 2.5f, 10.6f, -20)
            .PutAll("upagain_spill", (-.4f, 7.4f, 70), (4.4f, -1.6f, 200))
            .Put("mail_sacks", -4.6f, -6)
            .Put("point_lever", -.6f, -4.6f);
        // Signal shows red unless clear is passed, so the second one is red.
        map.Put("point_lever", -9.6f, -5).Signal(-13.9f, -10, clear: true).Signal(10.4f, -1);
        map.Lamp(-13.9f, 1, -90).Lamp(15.1f, -3.8f, 90);
        map.Weeds((-9, -13), (-13, -17), (6, -15), (14.6f, -10.6f), (-9, 9), (10.4f, -6), (-3, 15), (1, 1));
        map.Furnish(.3f);
    }
}
