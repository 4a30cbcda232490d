/*
 * Lays out a straight street with tram rails, closed at the top by a police line and at the bottom
 * by a bus and a van. A bay on the right holds the café and one on the left the stalls. Map passes
 * Drawing and Dress to its constructor, and Dress paints the ground before it puts things, closes
 * the ends and adds lamps and drifting leaves. Several painted marks belong to things put later,
 * so their positions have to change together.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The main street in the evening.</summary>
static class MainStreet
{
    /// <summary>
    /// The 39 counted rows of two units span y 39 to -39. The right bay of o lies at x 9 to 15 and
    /// y 7 to -3, the left one at x -15 to -9 and y -13 to -21.
    /// </summary>
    const string Drawing = """
        ####...===...####  16
        ####...===...ooo#  5
        ####...===...####  5
        #ooo...===...####  4
        ####...===...####  9
        """;

    public static readonly Map Map = new(OldTown.Town, Seed: 100001, Drawing, Dress) { Outskirts = (2, 0) };

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The rails run at x 1.5, where the tram stands, and go one unit past the map's ends.
            g.Rails(1.5f, -40, 40);
            // The line is split in three to spare the zebras: the gap from y -15 to -10.6 holds
            // the one at -13, and the gap from 7 to 11 the one at 9.
            g.Line(-1, -15, -1, -40, .13f, null, 1.4f, 1.2f);
            g.Line(-1, -10.6f, -1, 7, .13f, null, 1.4f, 1.2f);
            g.Line(-1, 11, -1, 40, .13f, null, 1.4f, 1.2f);
            g.Zebra(0, -13, 3);
            g.Zebra(0, 9, 3);
            g.Manhole(-2, -3);
            g.Patch(-1.6f, 2.5f, 1, .7f);
            g.Cracks(-1, -4, 3, 7);
            g.Cracks(0, 12, 3, 5);
            g.Puddle(-2.1f, -8.5f, 1, .6f);
            g.Leaves(-4, -7, 4, 90);
            g.Leaves(4, 4, 4, 80);
            g.Leaves(-5, 10, 3, 60);
            g.Newspapers(-5.4f, -1.6f, 1.8f, 7);
            g.Newspapers(4.6f, -15.6f, 1.6f, 4);
            // Starts beside the upagain_spill put at (7.2, 3.4).
            g.Spill(6.4f, 2.8f, .6f, -3.6f);
            g.Drag(-1, 5, 1, 8.5f);
            g.Chalk(5.2f, -7, Hopscotch, 0xa08c90);
        });

        map.Put("tram", 1.5f, 17.5f, 3);
        map.Put("car_blue", -3.2f, 4.6f, 14);
        map.Put("taxi", 2.6f, -17, 172);
        map.Put("car_cream", -6.6f, -25.6f, 30);

        map.Cafe(12, 5.9f, 0, "parasol_red");
        map.Put("piano", 9.8f, -2, 180); // in line with the corner behind it, or the hero would be held between them
        map.Put("ad_column", -7.6f, 0);
        map.Put("street_clock", 7.6f, 8.2f, 90);
        map.Put("upagain_spill", 7.2f, 3.4f, 20);
        map.Put("pram", -4.6f, -5.6f, 50);
        map.Put("suitcases", 4.8f, -1.5f, 20);

        map.Put("stall_red", -12.6f, -14.4f, 180);
        map.Put("stall_green", -13.2f, -18.4f, 90);
        map.Put("crate", -13.3f, -16.1f, 10);
        // Fills the nook between the stalls, so that the hero slides past.
        map.Put("crate", -12.72f, -16.8f, -6, .6f, solid: false).Close(-12.83f, -16.75f, 1, .62f);
        map.Put("tree_autumn", -5.6f, -9.5f, 0, 1.15f);
        map.Put("tree_autumn", 5.6f, -11.5f, 70, 1.2f);
        map.Put("tree_autumn", -5.6f, 13, 30, 1.1f);

        map.PoliceLine(0, 21, 0, 8);
        // Blocks y 21 to 41, from the police line past the map's edge at 39.
        map.Close(0, 31, 34, 20);
        map.Put("bus", -2.6f, -28.5f, 84);
        map.Put("van", 5.4f, -28.8f, 100);
        map.Put("barrier", -8, -27, -50, .7f, solid: false);
        map.Put("barrier", 2.25f, -29.5f, 4, .85f, solid: false); // closes the gap between the bus and the van
        map.Close(0, -34, 34, 11);
        // Or the street behind would look like a way on.
        map.Put("rubble", 7.2f, -30.4f, 20, 1.4f)
            .PutAll("rubble", (1.6f, -31.4f, 130), (-6.8f, -30.6f, 250), (-8.8f, -29.4f, 30))
            .Put("car_burnt", 5, -33, 70);
        map.Put("car_burnt", 2, 30, 30);

        map.Lamp(-4, -1);
        map.Lamp(4, -5);
        map.Lamp(4, 6.5f);
        map.Lamp(-4, 16);
        map.Lamp(-4, -15);

        map.Air("falling_leaves", 5, (-3, -6), (2, 10));

        map.Furnish(.32f);
    }
}
