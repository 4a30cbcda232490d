/*
 * Builds the map of a fishing quay: a text drawing lays out the ground, and Dress adds floor
 * marks, props, boats, lamps and gulls at fixed coordinates. The Map field hands both over, with
 * Dress as a delegate that receives the builder. The placements fit cells of two units counted
 * from the drawing's centre, with y upwards, so the nine water columns of 23 end at x = -5.
 * Changing a row or column shifts the ground under props that stay where they are.
 */
using static Vornic.Content.HarbourMarks;
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The fishermen's quay on a clear morning.</summary>
static class Quay
{
    /// <summary>
    /// The number after a row is its height in cells: 13 + 4 + 5 + 2 + 16 = 40, so y runs from 40
    /// down to -40. The second row holds the loading bay at y 14 to 6, the fourth the jetty at -4
    /// to -8.
    /// </summary>
    const string Drawing = """
        ~~~~~~~~~..........####  13
        ~~~~~~~~~.............#  4
        ~~~~~~~~~..........####  5
        ~~~~~~www..........####  2
        ~~~~~~~~~..........####  16
        """;

    public static readonly Map Map = new(Harbour.Port, Seed: 100006, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Weathered(5, 0, 10, 25);
            g.Line(-3.6f, -40, -3.6f, 40, .16f, 0xa8843a);
            g.Line(11.4f, -40, 11.4f, 40, .12f, null, 1.6f, 1.2f);
            g.Puddle(0, -7, 1.5f, .8f);
            g.Puddle(2, 5, 1, 1.4f);
            g.Puddle(-1.6f, 13, 1.2f, .7f);
            g.Stain(1, -1, .7f);
            g.Cracks(1, -3, 5, 5);
            g.Cracks(1, 12, 5, 5);
            g.Drag(1.6f, 1, -2.6f, 2.6f);
            g.Rails(.4f, -40, 40);
            // Lies under the two net_crates near (8.6, .8). Those are not solid themselves; one
            // block of radius .72 between them stands for both.
            g.Hatch(8.6f, .6f, 1.5f, 2.2f);
            g.Chalk(-1.8f, -9.4f, Four, 0xa8843a, .34f, 1.1f);
            g.Drain(5.4f, 1, 2.2f);
            g.Drain(7.4f, -17, 2.2f);
            g.Puddle(9, -6, 1.3f, .8f);
            g.Cracks(9, 6, 5, 6);
            g.Skid(6, -4, 3.6f, -11.4f, .6f);
            g.Chalk(6.2f, -7, Anchor, 0x607c8c, .2f, 1.4f);
            g.Net(7.6f, 5.6f, 1.5f, 2);
            g.Net(7.4f, -13.6f, 1.75f, 1.5f);
            // Each of the three hawsers starts at x = -4.4 beside a bollard at -4.7, here the one
            // at y = -1, then 9.5 and -14. Move a bollard and its rope together.
            g.Hawser("M-4.4 -1 C-2 -2 -3.4 -4 -1.6 -4.6 S-.6 -3 -1.6 -3.2");
            g.Hawser("M-4.4 9.5 C-2.6 9 -1.8 11 .6 10.4 S2.6 12.6 4.4 12.4");
            g.Hawser("M-4.4 -14 C-3 -15 -2.6 -17 -.4 -17.6");
            g.Wrack(-3, -7.6f, 1.4f);
            g.Wrack(-2.8f, 1, 1.2f);
            g.Wrack(-2.6f, 14.4f, 1.6f);
        });

        // Fish that was being unloaded.
        map.PutAll("fish_spill", (6.6f, -1.2f, 120), (-2, -.6f, -70), (9, 12.4f, 30), (10, -19, 200));
        map.PutAll("gulls_standing", (7.6f, -3.4f, 0), (-2.4f, 2.8f, 140), (7.4f, 14.4f, 60));
        map.PutAll("lobster_pots", (2.4f, 2.6f, 20), (12, -9, 100), (-2.6f, -11.6f, -30));
        map.PutAll("rope_coil", (1.9f, -7.6f, 200), (5, 12.6f, 90), (11.6f, 3, 0));
        map.Put("anchor", 3.6f, 17, 60);

        map.PutAll("bollard", (-4.7f, -14, 0), (-4.7f, -9, 0), (-4.7f, -1, 0), (-4.7f, 4, 0), (-4.7f, 9.5f, 0), (-4.7f, 14.6f, 0));
        // Boats need x below -5 to be on the water. The cutters also keep clear of y -4 to -8,
        // where the jetty runs out.
        map.Afloat("cutter_blue", -7.3f, 1.4f, 3);
        map.Afloat("cutter_red", -7.4f, 12, -4);
        map.Afloat("cutter_green", -7.2f, -13.4f, 176);
        map.Afloat("boat", -13, -6.2f, 10);

        map.PutAll("net_heap", (-2.6f, 6.4f, 20), (7.6f, -11, 80));
        map.PutAll("net_crates", (-3.9f, -2.6f, 10), (-10, -5.2f, 0));
        // One round obstacle, so that the hero slides past from every side.
        map.Put("net_crates", 8.28f, .85f, 90, solid: false).Put("net_crates", 8.96f, .75f, 82, solid: false).Live(8.6f, .8f, n => map.Block(n, .72f));
        map.PutAll("net_crates", (-5.5f, -4.5f, 84), (-5.6f, -7.5f, 96)); // at the sides, since monsters come over the jetty
        map.Put("forklift", 4.6f, 8.8f, 150);
        map.Put("van", 12.9f, 19.2f, 8);
        map.Put("buoys", -4.2f, 11.6f, 30);
        map.Put("lifebuoy", -4.2f, -6.6f, 90);

        // A full loading bay: an open one would be a dead end.
        map.Put("container_yellow", 15.4f, 10, 0);
        map.PutAll("drum", (14.8f, 13.4f, 0), (14.8f, 6.6f, 40));
        // Centre and size: x 14.4 to 20.4 and y 6 to 14, the full height of the bay, behind the
        // container and drums in its mouth.
        map.Close(17.4f, 10, 6, 8);
        map.PutAll("pallets", (10, 10.4f, 5), (14.2f, 14.9f, -4));
        map.Put("car_red", 3.4f, -13.4f, 16);
        map.Put("crane_blue", -2.9f, 25.5f, 70);
        map.Put("tyres", 10.7f, -15, 0);

        map.Put("van_green", 0, 22.4f, 84);
        map.PutAll("barrier", (-3.5f, 21.7f, 4), (4.8f, 21.8f, 5), (7.4f, 21.8f, -4));
        map.Put("container_green", 11.8f, 22.8f, 92);
        // Covers y 21.5 to 40.5, from just before the row of vehicles and barriers to the
        // drawing's upper edge. The row shows why the way ends, so both must move together.
        map.Close(5, 31, 22, 19);
        map.PutAll("drum", (-4.7f, 22.2f, 0), (2.8f, 22.2f, 0), (3.4f, 22.5f, 40)); // or the gaps between van, barriers and water would look like ways on
        map.Put("container_red", -1, -24.6f, 88);
        map.Put("skip_blue", 5.4f, -24.4f, 96);
        map.Put("container_white", 11.8f, -24.6f, 86);
        // The same for the lower end, from y = -23.5 to -40.5.
        map.Close(5, -32, 22, 17);
        map.Put("drum", -4.5f, -23.3f);

        // The lamps stand at x = 14.9, right at the wall's edge at 15, and leave out the bay.
        map.Lamp(14.9f, -4, 90);
        map.Lamp(14.9f, 4.8f, 90);
        map.Lamp(14.9f, 16.6f, 90);
        map.Lamp(14.9f, -18, 90);

        map.Gulls((-9, 0, 5), (-9, 14, 5), (-9.5f, -12, 6));

        map.Furnish(.3f);
    }
}
