/*
 * Describes the ferry pier as data, in the same way as the container yard: Map combines the Port
 * theme, a seed and the drawing with Dress. Dress paints the planks and the quay, places what
 * passengers and fishermen left behind, sets boats and the ferry in the water, and ends with
 * lamps, mist and gulls. Several marks and models tell one story together, and only their
 * coordinates connect them.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The ferry pier in the fog: old planks with water on three sides.</summary>
static class Piers
{
    const string Drawing = """
        ~~~~~~~~~~~~~~~~~~~  6
        ~~~~~~~~www~~~~~~~~  3
        ~~~~wwwwwwwwwww~~~~  5
        ~~wwwwwwwwwwwwwww~~  3
        ~~~~wwwwwwwwwww~~~~  7
        ~~~.............~~~  7
        ~~~~~~~~~~~~~~~~~~~  5
        """;

    public static readonly Map Map = new(Harbour.Port, Seed: 100009, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Puddle(-4, -4, 1.3f, .5f);
            g.Puddle(5, 14, 1.2f, .5f);
            g.Puddle(0, -20, 1.8f, .8f);
            // The dark red stain is where the drag mark starts. That leads to (6, -6.8), past the
            // spilled fish and the two net crates near (6, -5.5), so move these as a group.
            g.Stain(2, -4.6f, .5f, 0x5c1614, .5f);
            g.Drag(2, -4.6f, 6, -6.8f);
            g.Chalk(0, -14.4f, Arrow, 0xa8a69e, .16f, 1.1f);
            g.Cracks(0, -20, 8, 8);
            // Two rectangles, because the pier is narrower than the quay: x from -10 to 10 for y
            // -11 to 17, then -12 to 12 for y -26 to -12.
            g.Weathered(0, 3, 10, 14);
            g.Weathered(0, -19, 12, 7);
            g.Net(-3.4f, 3.4f, 1.75f, 1.5f);
            g.Net(5.4f, -9, 1.5f, 1.25f);
            // The three ropes start .3 from the bollards at (-10.8, -4), (10.8, 11) and (-2.5,
            // 23.7).
            g.Hawser("M-10.5 -4 C-8 -2 -7 -3.6 -5 -1.6 S-2.6 -2.6 -2.4 -1.4");
            g.Hawser("M10.5 11 C8 9 6 10 4.4 8.6 S2 10 1.6 8.6");
            g.Hawser("M-2.5 23.4 C-1.4 21 -2.4 19 -1.4 17");
            g.Wrack(-8, -9, 1.8f);
            g.Wrack(8.4f, 2, 1.6f);
            g.Wrack(-7.6f, 13, 1.6f);
        });

        // Life jackets and luggage of the ferry's passengers.
        map.PutAll("life_jackets", (1.4f, 14.6f, 20), (-2.6f, 11, 150), (2.6f, -2.4f, 260), (-.6f, 19.6f, 80));
        map.PutAll("lobster_pots", (-3.6f, -8.6f, 30), (8, 7.6f, 110));
        map.PutAll("gulls_standing", (7.4f, -2.4f, 40), (-8, 9, 200), (-5.6f, -15, 100));
        map.Put("fish_spill", 4.6f, -6.4f, 130);
        map.Put("rope_coil", -2, -1, 0);
        map.Put("anchor", 5.6f, -21, 70);

        map.PutAll("net_heap", (-7, -5, 20), (6.6f, 12, 70), (3, 1, 140));
        map.PutAll("net_crates", (5.4f, -5.4f, 8), (6.3f, -5.5f, 50), (-6, 17.2f, 0), (-14.1f, 5.6f, 90));
        map.PutAll("crate", (-4.6f, 8.2f, 10), (14.2f, 5, 5));
        map.Put("buoys", 12.2f, -14.2f, 0);
        map.Put("buoys", -10, 16.8f, 90);
        map.PutAll("lifebuoy", (-10.6f, -.8f, 90), (4.4f, 17.6f, 180));
        map.PutAll("bollard", (-10.8f, -4, 0), (10.8f, -2, 0), (-10.8f, 12, 0), (10.8f, 11, 0), (-2.5f, 23.7f, 0), (2.5f, 23.7f, 0));

        map.Afloat("cutter_red", -13.4f, -3.6f, 4);
        // Turned by almost half a circle, so it points the other way from the red cutter across
        // the pier.
        map.Afloat("cutter_blue", 13.4f, -3.4f, 178);
        map.Afloat("cutter_green", 13.4f, 13.4f, 4);
        map.Afloat("boat", -12.8f, 12, 8);
        map.Afloat("boat", 6, 20.4f, 60);
        // The ferry.
        map.Afloat("ship_blue", -6, 27);
        map.Afloat("ship_blue", 6, 27);
        // Sits 3 above the pier, on the ferry's two hull pieces, which are 12 apart and lie beyond
        // the bollards at the pier's north end.
        map.Afloat("ship_bridge", 5, 27.2f, 0, 4.1f);

        map.Put("car_cream", -4.6f, -19, 70);
        map.Put("van_green", 10.4f, -24.6f, 94);
        map.Put("container_blue", -11.7f, -22.8f, 0);
        map.Put("pallets", 2.6f, -18, 10);
        map.Put("cargo", 12.2f, -16, 0);

        map.Lamp(-6.4f, 1.8f, 180);
        map.Lamp(6.4f, 5.8f, 180);
        map.Lamp(-3.6f, 17.9f, 180);
        map.Lamp(2.6f, -11.6f, 90);
        map.Lamp(-8, -13, 180);

        // Five places from y -18 to 14 spread the mist over the quay and the whole pier.
        map.Air("mist", .6f, (0, -5), (-9, 5), (9, 5), (0, 14), (0, -18));
        map.Gulls((-13, 5, 3.5f), (13, -8, 5));
    }
}
