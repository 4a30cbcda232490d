/*
 * Lays out one railway map as data: a drawing of the floors, and Dress, which paints the ground
 * and then sets out wagons, cargo, signals, lamps and weeds. Both go to the Map constructor with a
 * seed and the RailYard.Yard theme. Objects are tied to the painted tracks by repeated
 * coordinates, so a track that moves must take its wagons, levers and buffer stop along.
 */
namespace Vornic.Content;

/// <summary>The sidings where the wagons with coffee samples were sorted. A tank wagon leaks.</summary>
static class Sidings
{
    /// <summary>
    /// Repeats the x of the first track in Dress, whose path string spells out 11.2 itself, so the
    /// two must change together.
    /// </summary>
    public const float MainLine = 11.2f;

    const string Drawing = """
        ######,,,,,,,,,,,,,,#####  9
        ######p..........,,,#####  19
        ######g........gg,,,#####  3
        ######,,,,,,,,,,,,,,#####  8
        """;

    public static readonly Map Map = new(RailYard.Yard, Seed: 100011, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Track("M11.2 -40 V40");
            // One call for all four ways, so that Track can lay their sleepers before any rails.
            // The sidings leave x = 0 at y = -20, -14 and 3, and run straight at x = -8.6, 5.6 and
            // -4.4 from y = -2, 1 and 15.
            g.Track("M0 -40 V40", "M0 -20 C0 -12 -8.6 -12 -8.6 -2 V23", "M0 -14 C0 -7 5.6 -7 5.6 1 V40", "M0 3 C0 9 -4.4 9 -4.4 15 V40");
            g.Stain(4.6f, 3.4f, 1.5f, 0x56702c, .45f).Stain(2.6f, 1.4f, .7f, 0x56702c, .4f).Drag(2.6f, 1.2f, -1.6f, -.6f);
            g.Stain(-5.4f, -2.4f, 1.1f, Upagain.Coffee, .6f).Stain(-2.6f, 12, .8f, Upagain.Coffee, .6f).Stain(0, -6, .6f);
            g.Puddle(-3.4f, 4, 1.2f, .7f).Puddle(3, -13, 1.3f, .7f).Puddle(2.8f, 13, .8f, 1.2f);
            g.Leaves(-4, -5, 5, 40, 0x9a927c, 0x847c68).Leaves(2, 9, 6, 40, 0x9a927c, 0x847c68); // torn labels
            g.Line(-11.5f, -16, -11.5f, 21, .14f, 0xa8843a, .5f, .3f);
        });

        // Wagons that were being unloaded.
        map.Wagons(-8.6f, 3.4f, 0, "sample_wagon", "van_upagain", "van_oxide", "tank_wagon");
        map.Put("upagain_pallet", -10.6f, 1.8f, 10).Put("barrels", -12.2f, 1.8f).Put("upagain_pallet", -11.4f, 12.6f, -6).Close(-11.4f, 11.3f, 3.4f, 20);
        map.PutAll("upagain_spill", (-5.6f, -2, 20), (-2.4f, 12.4f, 140), (-6.2f, 6, 260));
        map.PutAll("upagain_pallet", (-12, -4.4f, 6), (-12.1f, -2.6f, -4));
        map.Put("luggage_trolley", -12.1f, -8, 6);

        map.Put("tank_wagon_green", 5.6f, 5.6f);
        map.Put("handcar", 0, -17);
        map.Put("sleeper_stack", -4.2f, -15.6f, 14);
        map.Put("rail_stack", 7.4f, -11, 4);
        map.Put("wheelset", 7.4f, 14, 70);
        // Each lever stands 1.4 or 1.6 past the start of a branch, such as y = -12.6 for the one
        // that leaves at -14.
        map.PutAll("point_lever", (1.9f, -12.6f, 0), (-2, -18.4f, 0), (1.8f, 4.6f, 0));

        map.Wagons(-4.4f, 24.4f, 0, "coal_wagon", "van_olive");
        map.Wagons(0, 25, 0, "van_upagain", "van_upagain");
        map.Wagons(5.6f, 24.4f, 0, "log_wagon", "tank_wagon");
        map.Put("water_tower", -9.6f, 26).Put("buffer_stop", -8.6f, 22.8f, 180);
        map.Put("coal_wagon_grey", 0, -27);
        map.Put("upagain_hoarding", 13.9f, 2, 110);

        map.Signal(8.9f, -3.6f, clear: true).Signal(2.6f, 18).Signal(-2.4f, -7.6f);
        map.Lamp(-12.6f, 0, -90).Lamp(8.9f, 10, 90).Lamp(8.9f, -16, 90);
        map.Weeds((-3.4f, 1), (3, -3.4f), (8, -7), (7.8f, 1), (-6.6f, -12), (2.6f, 9.4f), (-6.4f, 19), (4.4f, -17), (-10, -19), (7.6f, 18));
        map.Furnish(.3f);
    }
}
